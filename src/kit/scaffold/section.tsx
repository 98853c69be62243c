import type { ReactNode } from 'react'
import styles from './section.module.css'

/** A white part of a page; a grey band parts it from the next. `action` stands at the end of its title, `flush` rows reach its sides. */
export const Section = (props: { title?: ReactNode; action?: ReactNode; flush?: boolean; children?: ReactNode }) => (
  <section className={styles.section} data-flush={props.flush}>
    {(props.title || props.action) && (
      <header className={styles.head}>
        <h2>{props.title}</h2>
        {props.action}
      </header>
    )}
    {props.children}
  </section>
)

interface CardProps {
  /** Makes all of it one touch target, around the buttons it may hold. */
  onPressed?: () => void
  /** Its rows reach its sides. */
  flush?: boolean
  /** From side to side of the page, with a thin line to the next one. */
  line?: boolean
  children: ReactNode
}

/** One entry of a list. */
export function Card({ onPressed, flush, line, children }: CardProps) {
  const look = { className: styles.card, 'data-flush': flush, 'data-line': line || undefined }
  if (!onPressed) return <article {...look}>{children}</article>
  return (
    <div
      {...look}
      role="link"
      tabIndex={0}
      onClick={event => {
        if (!(event.target as Element).closest('button, a, input, label')) onPressed()
      }}
      onKeyDown={event => {
        if (event.key === 'Enter' && event.target === event.currentTarget) onPressed()
      }}
    >
      {children}
    </div>
  )
}

/** The grey between two parts that are no `Section`s. */
export const Band = () => <div className={styles.band} />
