import { Refusal, refuse } from './refusal'
import type { Row, Values } from './store'

export interface Call {
  /** Who calls, by the token of the request. */
  user: Row | null
  /** The number in the path's first hole. */
  id: number
  path: Record<string, string>
  /** What the query gives; keys without a value are left out. */
  query: Record<string, string | undefined>
  page: number
  body: Values
  /** The same address asking for another page. */
  pageUrl(page: number): string
  isDevelopment: boolean
}
/** Lets a call through to its handler, or refuses it. */
export type Access<C> = (call: Call) => C
type Handle<C> = (call: C) => unknown

/** A reply that has more beside "data". */
export class Reply {
  constructor(readonly keys: Values) {}
}

interface Route {
  parts: string[]
  run(call: Call): unknown
}

function decode(path: string) {
  try {
    return path.split('/').filter(Boolean).map(decodeURIComponent)
  } catch {
    return refuse('Đường dẫn không hợp lệ')
  }
}
const isHole = (part: string) => part.startsWith('{')

/** One of the two APIs. A domain declares its paths on it, a row each. */
export class Api {
  private readonly routes: Record<string, Route[]> = {}

  get = this.verb('GET')
  post = this.verb('POST')
  put = this.verb('PUT')
  delete = this.verb('DELETE')

  private verb(name: string) {
    const routes: Route[] = []
    this.routes[name] = routes
    return <C>(path: string, access: Access<C>, handle: Handle<C>) => {
      routes.push({ parts: path.split('/'), run: call => handle(access(call)) })
    }
  }

  /** Finds who answers a path. A literal part wins over a hole, whatever the order of the rows. */
  match(verb: string, path: string) {
    const parts = decode(path)
    const fitting = (this.routes[verb] ?? []).filter(
      route => route.parts.length === parts.length && route.parts.every((part, at) => isHole(part) || part === parts[at]),
    )
    const holes = (route: Route) => route.parts.map(part => (isHole(part) ? '1' : '0')).join('')
    const route = fitting.sort((one, other) => holes(one).localeCompare(holes(other)))[0]
    if (!route) return null
    const values: Record<string, string> = {}
    route.parts.forEach((part, at) => {
      if (isHole(part)) values[part.slice(1, -1)] = parts[at]!
    })
    return { run: route.run, path: values }
  }
}

export const main = new Api()
export const second = new Api()

const PAGE_SIZE = 20

/** The page that was asked for. `show` is run on its rows only. */
export function page<T>(
  call: Pick<Call, 'page' | 'pageUrl'>,
  rows: T[],
  show: (row: T) => unknown = row => row,
  size = PAGE_SIZE,
) {
  const end = call.page * size
  return {
    current_page: call.page,
    data: rows.slice(end - size, end).map(show),
    next_page_url: end < rows.length ? call.pageUrl(call.page + 1) : null,
    total: rows.length,
  }
}

export interface Request {
  verb: string
  path: string
  query: URLSearchParams
  isDevelopment: boolean
  user: Row | null
  body(): Promise<Values>
}

/** Answers a request with the envelope that every reply has. */
export async function answer(api: Api, request: Request): Promise<Values> {
  try {
    const route = api.match(request.verb, request.path) ?? refuse('Đường dẫn không tồn tại', 404)
    const query = Object.fromEntries([...request.query].filter(([, value]) => value !== ''))
    const call: Call = {
      user: request.user,
      path: route.path,
      get id() {
        const [hole = ''] = Object.values(route.path)
        return /^\d{1,15}$/.test(hole) ? Number(hole) : refuse('Mã không hợp lệ')
      },
      query,
      page: Math.max(1, Math.trunc(Number(query.page)) || 1),
      pageUrl: page => `${request.path}?${new URLSearchParams({ ...query, page: String(page) })}`,
      body: request.verb === 'GET' ? {} : await request.body(),
      isDevelopment: request.isDevelopment,
    }
    const data = await route.run(call)
    const keys = data instanceof Reply ? data.keys : data === undefined ? {} : { data }
    return { code: 200, success: true, msg_code: 'SUCCESS', msg: 'Thành công', ...keys }
  } catch (error) {
    if (error instanceof Refusal) return { code: error.code, success: false, msg_code: 'REFUSED', msg: error.message }
    console.error(`Sandbox: ${request.verb} ${request.path}`, error)
    return { code: 500, success: false, msg_code: 'ERROR', msg: 'Máy chủ gặp sự cố, vui lòng thử lại sau' }
  }
}
