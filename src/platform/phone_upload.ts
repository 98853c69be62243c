import { FileTransfer } from '@capacitor/file-transfer'
import { keepInCache } from './phone_cache'

/** The body that a browser would send. Its files are only named in it, not read. */
function encode(form: FormData) {
  const boundary = `----${Array.from(crypto.getRandomValues(new Uint8Array(12)), byte => byte.toString(16)).join('')}`
  const quote = (name: string) => name.replace(/["\r\n]/g, encodeURIComponent)
  const parts = [...form].flatMap(([name, value]) => [
    `--${boundary}\r\nContent-Disposition: form-data; name="${name}"`,
    typeof value === 'string' ? '' : `; filename="${quote(value.name)}"\r\nContent-Type: application/octet-stream`,
    '\r\n\r\n',
    value,
    '\r\n',
  ])
  return { boundary, body: new Blob([...parts, `--${boundary}--\r\n`]) }
}

interface Reply {
  status: number
  headers?: Record<string, string>
  text?: string
}
const read = ({ status, headers = {}, text = '' }: Reply) => ({
  status,
  type: Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1] ?? '',
  text,
})

/** `data` is there where a server has answered. */
interface Refusal {
  code?: string
  data?: { httpStatus?: number; headers?: Record<string, string>; body?: string }
}
const NOT_ALLOWED = 'OS-PLUG-FLTR-0006'
/** The caller knows better: of these limits nobody says whether they hold for a pause or for the whole film. */
const endless = { connectTimeout: 3_600_000, readTimeout: 3_600_000 }

/**
 * Sends a form from a file of the phone. `moved` hears that the transfer starts, and of all its progress.
 * Null where the user lets the app have no files: up to Android 10 the phone asks for that.
 */
export async function sendFromFile(
  { verb, url, headers, body }: { verb: string; url: string; headers: Record<string, string>; body: FormData },
  moved: (bytes: number) => void,
) {
  const form = encode(body)
  const file = await keepInCache(`uploads/${form.boundary}`, form.body)
  const listener = await FileTransfer.addListener('progress', event => event.url === url && moved(event.bytes))
  try {
    moved(0)
    const {
      responseCode,
      response,
      headers: names,
    } = await FileTransfer.uploadFile({
      ...endless,
      url,
      path: file.uri,
      method: verb,
      headers: { ...headers, 'Content-Type': `multipart/form-data; boundary=${form.boundary}` },
      progress: true,
    })
    return read({ status: Number(responseCode), headers: names, text: response })
  } catch (error) {
    const { code, data } = error as Refusal
    if (code === NOT_ALLOWED) return null
    if (!data?.httpStatus) throw error
    return read({ status: data.httpStatus, headers: data.headers, text: data.body })
  } finally {
    listener.remove()
    file.remove()
  }
}
