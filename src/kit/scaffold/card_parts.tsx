import type { ReactNode } from 'react'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './card_parts.module.css'
import { StatusBadge, type Tone } from './chip'
import { LabelValue } from './row'

interface CardHeadProps {
  /** A small sign or picture before the name. */
  icon?: ReactNode
  /** What leads on the card: the name of what it is about. */
  title: ReactNode
  /** What it belongs to, such as the building of a room. */
  subtitle?: ReactNode
  /** The record's state, on a badge. */
  state?: string
  tone?: Tone
  /** In place of the badge, or after it. */
  end?: ReactNode
}

/** The first line of a card: the name at the left, the state at the right. */
export const CardHead = ({ icon, title, subtitle, state, tone, end }: CardHeadProps) => (
  <header className={styles.head}>
    {icon && <span className={styles.icon}>{icon}</span>}
    <span className={styles.names}>
      <b>{title}</b>
      {subtitle && <small>{subtitle}</small>}
    </span>
    {state && <StatusBadge tone={tone}>{state}</StatusBadge>}
    {end}
  </header>
)

interface MoneyLineProps {
  label: ReactNode
  money: number | null | undefined
  unit?: string
  leads?: boolean | Tone
  /** Leads, and sums up the lines above it. */
  total?: boolean | Tone
}

/** An amount with what it is for; a missing one counts as 0. */
export const MoneyLine = ({ label, money, unit = ' đ', total, leads = total }: MoneyLineProps) => (
  <div className={styles.money} data-total={!!total}>
    <LabelValue label={label} value={LumoStringUtils.convertToMoney(money ?? 0) + unit} leads={leads} />
  </div>
)

interface IconLineProps {
  icon: ReactNode
  /** After how many lines a text is cut off: 2, where nothing else is said. */
  lines?: number | 'none'
  /** A short fact more, at the right. */
  end?: ReactNode
  /** Who or what the card is about. */
  leads?: boolean
  children: ReactNode
}

/** A fact that its sign explains: a phone, a place. */
export const IconLine = ({ icon, lines, end, leads, children }: IconLineProps) => (
  <p className={styles.line} data-leads={leads}>
    {icon}
    <span className={styles.text} style={{ WebkitLineClamp: lines }}>
      {children}
    </span>
    {end && <span className={styles.end}>{end}</span>}
  </p>
)

/** Gives the signs of the lines in it the brand's colour; elsewhere they are grey. */
export const BrandSigns = ({ children }: { children: ReactNode }) => <div className={styles.brand}>{children}</div>

/** At the foot of a card: what one can do with its record, as `SmallButton`s. */
export const CardActions = ({ children }: { children: ReactNode }) => <div className={styles.actions}>{children}</div>

export interface SmallButtonProps {
  text: string
  icon?: ReactNode
  tone?: Tone
  /** Grey, and a press does nothing. */
  isLoading?: boolean
  onPressed: () => void
}

export const SmallButton = ({ text, icon, tone = 'brand', isLoading, onPressed }: SmallButtonProps) => (
  <button
    type="button"
    className={styles.small}
    data-tone={isLoading ? 'past' : tone}
    aria-disabled={isLoading}
    onClick={isLoading ? undefined : () => onPressed()}
  >
    <span>
      {icon}
      {text}
    </span>
  </button>
)

/** Crosses the picture of a record in a state apart: that picture's frame holds it. */
export const Ribbon = ({ children }: { children: string }) => <span className={styles.ribbon}>{children}</span>
