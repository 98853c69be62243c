import { Capacitor } from '@capacitor/core'

/** Call it right from a tap. Throws where the text could not be copied. */
export async function copyText(text: string) {
  if (Capacitor.isNativePlatform()) {
    const { Clipboard } = await import('@capacitor/clipboard')
    await Clipboard.write({ string: text })
  } else await navigator.clipboard.writeText(text)
}
