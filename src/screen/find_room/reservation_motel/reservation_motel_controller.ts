import { makeAutoObservable } from 'mobx'
import { LumoAlert } from '~/components/alert/lumo_alert'
import { RecordAction } from '~/components/record_action/record_action'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { ReservationMotel } from '~/model/reservation_motel'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'

export class ReservationMotelController {
  readonly reservation: ReservationMotel
  /** Runs until the form has closed, so that no tap sends a second request. */
  readonly sending = new RecordAction({ send: () => this.addReservationMotel() })

  constructor(
    moPostId: number,
    hostId: number | null,
    private readonly close: () => void,
  ) {
    const { name, phoneNumber } = DataAppController.badge.currentUser ?? {}
    this.reservation = ReservationMotel({ moPostId, hostId, name, phoneNumber })
    makeAutoObservable(this)
  }

  private async addReservationMotel() {
    await RoomPostRepository.addReservationMotel({ record: this.reservation })
    LumoAlert.showSuccess('Đã gửi yêu cầu tìm phòng chủ nhà sẽ liên hệ lại trong thời gian sớm nhất!')
    await new Promise(read => setTimeout(read, 2000))
    this.close()
  }
}
