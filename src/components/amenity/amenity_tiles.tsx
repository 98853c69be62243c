import { observer } from 'mobx-react-lite'
import { type Amenity, amenitySections } from '~/const/amenities'
import { Section } from '~/kit/scaffold/section'
import { write } from '~/kit/text_field/bound'
import { useReadOnly } from '~/kit/text_field/form_key'
import styles from './amenity_tiles.module.css'

interface AmenityTilesProps {
  /** Rooms and posts have their own words for some of them. */
  screen: 'roomForm' | 'postForm'
  record: Partial<Record<Amenity, boolean | null>>
  onChanged: (flag: Amenity, isOn: boolean) => void
}

/** What a place offers, as an editor lets one choose it: two parts of four tiles a row. */
export const AmenityTiles = (props: AmenityTilesProps) =>
  amenitySections(props.screen).map(({ title, amenities }) => (
    <div key={title}>
      <h3 className={styles.title}>{title}</h3>
      <Tiles amenities={amenities} {...props} />
    </div>
  ))

type Flags = Record<Amenity, boolean | null>

/** The same in a form about a place: a tap turns a flag of the record on or off. */
export const RecordAmenities = ({ of, screen }: { of: Flags; screen: AmenityTilesProps['screen'] }) =>
  amenitySections(screen).map(({ title, picture, amenities }) => (
    <Section key={title} title={title} picture={picture}>
      <Tiles amenities={amenities} record={of} onChanged={(flag, isOn) => write(of, flag, isOn)} />
    </Section>
  ))

interface TilesProps extends Pick<AmenityTilesProps, 'record' | 'onChanged'> {
  amenities: { flag: Amenity; label: string; icon: string }[]
}
const Tiles = observer(({ amenities, record, onChanged }: TilesProps) => {
  const isReadOnly = useReadOnly()
  return (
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
  )
})
