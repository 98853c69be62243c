/*
 * Puts its children into a Base UI dialog popup over a backdrop. Overlay hands down the root's
 * props, the element to portal into and the initial focus.
 */
import { Dialog } from '@base-ui/react/dialog'
import { type ReactNode, useEffect } from 'react'
import { clearMiddle } from '~/kit/alert/lumo_alert'
import styles from './navigator.module.css'
import { Overlay } from './overlay'

export function DialogOverlay({ children }: { children?: ReactNode }) {
  // The empty list keeps re-renders from calling it again.
  useEffect(clearMiddle, [])
  return (
    <Overlay>
      {({ root, layer, initialFocus }) => (
        <Dialog.Root {...root}>
          <Dialog.Portal container={layer}>
            <Dialog.Backdrop className={styles.backdrop} />
            <Dialog.Popup data-middle initialFocus={initialFocus} className={styles.dialog}>
              {children}
            </Dialog.Popup>
          </Dialog.Portal>
        </Dialog.Root>
      )}
    </Overlay>
  )
}
