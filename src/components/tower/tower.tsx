import type { ReactNode } from 'react'
import { MdOutlinePlace } from 'react-icons/md'
import { addressLine } from '~/components/address/address_field'
import { NetworkImage } from '~/kit/image/network_image'
import { IconLine, Ribbon } from '~/kit/scaffold/card_parts'
import type { Tower } from '~/model/tower'
import styles from './tower.module.css'

interface TowerSummaryProps {
  tower: Tower
  /** The list is about something else than where the buildings stand. */
  hideAddress?: boolean
  /** Tells on its picture whether it has a post. */
  showsPost?: boolean
  /** At the upper right. */
  end?: ReactNode
  /** More lines under the name. */
  children?: ReactNode
}

/** A building as cards show it: its picture at the left, name and address beside it. */
export const TowerSummary = ({ tower, hideAddress, showsPost, end, children }: TowerSummaryProps) => (
  <div className={styles.summary}>
    <div className={styles.picture}>
      <NetworkImage src={tower.images?.[0]} ratio={1} radius="var(--radius-small)" reduce />
      {showsPost && tower.hasPost && <Ribbon>Đã đăng bài</Ribbon>}
    </div>
    <div className={styles.texts}>
      <header className={styles.head}>
        <b>{tower.towerName || 'Chưa có thông tin'}</b>
        {end}
      </header>
      {!hideAddress && <IconLine icon={<MdOutlinePlace />}>{addressLine(tower)}</IconLine>}
      {children}
    </div>
  </div>
)
