import { makeAutoObservable, observableRef, runInAction, when } from 'mobx'
import { HomeController } from '~/components/home_content/home_controller'
import { HomeAppRepository } from '~/data/repository/home_app_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { AdminConfig } from '~/model/admin_config'
import { followLinks } from '~/platform/links'
import { HomeScreen, NavigatorApp } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UserInfo } from '~/utils/user_info'
import { firstScreen } from './first_screen'
import { openLink } from './open_link'

export class SplashController {
  adminConfig = AdminConfig()
  isLoading = false

  constructor(splash: Route) {
    makeAutoObservable(this, { adminConfig: observableRef })
    DataAppController.onInit()
    HomeController.onInit()
    this.getAdminConfig()
    this.start(splash)
  }

  async getAdminConfig() {
    this.isLoading = true
    try {
      const { data } = await HomeAppRepository.getAdminConfig()
      runInAction(() => {
        this.adminConfig = data ?? AdminConfig()
        this.isLoading = false
      })
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
  }

  private async start(splash: Route) {
    for (const next of [NavigatorApp, HomeScreen]) next.load().catch(() => {}) // meanwhile; whoever opens it tries again
    // Its picture is there since before the first script.
    const second = new Promise(over => setTimeout(over, 1000 - performance.now()))
    const hadToken = UserInfo.token !== null
    const isKnown = hadToken && (await DataAppController.getBadge())
    await second
    // The back-end has just ended the session: the notice that says so leads to the shell.
    if (hadToken && UserInfo.token === null) await when(() => splash.closed)
    else this.open(hadToken, firstScreen(isKnown ? DataAppController.badge.currentUser : null))
    followLinks(openLink)
  }

  private open(isLogin: boolean, { screen, selectedIndex }: ReturnType<typeof firstScreen>) {
    DataAppController.isLogin = isLogin
    if (screen === NavigatorApp) Navigator.replaceAll(NavigatorApp, { selectedIndex })
    else Navigator.push(screen)
  }
}
