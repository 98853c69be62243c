import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import type { ComponentType } from 'react'
import { HomeController } from '~/components/home_content/home_controller'
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import {
  ChatListLockScreen,
  CustomerPostLockScreen,
  HomeScreen,
  HostPostLockScreen,
  ProfileLockScreen,
  ServicesSellUserLockScreen,
} from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { live } from '~/session/live'

/** A page of the shell. Once built it lives as long as the shell does. */
class Page {
  isBuilt = false
  /** From then on it stays awake: a page that must wake up first comes late on a slow phone. */
  isSeen = false
  view?: ComponentType
  readonly kept: { made?: unknown } = {}

  constructor(
    readonly key: number,
    private readonly target: Screen<{}>,
  ) {
    this.view = target.view
    makeAutoObservable<this, 'target'>(this, { view: observableRef, kept: false, target: false })
  }
  build() {
    if (this.isBuilt) return
    this.isBuilt = true
    if (!this.view) this.load()
  }
  show() {
    this.isSeen = true
    this.build()
  }
  /** Asks for the page's code until it comes. */
  private load() {
    this.target.load().then(
      view =>
        runInAction(() => {
          this.view = view
        }),
      async () => {
        if (!(await Navigator.startAnew())) setTimeout(() => this.load(), 2000)
      },
    )
  }
}

const PROFILE = 3
/** The place of the round button, after the four tabs. */
export const POSTS = 4

export class NavigatorController {
  readonly pages = [
    HomeScreen,
    ServicesSellUserLockScreen,
    ChatListLockScreen,
    ProfileLockScreen,
    HostPostLockScreen,
    CustomerPostLockScreen,
  ].map((target, key) => new Page(key, target))
  /** How often home was tapped since another tab was. */
  private homeTapCount = 0

  /** 0 to 3 for the tabs, then `POSTS`. */
  constructor(public currentIndex = 0) {
    makeAutoObservable(this)
  }

  /** Hosts and renters find posts of their own behind the round button. */
  private pageAt(index: number) {
    const isRenter = DataAppController.account.isHost === false
    return this.pages[index === POSTS && isRenter ? POSTS + 1 : index]!
  }
  get page() {
    return this.pageAt(this.currentIndex)
  }
  /** Builds one more of the pages that nobody has opened yet; says whether there was one. */
  buildNext() {
    const next = [0, 1, 2, 3, POSTS].map(index => this.pageAt(index)).find(page => !page.isBuilt)
    next?.build()
    return !!next
  }

  show(index: number) {
    this.currentIndex = index
  }
  tapTab(index: number) {
    this.show(index)
    this.homeTapCount = index === 0 ? this.homeTapCount + 1 : 0
    if (this.homeTapCount > 1) HomeController.scrollTop()
    if (!DataAppController.isLogin) return
    if (index === 0 || index === PROFILE) DataAppController.getBadge()
    if (index === 1) live.shop?.refresh()
    if (index === 2) live.chatList?.getChatAdminHelper()
  }
  /** From a page that lay on top: most that the profile opens change what it counts. */
  comeBack() {
    if (this.currentIndex === PROFILE && DataAppController.isLogin) DataAppController.getBadge()
  }
}
