import { Failure } from './failure'

interface Outgoing {
  verb: string
  url: string
  headers: Record<string, string>
  body?: string | FormData
}
export interface Incoming {
  status: number
  type: string
  text: string
}

const PATIENCE = 20_000
const UNREACHED = 'Không thể kết nối đến server'
const SILENT = 'Không thể nhận dữ liệu từ server'

/** Ends a wait in which nothing happened. */
function stopwatch(stop: (failure: Failure) => void) {
  let timer: ReturnType<typeof setTimeout>
  return {
    restart(message: string) {
      clearTimeout(timer)
      timer = setTimeout(() => stop(new Failure(message)), PATIENCE)
    },
    stop: () => clearTimeout(timer),
  }
}

async function exchange({ verb, url, headers, body }: Outgoing): Promise<Incoming> {
  const controller = new AbortController()
  const wait = stopwatch(failure => controller.abort(failure))
  try {
    wait.restart(SILENT)
    const { early } = globalThis as { early?: { url: string; reply: Promise<Response> } }
    const isHere = early?.url === url && !headers.token
    if (isHere) delete (globalThis as { early?: unknown }).early // a second time it would be old
    const response = await (isHere
      ? early.reply
      : fetch(url, { method: verb, headers, body, cache: 'no-store', signal: controller.signal }))
    const reader = response.body?.getReader()
    const decoder = new TextDecoder()
    let text = ''
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      wait.restart(SILENT)
      text += decoder.decode(part.value, { stream: true })
    }
    return { status: response.status, type: response.headers.get('content-type') ?? '', text: text + decoder.decode() }
  } catch (error) {
    throw controller.signal.reason ?? error
  } finally {
    wait.stop()
  }
}

/** `fetch` does not say when a body has gone out, and a video may take minutes on a slow line. */
const upload = ({ verb, url, headers, body }: Outgoing) =>
  new Promise<Incoming>((resolve, reject) => {
    const request = new XMLHttpRequest()
    const wait = stopwatch(failure => {
      reject(failure)
      request.abort()
    })
    request.upload.onprogress = wait.stop
    request.upload.onload = request.onprogress = () => wait.restart(SILENT)
    request.onloadend = () => {
      wait.stop()
      if (!request.status) reject(new TypeError('no connection'))
      else resolve({ status: request.status, type: request.getResponseHeader('content-type') ?? '', text: request.responseText })
    }
    request.open(verb, url)
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    wait.restart(UNREACHED)
    request.send(body)
  })

export const carry = (request: Outgoing) =>
  request.body instanceof FormData && 'XMLHttpRequest' in globalThis ? upload(request) : exchange(request)
