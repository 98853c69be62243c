import { runInAction, toJS } from 'mobx'
import { representativeOf } from '~/components/contract/representative'
import { chargedBy } from '~/const/service'
import { contractStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { askToDelete } from '~/kit/dialog/questions'
import { draftOf } from '~/kit/form/draft'
import { keepWhileOpen } from '~/kit/form/keep_while_open'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Fault } from '~/kit/text_field/faults'
import { Contract } from '~/model/contract'
import type { MotelRoom } from '~/model/motel_room'
import type { Renter } from '~/model/renter'
import type { Service } from '~/model/service'
import { Tower } from '~/model/tower'
import { AddRenterScreen, ChooseRenterScreen, ChooseRoomScreen, ChooseTowerScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** What a new contract is about, as far as it is known. */
export interface ContractStart {
  motelRoomInput?: MotelRoom
  renterInput?: Renter
  tower?: Tower
}

const isUnread = ({ typeUnit, oldQuantity }: Service) => typeUnit === chargedBy.meter && oldQuantity === null
/** A room that was never billed tells 0: its meters are to be read first. */
const toRead = (service: Service): Service => ({ ...service, oldQuantity: service.oldQuantity || null })

/** A room brings its rent, deposit, services and furniture. The contract gets copies: what is typed there changes no room. */
const termsOf = (room: MotelRoom): Partial<Contract> => ({
  motel: room,
  motelId: room.id,
  money: room.money,
  depositMoney: room.deposit,
  moServices: toJS(room.moServices)?.map(toRead) ?? [],
  furniture: toJS(room.furniture) ?? [],
})

const begin = ({ motelRoomInput, renterInput, tower }: ContractStart) =>
  Contract({
    images: [],
    moServices: [],
    furniture: [],
    listRenter: renterInput ? [{ ...renterInput, isRepresent: true }] : [],
    tower,
    towerId: tower?.id,
    ...(motelRoomInput && termsOf(motelRoomInput)),
  })

export class AddContractController {
  readonly contract: RemoteRecord<Contract>

  readonly addContract = new RecordAction({
    checks: () => this.faults(),
    send: async () => ManageRepository.addContract({ record: await this.written() }),
    done: 'Thêm thành công',
    after: () => this.leave('create_success'),
  })
  readonly updateContract = new RecordAction({
    checks: () => this.faults(),
    send: async () => ManageRepository.updateContract({ id: this.id!, record: await this.written() }),
    done: 'Lưu thành công',
    after: () => this.leave(),
  })
  /** Ends a contract in force. */
  readonly changeStatus = new RecordAction({
    ask: () =>
      askToDelete(
        <>
          Bạn xác định muốn chấm dứt hợp đồng thuê phòng với {representativeOf(this.value)?.name} ?
          <small style={{ display: 'block', marginTop: 8 }}>
            Nếu muốn gia hạn thì bạn chỉ cần chỉnh sửa lại thời hạn hợp đồng và up ảnh hợp đồng mới là được nha!
          </small>
        </>,
        { title: 'Xoá người thuê', no: 'Suy nghĩ lại', yes: 'Chấm dứt hợp đồng' },
      ),
    isDecision: true,
    send: () => ManageRepository.confirmDeposit({ id: this.id! }),
    done: 'Thành công',
    after: () => {
      this.contract.load()
      DataAppController.getBadge()
    },
  })
  /** The deposit has arrived: the contract comes into force. */
  readonly confirmDeposit = new RecordAction({
    isDecision: true,
    send: () => ManageRepository.confirmPaymentContract({ id: this.id! }),
    done: 'Thành công',
    after: () => this.leave(),
  })
  readonly deleteContract = new RecordAction({
    askToDelete: 'Bạn có chắc chắn muốn xoá hợp đồng này chứ',
    send: () => ManageRepository.deleteContract({ id: this.id! }),
    done: 'Đã xoá hợp đồng',
    after: () => this.leave(),
  })

  /** A new contract does, and one that moves to another room. */
  private beginsInRoom: boolean

  constructor(
    private readonly route: Route,
    private readonly id: number | undefined,
    private readonly start: ContractStart,
  ) {
    const isNew = id === undefined
    this.beginsInRoom = isNew
    const draft = draftOf(begin(start))
    const about = [DataAppController.user.id, start.renterInput?.id, start.motelRoomInput?.id]
    if (isNew) keepWhileOpen(`CONTRACT_FORM ${about.join(' ')}`, draft)
    this.contract = new RemoteRecord(async () => (isNew ? { data: draft } : ManageRepository.getContract({ id })))
    this.contract.load()
  }

  private get value() {
    return this.contract.value!
  }
  /** It was begun for one room, or is in force there: whoever represents it now, the agreed terms stay. */
  private get keepsRoom() {
    const { motelRoomInput, renterInput } = this.start
    return (!!motelRoomInput && !renterInput) || this.value.status === contractStatus.inForce
  }
  /** The services travel by another name than they arrive by. */
  private async written(): Promise<Contract> {
    const contract = await this.contract.merged()
    return { ...contract, moServicesReq: contract.moServices }
  }
  private faults(): Fault[] {
    const { paymentSpace, images, rentFrom, rentTo, payStart, money, depositMoney, motelId, moServices } = this.value
    // Else the first bill would charge all that the meter has ever counted.
    const unread = (this.beginsInRoom && moServices?.find(isUnread)) || undefined
    return [
      !representativeOf(this.value) && ['Chưa chọn người đại diện', 'listRenter'],
      !paymentSpace && ['Chưa chọn kỳ hạn thanh toán', 'paymentSpace'],
      !images?.length && ['Chưa chọn ảnh', 'images'],
      !rentFrom && ['Chưa nhập thời hạn', 'rentFrom'],
      !rentTo && ['Chưa nhập thời hạn', 'rentTo'],
      !payStart && ['Chưa nhập ngày bắt đầu tính tiền', 'payStart'],
      money === null && ['Chưa nhập tiền phòng', 'money'],
      depositMoney === null && ['Chưa nhập tiền cọc', 'depositMoney'],
      !motelId && ['Chưa chọn phòng', 'motelId'],
      unread && [`Chưa nhập chỉ số ${unread.serviceName ?? ''} hiện tại`, `moServices ${moServices!.indexOf(unread)}`],
    ]
  }
  private leave(result?: 'create_success') {
    this.route.close(result)
    DataAppController.getBadge()
  }
  private set(values: Partial<Contract>) {
    runInAction(() => Object.assign(this.value, values))
  }

  get renters() {
    return this.value.listRenter ?? []
  }
  async chooseRepresentative() {
    const [renter] = (await Navigator.push(ChooseRenterScreen, { chosen: representativeOf(this.value) })) ?? []
    if (renter) this.represent(renter)
  }
  /** Someone new takes the place of the one before; someone who is in the contract already only takes over. */
  private represent(renter: Renter) {
    const before = representativeOf(this.value)
    const isListed = this.renters.some(({ id }) => id === renter.id)
    const others = this.renters.filter(other => isListed || other !== before).map(other => ({ ...other, isRepresent: false }))
    const chosen = { ...renter, isRepresent: true }
    this.set({ listRenter: isListed ? others.map(other => (other.id === renter.id ? chosen : other)) : [...others, chosen] })
    // A room that someone rents already is no room for another contract.
    if (renter.motel && !renter.hasContract && renter.id !== before?.id && !this.keepsRoom)
      this.moveTo(renter.motel, towerOf(Tower({ id: renter.towerId, towerName: renter.nameTowerExpected })))
  }
  async editRenter(renterInput?: Renter) {
    const renter = await Navigator.push(AddRenterScreen, { renterInput })
    if (!renter) return
    const { renters } = this
    this.set({ listRenter: renterInput ? renters.map(other => (other === renterInput ? renter : other)) : [...renters, renter] })
  }
  async removeRenter(renter: Renter) {
    if (await askToDelete(`Bạn có chắc chắn muốn xoá ${renter.name || 'người thuê'} khỏi hợp đồng này chứ`))
      this.set({ listRenter: this.renters.filter(other => other !== renter) })
  }

  async chooseTower() {
    const tower = await Navigator.push(ChooseTowerScreen, { towerInput: this.value.tower })
    if (tower) this.set({ ...towerOf(tower), motel: null, motelId: null })
  }
  async chooseRoom() {
    const { motel } = this.value
    // A contract that began with a room knows its building by that alone.
    const tower = this.value.tower ?? (motel?.towerId ? Tower({ id: motel.towerId, towerName: motel.towerName }) : null)
    const rooms = await Navigator.push(ChooseRoomScreen, {
      towerId: tower?.id,
      isSupporter: tower?.isSupportManageTower || undefined,
      isTower: !!tower,
      tower,
      isFromChooseRoom: true,
      listMotelInput: [motel],
      hasContract: false,
    })
    if (rooms?.[0]) this.moveTo(rooms[0])
  }
  private moveTo(room: MotelRoom, tower?: Partial<Contract>) {
    const { status, depositMoney } = this.value
    this.beginsInRoom = true
    // What has been paid as a deposit stays what was paid.
    this.set({ ...termsOf(room), ...(status === contractStatus.inForce && { depositMoney }), ...tower })
  }
}

const towerOf = (tower: Tower): Partial<Contract> => ({ tower: tower.id ? tower : null, towerId: tower.id })
