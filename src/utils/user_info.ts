import { makeAutoObservable, runInAction } from 'mobx'
import { DraftStore } from '~/platform/draft_store'
import { onOtherWindow, tellOtherWindows } from '~/platform/other_windows'
import { SecureStore } from '~/platform/secure_store'
import { SettingsStore } from '~/platform/settings_store'

/** What survives a restart of the app: who is logged in, the development flag and the area chosen on the home screen. */
class UserInfoStore {
  /** Sent with every request; null when nobody is logged in. */
  token: string | null = null
  /** Whose token was stored: the back-end may tell late who is here, or not at all. */
  userId: number | null = null
  /** Null means production; any value (the app stores only false) means development. */
  isRelease: boolean | null = null
  /** The province of the discover area. */
  discoverId: number | null = null
  /** What else ends with the session, in this order. */
  private readonly leavers: (() => unknown)[] = []

  constructor() {
    makeAutoObservable<UserInfoStore, 'leavers'>(this, { leavers: false })
    onOtherWindow(ended => this.follow(ended))
  }

  async getInitIsRelease() {
    this.isRelease = SettingsStore.get('IS_RELEASE', 'boolean')
    return this.isRelease
  }
  async loadDataUserSaved() {
    this.discoverId = SettingsStore.get('DISCOVER_ID', 'number')
    const token = await SecureStore.get('USER_TOKEN')
    const userId = token && (await SecureStore.get('USER_ID'))
    runInAction(() => {
      this.token = token
      this.userId = userId ? Number(userId) : null
    })
  }
  async hasLogged() {
    await this.loadDataUserSaved()
    return this.token !== null
  }

  /** None is gone at once; a new one holds once it is stored. */
  async setToken(token: string | null, userId: number | null = null) {
    if (token === null) {
      const ended = this.token
      this.token = null
      // Another window may have logged in since.
      return SecureStore.change('USER_TOKEN', stored => (stored === ended ? null : stored))
    }
    await SecureStore.set('USER_ID', userId?.toString() ?? null)
    await SecureStore.set('USER_TOKEN', token)
    runInAction(() => {
      this.token = token
      this.userId = userId
    })
  }
  async setRelease(value: boolean | null) {
    SettingsStore.set('IS_RELEASE', value)
    this.isRelease = value
  }
  async setDiscoverDistrictId(id: number | null) {
    SettingsStore.set('DISCOVER_ID', id)
    this.discoverId = id
  }
  clearDiscoverId() {
    return this.setDiscoverDistrictId(null)
  }

  /** `leave` runs at every logout, after the token is gone. */
  onLogout(leave: () => unknown) {
    this.leavers.push(leave)
  }
  /** The same login ends in the browser's other windows, too. No draft of their user's stays on the phone. */
  async logout() {
    const { token } = this
    await this.leave(() => DraftStore.clear())
    if (token) tellOtherWindows(token)
  }
  /** A window that has slept hears of it late: the same account may have come in again. */
  private async follow(ended: string) {
    if (ended === this.token && (await SecureStore.get('USER_TOKEN')) !== ended) await this.logout()
  }
  /** Always completes: no step waits for another one or ends with it. */
  async leave(...first: (() => unknown)[]) {
    const steps = [() => this.setToken(null), ...first, ...this.leavers]
    const ends = await Promise.allSettled(steps.map(async step => step()))
    for (const end of ends) if (end.status === 'rejected') console.error('ERROR:', end.reason)
  }
}
export const UserInfo = new UserInfoStore()
