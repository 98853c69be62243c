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

/** A page in a frame. Browsers hide the history of foreign pages, so its steps are counted here. */
export class WebFrame {
  private at = -1
  private last = -1
  private step?: number
  constructor(private readonly frame: HTMLIFrameElement) {}

  get canGoBack() {
    return this.at > 0
  }
  get canGoForward() {
    return this.at < this.last
  }
  /** With every page that has arrived. */
  loaded() {
    if (this.step === undefined) this.last = ++this.at
    else this.at += this.step
    this.step = undefined
  }
  go(step: -1 | 1) {
    this.step = step
    history.go(step)
  }
  /** From the top. A foreign page can't be loaded again where it is: it begins anew. */
  reload() {
    this.step = 0
    const page = this.frame.contentWindow!
    try {
      page.scrollTo(0, 0)
      page.location.reload()
    } catch {
      page.location.replace(this.frame.src)
    }
  }
}
