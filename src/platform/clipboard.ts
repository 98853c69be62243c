import { Capacitor } from '@capacitor/core'

/** Call it right from a tap. Fails with a text for the user where browsers or phones withhold the clipboard. */
export async function copyText(text: string) {
  try {
    if (Capacitor.isNativePlatform()) {
      const { Clipboard } = await import('@capacitor/clipboard')
      await Clipboard.write({ string: text })
    } else await navigator.clipboard.writeText(text)
  } catch (cause) {
    throw new Error('Sao chép thất bại', { cause })
  }
}
