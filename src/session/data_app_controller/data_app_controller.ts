import { makeAutoObservable, observableRef, observableShallow, runInAction } from 'mobx'
import { onSessionEnd } from '~/data/remote/pipeline'
import { settleWith } from '~/data/remote/unsettled'
import { AccountRepository } from '~/data/repository/account_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { EasyDebounce } from '~/kit/navigator/easy_debounce'
import { dialog, Navigator } from '~/kit/navigator/navigator'
import { Badge } from '~/model/badge'
import { User } from '~/model/user'
import type { UserLogin } from '~/model/user_login'
import type { AppInformation } from '~/platform/app_information'
import type { ConnectionKind } from '~/platform/connection'
import { DraftStore } from '~/platform/draft_store'
import { NavigatorApp } from '~/screen/screens'
import { UserInfo } from '~/utils/user_info'

const NoConnectionDialog = dialog(() => import('./no_connection_dialog'))

/** What every screen may ask about the session: who is here, what waits for them, and whether there is a connection. */
class DataAppControllerStore {
  /** The counters of every role, with the user whom they belong to. */
  badge = Badge()
  isLogin = false
  /** Like the badge's user, but never null: until the back-end has told, a record with no more than the id of who is logged in. */
  user = User()
  /** Whether the store's reviewers are looking at the app. */
  checkApple = true
  /** Unset until the connection first changes. */
  connectionStatus?: ConnectionKind
  /** The accounts that have signed in on this phone. */
  listUserLogin: UserLogin[] = []
  packageInfo: AppInformation = { packageName: 'Unknown', version: 'Unknown', buildNumber: 'Unknown' }

  private badgesAsked = 0
  /** Which of them has brought the counters that are shown. */
  private badgeTurn = 0

  constructor() {
    makeAutoObservable<this, 'badgesAsked' | 'badgeTurn'>(this, {
      badgesAsked: false,
      badgeTurn: false,
      badge: observableRef,
      user: observableRef,
      packageInfo: observableRef,
      listUserLogin: observableShallow,
    })
  }

  /** Whose menus to show, and whom to call. Until the user's own data is here, the saved account tells. */
  get account(): Partial<Pick<User, 'isHost' | 'isAdmin' | 'phoneNumber'>> {
    return this.badge.currentUser ?? this.listUserLogin.find(({ token }) => token && token === UserInfo.token) ?? {}
  }

  /** What waits in the administrators' reports. */
  get sumBadge() {
    const { totalReservationMotelNotConsult, totalQuantityReportViolationPostProgressingAdmin } = this.badge
    return (totalReservationMotelNotConsult ?? 0) + (totalQuantityReportViolationPostProgressingAdmin ?? 0)
  }

  /** Once, when the app starts. */
  onInit() {
    UserInfo.onLogout(() => this.leave())
    onSessionEnd(token => {
      this.forgetLogin(token)
      this.askToLogInAgain()
    })
    this.user = User({ id: UserInfo.userId })
    DraftStore.belongTo(() => this.user.id)
    settleWith({
      userId: () => this.user.id,
      knock: AccountRepository.getCheckApple,
      ask: async (...about) => (await import('~/session/ask_to_send_again')).askToSendAgain(...about),
    })
    this.getCheckApple()
  }

  /** Says whether the counters arrived. Never throws. */
  async getBadge() {
    const { token } = UserInfo
    if (token === null) return false // a guest has none
    const turn = ++this.badgesAsked
    try {
      const { data } = await AccountRepository.getBadge()
      if (token !== UserInfo.token) return false // they belong to someone who has left
      if (!data) throw new Error('Có lỗi xảy ra')
      if (turn < this.badgeTurn) return true // newer ones are here
      this.badgeTurn = turn
      runInAction(() => {
        const currentUser = data.currentUser ?? this.badge.currentUser
        this.badge = { ...data, currentUser }
        if (currentUser) this.user = currentUser
      })
      return true
    } catch (error) {
      if (token === UserInfo.token) LumoAlert.showError((error as Error).message)
      return false
    }
  }

  /** Who is logged in; asked for anew where that has failed before. */
  async findUser() {
    if (!this.badge.currentUser) await this.getBadge()
    return this.badge.currentUser
  }

  async getCheckApple() {
    try {
      const { data } = await AccountRepository.getCheckApple()
      if (data === null) throw new Error('Có lỗi xảy ra')
      runInAction(() => {
        this.checkApple = data
      })
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
  }

  async getUserLogin() {
    const { SavedAccounts } = await import('~/session/saved_accounts')
    const accounts = await SavedAccounts.list()
    runInAction(() => {
      this.listUserLogin = accounts
    })
  }

  async initPackageInfo() {
    const { readAppInformation } = await import('~/platform/app_information')
    const information = await readAppInformation()
    runInAction(() => {
      this.packageInfo = information
    })
  }

  async checkConnected() {
    const { onConnectionChange } = await import('~/platform/connection')
    await NoConnectionDialog.load() // when it is needed, nothing can be loaded any more
    const changes = new EasyDebounce()
    await onConnectionChange(kind => changes.debounce(500, () => this.connectionChanged(kind)))
  }
  connectionChanged(kind: ConnectionKind) {
    const wasAway = this.connectionStatus === 'none'
    this.connectionStatus = kind
    if (kind === 'none') {
      if (!wasAway) this.showDialogErrorInternet()
      return
    }
    this.getCheckApple()
    if (this.isLogin && !this.badge.currentUser) this.getBadge() // the app has opened without a connection
  }
  /** It goes by itself when the connection is back. */
  showDialogErrorInternet() {
    Navigator.push(NoConnectionDialog)
  }

  /** A new code is needed for that account: its next tap asks for one. */
  private async forgetLogin(refused: string) {
    const { SavedAccounts } = await import('~/session/saved_accounts')
    const accounts = await SavedAccounts.list()
    const position = accounts.findIndex(({ token }) => token === refused)
    if (position >= 0) await SavedAccounts.replaceAt(position, { ...accounts[position]!, token: null })
    await this.getUserLogin()
  }
  private async askToLogInAgain() {
    const { showDialogNotificationOneButton } = await import('~/kit/dialog/questions')
    const isOver = () => UserInfo.token === null // else another account has come in meanwhile
    if (isOver()) await showDialogNotificationOneButton()
    if (isOver()) UserInfo.leave() // what was typed is there again after the next login
  }
  private leave() {
    const { id } = this.user
    this.isLogin = false
    this.badge = Badge()
    this.user = User() // before the pages go: they delete the drafts of whoever is here, and his are to stay
    Navigator.replaceAll(NavigatorApp)
    return import('~/data/firebase/fcm_mess').then(({ FCMMess }) => FCMMess.leave(id))
  }
}
export const DataAppController = new DataAppControllerStore()
