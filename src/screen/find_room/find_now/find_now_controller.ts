import { makeAutoObservable } from 'mobx'
import { AreaChoice } from '~/components/address/area_choice'
import { leaveWord } from '~/components/contact_form/leave_word'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { FindFastMotel } from '~/model/find_fast_motel'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

export class FindNowController {
  readonly area = new AreaChoice()
  readonly request: FindFastMotel
  readonly sending

  constructor(close: () => void) {
    const { name, phoneNumber } = DataAppController.badge.currentUser ?? {}
    this.request = FindFastMotel({ name, phoneNumber })
    this.sending = leaveWord(
      () => RoomPostRepository.addFindFastMotel({ record: { ...this.request, ...this.area.ids } }),
      'Đã gửi yêu cầu tìm phòng Tư vấn viên sẽ liên hệ lại trong thời gian sớm nhất!',
      close,
    )
    makeAutoObservable(this, {}, { autoBind: true })
  }

  edit(change: Partial<FindFastMotel>) {
    Object.assign(this.request, change)
  }
}
