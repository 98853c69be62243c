import { Capacitor } from '@capacitor/core'

/**
 * Android's "back" goes back in the app, and leaves it at its first page. What a link or a notification has opened is not in the
 * web view's history before the first touch: `back` closes it, and says whether there was anything to close.
 */
export async function followBackButton(back: () => boolean) {
  if (Capacitor.getPlatform() !== 'android') return
  const { App } = await import('@capacitor/app')
  await App.addListener('backButton', ({ canGoBack }) => {
    if (canGoBack) history.back()
    else if (!back()) App.minimizeApp()
  })
}
