// npm run bench: how the production build feels on a cheap phone, here a processor four times as slow. Nothing passes or fails.
import { gzipSync } from 'node:zlib'
import type { CDPSession, Page } from 'playwright-core'
import { type App, closeBrowser, find, newPhone, openAs, startApp, tap, until } from '../tests/driver.ts'
import { buildApp } from './build_app.ts'
import { tripsToMenu } from './trips.ts'

const rooms = 2000
const onTiles = 'VNĐ/phòng'
const inDetails = 'VNĐ/Tháng'
const letters = 5000
const answer = 'Em qua xem chiều nay nhé'
const texts = ['Dạ vâng ạ', 'Chị ơi tháng này tiền điện bao nhiêu ạ? Em chuyển khoản luôn cho chị nhé.', '👍', 'Ok em']

/** 300 ms to and fro, 1.6 Mbit/s. */
const slowLine = { offline: false, latency: 300, downloadThroughput: 200_000, uploadThroughput: 100_000 }
/** The main screens of each role, by what its menu calls them. */
const menus = {
  renter: ['Hoá đơn', 'Hợp đồng', 'Báo cáo sự cố', 'Giỏ hàng', 'Bài đăng yêu thích', 'Ví cộng tác viên'],
  host: ['Quản lý bài đăng', 'Quản lý người thuê', 'Quản lý hợp đồng', 'Quản lý hoá đơn', 'Khách hàng tiềm năng', 'Giữ chỗ'],
  admin: ['Quản lý hợp đồng', 'Quản lý hoá đơn', 'Quản lý sự cố', 'Quản lý dịch vụ', 'Quản lý tin nhắn', 'Phân quyền quản lý'],
}

interface Notes {
  tapped: number
  /** When a text was first on screen, with nothing over it. */
  seen: Record<string, number>
}
declare const window: Window & { notes: Notes }

/** Runs in the page before the app does. */
function takeNotes(texts: string[]) {
  // This function is serialised into the page, so it can use only its argument and what the
  // browser offers.
  const notes: Notes = { tapped: 0, seen: {} }
  window.notes = notes
  const tapped = ({ timeStamp }: Event) => {
    notes.tapped = timeStamp
  }
  // Listening in the capture phase notes the tap before the app's own handlers run, even if one of
  // them stops the event.
  addEventListener('pointerdown', tapped, true)
  // Only added nodes are looked at; a text changed within an existing node goes unnoticed.
  new MutationObserver(changes => {
    const added = changes.flatMap(change => [...change.addedNodes].map(node => node.textContent))
    for (const text of texts.filter(text => !(text in notes.seen) && added.some(content => content?.includes(text)))) {
      // Zero marks a text as found but not drawn yet, and keeps later changes from starting a
      // second measurement.
      notes.seen[text] = 0
      const drawn = () => {
        if (document.querySelector('.splash')) requestAnimationFrame(drawn)
        else notes.seen[text] = performance.now()
      }
      // A timer set inside a frame callback runs after that frame has been painted, so the time
      // includes layout and drawing. While the splash screen is up, `drawn` asks again with each
      // frame.
      requestAnimationFrame(() => setTimeout(drawn))
    }
  }).observe(document, { childList: true, subtree: true })
}
const seen = (page: Page, text: string) => until(() => page.evaluate(text => window.notes.seen[text], text), 60_000)

async function cheapPhone(
  app: App,
  before?: (page: Page, devtools: CDPSession) => Promise<unknown>,
  who: 'guest' | 'seeker' = 'guest',
) {
  const page = await newPhone({ reducedMotion: 'no-preference' })
  page.setDefaultTimeout(60_000)
  await page.addInitScript(takeNotes, [onTiles, inDetails, answer])
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  // Runs before the app is opened, so that routes and network limits also cover the very first
  // requests.
  await before?.(page, devtools)
  await openAs(page, app.url, who, app)
  return { page, devtools }
}

/**
 * Counts the scripts whose loading began before the given moment, in the page's own milliseconds.
 * They are fetched again and compressed here, so the result does not depend on how the server
 * sends them.
 */
async function scriptSize(page: Page, before: number) {
  const scripts = await page.evaluate(
    before =>
      performance
        .getEntriesByType('resource')
        .filter(({ name, startTime }) => name.endsWith('.js') && startTime < before)
        .map(({ name }) => name),
    before,
  )
  const sizes = scripts.map(async name => gzipSync(await (await fetch(name)).arrayBuffer()).length)
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0)
}

/** The sandbox has fewer rooms: its pages come again and again, under other ids. */
async function multiplyRooms(page: Page) {
  const pages: any[] = []
  await page.route('**/user/community/mo_posts?**', async route => {
    const url = new URL(route.request().url())
    const at = Number(url.searchParams.get('page'))
    // Each request fetches one more real page until the last one, whose next address is null, has
    // come.
    if (pages.at(-1)?.data.next_page_url !== null) pages.push(await (await route.fetch()).json())
    // The last page may be short and is left out. The sandbox therefore needs at least one page
    // that is followed by another.
    const full = pages.filter(reply => reply.data.next_page_url)
    // With three full pages, page 4 shows the first again. The clone keeps the stored page
    // unchanged, and adding 40,000 to its ids keeps them apart from those of page 1.
    const { data } = structuredClone(full[(at - 1) % full.length])
    for (const post of data.data) post.id += at * 10_000
    // With 10 rooms to a page, page 199 still names a next one and page 200 ends the list.
    data.next_page_url = at * data.data.length < rooms ? 'next' : null
    await route.fulfill({ json: { ...full[0], data } })
  })
}

/** A conversation with its host, of a few years. */
async function writeLetters(page: Page) {
  const start = Date.now() - letters * 600_000
  let reply: any
  await page.route('**/person_chat/*/messages?**', async route => {
    const at = Number(new URL(route.request().url()).searchParams.get('page'))
    // One real reply is enough: it lends its outer fields to all the pages made up here.
    reply ??= await (await route.fetch()).json()
    const data = Array.from({ length: 20 }, (_, row) => {
      // Newest first: page 1 holds 5000 down to 4981, page 250 holds 20 down to 1 and is the last.
      // Letter 5000 is dated now, each earlier one ten minutes before the next.
      const id = letters - (at - 1) * 20 - row
      const created_at = new Date(start + id * 600_000).toISOString()
      return { id: `${id}`, content: `${id} ${texts[id % 4]}`, created_at, is_sender: id % 3 > 0, images: null, mo_posts: [] }
    })
    const next_page_url = at * 20 < letters ? 'next' : null
    await route.fulfill({ json: { ...reply, data: { ...reply.data, data, next_page_url } } })
  })
}

/**
 * How far apart the frames were that reached the screen: a list goes on scrolling while the scripts are busy. A long road is
 * gone step by step, as a trace can only hold so much.
 */
async function framesWhile(page: Page, step: () => Promise<number>, isThere = async () => true) {
  const browser = page.context().browser()!
  const times: number[] = []
  do {
    await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] })
    // `step` tells how many seconds its movement took. For a scroll of 10 s, gaps that begin 9.95
    // s or more after the first frame are not counted.
    const moved = (await step()) - 0.05 // seconds; what is drawn after that, such as the end of the scroll bar, holds nobody up
    const { traceEvents }: { traceEvents: { name: string; ts: number; args: any }[] } = JSON.parse(
      String(await browser.stopTracing()),
    )
    let before: number | undefined
    let first: number | undefined
    // Time stamps are in microseconds and are sorted first, as a trace need not list its events in
    // order.
    for (const { name, ts, args } of traceEvents.sort((one, other) => one.ts - other.ts)) {
      if (name === 'DrawFrame' && before) {
        first ??= before
        if (before - first < moved * 1e6) times.push((ts - before) / 1000)
      }
      // Where nothing has moved, no frame was missing.
      if (name === 'DrawFrame' || (name === 'NeedsBeginFrameChanged' && args.data.needsBeginFrame)) before = ts
    }
    times.pop() // where the list has ended, that one waited for the finger
  } while (!(await isThere()))
  // At 60 frames a second a gap is about 16.7 ms, so more than 32 ms means that at least one frame
  // was missed.
  return `${times.filter(time => time > 32).length} of ${times.length}, the longest ${Math.round(Math.max(...times))} ms`
}

/** Says how many seconds the finger moved. */
async function scroll(devtools: CDPSession, yDistance: number, speed: number) {
  // A positive distance moves towards the top, a negative one further down. 20,000 pixels at 2000
  // a second give 10 seconds.
  await devtools.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance, speed, gestureSourceType: 'mouse' })
  return Math.abs(yDistance) / speed
}
async function memory(devtools: CDPSession) {
  // Garbage is collected first, so that only what the app still holds is counted.
  await devtools.send('HeapProfiler.collectGarbage')
  await devtools.send('Performance.enable')
  const { metrics } = await devtools.send('Performance.getMetrics')
  return `${Math.round(metrics.find(({ name }) => name === 'JSHeapUsedSize')!.value / 1e6)} MB`
}

/**
 * Sorts the given list in place. Of five times it takes the third; a single one is returned as it
 * is.
 */
const median = (times: number[]) => `${Math.round(times.sort((one, other) => one - other)[Math.floor(times.length / 2)]!)} ms`
const show = (what: string, value: string) => console.log(what.padEnd(47) + value)

await buildApp()
const app = await startApp()
console.log()
try {
  const starts: number[] = []
  const openings: number[] = []
  // Each run closes its browser context at the end, so the next start finds nothing cached.
  for (let run = 0; run < 5; run++) {
    const { page } = await cheapPhone(app)
    const start = await seen(page, onTiles)
    starts.push(start)
    if (!run) show('Compressed script before the first feed', `${(await scriptSize(page, start)) / 1000} KB`)
    // Lets the work of starting settle, so that it does not count towards the tap.
    await page.waitForTimeout(1000)
    await find(page, onTiles).tap()
    // Both times come from the page's own clock, so the delay of driving the browser is not in the
    // difference.
    openings.push((await seen(page, inDetails)) - (await page.evaluate(() => window.notes.tapped)))
    await page.context().close()
  }
  show('Cold start to the first room on screen', median(starts))
  show('Tap to the opened room', median(openings))
  const slow = await cheapPhone(app, async (_, devtools) => {
    await devtools.send('Network.enable')
    await devtools.send('Network.emulateNetworkConditions', slowLine)
  })
  show('The same start on a slow line', median([await seen(slow.page, onTiles)]))
  await slow.page.context().close()
  for (const [who, entries] of Object.entries(menus))
    show(`Trips at the first visit, ${who}`, (await tripsToMenu(app, who as keyof typeof menus, entries)).toFixed(1))

  const { page, devtools } = await cheapPhone(app, multiplyRooms)
  await tap(page, 'Tìm theo quận, địa điểm')
  const list = page.locator('[aria-busy][data-shape]').filter({ visible: true })
  await find(page, onTiles).waitFor()
  show('Frames over 32 ms while rooms arrive', await framesWhile(page, () => scroll(devtools, -20_000, 2000)))

  // Loading all the rooms is only preparation, so it runs at full speed; the slow processor is
  // back before the next measurement.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  const toTheEnd = (scroller: Element) => {
    scroller.scrollTo(0, scroller.scrollHeight)
    return scroller.querySelectorAll('button').length
  }
  // Each jump to the end makes the list load more, until it holds more buttons than there are
  // rooms.
  await until(async () => (await list.evaluate(toTheEnd)) > rooms, 120_000)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  // The list now stands at its end, so this scrolls back up, through rooms that are already
  // loaded.
  show(`… while scrolling among ${rooms} rooms`, await framesWhile(page, () => scroll(devtools, 50_000, 4000)))

  show('Memory of the scripts after that', await memory(devtools))
  await page.context().close()

  const chat = await cheapPhone(app, writeLetters, 'seeker')
  await tap(chat.page, 'Tin nhắn')
  await tap(chat.page, 'Nguyễn Thị Lan')
  await chat.page.getByText(`${letters} `).waitFor()
  const waits: number[] = []
  for (let run = 0; run < 5; run++) {
    await chat.page.getByPlaceholder('Tin nhắn').fill(answer)
    // The same text is sent five times. Without this the time of the previous message would be
    // returned and the wait would come out negative.
    await chat.page.evaluate(text => delete window.notes.seen[text], answer)
    await chat.page.getByRole('button', { name: 'Gửi', exact: true }).tap()
    waits.push((await seen(chat.page, answer)) - (await chat.page.evaluate(() => window.notes.tapped)))
    await chat.page.waitForTimeout(1000)
  }
  show('Tap on "send" to the message on screen', median(waits))
  // The oldest letter. It has to match exactly, because letter 4981 carries the same text and also
  // ends in 1.
  const first = chat.page.getByText(`1 ${texts[1]}`, { exact: true })
  const back = () => scroll(chat.devtools, 20_000, 4000)
  await chat.page.evaluate(() => (document.activeElement as HTMLElement).blur()) // its caret blinks where nothing moves
  // Scrolls up in steps of five seconds, each with its own trace, until the oldest letter is
  // visible.
  show(`Frames over 32 ms back through ${letters} messages`, await framesWhile(chat.page, back, () => first.isVisible()))
  show('Memory of the scripts after that', await memory(chat.devtools))
} finally {
  // Also reached when a measurement fails, so that neither the browser nor the server is left
  // running.
  await closeBrowser()
  app.stop()
}
