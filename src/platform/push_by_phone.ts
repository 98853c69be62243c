/*
 * Turns the events of the native Firebase plugin into calls of the listener, and passes token,
 * tray and permission requests on to it. Missing fields of a notification are filled in on the
 * way, so a listener can count on text and a data object.
 */
import { FirebaseMessaging, type Notification } from '@capacitor-firebase/messaging'
import type { PushListener, PushMessage, PushService } from './push_messages'

const read = ({ title = '', body = '', data }: Notification): PushMessage => ({
  title,
  body,
  data: (data ?? {}) as PushMessage['data'],
})

export class PushByPhone implements PushService {
  listen(listener: PushListener) {
    FirebaseMessaging.addListener('notificationReceived', ({ notification }) => listener.received(read(notification)))
    FirebaseMessaging.addListener('tokenReceived', ({ token }) => listener.renewed(token))
    // The tap that started the app is reported at once, and opens nothing.
    const start = Date.now()
    FirebaseMessaging.addListener('notificationActionPerformed', ({ notification }) => {
      // Counted from the call of `listen`: a tap reported 300 ms after it is dropped, one after
      // 1500 ms is opened.
      if (Date.now() - start > 1000) listener.opened(read(notification).data)
    })
  }
  async getToken() {
    return (await FirebaseMessaging.getToken()).token
  }
  deleteToken() {
    return FirebaseMessaging.deleteToken()
  }
  clearTray() {
    return FirebaseMessaging.removeAllDeliveredNotifications()
  }
  async askPermission() {
    return (await FirebaseMessaging.requestPermissions()).receive === 'granted'
  }
}
