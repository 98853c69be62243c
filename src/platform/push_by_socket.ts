import { io, type Socket } from 'socket.io-client'
import type { PushListener, PushMessage, PushService } from './push_messages'
import { askToNotify, clearTray, listenToWorker, mayNotify, pushWorker } from './push_worker'
import { SettingsStore } from './settings_store'

const KEY = 'DEVICE_TOKEN'
function deviceToken() {
  const known = SettingsStore.get(KEY, 'string')
  if (known) return known
  const token = Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('')
  SettingsStore.set(KEY, token)
  return token
}

/** Where no push service is set up, the app's own server delivers for as long as the app is open. */
export class PushBySocket implements PushService {
  private socket?: Socket

  listen(listener: PushListener) {
    listenToWorker(listener)
    this.socket = io(new URL('/push', new URL(import.meta.env.VITE_SOCKET, location.href)).href, {
      transports: ['websocket'],
      auth: answer => answer({ device_token: deviceToken() }),
    }).connect() // by itself it would not: it shares the line of the chat socket
    this.socket.on('message', async (message: PushMessage) => {
      if (document.hidden && mayNotify()) await (await pushWorker()).showNotification(message.title, message)
      else listener.received(message)
    })
  }
  async getToken() {
    return deviceToken()
  }
  async deleteToken() {
    SettingsStore.set(KEY, null)
    this.socket?.disconnect().connect()
  }
  clearTray = clearTray
  askPermission = askToNotify
}
