import { ImageAssets } from '~/utils/image_assets'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './coins.module.css'

/** Coins that came in (type 1) or went out; of gold, where nothing else is said. */
export const Coins = ({ type, amount, isSilver }: { type: number | null; amount: number | null; isSilver?: boolean }) => (
  <span className={styles.amount} data-tone={type === 1 ? 'done' : 'danger'}>
    {type === 1 ? '+ ' : '- '}
    {LumoStringUtils.convertToMoney(amount ?? 0)}
    <img src={isSilver ? ImageAssets.silverCoin : ImageAssets.goldCoin} alt={isSilver ? 'Xu bạc' : 'Xu vàng'} />
  </span>
)
