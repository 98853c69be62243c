import { makeAutoObservable } from 'mobx'
import { setHeart } from '~/components/post_item/hearts'
import { once } from '~/data/remote/once'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { RecordAction } from '~/kit/record_action/record_action'

/** Whether the user keeps a room post. The heart turns at once; a failure turns it back. */
export class Favourite {
  /** What the heart was last set to; until then the post says it. */
  private wanted: boolean | null = null
  private readonly sending = new RecordAction({
    send: () => {
      const isFavorite = !this.isOn
      this.wanted = isFavorite
      return once<unknown>(
        () => UserManageRepository.setFavouritePost({ id: this.id, isFavorite }),
        async () => (await RoomPostRepository.getRoomPost({ id: this.id })).data?.isFavorite === isFavorite || undefined,
      )
    },
    after: () => {
      setHeart(this.id, this.isOn)
      LumoAlert.showSuccess(this.isOn ? 'Đã thêm vào bài đăng yêu thích' : this.dropped)
    },
    failed: () => {
      this.wanted = !this.isOn
    },
  })

  constructor(
    private readonly id: number,
    private readonly stored: () => boolean,
    private readonly dropped = 'Đã bỏ yêu thích bài đăng này',
  ) {
    makeAutoObservable<this, 'stored' | 'dropped'>(this, { stored: false, dropped: false }, { autoBind: true })
  }

  get isOn() {
    return this.wanted ?? this.stored()
  }
  toggle() {
    return this.sending.run()
  }
}
