/*
 * Prepares a request to hold a place, filled in with the current user's name and phone number, and
 * leaves its sending to leaveWord.
 */
import { observable } from 'mobx'
import { leaveWord } from '~/components/contact_form/leave_word'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { ReservationMotel } from '~/model/reservation_motel'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

export class ReservationMotelController {
  readonly reservation: ReservationMotel
  readonly sending

  constructor(moPostId: number, hostId: number | null, close: () => void) {
    // Without a current user both stay undefined and the form starts without them.
    const { name, phoneNumber } = DataAppController.badge.currentUser ?? {}
    this.reservation = observable(ReservationMotel({ moPostId, hostId, name, phoneNumber }))
    // `draft` and `send` share one observable object, so what is sent is what the form last held.
    this.sending = leaveWord({
      key: `RESERVATION_FORM ${moPostId}`,
      draft: this.reservation,
      send: () => RoomPostRepository.addReservationMotel({ record: this.reservation }),
      thanks: 'Đã gửi yêu cầu tìm phòng chủ nhà sẽ liên hệ lại trong thời gian sớm nhất!',
      close,
    })
  }
}
