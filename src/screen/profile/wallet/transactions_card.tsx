/*
 * Shows one transaction of the wallet: its coins, code, content and date.
 */
import { Coins } from '~/components/transaction/coins'
import { LabelValue } from '~/kit/scaffold/row'
import type { Transactions } from '~/model/transactions'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/**
 * Type 1 is gold; any other value, null included, is drawn as silver. Without a creation date the
 * current time is shown.
 */
export const TransactionsCard = ({ transaction }: { transaction: Transactions }) => (
  <>
    <Coins {...transaction} isSilver={transaction.typeCoin !== 1} />
    <LabelValue label="Mã giao dịch: " value={transaction.tradingCode} />
    <LabelValue label="Nội dung: " value={transaction.tradingContent} />
    <LabelValue label="Ngày giao dịch: " value={LumoDateUtils.getDDMMYY3(transaction.createdAt ?? new Date(), 'as received')} />
  </>
)
