import { type Field, snake } from '~/model/record'
import type { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { Failure, LostReply } from './failure'
import { settled } from './unsettled'

export interface Request {
  verb: 'GET' | 'POST' | 'PUT' | 'DELETE'
  path: string
  query: string
  body?: Record<string, unknown>
}
type Param = string | number | boolean | Date | DateTime | null | undefined
/** Writes the values of some keys in a form of their own: an empty text is left out, null leaves the bare key. */
type Writers = Record<string, (value: any) => Param>
/** Query keys by the names that the app uses, in the order of the address: 'page search'. */
type Query = string | Writers

type Words<S> = S extends `${infer First} ${infer Rest}` ? First | Words<Rest> : S
type Holes<P> = P extends `${string}{${infer K}}${infer Rest}` ? K | Holes<Rest> : never
type Params<Q> = { [K in Q extends string ? Words<Q> & string : never]?: Param } & {
  [K in Q extends string ? never : keyof Q]?: Q extends Record<K, (value: infer V) => Param> ? V : never
}
type Call<P, Q, B> = { [K in Holes<P>]: string | number | null } & Params<Q> & B
/** An endpoint that needs nothing is called with nothing. */
type Endpoint<C, T> = (...call: {} extends C ? [call?: C] : [call: C]) => Promise<T>

/** What a call carries in its body. */
type Body<B> = (call: B) => Record<string, unknown>
type Content = string | number | boolean | null | File | readonly (string | number)[]
type Keys<K> = { [N in K as N extends `${string}?` ? never : N & string]: Content } & {
  [N in K as N extends `${infer M}?` ? M : never]?: Content
}
/** 'name reason?': these keys in this order. What may be left out of the call goes as null. */
export const keys = <const K extends string>(names: K): Body<Keys<Words<K>>> => {
  const plain = names.replaceAll('?', '').split(' ')
  return call => Object.fromEntries(plain.map(name => [snake(name), (call as Record<string, Content>)[name] ?? null]))
}
/** The whole record, nulls included. */
export const whole =
  <T>(type: Field<T>): Body<{ record: T }> =>
  ({ record }) =>
    type.write(record) as Record<string, unknown>
/** The same in every call, after what the call brings. */
export const fixed =
  <B = {}>(values: Record<string, unknown>, body?: Body<B>): Body<B> =>
  call => ({ ...body?.(call), ...values })
/** Names one, where the back-end takes a list. */
export const idIn =
  (key: string): Body<{ id: number | null }> =>
  call => ({ [key]: [need(call, 'id')] })

function need(call: Record<string, unknown>, name: string) {
  if (call[name] == null) throw new TypeError(`called without ${name}`)
  return call[name]
}
const fill = (path: string, call: Record<string, unknown>) =>
  path.replace(/\{(\w+)\}/g, (_, name) => encodeURIComponent(String(need(call, name))))

/** Days travel as 2024-03-31, but for a few endpoints with writers of their own. */
const written = (value: Param) => (typeof value === 'object' ? LumoDateUtils.getYYMMDD(value) : value)

function search(query: Query[], call: Record<string, any>) {
  const entries: string[] = []
  const add = (name: string, value: Param) =>
    entries.push(value == null ? snake(name) : new URLSearchParams({ [snake(name)]: String(value) }).toString())
  for (const part of query) {
    if (typeof part === 'string') {
      for (const name of part.split(' ')) if (call[name] != null) add(name, written(call[name]))
    } else {
      for (const [name, write] of Object.entries(part)) {
        const value = write(call[name])
        if (value !== '') add(name, value)
      }
    }
  }
  return entries.join('&')
}

/** One back-end. Its methods declare endpoints: verb, path, reply, and what the call may carry. */
export class RestClient {
  constructor(
    private readonly name: string,
    private readonly send: (request: Request) => Promise<unknown>,
  ) {}

  get = <const P extends string, T, const Q extends Query[] = []>(path: P, reply: Field<T>, ...query: Q) =>
    this.endpoint<P, Q[number], {}, T>('GET', path, reply, undefined, query)
  /** Adds a record, or moves money: where a reply was lost, the next one to that place goes only after a question. */
  post = <const P extends string, T, B = {}>(path: P, reply: Field<T>, body?: Body<B>) =>
    settled(`${this.name} ${path.split('/', 3).join('/')}`, this.endpoint<P, never, B, T>('POST', path, reply, body))
  /** A POST that does no harm when it arrives twice. */
  repeatable = <const P extends string, T, B = {}, const Q extends Query[] = []>(
    path: P,
    reply: Field<T>,
    body?: Body<B>,
    ...query: Q
  ) => this.endpoint<P, Q[number], B, T>('POST', path, reply, body, query)
  put = <const P extends string, T, B = {}>(path: P, reply: Field<T>, body?: Body<B>) =>
    this.endpoint<P, never, B, T>('PUT', path, reply, body)
  delete = <const P extends string, T, B = {}>(path: P, reply: Field<T>, body?: Body<B>) =>
    this.endpoint<P, never, B, T>('DELETE', path, reply, body)

  private endpoint<P extends string, Q extends Query, B, T>(
    verb: Request['verb'],
    path: P,
    reply: Field<T>,
    body?: Body<B>,
    query: Q[] = [],
  ) {
    return (async (call: Record<string, unknown> = {}) => {
      let wasDone = false
      try {
        const content = verb === 'GET' ? undefined : (body?.(call as B) ?? {})
        const answer = await this.send({ verb, path: fill(path, call), query: search(query, call), body: content })
        wasDone = true
        return reply.read(answer)
      } catch (error) {
        console.log(error instanceof Failure ? `ERROR HTTP: ${error.message}` : `ERROR: ${error}`)
        if (error instanceof Failure) throw error
        throw new (wasDone ? LostReply : Error)('Có lỗi xảy ra', { cause: error })
      }
    }) as unknown as Endpoint<Call<P, Q, B>, T>
  }
}
