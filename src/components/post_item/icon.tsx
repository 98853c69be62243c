import styles from './icon.module.css'

interface IconProps {
  name: 'area' | 'person' | 'male' | 'female' | 'place' | 'phone' | 'price' | 'priceQuiet'
  /** What it says to a screen reader, where no text beside it does. */
  label?: string
}

/** Hundreds of them stand in a long list: a background is drawn several times as fast as an element of vector shapes. */
export function Icon({ name, label }: IconProps) {
  const look = `${styles.icon} ${styles[name]}`
  return label ? <i className={look} role="img" aria-label={label} /> : <i className={look} />
}
