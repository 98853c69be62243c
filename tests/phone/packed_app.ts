/*
 * Builds the web app with placeholder addresses and serves it from a local server that also plays
 * the native shell. Scripts in the page post plugin calls to '/native'; the server passes them to
 * the app object, which asks the native side and evaluates the result back into the page under the
 * same callback id. Requests to back-ends go through the interceptor path, so the page keeps to
 * one origin. The build has to run first, because the server reads its output folder.
 */
import { execFile } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join } from 'node:path'
import { promisify } from 'node:util'
import type { Page } from 'playwright-core'
import { type App, newPhone } from '../driver.ts'
import { listen, send, startBackEnd } from './back_end.ts'
import { NativeSide, type Refusal, type System } from './native_side.ts'
import { shell } from './shell.ts'

const types: Record<string, string> = {
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
  '.jpg': 'image/jpeg',
}

const folder = 'node_modules/.cache/packed_app'
/** Stand in the build for servers whose ports are not known yet. */
const holes = { backEnd: 'https://back-end.example/', sandbox: 'https://sandbox.example/' }

export async function buildPackedApp() {
  // Vitest sets both for its own process. Handed on, its NODE_ENV would keep Vite from making a
  // production build.
  const { VITEST: _, NODE_ENV: __, ...env } = process.env
  const settings = {
    VITE_API_MAIN: `${holes.backEnd}sandbox/main/api/`,
    VITE_API_SECOND: `${holes.backEnd}sandbox/second/api/`,
    VITE_PLACE_NAMES: `${holes.backEnd}sandbox/place_names`,
    VITE_SOCKET: holes.sandbox,
    VITE_LINK_DOMAIN: 'stavira.example',
    VITE_FIREBASE_PROJECT_ID: 'stavira',
    VITE_APPLE_STORE_ID: '123456789',
  }
  await promisify(execFile)('npx', ['vite', 'build', '--outDir', folder, '--emptyOutDir', '--logLevel', 'error'], {
    env: { ...env, ...settings },
    shell: process.platform === 'win32',
  })
}

/**
 * The packed app in an imitation of the shell that Capacitor puts around it, with Capacitor's own bridge script: the page lies on
 * an origin of its own, before back-ends that know no CORS. Its phone has nothing stored yet; `url` opens the app.
 */
export async function openPackedApp(system: System, sandbox: App) {
  const backEnd = await startBackEnd(sandbox)
  const fill = (text: string) => text.replaceAll(holes.backEnd, backEnd.url).replaceAll(holes.sandbox, sandbox.url)
  // The handler uses `url`, `page` and `app`, which are set further down. That holds because
  // nobody opens the address before they are there.
  const server = createServer(async (question, reply) => {
    const { pathname, searchParams } = new URL(question.url!, url)
    if (pathname === '/native') {
      const parts: Buffer[] = []
      for await (const part of question) parts.push(part)
      // Ended before the call is carried out: the page sends its next message only after this
      // reply, and the result travels separately, through `tell`.
      reply.end()
      return app.receive(JSON.parse(Buffer.concat(parts).toString()))
    }
    if (pathname === '/_capacitor_http_interceptor_') {
      const { host, connection, 'accept-encoding': _, ...headers } = question.headers
      const answer = await send(searchParams.get('u')!, question.method, headers as Record<string, string>).catch(() => null)
      // Cutting the connection makes the page's request fail as without a network, where a status
      // would count as an answer.
      if (!answer) return question.socket.destroy()
      // The body goes out in one piece, so the back-end's way of framing it no longer applies.
      const { 'Transfer-Encoding': __, ...names } = answer.headers
      return reply.writeHead(answer.status, names).end(answer.body)
    }
    const type = extname(pathname)
    const path = join(folder, pathname)
    // A path without an extension, such as '/post/12', is a route inside the app and gets the
    // start page.
    if (!type) return reply.writeHead(200, { 'Content-Type': 'text/html' }).end(page)
    if (!existsSync(path)) return reply.writeHead(404).end()
    reply.writeHead(200, { 'Content-Type': types[type] ?? 'application/octet-stream' })
    // Only scripts have their addresses filled in here. The rest stays bytes, since decoding a
    // picture or font as text would spoil it.
    reply.end(type === '.js' ? fill(readFileSync(path, 'utf8')) : readFileSync(path))
  })
  const url = await listen(server)
  // The replacement is a function because `$&` and the like inside the bridge script would be read
  // as patterns in a plain string.
  const page = fill(readFileSync(join(folder, 'index.html'), 'utf8')).replace('<head>', () => `<head>${shell(system, url)}`)
  const app = new PackedApp(system, url, backEnd, await newPhone())
  await app.connect()
  return app
}

export class PackedApp {
  readonly native: NativeSide
  /** Addresses that other apps were given. */
  readonly handedOver: string[] = []
  private readonly listeners = new Map<string, string[]>()
  /** Events that nobody has listened to yet. */
  private readonly kept = new Map<string, object[]>()

  constructor(
    system: System,
    readonly url: string,
    readonly backEnd: { isSilent: boolean },
    public page: Page,
  ) {
    this.native = new NativeSide(system, (event, data) => this.fire(event, data))
  }

  /** Whatever leads out of the app goes to other apps. */
  async connect() {
    const client = await this.page.context().newCDPSession(this.page)
    await client.send('Page.enable')
    client.on('Page.frameRequestedNavigation', ({ url }) => url.startsWith(this.url) || this.handedOver.push(url))
  }

  async receive({ callbackId, pluginId, methodName, options, type }: Record<string, any>) {
    if (type === 'js.error' || pluginId === 'Console') return
    const call = { callbackId, pluginId, methodName }
    const event = `${pluginId}.${options.eventName}`
    if (methodName === 'removeListener') return
    if (methodName === 'addListener') {
      // Registered before the kept events are replayed, or `fire` would find no listener and keep
      // them again.
      this.listeners.set(event, [...(this.listeners.get(event) ?? []), callbackId])
      for (const data of this.kept.get(event) ?? []) this.fire(event, data)
      return this.kept.delete(event)
    }
    try {
      await this.tell({ ...call, success: true, data: await this.native.answer(`${pluginId}.${methodName}`, options) })
    } catch (error) {
      // Picked out by name, as JSON leaves out the message of an Error.
      const { message, code, data } = error as Refusal
      await this.tell({ ...call, success: false, error: { message, code, data } })
    }
  }
  private tell(result: object) {
    const deliver = (text: string) => (window as any).Capacitor.fromNative(JSON.parse(text))
    return this.page.evaluate(deliver, JSON.stringify(result)).catch(() => {}) // the app was ended meanwhile
  }
  /** An event of a plugin, such as 'App.appUrlOpen'. */
  fire(event: string, data: object) {
    const [pluginId] = event.split('.')
    const callbacks = this.listeners.get(event)
    if (!callbacks) this.kept.set(event, [...(this.kept.get(event) ?? []), data])
    // Not awaited: `tell` swallows its own failures, so no rejection is left unhandled.
    for (const callbackId of callbacks ?? [])
      this.tell({ callbackId, pluginId, methodName: 'addListener', success: true, save: true, data })
  }

  /** The system has ended the app; what it has stored is still there. */
  async startAnew() {
    // Callback ids belong to the old page. Events from now on are kept until the new one listens.
    this.listeners.clear()
    const before = this.page
    // The same browser context keeps the storage, and opening the new page first means the context
    // is never without one.
    this.page = await before.context().newPage()
    await before.close()
    await this.connect()
    await this.page.goto(this.url)
  }
  /** Android's own. */
  async goBack() {
    const client = await this.page.context().newCDPSession(this.page)
    const { currentIndex, entries } = await client.send('Page.getNavigationHistory')
    // Entries before the app's first, such as a blank page, do not count: with the app at 1, index
    // 1 cannot go back and index 2 can.
    const first = entries.findIndex(({ url }) => url.startsWith(this.url))
    this.fire('App.backButton', { canGoBack: currentIndex > first })
  }
}
