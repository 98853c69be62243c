import { NotificationRepository } from '~/data/repository/notification_repository'
import { NotificationUser } from '~/model/notification_user'
import { untilDone } from '~/platform/online'
import { type PushMessage, pushService } from '~/platform/push_messages'
import { SecureStore } from '~/platform/secure_store'
import { UserInfo } from '~/utils/user_info'
import { FCMToken } from './fcm_token'

const report = (error: unknown) => console.log('ERROR:', error)

/** Who has logged out here, until the back-end knows it. */
const LEFT = 'PUSHES_LEFT'

/** Pushed messages: who gets them, and who is told when one arrives or is tapped. */
class FCMMessaging {
  private readonly receivers = new Set<(message: PushMessage) => void>()
  private readonly openers = new Set<(notification: NotificationUser) => void>()
  private left: Promise<void> = Promise.resolve()
  private told: Promise<unknown> = Promise.resolve()

  /** A message has arrived while the app is in front. */
  onReceived(receive: (message: PushMessage) => void) {
    this.receivers.add(receive)
  }
  /** A notification was tapped, the system's or the app's own. */
  onOpened(open: (notification: NotificationUser) => void) {
    this.openers.add(open)
  }
  open({ title, type, references_value: referencesValue, content }: PushMessage['data']) {
    for (const open of this.openers) open(NotificationUser({ title, type, referencesValue, content }))
  }

  async handleFirebaseMess() {
    const service = await pushService()
    service.listen({
      received: message => {
        for (const receive of this.receivers) receive(message)
      },
      opened: data => this.open(data),
      renewed: token => token === FCMToken.token || untilDone('push token', () => this.keep(token)),
    })
    this.endLeft()
    this.register()
  }

  /**
   * After every login: registers this phone for the user, and asks for notifications where that is still open. Gives no
   * promise, so that no login waits for the service or for the answer.
   */
  initToken() {
    this.clearTray()
    this.register()
    pushService()
      .then(async service => {
        const isAllowed = await service.askPermission()
        if (isAllowed && !FCMToken.token) this.register() // browsers give a token only then
      })
      .catch(report)
  }

  /** Tells the back-end that whoever is logged in gets his pushes on this phone. */
  register() {
    return untilDone('push token', async () => {
      await this.left // else the service may still give the token that it is about to drop
      await this.keep(await (await pushService()).getToken())
    })
  }
  private async keep(token: string | null) {
    FCMToken.token = token
    await this.tell(async () => UserInfo.token && NotificationRepository.sendDeviceToken({ deviceToken: token ?? '' }))
  }
  /** What was shown for an account is nobody else's. */
  private clearTray() {
    pushService()
      .then(service => service.clearTray())
      .catch(report)
  }
  /** One request about this phone after the other: a slow one would give it back to the account that was left meanwhile. */
  private tell<T>(request: () => Promise<T>) {
    const reply = this.told.then(request)
    this.told = reply.catch(() => {})
    return reply
  }

  /** Ends the pushes for a user on this phone; there is nothing to end without a token or a user. */
  async deleteToken(userId: number | null | undefined) {
    const { token: deviceToken } = FCMToken
    if (deviceToken && userId != null) await this.tell(() => NotificationRepository.deleteToken({ userId, deviceToken }))
  }
  /** The same at logout, where nothing may fail or wait; the next login gets a new token. */
  leave(userId: number | null | undefined) {
    const { token: deviceToken } = FCMToken
    if (deviceToken && userId != null) SecureStore.set(LEFT, JSON.stringify({ userId, deviceToken }))
    this.endLeft()
    this.clearTray()
    FCMToken.token = null
    this.left = pushService()
      .then(service => service.deleteToken())
      .catch(report)
  }
  /** Also at the next start: else whoever holds the phone then reads on what is sent to the one who has left. */
  private endLeft() {
    return untilDone('end of pushes', async () => {
      const left = await SecureStore.get(LEFT)
      if (left && UserInfo.token === null) await this.tell(() => NotificationRepository.deleteToken(JSON.parse(left)))
      await SecureStore.change(LEFT, stored => (stored === left ? null : stored))
    })
  }
}
export const FCMMess = new FCMMessaging()
