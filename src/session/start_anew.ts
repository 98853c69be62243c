import { isSending } from '~/data/remote/pipeline'

const KEY = 'STARTED_ANEW'
const release = import.meta.url // built code has a name of its own

const isTyped = () =>
  [...document.querySelectorAll<HTMLInputElement>('textarea, input:not([type=checkbox], [type=radio], [type=range])')].some(
    ({ value }) => value !== '',
  )
const mayStart = () => !isTyped() && !isSending() && sessionStorage.getItem(KEY) !== release

/**
 * For code that did not load. After a new release the server has only the new one's, which a new start brings. That happens
 * once, while the connection stands, and never where something typed or on its way would be lost. Says whether it does.
 */
export async function startAnew() {
  try {
    if (!mayStart()) return false
    const { ok } = await fetch('/', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(3000) })
    if (!ok || !mayStart()) return false
    sessionStorage.setItem(KEY, release)
    location.reload()
    return true
  } catch {
    return false // no connection, or no way to remember that it was tried
  }
}
