import { makeAutoObservable } from 'mobx'
import { doneOnce } from '~/data/remote/failure'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { BankInfo } from '~/model/bank_info'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { leastAmount } from '../amount_page'
import { ChooseBankPage, ConfirmWithdrawBottomSheetDialog, WithdrawOTPEntryPage, WithdrawSuccessPage } from '../screens'

/** What the bank takes; the wallet must hold a little less than that beside the amount. */
export const fee = 3300
const leastRest = 3000
const balance = () => DataAppController.user.goldenCoin ?? 0
/** The newest money that went out. */
const lastWithdrawal = async () => (await WalletRepository.getListTransactions({ page: 1, type: 2 })).data?.items?.[0]

/** One withdrawal, handed on from page to page: how much, to which account, and the code that confirms it. */
export class WithdrawController {
  amount: number | null = null
  bank: BankInfo | null = null
  otp = ''
  /** Before it was sent: where the reply is lost, a newer one is this one. */
  private lastId?: number | null

  readonly createWithdrawRequest = new RecordAction({
    send: async () => {
      const { amount, bank, otp } = this
      this.lastId ??= (await lastWithdrawal())?.id ?? 0
      const send = async () => {
        const { data } = await WalletRepository.createWithdrawRequest({ amountMoney: amount!, bankId: bank!.id!, otp })
        if (!data) throw new Error('Có lỗi xảy ra')
        return data
      }
      return doneOnce(send, async () => {
        const last = await lastWithdrawal()
        return last && last.id! > this.lastId! ? last : undefined
      })
    },
    after: async transaction => {
      await DataAppController.getBadge()
      Navigator.push(WithdrawSuccessPage, { transaction })
    },
  })

  constructor() {
    makeAutoObservable<this, 'lastId'>(this, { lastId: false }, { autoBind: true })
  }

  takeAll() {
    this.amount = Math.floor(balance())
  }
  chooseBank() {
    if (this.amount === null) return
    if (this.amount < leastAmount) LumoAlert.showError('Số tiền tối thiểu là 50.000')
    else if (this.amount > balance()) LumoAlert.showError('Số dư không đủ để thực hiện')
    else Navigator.push(ChooseBankPage, { withdrawal: this })
  }
  confirm(bank: BankInfo) {
    this.bank = bank
    return Navigator.push(ConfirmWithdrawBottomSheetDialog, { withdrawal: this })
  }
  askForCode() {
    if (balance() < this.amount! + leastRest) LumoAlert.showError('Số dư của bạn không đủ để thực hiện giao dịch')
    else Navigator.push(WithdrawOTPEntryPage, { withdrawal: this })
  }
}
