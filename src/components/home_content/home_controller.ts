import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { HomeAppRepository } from '~/data/repository/home_app_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { AdminDiscover } from '~/model/admin_discover'
import { HomeApp } from '~/model/home_app'
import { LocationAddress } from '~/model/location_address'
import { onOnline } from '~/platform/online'
import { UserInfo } from '~/utils/user_info'

/** The feed of one province, and the choice of that province. There is one for the whole run. */
class HomeControllerStore {
  /** What the back-end last sent. */
  homeApp = HomeApp()
  /** The province that is looked at, with its district cards. */
  chosenDiscover = AdminDiscover()
  isLoading = false
  /** Until the first load has ended, well or badly. */
  isInitialLoading = true
  /** The province that `homeApp` belongs to. */
  private shownFor: number | null = null
  /** Whether the page is scrolled so far that its search row is out of sight. */
  showCompactBar = false
  /** The page's scrolling part, while there is one. */
  scrollController: Pick<Element, 'scrollTo'> | null = null

  constructor() {
    makeAutoObservable(this, { homeApp: observableRef, chosenDiscover: observableRef, scrollController: false })
  }

  /** The chosen province, as lists and searches take it. */
  get area() {
    const { province, provinceName } = this.chosenDiscover
    return LocationAddress({ id: province, name: provinceName ?? '' })
  }

  /** What is shown belongs to an area that was left: the new one's feed is on its way, or has failed to come. */
  get isOutdated() {
    const { discoverId } = UserInfo
    return discoverId !== null && discoverId !== this.shownFor
  }

  /** Once, when the app starts; over with the first load. */
  onInit() {
    reaction(
      () => UserInfo.token,
      () => this.beginAnew(),
    )
    onOnline(() => {
      if (!this.homeApp.layouts || this.isOutdated) this.getAllHomeApp()
    })
    return this.getAllHomeApp()
  }
  /** The posts bear the hearts of the account that has left. */
  private beginAnew() {
    this.homeApp = { ...this.homeApp, layouts: null, moPostFindMotels: null, moPostFindRoommates: null }
    this.isInitialLoading = true
    this.getAllHomeApp()
  }

  /** Never throws. */
  async getAllHomeApp(): Promise<void> {
    const { discoverId, token } = UserInfo
    const province = discoverId ?? 1
    // Then another load is there for the new area or the new account.
    const hasLeft = () => UserInfo.discoverId !== discoverId || UserInfo.token !== token
    this.isLoading = true
    if (discoverId !== null) this.chosenDiscover = { ...this.chosenDiscover, province: discoverId }
    try {
      const { data } = await HomeAppRepository.getHomeApp({ province })
      if (hasLeft()) return
      if (!data) throw new Error('Có lỗi xảy ra')
      if (!this.show(data, province)) {
        UserInfo.clearDiscoverId()
        return this.getAllHomeApp()
      }
    } catch (error) {
      if (hasLeft()) return
      LumoAlert.showError((error as Error).message)
    }
    runInAction(() => {
      this.isLoading = this.isInitialLoading = false
    })
  }
  /** Says whether its area is still among those on offer. */
  private show(homeApp: HomeApp, province: number) {
    const { discoverId } = UserInfo
    this.homeApp = { ...homeApp, layouts: homeApp.layouts ?? [] } // null means: not here yet
    this.shownFor = province
    const areas = homeApp.adminDiscovers ?? []
    const chosen = discoverId === null ? areas[0] : areas.find(({ province }) => province === discoverId)
    if (chosen) this.chosenDiscover = chosen
    return !!chosen || !areas.length
  }

  async chooseDiscover() {
    const { adminDiscovers } = this.homeApp
    if (adminDiscovers?.length) {
      const area = await LumoDialogApp.showDialogChangeDiscover(adminDiscovers)
      if (area) this.changeDiscover(area)
    } else if (!this.isLoading) this.getAllHomeApp() // they have failed to come
  }
  async changeDiscover(area: AdminDiscover) {
    await UserInfo.setDiscoverDistrictId(area.province)
    runInAction(() => {
      this.chosenDiscover = area
    })
    this.scrollTop()
  }

  scrolledTo(offset: number) {
    const isFar = offset >= 300
    if (isFar !== this.showCompactBar) this.showCompactBar = isFar
  }
  /** Shows the feed anew, from its top. */
  scrollTop() {
    this.scrollController?.scrollTo({ top: 0, behavior: 'smooth' })
    this.getAllHomeApp()
  }
}
export const HomeController = new HomeControllerStore()
