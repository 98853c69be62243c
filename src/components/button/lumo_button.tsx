import type { CSSProperties, ReactNode } from 'react'
import styles from './lumo_button.module.css'

interface Look {
  text: ReactNode
  onPressed?: () => void
  color?: string
}

/** As wide as its place. In a bar, a section or a card several of them share the row. */
export function LumoButtonFullParent(props: Look & { textColor?: string; borderColor?: string; isLoading?: boolean }) {
  const look: CSSProperties = { background: props.color, color: props.textColor, borderColor: props.borderColor }
  return (
    <button
      type="button"
      className={`${styles.button} ${styles.full}`}
      style={props.isLoading ? undefined : look}
      aria-disabled={props.isLoading}
      onClick={props.isLoading ? undefined : props.onPressed}
    >
      {props.text}
    </button>
  )
}

export function LumoButtonSizeChild({ text, onPressed, color, width = 200 }: Look & { width?: number }) {
  return (
    <button type="button" className={styles.button} style={{ background: color, minWidth: width }} onClick={onPressed}>
      {text}
    </button>
  )
}

/** A text without a frame: the lesser choice beside a filled button, or a link among texts. */
export function TextButton({ text, onPressed, color }: Look) {
  return (
    <button type="button" className={styles.text} style={{ color }} onClick={onPressed}>
      {text}
    </button>
  )
}
