import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import { setTimeout } from 'node:timers/promises'
import { gzipSync } from 'node:zlib'
import type { Connect, HttpServer } from 'vite'
import { withHost } from './engine/addresses'
import { readBody } from './engine/body'
import { serveFile } from './engine/files'
import { attachSockets } from './engine/live'
import { Api, answer, main, second } from './engine/router'
import { userOf } from './engine/session'
import './domain/index'
import { linkPreview } from './domain/link_preview'
import { placeNames } from './domain/places'
import { sitePage } from './domain/site'
import { seed } from './seed/index'

/** The part of the app's server that the sandbox needs; tests bring their own. */
type App = { use(handle: (request: IncomingMessage, response: ServerResponse, next: (error?: unknown) => void) => void): unknown }

const bases = { main, 'main-dev': main, second, 'second-dev': second }

// All code is loaded with this module: the development server loads the sandbox once and answers no later `import()`.

/** Adds both stand-in back-ends, the socket server and push delivery to the server that serves the app. */
export async function attachSandbox(app: Connect.Server | App, server: HttpServer | Server | null) {
  seed()
  if (server) attachSockets(server as Server)
  // An address that can't be read ends the development server.
  for (const event of ['request', 'upgrade'])
    server?.prependListener(event, (request: IncomingMessage) => {
      if (!request.url?.startsWith('/') || !URL.canParse(request.url, 'http://sandbox')) request.url = '/'
    })

  ;(app as App).use((request, response, next) => {
    if (!request.url?.startsWith('/sandbox/')) return next()
    serve(request, response, new URL(request.url, 'http://sandbox')).catch(next)
  })
}

/** On a slow line replies come late, and not in the order of their requests. */
const delays = [1500, 400, 2500, 900]
let asked = 0

async function serve(request: IncomingMessage, response: ServerResponse, url: URL) {
  if (process.env.SANDBOX_SLOW) await setTimeout(delays[asked++ % delays.length])
  if (url.pathname.startsWith('/sandbox/files/')) return serveFile(request, response, url)
  if (url.pathname.startsWith('/sandbox/site/')) {
    response.setHeader('Content-Type', 'text/html; charset=utf-8')
    response.end(sitePage())
    return
  }
  if (url.pathname === '/sandbox/place_names') return send(request, response, placeNames(url.searchParams))
  if (url.pathname === '/sandbox/link_preview')
    return send(request, response, await linkPreview(url.searchParams.get('url') ?? ''))

  const [, base = '', path = ''] = /^\/sandbox\/([\w-]+)\/api\/+(.*)$/.exec(url.pathname) ?? []
  const isKnown = Object.hasOwn(bases, base)
  const reply = await answer(isKnown ? bases[base as keyof typeof bases] : new Api(), {
    verb: request.method ?? 'GET',
    path,
    query: url.searchParams,
    isDevelopment: base.endsWith('-dev'),
    user: userOf(request.headers.token),
    body: () => readBody(request),
  })
  send(request, response, reply)
}

function send(request: IncomingMessage, response: ServerResponse, reply: unknown) {
  response.setHeader('Content-Type', 'application/json; charset=utf-8')
  response.setHeader('Cache-Control', 'no-store')
  const text = withHost(
    JSON.stringify(reply),
    'encrypted' in request.socket,
    request.headers.host ?? request.headers[':authority'],
  )
  const isPacked = text.length > 1000 && /\bgzip\b/.test(String(request.headers['accept-encoding']))
  if (isPacked) response.setHeader('Content-Encoding', 'gzip')
  response.end(isPacked ? gzipSync(text, { level: 4 }) : text)
}
