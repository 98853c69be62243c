/*
 * How the app opens, under good and bad conditions: a first start, files lost on the way, an old
 * browser, a shared link, a pushed message, no network, an ended session, damaged storage and a
 * new release. Each test takes a new phone and usually sets up its trouble with a route or a
 * script, then opens or reloads the app and looks at which tab and which account it ends on. The
 * trouble has to be in place before the loading that it is meant for.
 */
import type { Page, Route } from 'playwright-core'
import { expect, test } from 'vitest'
import { find, newOldPhone, newPhone, openAs, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

/**
 * A function, because `app.url` is not known yet when this module is loaded.
 */
const api = (path: string) => `${app.url}sandbox/main/api/${path}`
const isOn = (page: Page, tab: string) => page.locator('[aria-current=page]', { hasText: tab }).waitFor()

test('a first start ends on the feed, and asks for the area once', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'guest')
  await isOn(page, 'Trang chủ')
  await sees(page, 'Tìm phòng quanh đây')
  await tap(page, 'Tin nhắn')
  await sees(page, 'Đăng nhập ngay')
  await page.reload()
  await sees(page, 'Tìm phòng quanh đây')
  // The count below does not wait, so a dialog that comes late gets three seconds to show up.
  await page.waitForTimeout(3000)
  expect(await page.getByRole('dialog').count()).toBe(0)
})

test.each(['js', 'css'])('where the first .%s is lost on the way, the page asks for it again', async kind => {
  const page = await newPhone()
  let tries = 0
  // `tries++` gives the old value: 0 on the first request, which is aborted, and 1 on the second,
  // which goes through. The count must then stand at 2.
  await page.route(`**/assets/index-*.${kind}`, route => (tries++ ? route.fallback() : route.abort()))
  await page.goto(app.url)
  await expect.poll(() => tries).toBe(2)
  await sees(page, 'Tìm phòng quanh đây')
})

test('what an old phone lacks does there the same as elsewhere', async () => {
  const [old, current] = [await newOldPhone(), await newPhone()]
  // Runs inside the page, so it can use nothing from this module, and its result has to survive
  // the way back to the test.
  const ask = async () => {
    const list = [3, 1, 2, 1]
    const signal = AbortSignal.timeout(1)
    await new Promise(over => signal.addEventListener('abort', over))
    const given = new AbortController()
    // The second abort must change nothing: the reason stays "silent".
    for (const reason of ['silent', 'late']) given.abort(reason)
    // For the list 3, 1, 2, 1: `at(4)` lies past the end and gives undefined, `findLast` below 3
    // gives the 1 at index 3, `toSpliced` gives 3, 8, 9, 10, 1 and `with(-1, 5)` gives 3, 1, 2, 5.
    // The list itself comes last in that row, to show that none of them has altered it.
    return [
      ...[list.at(0), list.at(-1), list.at(4), 'phòng'.at(-2), new Uint8Array([7, 8]).at(-1)],
      ...[list.findLast(item => item < 3), list.findLastIndex(item => item < 3), list.findLast(item => item > 3)],
      ...[list.toReversed(), list.toSorted(), list.toSorted((one, other) => other - one)],
      ...[list.toSpliced(1, 2, 8, 9, 10), list.with(-1, 5), list],
      ...[Object.hasOwn({ phone: undefined }, 'phone'), Object.hasOwn({}, 'toString')],
      ...[signal.reason.name, given.signal.reason, /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/.test(crypto.randomUUID())],
    ]
  }
  for (const page of [old, current]) await page.goto(app.url)
  expect(await old.evaluate(ask)).toEqual(await current.evaluate(ask))
})

test('a page of the shell keeps its place while another one is shown', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'guest')
  // The last of these links lies far down the feed, so a lost scroll position would show clearly.
  const last = page.getByText('Xem thêm >>').last()
  await last.scrollIntoViewIfNeeded()
  await page.waitForTimeout(300)
  const place = async () => Math.round((await last.boundingBox())!.y)
  const before = await place()
  await tap(page, 'Cá nhân')
  await sees(page, 'Đăng nhập ngay')
  await tap(page, 'Trang chủ')
  await last.waitFor()
  expect(await place()).toBe(before)
})

test('a shared link opens its post on top of the feed; one without a number says that there is none', async () => {
  const page = await newPhone()
  const posts = await (await fetch(api('user/community/mo_posts?page=1'))).json()
  const { id, title } = posts.data.data[0]
  await page.goto(`${app.url}post/${id}`)
  await sees(page, title)
  // While the post is open a reload brings it back. Only going back to the feed clears it from the
  // address.
  await page.reload()
  await sees(page, title)
  await tap(page, 'Quay lại')
  await isOn(page, 'Trang chủ')
  await until(() => page.url() === app.url) // a reload opens it no more
  // "abc" is no number, so the feed opens with a message and the address is reset to the plain
  // one.
  await page.goto(`${app.url}roommate/abc`)
  await page.getByRole('alert').getByText('Bài đăng không tồn tại hoặc đã bị xoá').waitFor()
  await isOn(page, 'Trang chủ')
  expect(page.url()).toBe(app.url)
})

test('a pushed message shows a banner that leads to its screen; the login outlives a reload', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'admin', app)
  await isOn(page, 'Trang chủ')
  const ask = (name: string) =>
    fetch(api('user/community/find_fast_motels'), { method: 'POST', body: JSON.stringify({ name, phone_number: '0912345678' }) })
  // Asks and waits two seconds, over and over for up to 30 seconds. The two handlers turn a
  // timeout into false; a rejection would not be a plain "not yet".
  await until(async () => {
    await ask('Hà My') // the first ones may come before the phone is registered
    return find(page, 'Hà My cần tìm phòng')
      .waitFor({ timeout: 2000 })
      .then(
        () => true,
        () => false,
      )
  }, 30_000)
  await tap(page, 'Hà My cần tìm phòng')
  await sees(page, 'Tìm phòng nhanh')
  await page.reload()
  await isOn(page, 'Trang chủ')
  await tap(page, 'Tin nhắn')
  expect(await page.getByText('Đăng nhập ngay').filter({ visible: true }).count()).toBe(0)
})

// Two kinds of failure: an aborted request fails at once, while an empty handler leaves it open
// without an answer. The second would hold up an app that waits for the back-end before it draws.
test.each<[string, (route: Route) => unknown]>([
  ['without a network', route => route.abort()],
  ['on a line that carries nothing', () => {}],
])('%s the app opens all the same, and knows its user once there is one', async (_, lose) => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  await isOn(page, 'Trang chủ')
  // Only calls to the back-end are caught. The app's own files still load, so the reload itself
  // works.
  await page.route('**/sandbox/**', lose)
  await page.reload()
  await isOn(page, 'Trang chủ')
  await tap(page, 'Tin nhắn')
  await isOn(page, 'Tin nhắn')
  expect(await page.getByText('Đăng nhập ngay').filter({ visible: true }).count()).toBe(0)
  await tap(page, 'Cá nhân')
  // The greeting and the host's menu are there without the back-end; the name is expected only
  // after the connection is back.
  await sees(page, 'Xin chào')
  await sees(page, 'Tạo phòng') // still a host's menu
  await page.unroute('**/sandbox/**')
  await until(async () => {
    // Going offline and online again makes the browser report a regained connection, which lifting
    // the route alone does not. The pause after it leaves time for an answer.
    for (const isOffline of [true, false]) await page.context().setOffline(isOffline)
    await page.waitForTimeout(1000)
    return page.getByText('Nguyễn Thị Lan').isVisible()
  })
})

test('who is no longer logged in at the back-end is told so once, and is a guest from then on', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  await isOn(page, 'Trang chủ')
  const refuse = { json: { code: 401, success: false, msg: 'Phiên đăng nhập không hợp lệ' } }
  // The HTTP status stays 200; that the session has ended is said only by the code in the body.
  await page.route('**/user/badges', route => route.fulfill(refuse))
  await page.reload()
  await sees(page, 'Hết phiên đăng nhập mời đăng nhập lại')
  await tap(page, 'OK')
  await isOn(page, 'Trang chủ')
  await tap(page, 'Tin nhắn')
  await sees(page, 'Đăng nhập')
})

test('with a damaged storage the app opens, and choices hold while it is open', async () => {
  const page = await newPhone()
  // Runs before the app's own scripts at every load of the page, so the app never sees a working
  // storage.
  await page.addInitScript(() => {
    // Valid JSON of the wrong shape: it can be parsed, but it is not what is expected under this
    // key. It must be written before `setItem` is replaced, or this line would throw as well.
    localStorage.setItem('DISCOVER_ID', '{"of another kind":1}')
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded', 'QuotaExceededError')
    }
    indexedDB.open = () => ({}) as IDBOpenDBRequest // never answers
  })
  await openAs(page, app.url, 'renter', app)
  await tap(page, 'Cá nhân')
  await sees(page, 'Lê Hoàng Nam')
  await tap(page, 'Chuyển tài khoản')
  await sees(page, 'Lê Hoàng Nam (Khách thuê)')
})

test('after a new release the app starts anew for a missing screen: once, and not over something typed', async () => {
  const page = await newOldPhone()
  // Collects the address of everything that arrived well, from the first load on. The listener has
  // to be registered before the app is opened.
  const there = new Set<string>()
  page.on('response', reply => reply.ok() && there.add(reply.url()))
  await openAs(page, app.url, 'guest')
  await tap(page, 'Liên hệ')
  await tap(page, 'Để lại thông tin')
  await page.getByLabel('Họ và tên').fill('Lê Thu Hà')
  // Scripts already received are still served, others are answered with 404, as if a release had
  // removed them. The set outlives a restart of the page, so the app itself can start again.
  await page.route('**/assets/*.js', route =>
    there.has(route.request().url()) ? route.continue() : route.fulfill({ status: 404 }),
  )
  // Registered after the first load, so it counts only the starts that follow.
  let starts = 0
  page.on('load', () => starts++)
  const openMissing = () => tap(page, 'Chọn địa chỉ nơi cần tìm')
  const failure = page.getByRole('alert').getByText('Lỗi mạng vui lòng thử lại sau')
  await openMissing()
  await failure.waitFor()
  expect(starts).toBe(0)

  // With the field emptied there is nothing left to lose, so the same missing screen may now
  // restart the app.
  await page.getByLabel('Họ và tên').fill('')
  await openMissing()
  await until(() => starts)
  await tap(page, 'Liên hệ')
  await tap(page, 'Để lại thông tin')
  // The screen is still missing after the restart. This time the message has to come, and the
  // count stays at 1, or the app would restart without end.
  await openMissing()
  await failure.waitFor()
  expect(starts).toBe(1)
})
