import { Dialog } from '@base-ui/react/dialog'
import { Drawer } from '@base-ui/react/drawer'
import type { ReactNode } from 'react'
import { useRoute } from '~/kit/navigator/navigator_view'
import styles from './dialog.module.css'

/** What is inside a dialog or a sheet: its name, its content, and at its foot the answers. */
export function DialogFrame(props: { title?: ReactNode; centred?: boolean; actions?: ReactNode; children?: ReactNode }) {
  const { Title } = useRoute().kind === 'dialog' ? Dialog : Drawer
  return (
    <div className={styles.frame} data-centred={props.centred}>
      {props.title && <Title className={styles.title}>{props.title}</Title>}
      {props.children}
      {props.actions && <footer className={styles.actions}>{props.actions}</footer>}
    </div>
  )
}
