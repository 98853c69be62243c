/*
 * Shows four totals from a single dashboard request as tiles. The deposit and withdrawal tiles
 * open their yearly graphs, while the two coin tiles only inform. Until the record is loaded, the
 * tiles show an ellipsis instead of a number.
 */
import { observer } from 'mobx-react-lite'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { loadedRecord } from '~/kit/record_page/remote_record'
import type { Dashboard } from '~/model/dashboard'
import { ImageAssets } from '~/utils/image_assets'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { GraphDeposit, GraphWithdraw } from './graphs'
import styles from './totals.module.css'

/** What went through all wallets, and what is in them. */
export const Totals = observer(() => {
  const { value } = useController(() => loadedRecord(AdminManageRepository.getDashboard))
  // Keeps "not loaded" apart from "nothing there": without a record it gives null, and a loaded
  // record that lacks the field gives 0. With only totalDeposit at 500, the deposit tile shows 500
  // and the withdrawal tile 0.
  const total = (key: keyof Dashboard) => value && (value[key] ?? 0)
  return (
    <div className={styles.totals}>
      <Tile title="Tổng tiền nạp" tone="done" value={total('totalDeposit')} onPressed={() => Navigator.push(GraphDeposit)} />
      <Tile title="Tổng tiền rút" tone="danger" value={total('totalWithdraw')} onPressed={() => Navigator.push(GraphWithdraw)} />
      <Tile title="Tổng doanh thu" tone="brand" value={total('totalGoldenCoin')} coin={ImageAssets.goldCoin} />
      <Tile title="Tổng số Xu bạc" tone="past" value={total('totalSilverCoin')} coin={ImageAssets.silverCoin} />
    </div>
  )
})

interface TileProps {
  title: string
  tone: string
  /** Null as long as nobody knows it: 0 would be an answer. */
  value: number | null
  /**
   * Image drawn after the amount in place of the currency "VNĐ".
   */
  coin?: string
  /**
   * Without it the tile is disabled.
   */
  onPressed?: () => void
}
const Tile = ({ title, tone, value, coin, onPressed }: TileProps) => (
  <button type="button" data-tone={tone} disabled={!onPressed} onClick={onPressed}>
    <small>{title}</small>
    <b>
      {value === null ? '…' : LumoStringUtils.convertToMoney(value)} {coin ? <img src={coin} alt="xu" /> : 'VNĐ'}
    </b>
  </button>
)
