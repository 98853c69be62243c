import { LabelValue } from '~/kit/scaffold/row'
import type { Transactions } from '~/model/transactions'
import { ImageAssets } from '~/utils/image_assets'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './transactions_card.module.css'

/** Coins that came in (type 1) or went out. */
export function TransactionsCard({ transaction }: { transaction: Transactions }) {
  const { type, amount, typeCoin, tradingCode, tradingContent, createdAt } = transaction
  return (
    <>
      <b className={styles.amount} data-tone={type === 1 ? 'done' : 'danger'}>
        {type === 1 ? '+ ' : '- '}
        {LumoStringUtils.convertToMoney(amount ?? 0)}
        <img src={typeCoin === 1 ? ImageAssets.goldCoin : ImageAssets.silverCoin} alt={typeCoin === 1 ? 'Xu vàng' : 'Xu bạc'} />
      </b>
      <LabelValue label="Mã giao dịch: " value={tradingCode} />
      <LabelValue label="Nội dung: " value={tradingContent} />
      <LabelValue label="Ngày giao dịch: " value={LumoDateUtils.getDDMMYY3(createdAt ?? new Date(), 'as received')} />
    </>
  )
}
