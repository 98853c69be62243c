import type { ReactNode } from 'react'
import { MdArrowBackIosNew } from 'react-icons/md'
import { Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import styles from './lumo_appbar.module.css'

interface AppBarProps {
  titleText?: string
  titleChild?: ReactNode
  /** The buttons at its end, best as `AppBarButton`s. */
  actions?: ReactNode
  /** Makes the bar white, and all that is on it this colour. */
  color?: string
}

/** On the first page there is no way back. */
export function LumoAppBar(props: AppBarProps) {
  const route = useRoute()
  return (
    <header className={styles.bar} data-white={!!props.color || undefined} style={{ color: props.color }}>
      {Navigator.isFirst(route) ? (
        <span />
      ) : (
        <AppBarButton label="Quay lại" icon={<MdArrowBackIosNew />} onPressed={() => route.back()} />
      )}
      <h1 className={styles.title}>{props.titleText ?? props.titleChild}</h1>
      <div className={styles.actions}>{props.actions}</div>
    </header>
  )
}

/**
 * An icon of 24 in a touch area of 48; `label` is what a screen reader says. The click itself is not handed on: an action
 * would take each for another record, and run twice.
 */
export function AppBarButton(props: { label: string; icon: ReactNode; onPressed: () => void }) {
  return (
    <button type="button" className={styles.button} aria-label={props.label} onClick={() => props.onPressed()}>
      {props.icon}
    </button>
  )
}
