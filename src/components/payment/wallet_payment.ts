import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { once } from '~/data/remote/once'
import { ConfirmDialog } from '~/kit/dialogs'
import { Navigator, type Route, screen } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { DepositWithdrawPage, EditProfileUser } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

const PaymentSuccessfulScreen = screen(() => import('./payment_successful_screen'))

interface Payment {
  /** Of the page that asks for the money. It closes once that is paid, so that nothing can be paid there again. */
  route: Route
  /** In dong; a missing amount is 0. */
  amount: number | null
  /** What is due by now: the host may have changed that since the page was opened, or what it is for, or an earlier try has arrived. */
  due: () => Promise<number | 'paid' | 'changed' | null | undefined>
  send: () => Promise<unknown>
}

/** Pays from the user's wallet: `buttons={[{ text: 'Thanh toán', press: payment }]}`. */
export function walletPayment({ route, amount, due, send }: Payment) {
  const leave = (reason: string) => {
    route.close()
    DataAppController.getBadge()
    throw new Error(reason)
  }
  return new RecordAction({
    ask: isSure,
    async send() {
      await loadSuccess() // after the money has gone, nothing may look like a failure
      const sum = await due()
      if (sum === 'paid') leave('Khoản này đã được thanh toán rồi, bạn không cần trả nữa')
      if (sum !== amount) leave('Đã có thay đổi, mời bạn xem lại')
      if (!(await DataAppController.findUser()) || !canPay(amount ?? 0)) return false
      await once<unknown>(send, async () => (await due()) === 'paid' || undefined)
      return true
    },
    after(isPaid) {
      if (!isPaid) return
      Navigator.push(PaymentSuccessfulScreen)
      route.close()
      DataAppController.getBadge() // there is less in the wallet now, and less to pay
    },
  })
}

const isSure = () =>
  Navigator.push(ConfirmDialog, {
    title: 'Xác nhận thanh toán',
    text: 'Bạn có chắc chắn muốn thanh toán ?',
    no: 'Cancel',
    yes: 'OK',
  })

const loadSuccess = () =>
  PaymentSuccessfulScreen.load().catch(cause => {
    throw new Error('Lỗi mạng vui lòng thử lại sau', { cause })
  })

/** Where the wallet can't pay, offers what would help. */
function canPay(amount: number) {
  const { user } = DataAppController
  if (!user.cmndNumber) {
    offer('Kích hoạt ví', 'Ví Dovrik của bạn chưa được kích hoạt. Hãy kích hoạt ví rồi quay lại nha.', 'Chưa kích hoạt ví', () =>
      Navigator.push(EditProfileUser, { profileUser: DataAppController.user, isKyc: true }),
    )
    return false
  }
  if ((user.goldenCoin ?? 0) < amount) {
    offer(
      'Nạp ví',
      'Opps~ Hình như số dư trong ví của bạn không đủ rồi. Hãy nạp thêm vào ví để tiếp tục thanh toán nha.',
      'Số dư không đủ',
      () => Navigator.push(DepositWithdrawPage),
    )
    return false
  }
  return true
}

async function offer(button: string, text: string, title: string, open: () => Promise<unknown>) {
  if (!(await LumoDialogApp.showDialogBalance(button, text, title))) return
  await open()
  DataAppController.getBadge() // the next try looks at the wallet as it is then
}
