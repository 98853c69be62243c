/*
 * Holds the home page's data and its two loading flags in one shared store. A load swaps in the
 * back-end's answer as a whole; a failed one shows an alert and leaves the earlier data standing.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { LumoAlert } from '~/components/alert/lumo_alert'
import { HomeAppRepository } from '~/data/repository/home_app_repository'
import { HomeApp } from '~/model/home_app'
import { UserInfo } from '~/utils/user_info'

class HomeControllerStore {
  homeApp = HomeApp()
  isLoading = false
  isInitialLoading = true

  constructor() {
    // Observed by reference only: observers hear of a new object, not of a change inside the old
    // one.
    makeAutoObservable(this, { homeApp: observableRef })
  }

  async getAllHomeApp() {
    this.isLoading = true
    try {
      const { data } = await HomeAppRepository.getHomeApp({ province: UserInfo.discoverId ?? 1 })
      if (!data) throw new Error('Có lỗi xảy ra')
      runInAction(() => {
        this.homeApp = data
      })
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
    // Reached after success and failure alike, so the flags fall in both cases. A later load
    // raises only `isLoading` again.
    runInAction(() => {
      this.isLoading = this.isInitialLoading = false
    })
  }

  scrollTop() {
    this.getAllHomeApp()
  }
}
export const HomeController = new HomeControllerStore()
