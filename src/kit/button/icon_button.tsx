import type { ReactNode } from 'react'
import type { Tone } from '~/const/codes'
import styles from './icon_button.module.css'

export interface IconButtonProps {
  icon: ReactNode
  label: string
  /** The label stands under the icon; else only a screen reader says it. */
  hasText?: boolean
  tone?: Tone
  onPressed: () => void
}

/** A sign in a touch area of 48, for a place beside what it acts on. */
export const IconButton = ({ icon, label, hasText, tone = 'brand', onPressed }: IconButtonProps) => (
  <button
    type="button"
    className={styles.button}
    data-tone={tone}
    aria-label={hasText ? undefined : label}
    onClick={() => onPressed()}
  >
    {icon}
    {hasText && label}
  </button>
)
