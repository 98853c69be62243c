/*
 * Flow tests of what the app keeps on a phone and what it must let go. Typed text has to outlast a
 * killed app, an ended login or a reload, and yet stay hidden from another account; a logout
 * clears other windows and notifications. Two further tests cut off requests and expect the app to
 * fetch the lost files by itself. Each test opens its own phone against the one app served at the
 * top, and route handlers stand in for the failing network or back-end.
 */
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { logIn, newPhone, newWindow, openAs, openPhone, people, sees, tap } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

test('an app that is killed forgets neither the login nor what was typed', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'phone-'))
  // Registered before the phone is opened, so that the folder goes even when a later step fails.
  // Both phones of this test share it, which is how the second finds what the first stored.
  onTestFinished(() => rm(folder, { recursive: true, force: true, maxRetries: 5 }))
  const before = await openPhone(folder)
  await openAs(before.page, app.url, 'host', app)
  await tap(before.page, 'Cá nhân')
  await tap(before.page, 'Tạo phòng')
  await before.page.getByLabel('Tên phòng').fill('Gác xép')
  // The kill must not come before the text has been stored, and nothing on the page shows when
  // that is.
  await before.page.waitForTimeout(1000)
  await before.kill()

  const { page, kill } = await openPhone(folder)
  onTestFinished(async () => void (await kill()))
  await page.goto(app.url)
  await tap(page, 'Cá nhân')
  await sees(page, 'Nguyễn Thị Lan')
  await tap(page, 'Tạo phòng')
  // Polled, because the field may be there a moment before its text is put back.
  await expect.poll(() => page.getByLabel('Tên phòng').inputValue()).toBe('Gác xép')
})

test('a login that ends in the middle of a form loses nothing; another account sees nothing of it', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  const name = page.getByLabel('Tên phòng')
  await tap(page, 'Cá nhân')
  await tap(page, 'Tạo phòng')
  await name.fill('Gác xép')
  await page.waitForTimeout(1000)
  // The 401 stands in the body alone: a route that is fulfilled with json answers with HTTP status
  // 200, so the app has to read the code to learn that the login has ended.
  const refusal = { code: 401, success: false, msg: 'Phiên đăng nhập không hợp lệ' }
  await page.route('**/sandbox/**', route => route.fulfill({ json: refusal }))
  await tap(page, 'Chọn toà nhà')
  await sees(page, 'Hết phiên đăng nhập mời đăng nhập lại')
  // Lifted before the next login, which would otherwise meet the same refusal.
  await page.unroute('**/sandbox/**')
  await tap(page, 'OK')

  const nameFor = async (who: 'host' | 'otherHost') => {
    await tap(page, 'Đăng nhập bằng tài khoản khác')
    await logIn(page, people[who], app)
    await tap(page, 'Cá nhân')
    await tap(page, 'Tạo phòng')
    return name.inputValue()
  }
  await tap(page, 'Tin nhắn')
  expect(await nameFor('otherHost')).toBe('')
  for (const back of ['Quay lại', 'Quay lại', 'Chuyển tài khoản']) await tap(page, back) // the rooms lie under the form
  expect(await nameFor('host')).toBe('Gác xép')
}, 120_000)

test('a logout leaves nothing: neither in another window nor among the notifications', async () => {
  const page = await newPhone({ permissions: ['notifications'] })
  await openAs(page, app.url, 'host', app)
  await tap(page, 'Cá nhân')
  const other = await newWindow(page.context())
  await other.goto(app.url)
  await tap(other, 'Cá nhân')
  await sees(other, 'Nguyễn Thị Lan')
  // Without a registered worker this gives undefined, which satisfies neither the 1 nor the 0
  // expected below.
  const shown = () =>
    page.evaluate(async () => (await (await navigator.serviceWorker.getRegistration())?.getNotifications())?.length)
  await page.evaluate(async () => {
    await navigator.serviceWorker.register('/push_worker.js')
    // A notification needs an active worker, and a worker that has just been registered may still
    // be installing.
    await (await navigator.serviceWorker.ready).showNotification('Lê Hoàng Nam', { body: 'Chị ơi' })
  })
  expect(await shown()).toBe(1)

  await page.bringToFront()
  await tap(page, 'Đăng xuất')
  await tap(page, 'Đồng ý')
  await expect.poll(shown).toBe(0)
  await other.bringToFront()
  await tap(other, 'Tin nhắn')
  await sees(other, 'Đăng nhập bằng tài khoản khác')
})

test('what did not arrive in a short break at the start is asked for again', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  // The served HTML names the scripts of the first load. Those pass below, while scripts that are
  // loaded later are aborted.
  const first = await (await fetch(app.url)).text()
  await page.route('**/assets/*.js', route => {
    const { pathname } = new URL(route.request().url())
    return first.includes(pathname) ? route.continue() : route.abort()
  })
  const lost = page.waitForEvent('requestfailed')
  await page.reload()
  await sees(page, 'Tìm phòng quanh đây')
  await lost
  // The wait begins before the block is lifted, so that a request sent at once is not missed.
  const registered = page.waitForRequest('**/device_token_user', { timeout: 30_000 })
  await page.unroute('**/assets/*.js')
  await registered
})

test('a picture that was lost on the way comes by itself', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  // One request is lost; the next one for the same picture goes through.
  await page.route('**/tao_toa_nha.png', route => route.abort(), { times: 1 })
  const lost = page.waitForEvent('requestfailed', request => request.url().includes('tao_toa_nha'))
  await tap(page, 'Cá nhân')
  await lost
  const picture = page.locator('img[src*=tao_toa_nha]')
  // The width stays 0 as long as no picture has been decoded, also after a failed load.
  await expect.poll(() => picture.evaluate(image => (image as HTMLImageElement).naturalWidth)).toBeGreaterThan(0)
})

test('what a guest has asked for is there again, but not for whoever logs in', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'guest')
  const open = async () => {
    for (const step of ['Liên hệ', 'Để lại thông tin']) await tap(page, step)
    return page.getByLabel('Họ và tên')
  }
  await (await open()).fill('Hà My')
  for (const step of ['Địa chỉ nơi cần tìm', 'Hà Nội', 'Tất cả']) await tap(page, step)
  await page.waitForTimeout(1000)
  await page.reload()
  expect(await (await open()).inputValue()).toBe('Hà My')
  await sees(page, 'Hà Nội')

  await page.reload()
  for (const step of ['Cá nhân', 'Đăng nhập ngay']) await tap(page, step)
  await logIn(page, people.seeker, app)
  await tap(page, 'Trang chủ')
  expect(await (await open()).inputValue()).toBe('Trần Minh Anh')
  // A count does not wait, so it comes after the name has been read from the opened form.
  expect(await page.getByText('Hà Nội', { exact: true }).filter({ visible: true }).count()).toBe(0)
})
