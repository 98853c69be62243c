/*
 * Draws a sheet's content in a Base UI drawer whose opening and closing follow the route, through
 * what Overlay hands over. The portal goes into the route's own layer, so a page opened later can
 * cover it.
 */
import { Drawer } from '@base-ui/react/drawer'
import type { ReactNode } from 'react'
import styles from './navigator.module.css'
import { Overlay } from './overlay'

export const SheetOverlay = ({ children }: { children?: ReactNode }) => (
  <Overlay>
    {({ root, layer, initialFocus }) => (
      <Drawer.Root {...root}>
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
  </Overlay>
)
