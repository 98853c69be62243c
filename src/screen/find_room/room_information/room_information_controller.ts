/*
 * Loads a room post and the posts similar to it, holds its favourite state, and reports to the
 * server when someone makes contact. The two contact calls are not awaited; a failure only shows
 * an alert.
 */
import { makeAutoObservable } from 'mobx'
import { Favourite } from '~/components/post_detail/favourite'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { PagedList } from '~/kit/list/paged_list'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { MotelPost } from '~/model/motel_post'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

const showError = (error: Error) => LumoAlert.showError(error.message)

export class RoomInformationController {
  readonly post = new RemoteRecord(() => RoomPostRepository.getRoomPost({ id: this.id }))
  /** Only their first page is asked for. */
  readonly similar = new PagedList(page => RoomPostRepository.getAllRoomPostSimilar({ id: this.id, page }))
  readonly favourite: Favourite

  constructor(
    readonly id: number,
    known?: MotelPost,
  ) {
    // Asked through a function, so the loaded post takes over from the tile's version as soon as
    // it is there. With neither, it is no favourite.
    this.favourite = new Favourite(id, () => (this.post.value ?? known)?.isFavorite === true)
    makeAutoObservable(this)
    // Similar posts wait until the load has resolved, so they do not compete with the post itself.
    this.post.load().then(() => this.similar.refresh()) // below the fold
  }

  /** Tells the host who is interested. */
  addPotentialUser(by: 'message' | 'call') {
    // Guests are passed over without a word.
    if (!DataAppController.isLogin) return
    // A message goes out as typeFrom 2, a call as 3.
    UserManageRepository.addPotentialUser({ moPostId: this.id, typeFrom: { message: 2, call: 3 }[by] }).catch(showError)
  }
  callRequest() {
    RoomPostRepository.callRequest({ id: this.id }).catch(showError)
  }
}
