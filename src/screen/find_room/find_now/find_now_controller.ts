/*
 * Holds the request for a room and sends it as a word left for a consultant. The form edits the
 * request in place, and leaveWord gets the same object as its draft.
 */
import { makeAutoObservable, observable } from 'mobx'
import { AreaChoice } from '~/components/address/area_choice'
import { leaveWord } from '~/components/contact_form/leave_word'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { FindFastMotel } from '~/model/find_fast_motel'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

export class FindNowController {
  readonly request: FindFastMotel
  readonly sending

  constructor(close: () => void) {
    // Without a current user both are undefined, and the form starts without them.
    const { name, phoneNumber } = DataAppController.badge.currentUser ?? {}
    this.request = observable(FindFastMotel({ name, phoneNumber }))
    this.sending = leaveWord({
      key: 'FIND_NOW_FORM',
      draft: this.request,
      send: () => RoomPostRepository.addFindFastMotel({ record: this.request }),
      thanks: 'Đã gửi yêu cầu tìm phòng Tư vấn viên sẽ liên hệ lại trong thời gian sớm nhất!',
      close,
    })
    // Bound, because the screen takes chooseArea and edit out of the controller and calls them on
    // their own.
    makeAutoObservable(this, {}, { autoBind: true })
  }

  /**
   * From the smallest part to the largest; without a ward it reads "district, province".
   */
  get area() {
    const { wardsName, districtName, provinceName } = this.request
    return [wardsName, districtName, provinceName].filter(Boolean).join(', ')
  }
  chooseArea() {
    const area = new AreaChoice()
    return area.choose(() => {
      const [provinceName, districtName, wardsName] = [area.province, area.district, area.wards].map(place => place?.name ?? null)
      this.edit({ ...area.ids, provinceName, districtName, wardsName })
    })
  }
  edit(change: Partial<FindFastMotel>) {
    Object.assign(this.request, change)
  }
}
