/*
 * These flows go through the profile tab as a renter, a seeker, a host and a moderator, against
 * one running app. Each test gets a fresh phone, put in `page` before it starts; the short helpers
 * read `page` when called, so they act on the phone of the current test. Account states are made
 * by rewriting the badges reply on its way to the phone, which leaves the back-end's data alone.
 * What a test really saves, such as the seeker's new name or a reservation, stays for the tests
 * after it.
 */
import type { Page } from 'playwright-core'
import { beforeEach, expect, test } from 'vitest'
import { ask, find, loseReply, newPhone, openAs, people, tap } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
let page: Page
beforeEach(async () => {
  page = await newPhone()
})
const sees = (text: string) => find(page, text).waitFor()
const has = (text: string) => find(page, text).isVisible()

/** What the back-end says about the account from now on. */
const nowIs = (account: object) =>
  page.route('**/user/badges', async route => {
    // The real reply is fetched and only the given fields of `current_user` are overwritten, so
    // the rest stays as the back-end sent it.
    const reply = await (await route.fetch()).json()
    Object.assign(reply.data.current_user, account)
    await route.fulfill({ json: reply })
  })

test('a renter sees their wallet and menu; more of it as a loyal one', async () => {
  await nowIs({ account_rank: 1 })
  await openAs(page, app.url, 'renter', app)
  await tap(page, 'Cá nhân')
  await sees('12.000.000 Xu vàng')
  await sees('Chuyển nhà')
  await tap(page, 'Hoá đơn')
  await tap(page, 'Quay lại')

  // The handler registered last answers first, and its fetch goes past the earlier one. The two
  // sets therefore do not add up: these fields are laid over the real account.
  await nowIs({ account_rank: 0, kyc_status: 1 })
  await tap(page, 'Cá nhân')
  await tap(page, 'Kích hoạt Ví')
  await tap(page, 'Đồng ý')
  await sees('Xác minh tài khoản')
  await page.goBack()
  await sees('Hợp đồng')
  // `isVisible` does not wait, so the menu has to be drawn before this loop, or it would pass on
  // an empty page. The text is given as the message, to name the entry that failed.
  for (const text of ['Giỏ hàng', 'Hoá đơn', 'Chuyển nhà', 'Xu vàng']) expect(await has(text), text).toBe(false)
})

test('a name that was saved though its reply was lost is not said to be lost', async () => {
  await openAs(page, app.url, 'seeker', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Chỉnh sửa thông tin')
  await page.getByPlaceholder('Mời nhập họ và tên').fill('Trần Mai Anh')
  await loseReply(page, '**/user/profile', 'PUT')
  await tap(page, 'Cập nhật')
  await sees('Có thể đã xong rồi, mời bạn xem lại')
  await tap(page, 'Quay lại')
  await page.getByRole('heading', { name: 'Trần Mai Anh' }).waitFor()
})

test('a host sees what waits; a notification leads there and loses its mark', async () => {
  await openAs(page, app.url, 'host', app)
  const api = (path: string) => `${app.url}sandbox/main/api/user/community/${path}`
  const posts = await (await fetch(api(`mo_posts?page=1&phone_number=${people.host}`))).json()
  // The reservation is for a post of this very host, or the host's counter would not move. The
  // name is looked for again in the notification.
  const body = { mo_post_id: posts.data.data[0].id, name: 'Hà My', phone_number: '0912345678' }
  // Takes the number in brackets from the label: "Giữ chỗ (3)" gives 3, and a label without
  // brackets gives 0.
  const waiting = async () => Number(/\((\d+)\)/.exec(await page.getByRole('button', { name: /^Giữ chỗ/ }).innerText())?.[1] ?? 0)
  await tap(page, 'Cá nhân')
  await sees('Tạo toà nhà')
  const before = await waiting()
  await fetch(api('reservation_motel'), { method: 'POST', body: JSON.stringify(body) })
  await tap(page, 'Cá nhân')
  await expect.poll(waiting, { timeout: 5000 }).toBe(before + 1)

  const renters = async () => Number(await page.locator('dt', { hasText: 'Số khách thuê' }).locator('+ dd').innerText())
  const known = await renters()
  await tap(page, 'Quản lý người thuê')
  await ask(page, app, 'POST', 'user/manage/renters', { name: 'Đỗ Hà', phone_number: '0977000111' })
  await page.goBack()
  await expect.poll(renters).toBe(known + 1)

  await tap(page, 'Trang chủ')
  await page
    .getByRole('button', { name: /^Thông báo/ })
    .first()
    .tap()
  // The time, such as 09:30, is part of the match. The locator is resolved anew at each use, so it
  // finds the same entry after the way back, when its mark has changed.
  const note = page.getByRole('button', { name: /Hà My muốn giữ chỗ/ }).filter({ hasText: /\d\d:\d\d/ })
  await note.getByLabel('Chưa đọc').waitFor()
  await note.tap()
  await sees('Khách tìm phòng')
  await page.goBack()
  await note.getByLabel('Đã đọc').waitFor()
  const unread = page.getByRole('img', { name: 'Chưa đọc' })
  // Something must still be unread here: waiting for `detached` succeeds at once where there is
  // nothing.
  expect(await unread.count()).toBeGreaterThan(0)
  await tap(page, 'Đọc tất cả')
  await unread.first().waitFor({ state: 'detached' })
})

test('an administrator opens what their role allows, and is refused the rest', async () => {
  await openAs(page, app.url, 'moderator', app)
  await tap(page, 'Cá nhân')
  await sees('Tổng số bài đăng')
  // `force` skips Playwright's checks on whether the element can be tapped, so that the tap is
  // made even on an entry shown as disabled.
  await page.getByText('Quản lý hoá đơn').tap({ force: true })
  await page.getByRole('alert').getByText('Bạn không có quyền truy cập chức năng này').waitFor()
  await tap(page, 'Quản lý bài đăng')
  await tap(page, 'Quay lại')

  await nowIs({ system_permission: { view_badge: false, manage_bill: true } })
  await tap(page, 'Cá nhân')
  await page.getByText('Tổng số bài đăng').waitFor({ state: 'detached' })
  await tap(page, 'Quản lý hoá đơn')
  await tap(page, 'Quay lại')
  await sees('Đăng xuất')
})
