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

/** One entry of a list; with `onPressed` all of it is one touch target, around the buttons it may hold. `flush` rows reach its sides. */
export function Card({ onPressed, flush, children }: { onPressed?: () => void; flush?: boolean; children: ReactNode }) {
  if (!onPressed)
    return (
      <article className={styles.card} data-flush={flush}>
        {children}
      </article>
    )
  return (
    <div
      className={`${styles.card} ${styles.live}`}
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
