import { compareStructural, makeAutoObservable } from 'mobx'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator, sheet } from '~/kit/navigator/navigator'
import { Changed, RecordAction } from '~/kit/record_action/record_action'
import type { BankInfo } from '~/model/bank_info'
import { DepositWithdrawPage } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { refuseCode } from '~/session/otp/refuse_code'
import { leastAmount } from '../amount_page'
import { ChooseBankPage, WithdrawOTPEntryPage, WithdrawSuccessPage } from '../screens'

const ConfirmWithdrawBottomSheetDialog = sheet(() => import('./confirm_withdraw_sheet'))

/** What the bank takes; the wallet must hold a little less than that beside the amount. */
export const fee = 3300
const leastRest = 3000
const balance = () => DataAppController.user.goldenCoin ?? 0
/** What its owner has confirmed: that the account behind the same id has been changed since would send his money elsewhere. */
const accountOf = ({ bankCode, bankAccountNumber, bankAccountHolderName }: BankInfo) => [
  bankCode,
  bankAccountNumber,
  bankAccountHolderName,
]

/** One withdrawal, handed on from page to page: how much, to which account, and the code that confirms it. */
export class WithdrawController {
  amount: number | null = null
  bank: BankInfo | null = null
  otp = ''

  readonly chooseBank = new RecordAction({
    settle: WalletRepository.createWithdrawRequest.settle, // it has taken its amount
    checks: () => [
      this.amount! < leastAmount && ['Số tiền tối thiểu là 50.000', 'amount'],
      this.amount! > balance() && ['Số dư không đủ để thực hiện', 'amount'],
    ],
    send: async () => void Navigator.push(ChooseBankPage, { withdrawal: this }),
  })
  readonly createWithdrawRequest = new RecordAction({
    send: async () => {
      const { amount, bank, otp } = this
      const account = await WalletRepository.getBankDetail({ id: bank!.id! })
      if (account.data && !compareStructural(accountOf(account.data), accountOf(bank!))) {
        Navigator.replaceAll(DepositWithdrawPage)
        throw new Changed()
      }
      const { data } = await WalletRepository.createWithdrawRequest({ amountMoney: amount!, bankId: bank!.id!, otp })
      return data!
    },
    after(transaction) {
      Navigator.push(WithdrawSuccessPage, { transaction })
      DataAppController.getBadge()
    },
    failed: error => refuseCode(this, error),
  })

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  /** As much as leaves the bank its fee: the whole balance would be refused at the end. */
  takeAll() {
    this.amount = Math.max(0, Math.floor(balance()) - fee)
  }
  confirm(bank: BankInfo) {
    this.bank = bank
    return Navigator.push(ConfirmWithdrawBottomSheetDialog, { withdrawal: this })
  }
  async askForCode() {
    if (balance() < this.amount! + leastRest) return LumoAlert.showError('Số dư của bạn không đủ để thực hiện giao dịch')
    this.otp = '' // the boxes are empty again
    if (await Navigator.push(WithdrawOTPEntryPage, { withdrawal: this })) Navigator.replaceAll(DepositWithdrawPage)
  }
}
