import { Capacitor } from '@capacitor/core'

/** Android's "back" goes back in the app, and leaves it at its first page. */
export async function followBackButton() {
  if (Capacitor.getPlatform() !== 'android') return
  const { App } = await import('@capacitor/app')
  await App.addListener('backButton', ({ canGoBack }) => (canGoBack ? history.back() : App.minimizeApp()))
}
