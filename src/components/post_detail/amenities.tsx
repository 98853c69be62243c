/*
 * Shows the amenities a record has, grouped in titled sections; a flag that is null counts like
 * false, and a section without tiles keeps its title.
 */
import { type Amenity, amenitySections } from '~/const/amenities'
import { Section } from '~/kit/scaffold/section'
import styles from './amenities.module.css'

/**
 * Worked out once on loading, as it doesn't depend on the place shown.
 */
const sections = amenitySections('detail')

/** What a place has, or what someone wishes for: a picture for each. */
export const Amenities = ({ of }: { of: Record<Amenity, boolean | null> }) =>
  sections.map(({ title, amenities }) => (
    <Section key={title} title={title}>
      <ul className={styles.tiles}>
        {amenities
          .filter(({ flag }) => of[flag] === true)
          .map(({ flag, label, icon }) => (
            <li key={flag}>
              <img src={icon} alt="" />
              {label}
            </li>
          ))}
      </ul>
    </Section>
  ))
