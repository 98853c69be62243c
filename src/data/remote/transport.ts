import { Capacitor } from '@capacitor/core'
import { Failure } from './failure'

interface Outgoing<B = string | FormData | undefined> {
  verb: string
  url: string
  headers: Record<string, string>
  body: B
}
export interface Incoming {
  status: number
  type: string
  text: string
}

const PATIENCE = 20_000
const UNREACHED = 'Không thể kết nối đến server'
const SILENT = 'Không thể nhận dữ liệu từ server'

interface Wait {
  /** From now on something has to happen in time. */
  restart(message: string, patience?: number): void
  /** It may take as long as it likes. */
  stop(): void
}

/** Ends a wait in which nothing happened. The packed app's requests go on after an abort: who waits for them must not. */
const patiently = <T>(carry: (wait: Wait, signal: AbortSignal) => Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const controller = new AbortController()
    let timer: ReturnType<typeof setTimeout>
    const wait: Wait = {
      restart(message, patience = PATIENCE) {
        clearTimeout(timer)
        timer = setTimeout(() => {
          reject(new Failure(message))
          controller.abort()
        }, patience)
      },
      stop: () => clearTimeout(timer),
    }
    carry(wait, controller.signal).then(resolve, reject).finally(wait.stop)
  })

/** What the page itself has asked for, before any code was here. A second time it would be old. */
function takeEarly(url: string) {
  const page = globalThis as { early?: { url: string; reply: Promise<Response> } }
  const { early } = page
  if (early?.url !== url) return
  delete page.early
  return early.reply
}

const exchange = ({ verb, url, headers, body }: Outgoing) =>
  patiently<Incoming>(async (wait, signal) => {
    wait.restart(SILENT)
    const early = headers.token ? undefined : takeEarly(url)
    const response = await (early ?? fetch(url, { method: verb, headers, body, cache: 'no-store', signal }))
    const reader = response.body?.getReader()
    const decoder = new TextDecoder()
    let text = ''
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      wait.restart(SILENT)
      text += decoder.decode(part.value, { stream: true })
    }
    return { status: response.status, type: response.headers.get('content-type') ?? '', text: text + decoder.decode() }
  })

/** `fetch` does not say when a body has gone out, and a video may take minutes on a slow line. */
const upload = ({ verb, url, headers, body }: Outgoing<FormData>, patience = PATIENCE) =>
  patiently<Incoming>(
    (wait, signal) =>
      new Promise((resolve, reject) => {
        const request = new XMLHttpRequest()
        signal.addEventListener('abort', () => request.abort())
        request.upload.onprogress = wait.stop
        request.upload.onload = request.onprogress = () => wait.restart(SILENT)
        request.onloadend = () => {
          if (!request.status) return reject(new TypeError('no connection'))
          // The packed app's finds a header only as the server has spelled it.
          const type = request.getResponseHeader('content-type') ?? request.getResponseHeader('Content-Type')
          resolve({ status: request.status, type: type ?? '', text: request.responseText })
        }
        request.open(verb, url)
        for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
        wait.restart(UNREACHED, patience)
        request.send(body)
      }),
  )

/** Where nobody tells how far a photo has got, its size says how long it may take: 10 bytes a millisecond is a bad line. */
const SLOWEST = 10
const LARGEST_PHOTO = 4e6
/** A film may rest on its way, in a lift or between two masts. */
const REST = 60_000

/**
 * The packed app's requests pass through the phone as text, which needs several times their size in memory and tells no progress:
 * good enough for photos. A film goes from a file.
 */
async function uploadByPhone(request: Outgoing<FormData>) {
  const size = [...request.body.values()].reduce((sum, value) => sum + (value instanceof File ? value.size : 0), 0)
  const sent =
    size > LARGEST_PHOTO &&
    (await patiently(async wait => {
      const { sendFromFile } = await import('~/platform/phone_upload')
      return sendFromFile(request, bytes =>
        bytes ? wait.restart(SILENT, REST) : wait.restart(UNREACHED, PATIENCE + size / SLOWEST),
      )
    }))
  return sent || upload(request, PATIENCE + size / SLOWEST)
}

export function carry(request: Outgoing) {
  const { body } = request
  if (!(body instanceof FormData) || !('XMLHttpRequest' in globalThis)) return exchange(request)
  return (Capacitor.isNativePlatform() ? uploadByPhone : upload)({ ...request, body })
}
