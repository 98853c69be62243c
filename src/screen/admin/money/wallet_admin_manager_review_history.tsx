/*
 * Lists wallet transactions in two tabs, type 1 for money received and type 2 for money to be
 * sent, below the overall totals. The loader is wrapped so that search and date range look at
 * chosen fields of each transaction. Only type 2 cards open: pressing one runs an action that asks
 * through a dialog and then confirms the withdrawal with the repository.
 */
import { lookThrough } from '~/components/filter/look_through'
import { Coins } from '~/components/transaction/coins'
import { withdrawalStatus } from '~/const/status'
import { done } from '~/data/remote/done'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import type { PagedList } from '~/kit/list/paged_list'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { dialog, Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { CardHead } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import type { Transactions } from '~/model/transactions'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { Totals } from './totals'

const WalletHistoryDialog = dialog(() => import('./wallet_history_dialog'))

const getListTransactions = lookThrough(AdminManageRepository.getListTransactions, {
  // Picks the same person as the card does, toUser for type 1 and fromUser otherwise, so a search
  // by name matches the name that is on show.
  texts: ({ fromUser, toUser, type, tradingContent }) => [(type === 1 ? toUser : fromUser)?.name, tradingContent],
  day: ({ createdAt }) => createdAt,
})

/** Asks on the transfer's own page, then says that the money was sent. */
const confirmPayment = new RecordAction<[Transactions, PagedList<Transactions>]>({
  // The dialog also gets the list, because it renews the row before it offers payment. It gives
  // true for a transfer that was still unpaid and false for one already paid.
  ask: (listed, list) => Navigator.push(WalletHistoryDialog, { listed, list }),
  isDecision: true,
  send: ({ id }) => done(AdminManageRepository.confirmWithdrawRequest({ id: id! })),
  done: 'Thành công',
})

/** What all users have paid into their wallets, and what they want paid out. */
export default function WalletAdminManagerReviewHistory({ initialIndex }: { initialIndex?: number }) {
  // A non-zero initialIndex is passed on as 1, whatever its size: 3 becomes 1, while 0 and
  // undefined stay as they are.
  return (
    <StatusTabList
      title="Ví dovrik"
      load={getListTransactions}
      tabs={[
        { label: 'Nhận tiền', tone: 'done', send: { type: 1 } },
        { label: 'Chuyển tiền', tone: 'danger', send: { type: 2 } },
      ]}
      initTab={initialIndex && 1}
      searchInBar
      search="Tìm kiếm"
      range
      top={<Totals />}
      empty="Không có giao dịch nào"
      card={transaction => <WalletHistoryCard transaction={transaction} />}
      open={(transaction, { pages }) => confirmPayment.run(transaction, pages)}
      canOpen={({ type }) => type === 2}
    />
  )
}

/**
 * The paid mark needs both type 2 and the paid status, so incoming money never carries it.
 */
const WalletHistoryCard = ({
  transaction: { type, amount, status, toUser, fromUser, ...transfer },
}: {
  transaction: Transactions
}) => (
  <>
    <CardHead
      title={<Coins type={type} amount={amount} />}
      state={type === 2 && status === withdrawalStatus.paid ? 'Đã thanh toán' : undefined}
      tone="brand"
    />
    {type === 1 ? <LabelValue label="Từ: " value={toUser?.name} /> : <LabelValue label="Đến: " value={fromUser?.name} />}
    <LabelValue label="Nội dung: " value={transfer.tradingContent} />
    <LabelValue label="Ngày giao dịch: " value={LumoDateUtils.getDDMMYY3(transfer.createdAt ?? new Date(), 'as received')} />
  </>
)
