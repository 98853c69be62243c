import { runInAction } from 'mobx'
import { representativeOf } from '~/components/contract/representative'
import { contractStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { askToDelete } from '~/kit/dialog/questions'
import { draftOf, isChanged } from '~/kit/form/draft'
import { keptRecord } from '~/kit/form/kept_record'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { Changed, RecordAction } from '~/kit/record_action/record_action'
import type { RemoteRecord } from '~/kit/record_page/remote_record'
import { rewrite } from '~/kit/text_field/bound'
import type { Contract } from '~/model/contract'
import type { MotelRoom } from '~/model/motel_room'
import type { Renter } from '~/model/renter'
import { Tower } from '~/model/tower'
import { DraftStore } from '~/platform/draft_store'
import { AddRenterScreen, ChooseRenterScreen, ChooseRoomScreen, ChooseTowerScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { pick } from '../place_facts'
import { type ContractStart, contractFor, termsOf, termsToday, towerOf } from './contract_of_place'
import { faultsOf } from './faults_of_contract'

export class AddContractController {
  readonly contract: RemoteRecord<Contract>
  /** Under it, what is typed outlives the app. */
  private readonly key: string

  readonly addContract = new RecordAction({
    checks: () => faultsOf(this.value, this.contract.stored),
    send: async () => ManageRepository.addContract({ record: await this.written() }),
    done: 'Thêm thành công',
    after: () => this.leave('create_success'),
  })
  readonly updateContract = new RecordAction({
    checks: () => faultsOf(this.value, this.contract.stored),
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

  constructor(
    private readonly route: Route,
    private readonly id: number | undefined,
    start: ContractStart,
  ) {
    this.key = `CONTRACT_FORM ${id ?? [start.renterInput?.id, start.motelRoomInput?.id]}`
    this.contract = keptRecord(this.key, id ? () => ManageRepository.getContract({ id }) : draftOf(contractFor(start)))
    // Whoever was being added when the phone ended the app goes with the contract.
    Lifetime.current.onEnd(() => DraftStore.set(this.renterKey(), null))
    if (!id && isChanged(this.value)) this.followRoom().catch(() => {}) // it has come back, perhaps after days
  }

  private async followRoom() {
    const { motel } = this.value
    if (!motel) return
    const { data: room } = await ManageRepository.getMotelRoom({ id: motel.id! })
    if (room && this.value.motel === motel) this.set(termsToday(this.value, room))
  }

  /** The same for one of its renters. */
  private renterKey(renter?: Renter) {
    return `${this.key} RENTER ${renter?.phoneNumber}`
  }

  private get value() {
    return this.contract.value!
  }
  /** The services travel by another name than they arrive by. */
  private async written(): Promise<Contract> {
    const { motelId, tower, towerId, money, depositMoney, moServices, furniture } = this.value
    const isMoved = motelId !== this.contract.stored?.motelId
    const contract = await this.contract.merged()
    // Its renter has paid for the terms as they stood until now.
    if (contract.status === contractStatus.depositPaid) throw new Changed()
    if (isMoved) {
      // What somebody has changed meanwhile was meant for the room before; a deposit that was paid moves along.
      this.set({ tower, towerId, money, furniture, moServices, ...(!contract.status && { depositMoney }) })
      return { ...contract, moServicesReq: moServices }
    }
    if (contract.motelId !== motelId) {
      // Moved by somebody else: what was typed here was meant for the room before.
      const { money, depositMoney, moServices, furniture } = this.contract.stored!
      this.set({ money, depositMoney, moServices, furniture })
      throw new Changed()
    }
    return { ...contract, moServicesReq: contract.moServices }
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
    const { motelId, status } = this.value
    // Only a room that came with the one before goes with him; the terms of any other one are agreed.
    const isAgreed = status === contractStatus.inForce || (motelId !== null && motelId !== before?.motel?.id)
    // A room that someone rents already is no room for another contract.
    const isOther = renter.id !== before?.id && renter.motel?.id !== motelId
    if (renter.motel && !renter.hasContract && isOther && !isAgreed)
      this.moveTo(renter.motel, towerOf(Tower({ id: renter.towerId, towerName: renter.nameTowerExpected })))
  }
  async editRenter(renterInput?: Renter) {
    const { renters } = this
    const renter = await Navigator.push(AddRenterScreen, { renterInput, draft: this.renterKey(renterInput) })
    if (!renter) return
    this.setRenters(renters, renterInput ? renters.map(other => (other === renterInput ? renter : other)) : [...renters, renter])
  }
  async removeRenter(renter: Renter) {
    const { renters } = this
    if (await askToDelete(`Bạn có chắc chắn muốn xoá ${renter.name || 'người thuê'} khỏi hợp đồng này chứ`))
      this.setRenters(
        renters,
        renters.filter(other => other !== renter),
      )
  }
  private setRenters(before: Renter[], renters: Renter[]) {
    rewrite(this.value, 'listRenter', before, renters)
  }

  /** A contract that began with a room knows its building by that alone. */
  private get tower() {
    const { tower, motel } = this.value
    return tower ?? (motel?.towerId ? Tower({ id: motel.towerId, towerName: motel.towerName }) : null)
  }
  async chooseTower() {
    const { tower: before } = this
    const tower = await Navigator.push(ChooseTowerScreen, { towerInput: before })
    if (tower && tower.id !== (before?.id ?? null)) this.set({ ...towerOf(tower), motel: null, motelId: null })
  }
  async chooseRoom() {
    const { tower } = this
    const { motel } = this.value
    const rooms = await Navigator.push(ChooseRoomScreen, {
      towerId: tower?.id,
      isSupporter: tower?.isSupportManageTower || undefined,
      isTower: !!tower,
      tower,
      isFromChooseRoom: true,
      listMotelInput: [motel],
      hasContract: false,
    })
    // The one that stood there already keeps its agreed terms.
    if (rooms?.[0] && rooms[0].id !== this.value.motelId) this.moveTo(rooms[0])
  }
  private moveTo(room: MotelRoom, tower?: Partial<Contract>) {
    const { status, depositMoney } = this.value
    const { stored } = this.contract
    const terms = termsOf(room)
    // Back in the room that it was made for, what was agreed on there counts again.
    const agreed = room.id === stored?.motelId && pick(stored, Object.keys(terms) as (keyof Contract)[])
    // What has been paid as a deposit stays what was paid.
    this.set({ ...terms, ...agreed, ...(status && { depositMoney }), ...tower })
  }
}
