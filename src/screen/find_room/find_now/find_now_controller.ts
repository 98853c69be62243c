import { makeAutoObservable } from 'mobx'
import { AreaChoice } from '~/components/address/area_choice'
import { LumoAlert } from '~/components/alert/lumo_alert'
import { RecordAction } from '~/components/record_action/record_action'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { FindFastMotel } from '~/model/find_fast_motel'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'

export class FindNowController {
  readonly area = new AreaChoice()
  readonly request: FindFastMotel
  /** Runs until the form has closed, so that no tap sends a second request. */
  readonly sending = new RecordAction({ send: () => this.addFindFastMotel() })

  constructor(private readonly close: () => void) {
    const { name, phoneNumber } = DataAppController.badge.currentUser ?? {}
    this.request = FindFastMotel({ name, phoneNumber })
    makeAutoObservable(this, {}, { autoBind: true })
  }

  edit(change: Partial<FindFastMotel>) {
    Object.assign(this.request, change)
  }

  private async addFindFastMotel() {
    await RoomPostRepository.addFindFastMotel({ record: { ...this.request, ...this.area.ids } })
    LumoAlert.showSuccess('Đã gửi yêu cầu tìm phòng Tư vấn viên sẽ liên hệ lại trong thời gian sớm nhất!')
    await new Promise(read => setTimeout(read, 2000))
    this.close()
  }
}
