import { type Field, snake } from '~/model/record'

export interface Request {
  verb: 'GET' | 'POST' | 'PUT' | 'DELETE'
  path: string
  query: string
  body?: Record<string, unknown>
}
type Param = string | number | boolean | null | undefined
type Holes<P> = P extends `${string}{${infer K}}${infer Rest}` ? K | Holes<Rest> : never
type Call<P extends string, Q extends string, B> = { [K in Holes<P>]: string | number } & { [K in Q]?: Param } & B
/** An endpoint that needs nothing is called with nothing. */
type Endpoint<C, T> = (...call: {} extends C ? [call?: C] : [call: C]) => Promise<T>

/** What a call carries in its body, by the names that the app uses. */
export type Body<B> = (call: B) => Record<string, unknown>
export const keys =
  <const K extends string>(...names: K[]): Body<{ [N in K]?: unknown }> =>
  call =>
    Object.fromEntries(names.map(name => [snake(name), call[name] ?? null]))
/** The whole record, nulls included. */
export const whole =
  <T>(type: Field<T>): Body<{ record: T }> =>
  ({ record }) =>
    type.write(record) as Record<string, unknown>
export const fixed =
  (body: Record<string, unknown>): Body<{}> =>
  () =>
    body

/** One back-end. Its methods declare endpoints: verb, path, reply, and what the call may carry. */
export class RestClient {
  constructor(private readonly send: (request: Request) => Promise<unknown>) {}

  get = <const P extends string, T, const Q extends string = never>(path: P, reply: Field<T>, query: readonly Q[] = []) =>
    this.endpoint<P, Q, {}, T>('GET', path, reply, query)
  post = <const P extends string, T, B = {}, const Q extends string = never>(
    path: P,
    reply: Field<T>,
    body?: Body<B>,
    query: readonly Q[] = [],
  ) => this.endpoint<P, Q, B, T>('POST', path, reply, query, body)
  put = <const P extends string, T, B = {}>(path: P, reply: Field<T>, body?: Body<B>) =>
    this.endpoint<P, never, B, T>('PUT', path, reply, [], body)
  delete = <const P extends string, T, B = {}>(path: P, reply: Field<T>, body?: Body<B>) =>
    this.endpoint<P, never, B, T>('DELETE', path, reply, [], body)

  private endpoint<P extends string, Q extends string, B, T>(
    verb: Request['verb'],
    path: P,
    reply: Field<T>,
    query: readonly Q[],
    body?: Body<B>,
  ) {
    return (async (call: Call<P, Q, B> = {} as Call<P, Q, B>) => {
      const values = call as Record<string, Param>
      const filled = path.replace(/\{(\w+)\}/g, (_, name) => {
        if (values[name] == null) throw new TypeError(`${path} is called without ${name}`)
        return encodeURIComponent(String(values[name]))
      })
      const search = new URLSearchParams(
        query.filter(name => values[name] != null).map(name => [snake(name), String(values[name])]),
      )
      return reply.read(
        await this.send({
          verb,
          path: filled,
          query: search.toString(),
          body: verb === 'GET' ? undefined : (body?.(call) ?? {}),
        }),
      )
    }) as unknown as Endpoint<Call<P, Q, B>, T>
  }
}
