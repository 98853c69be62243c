import { makeAutoObservable } from 'mobx'
import { RecordAction } from '~/components/record_action/record_action'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { ReservationMotel } from '~/model/reservation_motel'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'

const wait = (seconds: number) => new Promise(done => setTimeout(done, seconds * 1000))

export class ReservationMotelController {
  readonly reservation: ReservationMotel
  readonly sending = new RecordAction({
    send: () => RoomPostRepository.addReservationMotel({ record: this.reservation }),
    done: 'Đã gửi yêu cầu tìm phòng chủ nhà sẽ liên hệ lại trong thời gian sớm nhất!',
    after: async () => {
      await wait(2)
      this.close()
    },
  })

  constructor(
    moPostId: number,
    hostId: number | null,
    private readonly close: () => void,
  ) {
    const { name, phoneNumber } = DataAppController.badge.currentUser ?? {}
    this.reservation = ReservationMotel({ moPostId, hostId, name, phoneNumber })
    makeAutoObservable(this)
  }
}
