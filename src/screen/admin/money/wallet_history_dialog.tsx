import { CopyButton } from '~/components/transaction/copy_button'
import { withdrawalStatus } from '~/const/status'
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import type { Transactions } from '~/model/transactions'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './wallet_history_dialog.module.css'

const time = (date: Transactions['createdAt']) => LumoDateUtils.getDDMMYY3(date ?? new Date(), 'as received')

/** Where a user wants the money sent. Gives true once an administrator says that it was. */
export default function WalletHistoryDialog({ transaction }: { transaction: Transactions } & Gives<boolean>) {
  const route = useRoute()
  const { amount, status, accountNumber, bankName, bankAccountHolderName, tradingContent, createdAt, updatedAt } = transaction
  const isPaid = status === withdrawalStatus.paid
  return (
    <DialogFrame
      title="Thông tin rút tiền"
      centred
      actions={<LumoButtonSizeChild text={isPaid ? 'Đóng' : 'Thanh toán'} width={140} onPressed={() => route.close(!isPaid)} />}
    >
      <b className={styles.amount}>{LumoStringUtils.convertToMoney(amount ?? 0)}</b>
      <div className={styles.facts}>
        <ContentText title="Tài khoản nhận" value={accountNumber} canCopy={!isPaid} />
        {bankName && <ContentText title="Ngân hàng" value={bankName} />}
        <ContentText title="Chủ tài khoản" value={bankAccountHolderName} />
        <ContentText title="ND" value={tradingContent} canCopy={!isPaid} />
        <ContentText title="Thời gian tạo lệnh rút" value={time(createdAt)} />
        {isPaid && <ContentText title="Thời gian thanh toán" value={time(updatedAt)} />}
      </div>
    </DialogFrame>
  )
}

const ContentText = ({ title, value, canCopy }: { title: string; value: string | null; canCopy?: boolean }) => (
  <div>
    <p>
      {title}: <b>{value}</b>
    </p>
    {canCopy && <CopyButton text={value} />}
  </div>
)
