import { isOnline } from '~/platform/online'
import { UserInfo } from '~/utils/user_info'
import { Failure, LostReply, Missing, NotNow } from './failure'
import { logRequest } from './request_log'
import type { Request } from './rest_client'
import { carry, type Incoming } from './transport'

type Listener = (refused: string) => void
const listeners = new Set<Listener>()
/** Calls `listener` when the back-end has ended the session, with its token, which is gone by then. */
export function onSessionEnd(listener: Listener) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** A file goes in form data, as plain bytes: without the type that the phone gave it. */
function pack(body: Record<string, unknown>) {
  if (!Object.values(body).some(value => value instanceof File)) return JSON.stringify(body)
  const form = new FormData()
  for (const [key, value] of Object.entries(body)) {
    if (value instanceof File) form.append(key, new File([value], value.name, { type: 'application/octet-stream' }))
    else if (value != null) form.append(key, String(value))
  }
  return form
}

const isJson = /^(application|text)\/json\b|\+json\b/i
function unpack({ type, text }: Incoming): unknown {
  if (!text || !isJson.test(type)) return text
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

interface Envelope {
  code?: unknown
  success?: unknown
  msg?: unknown
}
const isObject = (value: unknown): value is Envelope => typeof value === 'object' && value !== null && !Array.isArray(value)

const NO_CONNECTION = 'Lỗi mạng vui lòng thử lại sau '
const isGood = (status: number) => status >= 200 && status < 300

/** Why a reply is refused, in the words for the user; nothing where it is good. */
function fault(status: number, reply: unknown) {
  const said = isObject(reply) && typeof reply.msg === 'string' && reply.msg
  if (status === 429) return 'Bạn gửi quá nhiều yêu cầu xin thử lại sau 1 phút'
  if (status === 500) return 'Lỗi mạng vui lòng thử lại sau'
  if (!isGood(status)) return said || 'Lỗi kết nối vui lòng kiểm tra lại mạng'
  if (!isObject(reply)) return NO_CONNECTION
  if (reply.code == null || reply.success === false) return said || 'Đã xảy ra lỗi'
}

/** Where a server breaks down behind its gateway, or only half a text arrives, the request may have been done before. */
const isLost = (status: number, reply: unknown) => status >= 500 || (isGood(status) && !isObject(reply))
const says = (code: number, status: number, reply: unknown) => status === code || (isObject(reply) && reply.code === code)
/** What kind of failure it is. */
function kindOf(status: number, reply: unknown) {
  if (isLost(status, reply)) return LostReply
  if (says(404, status, reply)) return Missing
  return says(401, status, reply) || says(429, status, reply) ? NotNow : Failure
}

/** A late reply to an older login, or to a request without one, says nothing about the session of now. */
function endSession(token: string | null) {
  if (!token || token !== UserInfo.token) return
  UserInfo.setToken(null).catch(error => console.error('ERROR:', error))
  for (const listener of listeners) listener(token)
}

let sending = 0
/** Something that a user has changed is on its way. */
export const isSending = () => sending > 0

let heardAt = Number.NEGATIVE_INFINITY
/** Something came back a moment ago: the line works. */
export const heardLately = () => isOnline() && Date.now() - heardAt < 3000

/** The road of every request. Gives the decoded reply, or throws a `Failure`. */
export async function send(address: string, { verb, path, query, body }: Request, token = UserInfo.token) {
  const url = `${address}${path}${query && `?${query}`}`
  const headers: Record<string, string> = token ? { token } : {}
  const log = logRequest(verb, url, headers, body)
  const isWrite = verb !== 'GET'
  if (isWrite) sending++
  let reply: unknown
  try {
    const content = body && pack(body)
    if (typeof content === 'string') headers['content-type'] = 'application/json; charset=utf-8'
    const incoming = await carry({ verb, url, headers, body: content }).catch(cause => {
      heardAt = Number.NEGATIVE_INFINITY
      throw new LostReply(cause instanceof Failure ? cause.message : NO_CONNECTION, { cause })
    })
    heardAt = Date.now()
    reply = unpack(incoming)
    if (isGood(incoming.status)) {
      log.response(reply, incoming.text)
      if (isObject(reply) && reply.code === 401) endSession(token)
    }
    const message = fault(incoming.status, reply)
    if (message) throw new (kindOf(incoming.status, reply))(message)
    return reply
  } catch (error) {
    const failure = error instanceof Failure ? error : new Failure(NO_CONNECTION, { cause: error })
    log.error(failure.message, reply)
    throw failure
  } finally {
    if (isWrite) sending--
  }
}
