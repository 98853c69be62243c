import { Dialog } from '@base-ui/react/dialog'
import { Drawer } from '@base-ui/react/drawer'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { Navigator } from './navigator'
import styles from './navigator.module.css'
import { useRoute } from './navigator_view'

/** The frame around what a dialog or a sheet shows. It stays inside its own layer, so that a page can lie on top of it. */
export const Overlay = observer(({ children }: { children?: ReactNode }) => {
  const route = useRoute()
  const [layer, setLayer] = useState<HTMLElement | null>(null)
  const control = {
    open: !!layer && !route.closed,
    onOpenChange(open: boolean, details: { cancel(): void }) {
      if (open) return
      if (Navigator.top === route) route.back()
      if (!route.closed) details.cancel()
    },
    onOpenChangeComplete(open: boolean) {
      if (!open && route.closed) Navigator.moved(route)
    },
  }
  const initialFocus = () => (route.focused instanceof HTMLElement && route.focused.isConnected ? route.focused : true)
  // A sleeping <Activity> takes refs away; the portal must not lose its place for that.
  return (
    <div
      ref={element => {
        if (element) setLayer(element)
      }}
    >
      {route.kind === 'dialog' ? (
        <Dialog.Root {...control}>
          <Dialog.Portal container={layer}>
            <Dialog.Backdrop className={styles.backdrop} />
            <Dialog.Popup initialFocus={initialFocus} className={styles.dialog}>
              {children}
            </Dialog.Popup>
          </Dialog.Portal>
        </Dialog.Root>
      ) : (
        <Drawer.Root {...control}>
          <Drawer.Portal container={layer}>
            <Drawer.Backdrop className={styles.backdrop} />
            <Drawer.Viewport className={styles.viewport}>
              <Drawer.Popup initialFocus={initialFocus} className={styles.sheet}>
                <Drawer.Content>{children}</Drawer.Content>
              </Drawer.Popup>
            </Drawer.Viewport>
          </Drawer.Portal>
        </Drawer.Root>
      )}
    </div>
  )
})
