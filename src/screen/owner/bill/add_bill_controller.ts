import { makeAutoObservable, observableRef, runInAction, toJS, when } from 'mobx'
import { sumOf } from '~/components/bill/bill_sums'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { DialogAddService } from '~/components/service/dialog_add_service'
import { chargedBy } from '~/const/service'
import { billStatus } from '~/const/status'
import { LostReply, Missing, NotNow } from '~/data/remote/failure'
import type { OldBill } from '~/data/remote/response_request/tenancy'
import { ManageRepository } from '~/data/repository/manage_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { MonthDialog } from '~/kit/dialogs'
import { fillIn } from '~/kit/form/draft'
import { keepEdits } from '~/kit/form/keep_while_open'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { Changed, RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { numberIn } from '~/kit/text_field/thousands'
import { Bill } from '~/model/bill'
import { Contract } from '~/model/contract'
import { MotelRoom } from '~/model/motel_room'
import { Service } from '~/model/service'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { ChooseContractScreen } from './screens'

/** Hosts bill one room after the other: the next bill begins with the month of the one that the same host sent before. */
const lastMonths = new Map<number | null, string | null>()

/** A room counts once, whatever it is charged for. */
const begun = (line: Service, quantity: number | null) => ({
  ...Service.copy(line),
  quantity: line.typeUnit === chargedBy.room ? 1 : quantity,
})

/** Its lines travel back by another name than they arrive by, and whether it uses the deposit shows in what that has paid. */
const asTyped = (bill: Bill): Bill => ({
  ...bill,
  hasUseDeposit: !!bill.totalMoneyHasPaidByDeposit,
  moServices: (bill.serviceClose?.serviceCloseItems ?? []).map(line => begun(line, line.quantity)),
})

/** Whoever may write bills need not be allowed to read contracts: the room tells its rent, too. */
const unlessForbidden = (error: unknown) => {
  if ([LostReply, Missing, NotNow].some(kind => error instanceof kind)) throw error
  return { data: null }
}

const roomOf = ({ id, money, motelId, motel }: Contract) => ({
  contractId: id,
  motel: MotelRoom({ id: motel?.id ?? motelId, motelName: motel?.motelName }),
  totalMoneyMotel: money,
})

export class AddBillController {
  readonly record = new RemoteRecord(async () => {
    const { data } = await UserManageRepository.getOneBill({ id: this.bill.id! })
    return { data: data && asTyped(data) }
  })
  /** What the room of a newly chosen contract is billed for: its lines and amounts go into the bill once they are here. */
  proposal: RemoteRecord<OldBill> | null = null
  readonly save

  constructor(
    private readonly route: Route,
    private readonly billInput?: Bill,
    contractInput?: Contract,
  ) {
    const { isNew } = this
    const content = lastMonths.get(DataAppController.user.id)
    if (billInput) this.record.receive(asTyped(toJS(billInput)))
    else this.record.value = Bill({ content, moServices: [], ...(contractInput && roomOf(contractInput)) })
    keepEdits(isNew ? `BILL_FORM ${contractInput?.id ?? ''}` : `STORED_BILL_FORM ${billInput!.id}`, this.record)

    this.save = new RecordAction({
      checks: () => [
        !this.bill.content && ['Chưa chọn tháng hoá đơn', 'content'],
        !this.bill.contractId && ['Chưa chọn hợp đồng', 'contractId'],
      ],
      send: async (): Promise<unknown> => {
        const record = await this.record.merged()
        if (!isNew) return ManageRepository.updateBill({ id: record.id, record })
        await ManageRepository.addBill.settle({ record }) // one that has arrived has moved the meters on
        if (await this.readAgain()) throw new Changed()
        return ManageRepository.addBill({ record })
      },
      done: isNew ? 'Đã lên đơn' : 'Đã sửa thành công',
      after: () => {
        if (isNew) lastMonths.set(DataAppController.user.id, this.bill.content)
        this.route.close()
        DataAppController.getBadge()
      },
    })
    makeAutoObservable<this, 'route' | 'billInput'>(
      this,
      { route: false, billInput: false, record: false, save: false, proposal: observableRef },
      { autoBind: true },
    )
    if (!isNew) {
      const isPaid = () => this.bill.status! > billStatus.unpaid // meanwhile: it can't be changed any more
      when(isPaid, () => route.close(), { signal: route.life.signal })
      return
    }
    if (this.bill.motel?.money != null)
      this.readAgain().catch(() => {}) // a draft may have lain for days
    else this.propose()
  }

  /** It knows its contract by the id, and of that one's room the name and the rent that it began with. */
  get bill() {
    return this.record.value!
  }
  get isNew() {
    return !this.billInput
  }
  get lines() {
    return this.bill.moServices ?? []
  }
  get services() {
    return sumOf(this.lines)
  }
  get total() {
    return (this.bill.totalMoneyMotel ?? 0) + this.services
  }
  get payable() {
    return this.total - (this.bill.discount ?? 0)
  }

  async chooseMonth() {
    const month = await Navigator.push(MonthDialog)
    if (month) runInAction(() => (this.bill.content = LumoDateUtils.getDDMMYY(month.from).slice('dd-'.length)))
  }
  async chooseContract() {
    const contract = await Navigator.push(ChooseContractScreen, { contractId: this.bill.contractId })
    if (!contract) return
    const { contractId, motel } = roomOf(contract)
    // Of the one that stood there already no more than the id may come back.
    const isMoved = motel.id !== null && motel.id !== this.bill.motel?.id
    if (contractId !== this.bill.contractId || isMoved) this.choose(contract)
    else this.readAgain().catch(() => {}) // its rent may have been changed there
  }
  /** The bill begins anew: nothing of another contract stays in it. */
  private choose(contract: Contract) {
    Object.assign(this.bill, {
      ...roomOf(contract),
      totalMoneyService: null,
      totalFinal: null,
      discount: null,
      hasUseDeposit: null,
      note: this.bill.contractId ? null : this.bill.note,
      moServices: [],
    })
    this.propose()
  }
  private propose() {
    const id = this.bill.motel?.id
    const proposal: RemoteRecord<OldBill> = this.route.life.make(
      () =>
        new RemoteRecord(async () => {
          const reply = await UserManageRepository.getBillRoom({ id: id! })
          if (reply.data && proposal === this.proposal) this.begin(reply.data)
          return reply
        }),
    )
    this.proposal = id ? proposal : null
    this.proposal?.load()
  }
  private begin({ billClosest, contract }: OldBill) {
    fillIn(this.bill, {
      ...this.rentOf(contract?.money ?? null),
      totalMoneyService: billClosest?.totalMoneyService ?? null,
      totalFinal: billClosest?.totalFinal ?? null,
      // The photos show what was read for the last bill.
      moServices: (billClosest?.serviceClose?.serviceCloseItems ?? []).map(line => ({ ...begun(line, 0), images: [] })),
    })
  }

  private rentOf(money: number | null) {
    return { totalMoneyMotel: money, motel: { ...this.bill.motel!, money } }
  }

  /**
   * Somebody has billed the room since this bill was begun, agreed on another rent, or moved the contract to another room: the
   * bill goes on from there. What was typed stays. Says whether it looks different now.
   */
  private async readAgain() {
    const { bill } = this
    const { contractId, motel } = bill
    const look = () => JSON.stringify([bill.contractId, bill.motel?.money, this.lines.map(({ oldQuantity }) => oldQuantity)])
    const before = look()
    const { data: contract } = await ManageRepository.getContract({ id: contractId! }).catch(unlessForbidden)
    if (contractId !== bill.contractId) return look() !== before
    if (contract && roomOf(contract).motel.id !== motel?.id) {
      this.choose(contract)
      return true
    }
    const { data } = await UserManageRepository.getBillRoom({ id: motel!.id! })
    if (contractId !== bill.contractId) return true
    const current = data?.contract
    if (current?.id != null && current.id !== contractId) {
      this.choose(Contract()) // others live there by now: where this contract has gone, the list tells
      return true
    }
    const agreed = contract ?? current
    if (agreed && bill.totalMoneyMotel === bill.motel?.money) fillIn(bill, this.rentOf(agreed.money))
    const lines = new Set(this.lines)
    for (const { serviceName, typeUnit, oldQuantity } of data?.billClosest?.serviceClose?.serviceCloseItems ?? []) {
      const line = [...lines].find(line => line.serviceName === serviceName && line.typeUnit === typeUnit)
      if (line) runInAction(() => (line.oldQuantity = oldQuantity))
      lines.delete(line!) // a room may have two meters of one name
    }
    return look() !== before
  }

  async addFee() {
    const fee = await DialogAddService.showDialogServiceInput()
    if (!fee) return
    const { name: serviceName, price: serviceCharge, count: quantity } = fee
    runInAction(() => this.lines.push(Service({ serviceName, serviceCharge, quantity, typeUnit: chargedBy.extraFee })))
  }
  removeFee(line: Service) {
    this.bill.moServices = this.lines.filter(other => other !== line)
  }
  async changeMoney(label: string, key: 'totalMoneyMotel' | 'discount') {
    const typed = await LumoDialogApp.showDialogInput(label, LumoStringUtils.convertToUnit(this.bill[key] ?? 0))
    if (typed !== undefined) runInAction(() => (this.bill[key] = numberIn(typed) ?? 0))
  }
  turnDeposit() {
    this.bill.hasUseDeposit = !this.bill.hasUseDeposit
  }
}
