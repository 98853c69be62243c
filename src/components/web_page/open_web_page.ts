import { Navigator } from '~/kit/navigator/navigator'
import { openBrowserView } from '~/platform/web_page'
import { WebViewScreen } from '~/screen/screens'

/** Shows a web page over the app. */
export function openWebPage(address: string) {
  if (!openBrowserView(address)) Navigator.push(WebViewScreen, { address })
}
