/*
 * Holds the state of the form for a host's room and carries out its saves, its deletion and its
 * moves between buildings. The typed room is the value of a remote record, which also knows the
 * stored state, so a save can merge the two and other screens get the stored one. Adding, updating
 * and keeping a draft differ in their checks and in the status they pass, but share one way of
 * sending. The constructor's order counts: the room must exist before a building is applied to it
 * and before the services are offered.
 */
import { runInAction, toJS, when } from 'mobx'
import { ServiceOffer } from '~/components/service/service_offer'
import { RecordVideo } from '~/components/video_picker/record_video'
import { roomStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { askToDelete, showDialogYesNo } from '~/kit/dialog/questions'
import { letGo } from '~/kit/form/draft'
import { askToDrop, keepEdits } from '~/kit/form/keep_while_open'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Fault } from '~/kit/text_field/faults'
import { FormKey } from '~/kit/text_field/form_key'
import { MotelRoom } from '~/model/motel_room'
import { Tower } from '~/model/tower'
import { AddContractScreen, AddUpdatePostManagementScreen, ChooseTowerScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { addressKeys, amenityFlags, pick } from '../../place_facts'
import { renewPosts } from '../../post_management/renew_posts'

/** What a building's rooms have in common, beside its services. */
const fromTower = [...(['type', 'sex', 'furniture', 'quantityVehicleParked'] as const), ...addressKeys]
const comforts = ['hasWifi', 'hasPark', ...amenityFlags] as const
/**
 * These are put back from the stored room when it returns to its stored building, so a fact that a
 * move overwrites belongs in this list.
 */
const moved = [...fromTower, ...comforts, 'moServicesReq', 'description', 'phoneNumber'] as const

/** What is still missing, in the order in which it is told. */
const faults = (room: MotelRoom, isNew: boolean): Fault[] => {
  // Told at the end for a new room, but early on for an existing one, where it takes the place of
  // the type.
  const noServices: Fault = !room.moServicesReq?.length && ['Chưa chọn phí dịch vụ', 'services']
  // Numbers are compared with null, so a deposit or a floor of 0 counts as filled in.
  return [
    isNew && [room.wards, room.province, room.district].includes(null) && ['Chưa chọn địa chỉ', 'wards'],
    !room.images?.length && ['Chọn tối thiểu 1 ảnh', 'images'],
    isNew ? room.type === null && ['Chưa chọn loại phòng, mời bạn chọn lại', 'type'] : noServices,
    !room.motelName && ['Chưa đặt tên phòng', 'motelName'],
    !room.addressDetail && ['Chưa nhập địa chỉ', 'wards'],
    room.capacity === null && ['Chưa nhập sức chứa', 'capacity'],
    room.area === null && ['Chưa nhập diện tích', 'area'],
    room.numberFloor === null && ['Chưa nhập tầng', 'numberFloor'],
    !room.phoneNumber && ['Chưa nhập số diện thoại', 'phoneNumber'],
    room.money === null && ['Chưa nhập giá phòng', 'money'],
    room.deposit === null && ['Chưa nhập tiền cọc', 'deposit'],
    isNew && noServices,
  ]
}

export class AddMotelRoomController {
  readonly formKey = new FormKey()
  /**
   * The room is read when the request is made; it is assigned only in the constructor.
   */
  readonly record: RemoteRecord<MotelRoom> = new RemoteRecord(() => ManageRepository.getMotelRoom({ id: this.room.id }))
  readonly room: MotelRoom
  readonly services: ServiceOffer<MotelRoom>
  readonly video = new RecordVideo(() => this.room, 'videoLink', 'MOTEL_FILES_FOLDER')

  constructor(
    private readonly route: Route,
    private readonly motelRoomInput?: MotelRoom,
    towerInput?: Tower | null,
  ) {
    const { phoneNumber } = DataAppController.user
    // toJS gives plain data for an observable room, so that typing here doesn't show in the list
    // it came from.
    if (motelRoomInput) this.record.receive(toJS(motelRoomInput))
    else this.record.value = MotelRoom({ sex: 0, phoneNumber: phoneNumber ?? '', images: [], furniture: [] })
    this.room = this.record.value!
    if (towerInput) this.moveTo(towerInput)
    // Edits are kept apart by room and by building: those of room 5 don't turn up in a new room
    // for building 8.
    const key = `ROOM_FORM ${motelRoomInput?.id ?? ''} ${towerInput?.id ?? ''}`
    // The question is chosen when the page is left, because the status may have changed since it
    // was opened.
    keepEdits(key, this.record, () => (this.isUnfinished ? this.offerDraft() : askToDrop()))
    this.record.renew().catch(() => {}) // the list may be older than a colleague's last change
    this.services = new ServiceOffer(() => this.room, 'moServicesReq', towerInput?.towerService)
    // A new room starts with the whole catalogue only if no building has brought its own services.
    this.services.load({ startsFull: !motelRoomInput && !towerInput })
  }

  /** Not among the host's rooms yet, or only as a draft: it can be put aside unfinished. */
  get isUnfinished() {
    return !this.motelRoomInput || this.room.status === roomStatus.draft
  }

  async chooseTower() {
    // Taken before the push, as the comparison below needs the building that the room had until
    // now.
    const { towerId, towerName } = this.room
    const tower = await Navigator.push(ChooseTowerScreen, { towerInput: Tower({ id: towerId, towerName }) })
    if (!tower) return
    const isMoved = tower.id !== towerId
    // Even in the same building the offer follows the services that have just been fetched; the
    // room's own choice is left alone.
    if (isMoved || tower.towerService) this.services.building = tower.towerService
    // In the building that it belongs to already, the room keeps what is set for it alone.
    if (towerId && !isMoved) return
    this.moveTo(tower)
    // Without a stored state this compares with undefined, which is neither an id nor the null of
    // "no building".
    const { stored } = this.record
    // Back where it was stored, it is what it was there.
    if (isMoved && tower.id === stored?.towerId) runInAction(() => Object.assign(this.room, pick(stored, moved)))
  }
  /** The room keeps what is its own. */
  private moveTo(tower: Tower) {
    // These are the fallbacks where the building has nothing. Its sex may be 0 and still counts,
    // while an empty description or phone number does not. With a null id the last part is false,
    // which Object.assign skips, so only id and name change.
    const { sex, description, phoneNumber } = this.room
    runInAction(() =>
      Object.assign(
        this.room,
        { towerId: tower.id, towerName: tower.towerName || 'Chưa có thông tin' },
        tower.id !== null && {
          ...pick(tower, fromTower),
          ...Object.fromEntries(comforts.map(flag => [flag, !!tower[flag]])), // null would leave what the room had
          sex: tower.sex ?? sex,
          moServicesReq: tower.towerService ?? [],
          description: tower.description || description,
          phoneNumber: tower.phoneNumber || phoneNumber,
        },
      ),
    )
  }

  get isSaving() {
    return this.addMotelRoom.isRunning || this.updateMotelRoom.isRunning || this.saveDraft.isRunning
  }
  /**
   * Leaving the status out keeps that of the merged room; null is a value of its own and is sent
   * for a new one.
   */
  private async send(status?: number | null) {
    // Saving holds back until the form's fields have nothing pending.
    await when(() => !this.formKey.waiting)
    await this.video.store('Đang tạo video')
    // Merging comes last, so the record has what was typed during the waits above as well as what
    // others changed on the server.
    const room = await this.record.merged()
    const record = {
      ...room,
      status: status === undefined ? room.status : status,
      hourOpen: room.hourOpen ?? 0,
      minuteOpen: room.minuteOpen ?? 0,
      hourClose: room.hourClose ?? 0,
      minuteClose: room.minuteClose ?? 0,
      hasCollaborator: true,
    }
    const id = this.motelRoomInput?.id
    // The id of the input decides, not the status: a draft that is opened again is updated and
    // never added twice.
    if (!id) return (await ManageRepository.addMotelRoom({ record: { ...record, moServicesReq: room.moServicesReq ?? [] } })).data
    const save = ManageRepository.updateMotelRoom({ id, record: { ...record, status: record.status ?? 0 } })
    // The posts are renewed whether the update went through or failed, and before the action goes
    // on.
    return (await save.finally(() => renewPosts(room))).data
  }
  readonly addMotelRoom = new RecordAction({
    checks: () => faults(this.room, true),
    send: () => this.send(null),
    done: 'Thêm thành công',
    after: async room => {
      // The edits are let go before the next question, since the room is saved by now whatever is
      // answered about a post.
      letGo(this.room)
      if (room && (await showDialogYesNo('Bạn có muốn tạo tin đăng không?')))
        await Navigator.push(AddUpdatePostManagementScreen, { motelRoomInput: room })
      // Reached with or without a post; the opener gets the room as the server returned it.
      this.route.close(room)
    },
  })
  readonly updateMotelRoom = new RecordAction({
    // A draft has to pass the checks of a new room, address and type included, before it becomes
    // one.
    checks: () => faults(this.room, this.isUnfinished),
    // A draft with status 3 goes out with 0, which ends its being one; any other room keeps its
    // status.
    send: () => this.send(this.isUnfinished ? 0 : undefined),
    done: 'Lưu thành công',
    after: room => this.route.close(room),
  })
  private readonly saveDraft = new RecordAction({
    // The name alone is needed; the rest may stay empty until the draft is completed.
    checks: () => [!this.room.motelName && ['Mời bạn nhập tên phòng', 'motelName']],
    // A colleague may have finished it meanwhile.
    send: () => this.send(this.motelRoomInput ? undefined : roomStatus.draft),
    after: () => {
      LumoAlert.showSuccess(this.motelRoomInput ? 'Lưu thành công' : 'Thêm thành công')
      this.route.close()
    },
  })
  readonly deleteMotelRoom = new RecordAction({
    askToDelete: async () => {
      const isAgreed = await askToDelete('Bạn có chắc muốn xoá phòng trọ')
      // An explicit no leaves the page as well, unless something was typed. A dialog that was
      // merely dismissed keeps it open.
      if (isAgreed === false && !this.record.hasTyped) this.route.close()
      return isAgreed
    },
    send: () => ManageRepository.deleteMotelRoom({ id: this.motelRoomInput!.id! }),
    done: 'Đã xoá phòng trọ',
    after: () => this.route.close(),
  })

  /** Whoever leaves a room unfinished can take it up again later. Says whether he leaves it without that. */
  private async offerDraft() {
    const isKept = await showDialogYesNo('Bạn chưa thêm phòng, bạn có muốn lưu vào bản nháp không ?')
    // Not awaited: the page stays for now, and the action closes it once the save has succeeded. A
    // failed one leaves the form as it is.
    if (isKept) this.saveDraft.run()
    // Only a clear no lets the page go. Both yes and a dismissed question give false here.
    return isKept === false
  }

  async addPost() {
    // The stored room is passed on, so a price that is typed but not saved can't get into the
    // post.
    if (await Navigator.push(AddUpdatePostManagementScreen, { motelRoomInput: this.record.stored! })) this.leaveUsed()
  }
  async addContract() {
    if (await Navigator.push(AddContractScreen, { motelRoomInput: this.record.stored! })) this.leaveUsed()
  }
  /** The room is done with once it has its post, or its contract. What was typed in it waits for its own button. */
  private leaveUsed() {
    // With edits in the form only the stored side is fetched anew, which brings in facts such as
    // hasPost and keeps what was typed.
    this.record.hasTyped ? this.record.refresh() : this.route.close()
  }
}
