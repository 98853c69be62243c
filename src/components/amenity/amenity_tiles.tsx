import { observer } from 'mobx-react-lite'
import { type Amenity, amenitySections } from '~/const/amenities'
import { write } from '~/kit/text_field/bound'
import { useReadOnly } from '~/kit/text_field/form_key'
import styles from './amenity_tiles.module.css'

interface AmenityTilesProps {
  /** Rooms and posts have their own words for some of them. */
  screen: 'roomForm' | 'postForm'
  record: Partial<Record<Amenity, boolean | null>>
  onChanged: (flag: Amenity, isOn: boolean) => void
}

/** What a place offers, as an editor lets one choose it: two sections of four tiles a row. */
export const AmenityTiles = observer(({ screen, record, onChanged }: AmenityTilesProps) => {
  const isReadOnly = useReadOnly()
  return amenitySections(screen).map(({ title, amenities }) => (
    <div key={title}>
      <h3 className={styles.title}>{title}</h3>
      <div className={styles.tiles}>
        {amenities.map(({ flag, label, icon }) => (
          <button
            key={flag}
            type="button"
            disabled={isReadOnly}
            className={styles.tile}
            aria-pressed={record[flag] === true}
            onClick={() => onChanged(flag, !record[flag])}
          >
            <img src={icon} alt="" loading="lazy" />
            {label}
          </button>
        ))}
      </div>
    </div>
  ))
})

type Flags = Record<Amenity, boolean | null>

/** The same of a record that is edited: a tap turns a flag on or off. */
export const RecordAmenities = ({ of, screen }: { of: Flags; screen: AmenityTilesProps['screen'] }) => (
  <AmenityTiles screen={screen} record={of} onChanged={(flag, isOn) => write(of, flag, isOn)} />
)
