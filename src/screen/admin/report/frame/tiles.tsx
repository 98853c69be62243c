import { MdCheck } from 'react-icons/md'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './report.module.css'

interface Tile {
  label: string
  /** What stands first in a ranking. */
  name?: string | null
  total: number | null | undefined
  unit?: string
}

/** The totals of a chart; the chosen one is drawn. On a phone that lies on its side they leave the place to the chart. */
export const Tiles = ({ tiles, at, onChosen }: { tiles: Tile[]; at: number; onChosen: (at: number) => void }) => (
  <div className={styles.tiles}>
    {tiles.map(({ label, name, total, unit = '' }, index) => (
      <button type="button" key={label} className={styles.tile} aria-pressed={index === at} onClick={() => onChosen(index)}>
        <span>{label}</span>
        {name !== undefined && <em>{name}</em>}
        <b>{LumoStringUtils.convertToMoney(total ?? 0) + unit}</b>
        {index === at && (
          <i className={styles.chosen}>
            <MdCheck />
          </i>
        )}
      </button>
    ))}
  </div>
)
