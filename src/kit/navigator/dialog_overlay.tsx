import { Dialog } from '@base-ui/react/dialog'
import type { ReactNode } from 'react'
import styles from './navigator.module.css'
import { Overlay } from './overlay'

export const DialogOverlay = ({ children }: { children?: ReactNode }) => (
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
