import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { Navigator } from './navigator'
import { useRoute } from './navigator_view'

/** What Base UI's dialog and drawer are told by the route that they show. */
interface Frame {
  root: {
    open: boolean
    onOpenChange(open: boolean, details: { reason: string; cancel(): void }): void
    onOpenChangeComplete(open: boolean): void
  }
  layer: HTMLElement | null
  initialFocus: () => HTMLElement | boolean
}

/** The place of a dialog or a sheet. It stays inside its own layer, so that a page can lie on top of it. */
export const Overlay = observer(({ children }: { children: (frame: Frame) => ReactNode }) => {
  const route = useRoute()
  const [layer, setLayer] = useState<HTMLElement | null>(null)
  const root: Frame['root'] = {
    open: !!layer && !route.closed,
    onOpenChange(open, details) {
      if (open) return
      if (Navigator.top === route) route.back(details.reason === 'outside-press')
      if (!route.closed) details.cancel()
    },
    onOpenChangeComplete(open) {
      if (!open && route.closed) Navigator.moved(route)
    },
  }
  /** Back to where it was; else to the first field, but not to a button: phones would draw a ring around it. */
  const initialFocus = () => {
    if (route.focused instanceof HTMLElement && route.focused.isConnected) return route.focused
    const popup = layer!.querySelector<HTMLElement>('[role=dialog]')
    return popup?.querySelector<HTMLElement>('input, textarea') ?? popup ?? true
  }
  // A sleeping <Activity> takes refs away; the portal must not lose its place for that.
  return (
    <div
      ref={element => {
        if (element) setLayer(element)
      }}
    >
      {children({ root, layer, initialFocus })}
    </div>
  )
})
