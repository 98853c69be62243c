/*
 * Sums up a withdrawal before the code is asked for: the receiving account, the amount, the fee
 * and their total. It reads the WithdrawController that the earlier pages filled in, and
 * confirming calls its askForCode, which is bound to the controller and can be passed as it is.
 */
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import { LabelValue } from '~/kit/scaffold/row'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './confirm_withdraw_sheet.module.css'
import { fee, type WithdrawController } from './withdraw_controller'

const money = (amount: number) => `${LumoStringUtils.convertToMoney(amount)} VNĐ`

export default function ConfirmWithdrawBottomSheetDialog({ withdrawal }: { withdrawal: WithdrawController }) {
  // The fee comes on top of the amount: 100,000 makes a total of 103,300.
  const { amount, bank } = withdrawal
  return (
    <DialogFrame title="Xác nhận thông tin rút tiền" centred>
      <div className={styles.facts}>
        <small>Tài khoản người nhận</small>
        <b>{bank?.bankAccountHolderName}</b>
        <p>Số tài khoản {bank?.bankAccountNumber}</p>
        <p>{bank?.dataBank?.bankFullName}</p>
        <LabelValue label="Nội dung" value="Rút tiền Stavira" />
        <LabelValue label="Số tiền rút" value={money(amount ?? 0)} strong />
        <LabelValue label="Phí giao dịch" value={money(fee)} />
        <LabelValue label="Tổng số tiền" value={money((amount ?? 0) + fee)} strong />
      </div>
      <LumoButtonFullParent text="Xác nhận" onPressed={withdrawal.askForCode} />
    </DialogFrame>
  )
}
