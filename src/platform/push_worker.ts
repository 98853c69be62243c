/*
 * Registers the service worker, hands its messages to a listener and manages notifications. Where
 * a browser has no workers or notifications, listening and clearing do nothing, and permission
 * counts as not granted.
 */
import type { PushListener } from './push_messages'

// Phones' browsers show notifications only through a worker; it also hears the tap on one.
export const pushWorker = async () => {
  await navigator.serviceWorker.register('/push_worker.js')
  // Registration may end before the worker is active; `ready` waits until it is.
  return navigator.serviceWorker.ready
}

export const listenToWorker = (listener: PushListener) =>
  navigator.serviceWorker?.addEventListener('message', ({ data: { received, opened } }) => {
    if (received) listener.received(received)
    if (opened) listener.opened(opened)
  })

export async function clearTray() {
  // Looks up a registration without making one.
  const worker = await navigator.serviceWorker?.getRegistration()
  for (const notification of (await worker?.getNotifications()) ?? []) notification.close()
}

export const mayNotify = () => globalThis.Notification?.permission === 'granted'
export const askToNotify = async () => (await globalThis.Notification?.requestPermission()) === 'granted'
