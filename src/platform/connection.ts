import { Network } from '@capacitor/network'
import { isOnline, tryAgain } from './online'

export type ConnectionKind = 'none' | 'wifi' | 'mobile'

/** Reports every change from now on. Most browsers know only whether there is a connection: it then counts as Wi-Fi. */
export function onConnectionChange(report: (kind: ConnectionKind) => void) {
  return Network.addListener('networkStatusChange', ({ connected, connectionType }) =>
    report(!connected ? 'none' : connectionType === 'cellular' ? 'mobile' : 'wifi'),
  )
}

/**
 * Pictures that fail are asked for again: with the next connection, and ever more seldom without waiting for one, since a line may
 * stand and carry nothing. While there is none they count as loading.
 */
export function retryPictures() {
  const tries = new WeakMap<EventTarget, number>()
  const retry = (picture: HTMLImageElement) => {
    picture.style.visibility = 'hidden' // no broken frame meanwhile
    const count = tries.get(picture) ?? 0
    tries.set(picture, count + 1)
    tryAgain(() => picture.isConnected && picture.setAttribute('src', picture.src), 3000 * 2 ** Math.min(count, 10))
  }
  const fail = (event: Event) => {
    if (!(event.target instanceof HTMLImageElement)) return
    if (!isOnline()) event.stopPropagation()
    retry(event.target)
  }
  const show = ({ target }: Event) => target instanceof HTMLImageElement && target.style.removeProperty('visibility')
  for (const picture of document.images) if (picture.src && picture.complete && !picture.naturalWidth) retry(picture)
  document.addEventListener('error', fail, true)
  document.addEventListener('load', show, true) // the window hears of none
}
