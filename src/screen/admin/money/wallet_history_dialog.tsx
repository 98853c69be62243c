/*
 * Shows the bank details for one withdrawal and lets an administrator declare it paid. It doesn't
 * rely on the row it was given: on opening, it has the list renew that row and shows the result.
 * Whether the renewed transfer is still due decides the button, the copy buttons, the payment time
 * and the boolean handed back to the opener.
 */
import { observer } from 'mobx-react-lite'
import { CopyButton } from '~/components/transaction/copy_button'
import { withdrawalStatus } from '~/const/status'
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import type { PagedList } from '~/kit/list/paged_list'
import { LumoLoadingFullScreen } from '~/kit/loading/loading_full_screen'
import type { Gives } from '~/kit/navigator/navigator'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { RecordBody } from '~/kit/record_page/record_body'
import { loadedRecord } from '~/kit/record_page/remote_record'
import type { Transactions } from '~/model/transactions'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './wallet_history_dialog.module.css'

/**
 * The same format and mode as on the list's card, so that a transfer reads alike in both places.
 */
const time = (date: Transactions['createdAt']) => LumoDateUtils.getDDMMYY3(date ?? new Date(), 'as received')

interface WalletHistoryProps {
  listed: Transactions
  /**
   * The list that the row came from; the renewal goes through it.
   */
  list: PagedList<Transactions>
}

/** Where a user wants the money sent. Gives true once an administrator says that it was. */
export default observer(function WalletHistoryDialog({ listed, list }: WalletHistoryProps & Gives<boolean>) {
  // Closing this route with a value is what answers the opener's push.
  const route = useRoute()
  // A colleague may have sent it since the list came.
  const transaction = useController(() => loadedRecord(async () => ({ data: (await list.renewRow(listed)) ?? null })))
  // False while nothing is loaded and once the transfer is paid. The button exists only with a
  // loaded transfer, so there false can only mean paid: if a colleague was quicker, the button
  // reads "Đóng" and gives false, and no second payment is declared.
  const isDue = !!transaction.value && transaction.value.status !== withdrawalStatus.paid
  return (
    <DialogFrame
      title="Thông tin rút tiền"
      centred
      actions={
        transaction.value && (
          <LumoButtonSizeChild text={isDue ? 'Thanh toán' : 'Đóng'} width={140} onPressed={() => route.close(isDue)} />
        )
      }
    >
      <RecordBody record={transaction} skeleton={<LumoLoadingFullScreen />}>
        {({ amount, accountNumber, bankName, bankAccountHolderName, tradingContent, createdAt, updatedAt }) => (
          <>
            <b className={styles.amount}>{LumoStringUtils.convertToMoney(amount ?? 0)}</b>
            <div className={styles.facts}>
              <ContentText title="Tài khoản nhận" value={accountNumber} canCopy={isDue} />
              {bankName && <ContentText title="Ngân hàng" value={bankName} />}
              <ContentText title="Chủ tài khoản" value={bankAccountHolderName} />
              <ContentText title="ND" value={tradingContent} canCopy={isDue} />
              <ContentText title="Thời gian tạo lệnh rút" value={time(createdAt)} />
              {!isDue && <ContentText title="Thời gian thanh toán" value={time(updatedAt)} />}
            </div>
          </>
        )}
      </RecordBody>
    </DialogFrame>
  )
})

/**
 * Without canCopy there is just the text. Account number and transfer note can be copied only
 * while the transfer is due.
 */
const ContentText = ({ title, value, canCopy }: { title: string; value: string | null; canCopy?: boolean }) => (
  <div>
    <p>
      {title}: <b>{value}</b>
    </p>
    {canCopy && <CopyButton text={value} />}
  </div>
)
