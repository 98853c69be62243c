import { observer } from 'mobx-react-lite'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { ImageAssets } from '~/utils/image_assets'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { GraphDeposit, GraphWithdraw } from './graphs'
import styles from './totals.module.css'

/** What went through all wallets, and what is in them. */
export const Totals = observer(() => {
  const { value } = useController(() => {
    const dashboard = new RemoteRecord(AdminManageRepository.getDashboard)
    dashboard.load()
    return dashboard
  })
  return (
    <div className={styles.totals}>
      <Tile title="Tổng tiền nạp" tone="done" value={value?.totalDeposit} onPressed={() => Navigator.push(GraphDeposit)} />
      <Tile title="Tổng tiền rút" tone="danger" value={value?.totalWithdraw} onPressed={() => Navigator.push(GraphWithdraw)} />
      <Tile title="Tổng doanh thu" tone="brand" value={value?.totalGoldenCoin} coin={ImageAssets.goldCoin} />
      <Tile title="Tổng số Xu bạc" tone="past" value={value?.totalSilverCoin} coin={ImageAssets.silverCoin} />
    </div>
  )
})

interface TileProps {
  title: string
  tone: string
  value: number | null | undefined
  coin?: string
  onPressed?: () => void
}
const Tile = ({ title, tone, value, coin, onPressed }: TileProps) => (
  <button type="button" data-tone={tone} disabled={!onPressed} onClick={onPressed}>
    <small>{title}</small>
    <b>
      {LumoStringUtils.convertToMoney(value ?? 0)} {coin ? <img src={coin} alt="xu" /> : 'VNĐ'}
    </b>
  </button>
)
