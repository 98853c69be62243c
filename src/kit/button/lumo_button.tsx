import type { CSSProperties, ReactNode } from 'react'
import styles from './lumo_button.module.css'

interface ButtonProps {
  text: ReactNode
  onPressed?: () => void
  color?: string
  textColor?: string
  borderColor?: string
}
const look = ({ color, textColor, borderColor }: ButtonProps): CSSProperties => ({
  background: color,
  color: textColor,
  borderColor,
})

/**
 * As wide as its place; several in one row share it. `isLoading`: grey, and a press does nothing; `isBusy`: it shows that
 * what it began is under way.
 */
export const LumoButtonFullParent = (props: ButtonProps & { isLoading?: boolean; isBusy?: boolean }) => (
  <button
    type="button"
    className={`${styles.button} ${styles.full}`}
    style={props.isLoading ? undefined : look(props)}
    aria-disabled={props.isLoading}
    aria-busy={props.isBusy}
    onClick={props.isLoading ? undefined : () => props.onPressed?.()}
  >
    {props.text}
  </button>
)

export const LumoButtonSizeChild = ({ width = 200, ...props }: ButtonProps & { width?: number }) => (
  <button type="button" className={styles.button} style={{ ...look(props), minWidth: width }} onClick={() => props.onPressed?.()}>
    {props.text}
  </button>
)

/** A text without a frame: the lesser choice beside a filled button, a dialog's answers, a link among texts. */
export const TextButton = ({ text, onPressed, color }: ButtonProps) => (
  <button type="button" className={styles.text} style={{ color }} onClick={() => onPressed?.()}>
    {text}
  </button>
)
