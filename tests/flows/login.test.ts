/*
 * Takes one phone through registering, logging in, changing accounts and logging out, with network
 * failures put in at the awkward moments. The page is made anew before each test, and the helpers
 * read it from the shared variable. Route handlers delay, refuse or drop single requests, and
 * listeners collect the tokens and requests that the app sends. A handler is in place before the
 * tap it is meant for.
 */
import type { Page } from 'playwright-core'
import { beforeEach, expect, test } from 'vitest'
import { find, logIn, loseReply, newPhone, openAs, people, tap, typeCode, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
let page: Page
beforeEach(async () => {
  page = await newPhone()
})
const sees = (text: string) => find(page, text).waitFor()

test('a guest registers, says what they are, and is in', async () => {
  await openAs(page, app.url, 'guest')
  await tap(page, 'Cá nhân')
  await tap(page, 'Đăng nhập ngay')
  await tap(page, 'Đăng ký')
  await page.getByPlaceholder('Họ và tên').fill('Lò Thị Mỷ')
  const phone = page.getByPlaceholder('Số điện thoại')
  // The login page below has a field with the same placeholder, and filling fails when two fields
  // match. The last in the document belongs to the page on top.
  await phone.last().fill('0988 123 456')
  await tap(page, 'Đăng ký')
  await sees('Số diện thoại không hợp lệ')
  await phone.last().fill('0988123456')
  await page.keyboard.press('Enter')
  await sees('SĐT: 0988123456')
  // The account is made, but its maker does not hear of it, and has no connection for a moment.
  await page.route('**/user/login', route => route.abort(), { times: 1 })
  // The fetch lets the back-end make the account, and the abort then hides its answer. As both
  // handlers work once, the second tap on the button gets through.
  await page.route('**/user/register', route => route.fetch().then(() => route.abort()), { times: 1 })
  await typeCode(page, '0988123456', app)
  await sees('Lỗi mạng vui lòng thử lại sau')
  await tap(page, 'Hoàn thành')
  await sees('Đăng ký thành công')
  await tap(page, 'Chủ nhà muốn cho thuê')
  await tap(page, 'Cập nhật')
  await tap(page, 'Cá nhân')
  await sees('Lò Thị Mỷ')
})

test('a new account that goes back instead of saying what it is is logged out', async () => {
  await openAs(page, app.url, 'newcomer', app)
  await page.waitForTimeout(1000) // the app is still on its way back in the browser's history
  await page.reload()
  await sees('Bạn là ?')
  await tap(page, 'Quay lại')
  await tap(page, 'Cá nhân')
  await sees('Hoàng Gia Bảo (Khách thuê)')
  await sees('Đăng nhập bằng tài khoản khác')
})

test('an unknown number and a wrong code lead nowhere, the right code leads in', async () => {
  await openAs(page, app.url, 'guest')
  await tap(page, 'Cá nhân')
  await tap(page, 'Đăng nhập ngay')
  await page.getByPlaceholder('Số điện thoại').fill('0999999999')
  await tap(page, 'Đăng nhập')
  await sees('Số điện thoại chưa được đăng ký')
  await page.getByPlaceholder('Số điện thoại').fill(people.seeker)
  // The answer is held back for a second, so that the tap on the back button overtakes it.
  await page.route('**/user/check_username', async route => {
    await page.waitForTimeout(1000)
    await route.continue()
  })
  // Waiting starts before the tap; later on, the late answer must really have come in, or the test
  // would not show that it opens nothing.
  const answer = page.waitForResponse('**/user/check_username')
  await tap(page, 'Đăng nhập')
  await tap(page, 'Quay lại')
  await answer
  await page.unroute('**/user/check_username')
  await tap(page, 'Đăng nhập ngay') // the answer came too late to open anything
  await page.getByPlaceholder('Số điện thoại').fill(people.seeker)
  await tap(page, 'Đăng nhập')
  await sees(`SĐT: ${people.seeker}`)
  // Five digits of six: the form has to complain by itself before any code is checked.
  await page.keyboard.type('12345')
  await tap(page, 'Hoàn thành')
  await sees('Hãy điền đủ 6 mã số')
  await page.keyboard.type('000000')
  await tap(page, 'Hoàn thành')
  await sees('Mã xác thực không đúng')
  await page.locator('[aria-invalid=true]').first().waitFor() // also once the toast has gone
  await typeCode(page, people.seeker, app)
  await tap(page, 'Cá nhân')
  await sees('Trần Minh Anh')
})

test('two accounts on one phone: one tap changes between them, also after a logout', async () => {
  let token: string | undefined
  page.on('request', request => {
    // Requests without a token leave the last known one in place.
    token = request.headers().token ?? token
  })
  await openAs(page, app.url, 'host', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Chuyển tài khoản')
  await tap(page, 'Đăng nhập bằng tài khoản khác')
  await logIn(page, people.renter, app)
  await tap(page, 'Cá nhân')
  await sees('Lê Hoàng Nam')
  await tap(page, 'Chuyển tài khoản')
  await sees('Nguyễn Thị Lan (Chủ nhà)')
  // Copied now, because the variable moves on as soon as the next account sends a request.
  const ended = token
  const refusal = { code: 401, success: false, msg: 'Phiên đăng nhập không hợp lệ' }
  // Refuses just the login that is being left. Requests with another token fall through to the
  // network, so the change must succeed although the old login has ended.
  await page.route('**/api/**', route =>
    route.request().headers().token === ended ? route.fulfill({ json: refusal }) : route.fallback(),
  )
  await tap(page, 'Nguyễn Thị Lan (Chủ nhà)')
  await tap(page, 'Cá nhân')
  await sees('Nguyễn Thị Lan')
  await page.unroute('**/api/**')
  const asked: string[] = []
  // Requests that are aborted are reported here too, so the empty list further down means that
  // none was even tried during the logout.
  page.on('request', request => request.url().includes('noti_unread') && asked.push(request.url()))
  await page.route('**/*', route => route.abort()) // also without a connection
  await tap(page, 'Đăng xuất')
  await tap(page, 'Đồng ý')
  await sees('Khám phá')
  await page.unroute('**/*')
  expect(asked).toEqual([])
  await tap(page, 'Cá nhân')
  await tap(page, 'Lê Hoàng Nam (Khách thuê)')
  await tap(page, 'Cá nhân')
  await tap(page, 'Chuyển tài khoản')
  await tap(page, 'Đăng nhập bằng tài khoản khác')
  await logIn(page, people.host, app) // a known account again, with another token
  await tap(page, 'Cá nhân')
  await tap(page, 'Chuyển tài khoản')
  await sees('Tài khoản')
  const rows = page.getByRole('link').filter({ hasText: /\((Chủ nhà|Khách thuê)\)/, visible: true })
  // The host has logged in twice by now, and the renter once. Two rows show that the second login
  // took the place of the first instead of adding a third row.
  await until(async () => (await rows.count()) === 2)
  // A change that fails on its way: the pushes for who stays go on.
  await loseReply(page, '**/device_token_user', 'DELETE')
  // The method matters: the DELETE whose reply is lost goes to the same path and must not pass for
  // the new registration.
  const registered = page.waitForRequest(request => request.method() === 'POST' && request.url().endsWith('device_token_user'))
  await tap(page, 'Lê Hoàng Nam (Khách thuê)')
  await registered
  // Where the back-end has ended a login, a new code is needed, but not the number.
  await page.route('**/user/badges', route => route.fulfill({ json: refusal }), { times: 1 })
  await page.reload()
  await tap(page, 'OK')
  await tap(page, 'Cá nhân')
  await tap(page, 'Nguyễn Thị Lan (Chủ nhà)')
  // The number is filled in already, so the user is left with the code alone.
  await expect.poll(() => page.getByPlaceholder('Số điện thoại').inputValue()).toBe(people.host)
})
