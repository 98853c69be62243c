import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { sumOf } from '~/components/bill/bill_sums'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { DialogAddService } from '~/components/service/dialog_add_service'
import { chargedBy } from '~/const/service'
import type { OldBill } from '~/data/remote/response_request/tenancy'
import { ManageRepository } from '~/data/repository/manage_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { MonthDialog } from '~/kit/dialogs'
import { draftOf } from '~/kit/form/draft'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { numberIn } from '~/kit/text_field/thousands'
import { Bill } from '~/model/bill'
import { Contract } from '~/model/contract'
import { Service } from '~/model/service'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { ChooseContractScreen } from './screens'

/** Hosts bill one room after the other: the next bill begins with the month of the one sent before. */
let lastMonth: string | null = null

/** A line starts with what is fixed in it: a room counts once. */
const begun = (line: Service, quantity: number | null) => ({
  ...line,
  quantity: line.typeUnit === chargedBy.room ? 1 : quantity,
})

export class AddBillController {
  readonly bill: Bill
  readonly isNew: boolean
  /** Without an id until one is chosen. */
  contract = Contract()
  useDeposit = false
  /** What the chosen contract's room is billed for; its lines and amounts go into the bill once they are here. */
  proposal: RemoteRecord<OldBill> | null = null
  readonly save

  constructor(
    private readonly route: Route,
    { billInput, contractInput }: { billInput?: Bill; contractInput?: Contract },
  ) {
    this.isNew = !billInput
    this.bill = draftOf(billInput ?? Bill({ content: lastMonth, moServices: [] }))
    if (billInput) {
      this.bill.moServices = (billInput.serviceClose?.serviceCloseItems ?? []).map(line => begun(line, line.quantity))
      this.contract = { ...this.contract, id: billInput.contractId, motel: billInput.motel }
      this.useDeposit = !!billInput.totalMoneyHasPaidByDeposit
    }
    this.save = new RecordAction({
      checks: () => [!this.bill.content && 'Chưa chọn tháng hoá đơn', !this.contract.id && 'Chưa chọn hợp đồng'],
      send: () =>
        this.isNew
          ? ManageRepository.addBill({ record: this.bill })
          : ManageRepository.updateBill({ id: this.bill.id, record: this.bill }),
      done: this.isNew ? 'Đã lên đơn' : 'Đã sửa thành công',
      after: () => {
        if (this.isNew) lastMonth = this.bill.content
        this.route.close()
        DataAppController.getBadge()
      },
    })
    makeAutoObservable<this, 'route'>(
      this,
      { route: false, bill: false, save: false, contract: observableRef, proposal: observableRef },
      { autoBind: true },
    )
    if (contractInput) this.choose(contractInput)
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
    const contract = await Navigator.push(ChooseContractScreen, { contract: this.contract })
    if (contract) this.choose(contract)
  }
  /** The bill begins anew: nothing of another contract stays in it. */
  private choose(contract: Contract) {
    this.contract = contract
    Object.assign(this.bill, {
      contractId: contract.id,
      totalMoneyMotel: contract.money,
      totalMoneyService: null,
      totalFinal: null,
      moServices: [],
    })
    const id = contract.motel?.id ?? contract.motelId
    this.proposal = id === null ? null : this.propose(id)
    this.proposal?.load()
  }
  private propose(id: number) {
    const proposal: RemoteRecord<OldBill> = this.route.life.make(
      () =>
        new RemoteRecord(async () => {
          const { data } = await UserManageRepository.getBillRoom({ id })
          if (data && this.proposal === proposal) this.start(data)
          return { data }
        }),
    )
    return proposal
  }
  private start({ billClosest, contract }: OldBill) {
    Object.assign(this.bill, {
      totalMoneyMotel: contract?.money ?? null,
      totalMoneyService: billClosest?.totalMoneyService ?? null,
      totalFinal: billClosest?.totalFinal ?? null,
      // The photos show the readings of the last bill.
      moServices: (billClosest?.serviceClose?.serviceCloseItems ?? []).map(line => ({ ...begun(line, 0), images: [] })),
    })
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
    this.useDeposit = this.bill.hasUseDeposit = !this.useDeposit
  }
}
