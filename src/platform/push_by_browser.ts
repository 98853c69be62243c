/*
 * Gets and deletes the browser's Firebase token, but only with permission and where messaging is
 * supported. Listening, the tray and the permission itself are left to the functions around the
 * service worker.
 */
import { deleteToken, getMessaging, getToken, isSupported } from 'firebase/messaging'
import { firebaseApp } from './firebase'
import type { PushService } from './push_messages'
import { askToNotify, clearTray, listenToWorker, mayNotify, pushWorker } from './push_worker'

const messaging = () => getMessaging(firebaseApp())

export class PushByBrowser implements PushService {
  listen = listenToWorker

  async getToken() {
    // Without permission the service would ask for it, also at the start of the app.
    if (!mayNotify() || !(await isSupported())) return null
    // Given the app's own worker, Firebase does not register its default one.
    return getToken(messaging(), {
      vapidKey: import.meta.env.VITE_FIREBASE_VAPID_KEY,
      serviceWorkerRegistration: await pushWorker(),
    })
  }
  async deleteToken() {
    if (mayNotify() && (await isSupported())) await deleteToken(messaging())
  }
  clearTray = clearTray
  askPermission = askToNotify
}
