import type { ReactNode } from 'react'
import { MdCheckBox, MdCheckBoxOutlineBlank, MdChevronRight } from 'react-icons/md'
import type { Tone } from '~/const/codes'
import styles from './row.module.css'

interface RowProps {
  icon?: ReactNode
  title: ReactNode
  subtitle?: ReactNode
  /** At the end of the row: a counter, a check mark. */
  end?: ReactNode
  /** Makes all of the row one button. It bears an arrow where it has no `end` of its own. */
  onPressed?: () => void
  /** Of a button that turns something on and off. */
  isOn?: boolean
  /** A button of its own at the row's end, best an `IconButton`. */
  action?: ReactNode
}

/** An entry of a menu or of a list of choices, at least 48 high. */
export function Row({ icon, title, subtitle, end, onPressed, isOn, action }: RowProps) {
  const content = (
    <>
      {icon && <span className={styles.icon}>{icon}</span>}
      <span className={styles.texts}>
        <span>{title}</span>
        {subtitle && <small>{subtitle}</small>}
      </span>
      {end === undefined && onPressed && !action ? <MdChevronRight className={styles.arrow} /> : end}
    </>
  )
  const row = onPressed ? (
    <button type="button" className={styles.row} aria-pressed={isOn} onClick={onPressed}>
      {content}
    </button>
  ) : (
    <div className={styles.row}>{content}</div>
  )
  if (!action) return row
  return (
    <div className={styles.pair}>
      {row}
      {action}
    </div>
  )
}

export interface SwitchRowProps extends Pick<RowProps, 'icon' | 'title' | 'subtitle'> {
  isOn: boolean | null | undefined
  onChanged: (isOn: boolean) => void
}

/** A setting: a tap anywhere on the row turns it on or off. */
export const SwitchRow = ({ isOn, onChanged, ...row }: SwitchRowProps) => (
  <Row {...row} isOn={!!isOn} end={<i className={styles.switch} />} onPressed={() => onChanged(!isOn)} />
)

/** A choice among others, with a box that is ticked or empty. */
export const CheckRow = (props: Pick<RowProps, 'icon' | 'title' | 'onPressed'> & { isOn: boolean }) => (
  <Row
    {...props}
    end={props.isOn ? <MdCheckBox className={styles.check} /> : <MdCheckBoxOutlineBlank className={styles.check} data-off />}
  />
)

interface LabelValueProps {
  label: ReactNode
  value?: ReactNode
  /** Bold, in the brand's colour or that of its meaning. */
  strong?: boolean | Tone
  /** The same and larger: the one value that the card or page is about. */
  leads?: boolean | Tone
}

/** A fact: what it is at the left, its value at the right. */
export const LabelValue = ({ label, value, leads, strong = leads }: LabelValueProps) => (
  <div className={styles.fact} data-tone={strong === true ? 'brand' : strong || undefined} data-leads={!!leads}>
    <span>{label}</span>
    <span>{value}</span>
  </div>
)
