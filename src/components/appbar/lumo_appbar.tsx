import type { ReactNode } from 'react'
import { MdArrowBackIosNew } from 'react-icons/md'
import { Navigator } from '~/components/navigator/navigator'
import { useRoute } from '~/components/navigator/navigator_view'
import styles from './lumo_appbar.module.css'

/** `actions` are the buttons at its end, best as `AppBarButton`s. On the first page there is no way back. */
export function LumoAppBar(props: { titleText?: string; titleChild?: ReactNode; actions?: ReactNode }) {
  const route = useRoute()
  return (
    <header className={styles.bar}>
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

/** An icon of 24 in a touch area of 48; `label` is what a screen reader says. */
export function AppBarButton(props: { label: string; icon: ReactNode; onPressed: () => void }) {
  return (
    <button type="button" className={styles.button} aria-label={props.label} onClick={props.onPressed}>
      {props.icon}
    </button>
  )
}
