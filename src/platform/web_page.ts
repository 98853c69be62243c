import { Capacitor } from '@capacitor/core'
import { openAddress } from './other_apps'

/** Sites that let nobody frame them. A browser doesn't tell: it would show an empty box. */
const unframed = /(^|\.)(facebook\.com|fb\.com|fb\.me|m\.me|instagram\.com|zalo\.me|youtube\.com|google\.com|tiktok\.com)$/

/** Nothing else is opened: "javascript:" and the like would run beside the login. */
export function isWebAddress(address: string) {
  try {
    return /^https?:$/.test(new URL(address).protocol)
  } catch {
    return false
  }
}

/** The phone's own browser view, or a new tab for what can't be framed. False where a frame has to do it. */
export function openBrowserView(address: string) {
  if (!isWebAddress(address)) return false
  if (Capacitor.isNativePlatform()) {
    import('@capacitor/browser').then(({ Browser }) => Browser.open({ url: address }))
    return true
  }
  const { hostname, protocol } = new URL(address)
  if (!unframed.test(hostname) && !(protocol === 'http:' && location.protocol === 'https:')) return false
  openAddress(address)
  return true
}

/**
 * What a framed page may do: everything but leading the whole app away. One of our own address would also get at the app,
 * and at the login, if it kept its origin.
 */
export const frameRights = (address: string) =>
  `allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads ${
    new URL(address).origin === location.origin ? '' : 'allow-same-origin'
  }`

/** A page in a frame. Browsers hide the history of foreign pages, so its steps are counted here. */
export class WebFrame {
  private at = -1
  private last = -1
  private step?: number
  private entries = 0 // of the browser's history, when the last page had arrived
  private isSure = true
  constructor(private readonly frame: HTMLIFrameElement) {}

  /** How often the browser's own "back" would stay within the frame; never too many. */
  get steps() {
    return this.isSure ? Math.max(this.at, 0) : 0
  }
  get canGoBack() {
    return this.at > 0
  }
  get canGoForward() {
    return this.at < this.last
  }
  /** With every page that has arrived. */
  loaded() {
    const isLonger = history.length !== this.entries
    this.entries = history.length
    if (this.step !== undefined) this.at += this.step
    else if (isLonger) this.last = ++this.at
    else if (this.at === this.last)
      this.at-- // by the phone's "back"
    else {
      this.at++ // a link in place of the page that lay ahead, or the phone's "back" once more
      this.isSure = false
    }
    this.step = undefined
  }
  go(step: -1 | 1) {
    this.step = step
    history.go(step)
  }
  /** From the top. A foreign page can't be loaded again where it is: it begins anew. */
  reload() {
    const page = this.frame.contentWindow!
    const hasPage = this.at >= 0
    if (hasPage) this.step = 0
    try {
      page.stop() // else browsers pass over a second request for a page that is on its way
      page.scrollTo(0, 0)
      if (hasPage) return page.location.reload()
    } catch {} // a foreign page
    page.location.replace(this.frame.src)
  }
}
