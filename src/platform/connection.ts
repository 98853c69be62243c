import { Network } from '@capacitor/network'

export type ConnectionKind = 'none' | 'wifi' | 'mobile'

/** Reports every change from now on. Most browsers know only whether there is a connection: it then counts as Wi-Fi. */
export function onConnectionChange(report: (kind: ConnectionKind) => void) {
  return Network.addListener('networkStatusChange', ({ connected, connectionType }) =>
    report(!connected ? 'none' : connectionType === 'cellular' ? 'mobile' : 'wifi'),
  )
}

/** Pictures that fail for want of a connection count as loading until it is back, and are then asked for again. */
export function retryPictures() {
  const waiting = new Set<HTMLImageElement>()
  const keep = (event: Event) => {
    const picture = event.target
    if (navigator.onLine || !(picture instanceof HTMLImageElement)) return
    event.stopPropagation()
    waiting.add(picture)
    picture.style.visibility = 'hidden' // no broken frame meanwhile
  }
  addEventListener('error', keep, true)
  addEventListener('online', () => {
    for (const picture of waiting) {
      picture.style.visibility = ''
      picture.setAttribute('src', picture.src)
    }
    waiting.clear()
  })
}
