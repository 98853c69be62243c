import { observable, runInAction } from 'mobx'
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

/** Tells the console, and in development the app's own log, about one request. */
export function logRequest(verb: string, link: string, headers: Record<string, string>, body?: Record<string, unknown>) {
  const entry: LoggedRequest = observable({
    id: count++,
    verb,
    link,
    header: shown(headers),
    request: shown(body ?? {}),
    sentAt: Date.now(),
    duration: undefined,
    response: undefined,
    error: undefined,
  })
  console.log(`Link: ${link}`)
  console.log(`Header: ${entry.header}`)
  printWrapped(`Request: ${entry.request}`)
  if (isDevelopment()) runInAction(() => NetworkLog.replace([entry, ...NetworkLog.slice(0, KEPT - 1)]))

  const end = (result: Partial<LoggedRequest>) =>
    runInAction(() => Object.assign(entry, result, { duration: Date.now() - entry.sentAt }))
  return {
    /** Prints the text as it came where it may: writing a page of rooms once more takes a cheap phone as long as drawing it. */
    response(reply: unknown, text: string) {
      end({ response: typeof reply === 'string' || naming.test(text) ? shown(reply) : text })
      console.log(`------Response: ${entry.response}`)
    },
    error(message: string, reply: unknown = null) {
      end({ error: message, response: shown(reply) })
      console.log(`On Error: ${entry.response}`)
    },
  }
}
