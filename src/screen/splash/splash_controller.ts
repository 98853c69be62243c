import { makeAutoObservable, observableRef, runInAction, when } from 'mobx'
import { HomeController } from '~/components/home_content/home_controller'
import { HomeAppRepository } from '~/data/repository/home_app_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { AdminConfig } from '~/model/admin_config'
import { followLinks } from '~/platform/links'
import { NavigatorApp } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UserInfo } from '~/utils/user_info'
import { wait } from '~/utils/wait'
import { firstScreen } from './first_screen'
import { endIntro, showTown } from './intro'
import { openLink } from './open_link'

export class SplashController {
  adminConfig = AdminConfig()
  isLoading = false

  constructor(splash: Route) {
    makeAutoObservable(this, { adminConfig: observableRef })
    DataAppController.onInit()
    const feed = HomeController.onInit()
    this.getAdminConfig()
    this.start(splash, feed)
  }

  async getAdminConfig() {
    this.isLoading = true
    try {
      const { data } = await HomeAppRepository.getAdminConfig()
      runInAction(() => {
        this.adminConfig = data ?? AdminConfig()
        this.isLoading = false
      })
      showTown()
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
  }

  private async start(splash: Route, feed: Promise<void>) {
    const second = wait(1000 - performance.now()) // the picture is there since the start
    const hadToken = UserInfo.token !== null
    // The user decides what opens first. A line that hangs holds nobody up.
    const isKnown = hadToken && (await Promise.race([DataAppController.getBadge(), wait(5000)]))
    // A feed that comes at once saves drawing its shape first.
    await Promise.race([feed, wait(100)])
    if (hadToken && UserInfo.token === null) {
      // The back-end has just ended the session: the notice that says so leads to the shell.
      await second
      endIntro()
      await when(() => splash.closed)
    } else {
      await this.open(hadToken, firstScreen(isKnown ? DataAppController.badge.currentUser : null))
      second.then(endIntro)
    }
    followLinks(openLink)
  }

  private async open(isLogin: boolean, { screen, selectedIndex }: ReturnType<typeof firstScreen>) {
    await screen.load().catch(() => {}) // whoever opens it tries again
    DataAppController.isLogin = isLogin
    if (screen === NavigatorApp) Navigator.replaceAll(NavigatorApp, { selectedIndex })
    else Navigator.push(screen)
  }
}
