import { Capacitor } from '@capacitor/core'

function explain(error: Error) {
  if (error.name === 'AbortError' || error.message === 'Share canceled') return // the user left the share sheet
  // The tap is too long ago, after pictures that took their time.
  throw error.name === 'NotAllowedError' ? new Error('Có lỗi xảy ra, vui lòng thử lại sau', { cause: error }) : error
}

/** Each in a folder of its own: pictures of different posts often bear the same name. */
async function store(file: File, at: number) {
  const { keepInCache } = await import('./phone_cache')
  return (await keepInCache(`shared/${at}/${file.name}`, file)).uri
}

/** Opens the share sheet; call it right from a tap. False where there is none. */
export async function share(content: { text: string } | { files: File[] }): Promise<boolean> {
  if (Capacitor.isNativePlatform()) {
    const { Share } = await import('@capacitor/share')
    await Share.share('files' in content ? { files: await Promise.all(content.files.map(store)) } : content).catch(explain)
    return true
  }
  if (!navigator.canShare?.(content)) return false
  await navigator.share(content).catch(explain)
  return true
}
