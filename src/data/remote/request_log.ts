import { observable, runInAction } from 'mobx'
import { whenIdle } from '~/platform/idle'
import { isDevelopment } from './development'

const credentials = 'token|refresh_token|otp|otp_code|password|cmnd_[^"]*'
const credential = new RegExp(`^(${credentials})$`)
const naming = new RegExp(`"(${credentials})"`)
const mentioning = new RegExp(`\\b(${credentials})\\b`, 'i')

/** What may be read by others: credentials are starred out, files give their names. Of a text nobody knows where they end. */
const shown = (value: unknown) =>
  typeof value === 'string'
    ? mentioning.test(value)
      ? '***'
      : value
    : JSON.stringify(value, (key, held) => (credential.test(key) ? '***' : held instanceof File ? held.name : held))

/** Consoles cut long lines. */
function printWrapped(text: string) {
  for (const line of text.match(/.{1,800}/g) ?? []) console.log(line)
}

export interface LoggedRequest {
  id: number
  verb: string
  link: string
  header: string
  request: string
  sentAt: number
  /** Missing while the reply is awaited. */
  duration?: number
  response?: string
  error?: string
}
const KEPT = 200
let count = 0
/** The requests of this run, newest first; filled in development mode only. */
export const NetworkLog = observable.array<LoggedRequest>()

/**
 * Tells the console, and in development the app's own log, about one request. A page of rooms takes a cheap phone as long to
 * print as to draw: that waits until there is time.
 */
export function logRequest(verb: string, link: string, headers: Record<string, string>, body?: Record<string, unknown>) {
  const sentAt = Date.now()
  const texts = { header: shown(headers), request: shown(body ?? {}) }
  let entry: Partial<LoggedRequest> = {}
  if (isDevelopment()) {
    const logged = { id: count++, verb, link, ...texts, sentAt, duration: undefined, response: undefined, error: undefined }
    runInAction(() => NetworkLog.replace([logged, ...NetworkLog.slice(0, KEPT - 1)]))
    entry = NetworkLog[0]!
  }
  whenIdle(() => {
    console.log(`Link: ${link}`)
    console.log(`Header: ${texts.header}`)
    printWrapped(`Request: ${texts.request}`)
  })
  const end = (label: string, reply: () => string, error?: string) => {
    const duration = Date.now() - sentAt
    whenIdle(() => {
      const response = reply()
      runInAction(() => Object.assign(entry, { duration, response, error }))
      console.log(`${label}: ${response}`)
    })
  }
  return {
    /** As it came, where it may be shown so. */
    response: (reply: unknown, text: string) =>
      end('------Response', () => (typeof reply === 'string' || naming.test(text) ? shown(reply) : text)),
    error: (message: string, reply: unknown = null) => end('On Error', () => shown(reply), message),
  }
}
