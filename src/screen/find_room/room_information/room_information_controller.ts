import { makeAutoObservable } from 'mobx'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { PagedList } from '~/kit/list/paged_list'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

const showError = (error: Error) => LumoAlert.showError(error.message)

export class RoomInformationController {
  readonly post = new RemoteRecord(() => RoomPostRepository.getRoomPost({ id: this.id }))
  /** Only their first page is asked for. */
  readonly similar = new PagedList(page => RoomPostRepository.getAllRoomPostSimilar({ id: this.id, page }))
  /** What the heart was last set to; until then the post says it. */
  private wanted: boolean | null = null
  readonly favourite = new RecordAction({
    send: (isFavorite: boolean) => {
      this.setWanted(isFavorite)
      return UserManageRepository.setFavouritePost({ id: this.id, isFavorite })
    },
    after: (_, isFavorite) =>
      LumoAlert.showSuccess(isFavorite ? 'Đã thêm vào bài đăng yêu thích' : 'Đã bỏ yêu thích bài đăng này'),
    failed: isFavorite => this.setWanted(!isFavorite),
  })

  constructor(readonly id: number) {
    makeAutoObservable(this)
    this.post.load()
    this.similar.refresh()
  }

  get isFavorite() {
    return this.wanted ?? this.post.value?.isFavorite === true
  }
  setFavouritePost() {
    return this.favourite.run(!this.isFavorite)
  }
  private setWanted(isFavorite: boolean) {
    this.wanted = isFavorite
  }

  /** Tells the host who is interested. */
  addPotentialUser(by: 'message' | 'call') {
    if (!DataAppController.isLogin) return
    UserManageRepository.addPotentialUser({ moPostId: this.id, typeFrom: { message: 2, call: 3 }[by] }).catch(showError)
  }
  callRequest() {
    RoomPostRepository.callRequest({ id: this.id }).catch(showError)
  }
}
