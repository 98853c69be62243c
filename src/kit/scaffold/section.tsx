import type { KeyboardEvent, MouseEvent, ReactNode } from 'react'
import { Told } from '~/kit/text_field/told'
import styles from './section.module.css'

interface SectionProps {
  title?: ReactNode
  /** Among the assets: long forms show with it what the part is about. */
  picture?: string
  /** At the end of the title. */
  action?: ReactNode
  /** In the app's colour: the letters of the title, or a band behind it. */
  brand?: 'letters' | 'band'
  /** Its rows reach its sides. */
  flush?: boolean
  /** The field of a record that is chosen in it: what is wrong with that stands at its end. */
  at?: string
  /** Tells of other records than the page: they may come and go while one decides about that. */
  isBeside?: boolean
  children?: ReactNode
}

/** A white part of a page; a grey band parts it from the next. */
export const Section = (props: SectionProps) => (
  <section
    className={styles.section}
    data-brand={props.brand}
    data-flush={props.flush}
    data-at={props.at}
    data-beside={props.isBeside}
  >
    {(props.title || props.action) && (
      <header className={styles.head}>
        <h2>
          {props.picture && <img src={`/${props.picture}`} width={28} height={28} alt="" />}
          {props.title}
        </h2>
        {props.action}
      </header>
    )}
    {props.children}
    {props.at && <Told at={props.at} />}
  </section>
)

interface CardProps {
  /** Makes all of it one touch target, around the buttons it may hold. */
  onPressed?: () => void
  /** Its rows reach its sides. */
  flush?: boolean
  /** From side to side of the page, with a thin line to the next one. */
  line?: boolean
  /** Makes it a box that is ticked or empty. */
  isOn?: boolean
  /** What tells the record that it shows from the others. */
  row?: unknown
  children: ReactNode
}

/** One entry of a list. */
export function Card({ onPressed, flush, line, isOn, row, children }: CardProps) {
  const look = { className: styles.card, 'data-flush': flush, 'data-line': line || undefined, 'data-row': row }
  if (!onPressed) return <article {...look}>{children}</article>
  const isBox = isOn !== undefined
  const whole = {
    ...look,
    onClick: (event: MouseEvent) => {
      if (!(event.target as Element).closest('button, a, input, label')) onPressed()
    },
    onKeyDown: (event: KeyboardEvent) => {
      if (event.target === event.currentTarget && (event.key === 'Enter' || (isBox && event.key === ' '))) onPressed()
    },
    children,
  }
  return isBox ? <div role="checkbox" tabIndex={0} aria-checked={isOn} {...whole} /> : <div role="link" tabIndex={0} {...whole} />
}
