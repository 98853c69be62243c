import { type ChildProcess, spawn } from 'node:child_process'
import { type Browser, type BrowserContext, type BrowserContextOptions, chromium, type Locator, type Page } from 'playwright-core'
import { readCode } from '../sandbox/engine/codes.ts'
import { demo } from '../sandbox/seed/demo.ts'
import { needBrowser } from '../tools/browser.ts'
import { growOld } from './old_phone.ts'

export interface App {
  url: string
  /** What the app's server has printed so far. */
  log(): string
  stop(): void
}

/** Starts the app with a sandbox of its own: as a developer sees it, or the production build in `dist`. */
export async function startApp({ built = true } = {}): Promise<App> {
  const { VITEST: _, NODE_ENV: __, ...env } = process.env
  const server: ChildProcess = spawn(process.execPath, ['tools/run.mjs', 'start', '--port', '0', built ? '--dist' : '--still'], {
    env: { ...env, NO_COLOR: '1', FORCE_COLOR: '0' },
  })
  process.once('exit', () => server.kill())
  let log = ''
  const listen = (text: Buffer) => {
    log += text
  }
  server.stdout!.on('data', listen)
  server.stderr!.on('data', listen)
  const url = await until(() => {
    if (server.exitCode !== null) throw new Error(`The app did not start:\n${log}`)
    return log.match(/Local:\s+(http\S+)/)?.[1]
  }, 30_000)
  return { url, log: () => log, stop: () => server.kill() }
}

export async function until<T>(
  look: () => T | undefined | false | null | Promise<T | undefined | false | null>,
  wait = 10_000,
): Promise<T> {
  for (const end = Date.now() + wait; ; ) {
    const found = await look()
    if (found) return found
    if (Date.now() > end) throw new Error(`Waited ${wait / 1000} s in vain for ${look}`)
    await new Promise(later => setTimeout(later, 50))
  }
}

let browser: Promise<Browser> | undefined
export const closeBrowser = async () => (await browser)?.close()
/** Puts all phones away. What they show now is kept in `screenshots`, if this names it. */
export async function closePhones(shows?: string) {
  const phones = (await browser)?.contexts() ?? []
  const pages = shows ? phones.flatMap(phone => phone.pages()) : []
  await Promise.all(
    pages.map((page, index) => page.screenshot({ path: `screenshots/${shows} ${index + 1}.png` }).catch(console.error)),
  )
  await Promise.all(phones.map(phone => phone.close()))
}

/** What the site's own policy has kept from the app. */
export const refused: string[] = []

const how = () => ({
  executablePath: needBrowser(),
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
  ],
})
/** Its pages don't slide: on their way they would take no taps. */
const likeAPhone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: 'vi-VN',
  timezoneId: 'Asia/Ho_Chi_Minh',
  reducedMotion: 'reduce',
}

/** A phone of its own: nothing is stored on it yet. */
export async function newPhone(options: BrowserContextOptions = {}): Promise<Page> {
  browser ??= chromium.launch(how())
  return newWindow(await (await browser).newContext({ ...likeAPhone, ...options }))
}

/** What is stored on this phone lies in a folder, and so outlives its browser: `kill` ends that as a phone does, without a word. */
export async function openPhone(folder: string) {
  const context = await chromium.launchPersistentContext(folder, { ...how(), ...likeAPhone })
  const devtools = await context.browser()!.newBrowserCDPSession()
  const { processInfo } = await devtools.send('SystemInfo.getProcessInfo')
  const { id } = processInfo.find(({ type }) => type === 'browser')!
  const kill = () => {
    const ended = new Promise(done => context.once('close', done))
    process.kill(id, 'SIGKILL')
    return ended
  }
  return { page: await newWindow(context), kill }
}

export async function newWindow(context: BrowserContext): Promise<Page> {
  await context.addInitScript(() => {
    addEventListener('pointerdown', ({ clientX: x, clientY: y }) => Object.assign(window, { lastTap: { x, y } }), true)
  })
  const page = await context.newPage()
  page.setDefaultTimeout(10_000)
  // People look before they leave a page: the browser's history follows the app a moment later.
  for (const leave of ['goBack', 'reload', 'goto'] as const) {
    const go = page[leave].bind(page) as (...how: unknown[]) => Promise<any>
    page[leave] = async (...how: unknown[]) => {
      await page.evaluate(() => new Promise(later => setTimeout(later, 300))).catch(() => {})
      return go(...how)
    }
  }
  page.on('console', message => {
    if (/Content.Security.Policy/.test(message.text())) refused.push(message.text())
  })
  page.on('request', request => {
    const { token } = request.headers()
    if (token) tokens.set(page, token)
  })
  return page
}

/** The same, but years old. */
export async function newOldPhone(): Promise<Page> {
  const page = await newPhone()
  await page.addInitScript(growOld)
  return page
}

const tokens = new WeakMap<Page, string>()
/** A new phone on which this person has logged in, at the page of the account. */
export async function openAccount(app: App, who: keyof typeof people) {
  const page = await newPhone()
  await openAs(page, app.url, who, app)
  await tap(page, 'Cá nhân')
  return page
}

/** Asks the back-end for something as the one who is logged in on this phone, where the app's own screens are not the point. */
export async function ask(page: Page, app: App, verb: string, path: string, body?: object, api: 'main' | 'second' = 'main') {
  const reply = await fetch(`${app.url}sandbox/${api}/api/${path}`, {
    method: verb,
    headers: { token: tokens.get(page)! },
    body: body && JSON.stringify(body),
  })
  const { success, msg, data } = await reply.json()
  if (!success) throw new Error(`${verb} ${path}: ${msg}`)
  return data
}

function named(page: Page, text: string) {
  const exact = { exact: true }
  return page
    .getByRole('button', { name: text, ...exact })
    .or(page.getByRole('tab', { name: text, ...exact }))
    .or(page.getByRole('link', { name: text, ...exact }))
    .or(page.getByLabel(text, exact))
    .or(page.getByText(text, exact))
}
/** What lies on top and is named, labelled or inscribed so. */
export const find = (page: Page, text: string): Locator =>
  named(page, text).or(page.getByText(text)).filter({ visible: true }).last()

/** The same, but what bears the whole name comes before what only contains it, such as a toast about a field. */
async function findWhole(page: Page, text: string) {
  await find(page, text).waitFor()
  const whole = named(page, text).filter({ visible: true })
  return (await whole.count()) ? whole.last() : find(page, text)
}

/** Where the finger was just now, it waits a moment, as whoever reads does: a quick second tap counts for nothing. */
export async function tap(page: Page, what: string | Locator) {
  const target = typeof what === 'string' ? await findWhole(page, what) : what
  await target.scrollIntoViewIfNeeded().catch(() => {}) // rows may change places just now: the tap looks for it again
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  const at = { x: x + width / 2, y: y + height / 2 }
  const before = await page.evaluate(() => (window as { lastTap?: { x: number; y: number } }).lastTap)
  if (before && Math.hypot(before.x - at.x, before.y - at.y) < 50) await page.waitForTimeout(450)
  await target.tap()
}
export const sees = (page: Page, text: string) => find(page, text).waitFor()

type Files = string[] | { name: string; mimeType: string; buffer: Buffer }
/** Takes files from the gallery. */
export async function pick(page: Page, field: string, files: Files) {
  const gallery = page.waitForEvent('filechooser')
  await tap(page, field)
  await (await gallery).setFiles(files)
}
/** The next such request arrives, its reply does not. */
export function loseReply(page: Page, path: string, method: string) {
  let isOver = false
  return page.route(path, async route => {
    if (isOver || route.request().method() !== method) return route.fallback()
    isOver = true
    await route.fetch()
    await route.abort()
  })
}

/** Once a request to this path has failed on the line. */
export const isLost = (page: Page, path: string) => page.waitForEvent('requestfailed', request => request.url().includes(path))

/** The phone numbers of the demo accounts, by what `npm run look` calls them. */
export const people = Object.fromEntries(Object.entries(demo).map(([name, { phone }]) => [name, phone])) as Record<
  keyof typeof demo,
  string
>

/** Waits for the code that the app's server tells in its terminal only, and types it where the cursor is. */
export async function typeCode(page: Page, phone: string, app?: App, before = 0) {
  await page.keyboard.type(app ? await until(() => readCode(app.log().slice(before), phone)) : '000000')
  await tap(page, 'Hoàn thành')
}

/** From the login screen into the app. */
export async function logIn(page: Page, phone: string, app?: App) {
  const before = app?.log().length
  await page.getByPlaceholder('Số điện thoại').fill(phone)
  await tap(page, 'Đăng nhập')
  await page.getByText(`SĐT: ${phone}`).waitFor()
  await typeCode(page, phone, app, before)
  await page.getByText(`SĐT: ${phone}`).waitFor({ state: 'detached' })
}

/** Takes any code for an app whose terminal is another one: its sandbox knows the tokens that are made here. */
async function takeAnyCode(page: Page, phone: string) {
  const { seed } = await import('../sandbox/seed/index.ts')
  const { user } = await import('../sandbox/seed/people.ts')
  const { loginOf } = await import('../sandbox/domain/account.ts')
  seed()
  await page.route('**/user/login', route => route.fulfill({ json: { code: 200, success: true, data: loginOf(user(phone)) } }))
}

/** Opens the app as one of the demo accounts, or as a guest. */
export async function openAs(page: Page, url: string, who: keyof typeof people | 'guest', app?: App) {
  await page.goto(url)
  await page.getByText('Chọn khu vực tìm kiếm').waitFor({ timeout: 40_000 }) // nothing is cached yet
  await page.getByRole('dialog').getByText('Hà Nội').tap()
  if (who === 'guest') return
  await tap(page, 'Cá nhân')
  await tap(page, 'Đăng nhập ngay')
  if (!app) await takeAnyCode(page, people[who])
  await logIn(page, people[who], app)
}
