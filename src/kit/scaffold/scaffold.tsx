import { type ReactNode, useRef } from 'react'
import { LumoAppBar } from '~/kit/appbar/lumo_appbar'
import { useGiveWay } from '~/kit/list/give_way'
import { usePullToRefresh } from '~/kit/list/pull_to_refresh'
import { LumoLoadingFullScreen } from '~/kit/loading/loading_full_screen'
import styles from './scaffold.module.css'

interface ScaffoldProps {
  /** The title of its app bar; a view where the title changes. */
  title?: ReactNode
  /** The buttons at the app bar's end. */
  actions?: ReactNode
  /** In place of the app bar; null for none. */
  bar?: ReactNode
  /** Stays between the app bar and the body: a search box, tabs. */
  top?: ReactNode
  /** Stays at the foot: one button, or several that share the row. */
  bottom?: ReactNode
  /** Floats over the body's lower right corner, best a `FloatingButton`. It gives way while the body runs down. */
  floating?: ReactNode
  /** The waiting view in place of the body; the bars stay. */
  loading?: boolean
  /** What pulling the body down loads again. A list in it does that by itself. */
  onRefresh?: () => Promise<unknown>
  children?: ReactNode
}

/** The frame of a page: bars that stay, and a body that scrolls between them. A child 100% high may scroll by itself. */
export function Scaffold({ title, bar, ...props }: ScaffoldProps) {
  return (
    <div className={styles.scaffold}>
      {bar === undefined ? <LumoAppBar titleChild={title} actions={props.actions} /> : bar}
      {props.top && <div className={styles.top}>{props.top}</div>}
      <div className={styles.middle} data-floats={!!props.floating}>
        <Body onRefresh={props.onRefresh}>{props.loading ? <LumoLoadingFullScreen /> : props.children}</Body>
        {props.floating && <Floating>{props.floating}</Floating>}
      </div>
      {props.bottom && <footer className={styles.bottom}>{props.bottom}</footer>}
    </div>
  )
}

const Body = ({ onRefresh, children }: Pick<ScaffoldProps, 'onRefresh' | 'children'>) =>
  onRefresh ? <PulledBody onRefresh={onRefresh}>{children}</PulledBody> : <main className={styles.body}>{children}</main>

function PulledBody({ onRefresh, children }: { onRefresh: () => Promise<unknown>; children: ReactNode }) {
  const body = useRef<HTMLElement>(null)
  const pulled = usePullToRefresh(body, onRefresh)
  return (
    <main ref={body} className={styles.body}>
      {pulled}
      {children}
    </main>
  )
}

/** Lies over the lower right corner of what holds it, and gives way while that runs down. */
export const Floating = ({ children }: { children: ReactNode }) => (
  <div ref={useGiveWay(isNotAtEnd)} className={styles.floating}>
    {children}
  </div>
)
const isNotAtEnd = ({ scrollTop, clientHeight, scrollHeight }: HTMLElement) => scrollTop + clientHeight < scrollHeight - 24

/** The round "+" of a list. */
export const FloatingButton = (props: { label: string; icon: ReactNode; onPressed: () => void }) => (
  <button type="button" className={styles.round} aria-label={props.label} onClick={props.onPressed}>
    {props.icon}
  </button>
)

/** Says something about the button under its tail. */
export const SpeechBubble = ({ children }: { children: string }) => <p className={styles.bubble}>{children}</p>
