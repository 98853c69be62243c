/*
 * Finds the phone's position, turns it into a place name and lists the rooms there. The search
 * starts on construction and can be repeated through initFind; it ends with a place, a fault, or
 * neither if no name was found.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { findPlace } from '~/data/remote/place_names'
import { firstPage } from '~/data/remote/reply'
import type { LocationFindReq } from '~/data/remote/response_request/search'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { PagedList } from '~/kit/list/paged_list'
import { Lifetime } from '~/kit/navigator/lifetime'
import type { MotelPost } from '~/model/motel_post'
import { findPosition, NoPosition, type NoPositionReason } from '~/platform/geolocation'

const faults: Record<NoPositionReason, string> = {
  off: 'Chưa bật dịch vụ định vị',
  denied: 'Thiết bị chưa cho phép quyền truy cập vị trí',
  blocked: 'Quyền vị trí bị từ chối vĩnh viễn, chúng tôi không thể yêu cầu quyền',
  unknown: 'Không thể tìm thấy vị',
}

/** Finds the rooms near the phone. Only the names of the place are sent, never the position. */
export class FindLocationController {
  /**
   * True from the start, because the constructor begins the search itself.
   */
  isSearching = true
  /** Why the place is not known. */
  fault: string | null = null
  place: LocationFindReq | null = null
  /** The nearest ones. */
  readonly posts = new PagedList<MotelPost>(page =>
    RoomPostRepository.getAllMoPostLocationFind({ record: this.place!, page }).then(firstPage),
  )

  private readonly life = Lifetime.current

  constructor() {
    // The place is replaced as a whole, so only the reference is observed.
    makeAutoObservable(this, { place: observableRef })
    this.initFind()
  }

  get addressLine() {
    if (!this.place) return ''
    const { street, sublocality, subadministrativeArea, locality, country } = this.place
    return [street, sublocality, subadministrativeArea, locality, country].join(', ')
  }

  async initFind() {
    this.isSearching = true
    this.fault = null
    try {
      const place = await this.life.within(findPosition().then(findPlace))
      runInAction(() => {
        this.place = place
      })
      // Only after the place is set, since loading a page reads it without a check.
      if (place) this.posts.refresh()
    } catch (error) {
      runInAction(() => {
        // Errors other than NoPosition, such as a failed name lookup, get the text for unknown.
        this.fault = faults[error instanceof NoPosition ? error.reason : 'unknown']
      })
      LumoAlert.showError(this.fault!)
    }
    runInAction(() => {
      this.isSearching = false
    })
  }
}
