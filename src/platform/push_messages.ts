import { Capacitor } from '@capacitor/core'

export interface PushMessage {
  title: string
  body: string
  /** Everything in it is text: "type" names what happened, "references_value" the record. */
  data: Record<string, string>
}
export interface PushListener {
  /** A message arrived while the user looks at the app. */
  received(message: PushMessage): void
  /** The user came back to the running app by tapping its notification. One that starts the app opens nothing. */
  opened(data: PushMessage['data']): void
  /** The phone is reached by another token from now on, or by its first one, which came late. */
  renewed(token: string): void
}
export interface PushService {
  listen(listener: PushListener): void
  /** What the back-end reaches this phone by; null where the service gives none, as without permission in a browser. */
  getToken(): Promise<string | null>
  /** The next `getToken` gives a new one. */
  deleteToken(): Promise<void>
  /** Takes away all notifications that are still shown. */
  clearTray(): Promise<void>
  /** Whether the system may show notifications; asks the user where that is still open. */
  askPermission(): Promise<boolean>
}

const load = async (): Promise<PushService> => {
  if (!import.meta.env.VITE_FIREBASE_PROJECT_ID) return new (await import('./push_by_socket')).PushBySocket()
  if (Capacitor.isNativePlatform()) return new (await import('./push_by_phone')).PushByPhone()
  return new (await import('./push_by_browser')).PushByBrowser()
}
let service: Promise<PushService> | undefined

export const pushService = () =>
  (service ??= load().catch(error => {
    service = undefined
    throw error
  }))
