/*
 * Follows a guest without an account through the home screen: choosing an area and returning to
 * the same place in the list, a first start without a network, and a request for a room. The
 * requests are watched, blocked or counted in the browser itself, so the tests can tell what
 * really went out.
 */
import type { Page, Request } from 'playwright-core'
import { expect, test } from 'vitest'
import { find, newPhone, openAs, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

async function pullDown(page: Page) {
  const touch = await page.context().newCDPSession(page)
  // Playwright's touchscreen can only tap, so the drag is sent through Chromium's own protocol. It
  // goes down 300 pixels, from 300 to 600, and the end must carry no touch points.
  for (const [type, y] of [
    ['touchStart', 300],
    ['touchMove', 400],
    ['touchMove', 600],
    ['touchEnd', null],
  ] as const)
    await touch.send('Input.dispatchTouchEvent', { type, touchPoints: y === null ? [] : [{ x: 200, y }] })
}

test('a guest picks an area, opens one of its rooms and comes back to the same place', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'guest')
  await sees(page, 'Cầu Giấy')
  await tap(page, 'Khu vực: Hà Nội')
  await page.getByRole('dialog').getByText('Đà Nẵng').tap()
  await sees(page, 'Thanh Khê')
  expect(await page.getByText('Cầu Giấy').count()).toBe(0)

  // The ninth room lies far enough down for a lost scroll position to show.
  const room = page.getByRole('button', { name: /Số\/tên phòng.*/ }).nth(8)
  expect(await room.textContent()).toContain('Đà Nẵng')
  await room.scrollIntoViewIfNeeded()
  await page.waitForTimeout(300)
  const place = async () => Math.round((await room.boundingBox())!.y)
  const before = await place()
  // Listening starts before the room is opened, so that no answer is missed; the place is compared
  // only after the feed has arrived and could have shifted the list.
  const feed = page.waitForResponse(/home_app/)
  await room.tap()
  await sees(page, 'Chi tiết phòng')
  await page.goBack()
  await feed // hearts given there show at once
  await sees(page, 'Liên hệ')
  expect(await place()).toBe(before)

  await page.reload()
  await sees(page, 'Khu vực: Đà Nẵng')
})

test('a first start without a network waits for a pull, and asks for the area only once there are some', async () => {
  const page = await newPhone()
  await page.route('**/sandbox/**', route => route.abort())
  await page.goto(app.url)
  await sees(page, 'Tìm theo quận, địa điểm')
  await page.getByRole('alert').first().waitFor()
  // Gives the dialog for the area time to appear wrongly; a count taken at once would prove
  // nothing.
  await page.waitForTimeout(2500)
  expect(await page.getByRole('dialog').count()).toBe(0)
  await page.unroute('**/sandbox/**')
  await pullDown(page)
  await sees(page, 'Cầu Giấy')
  await sees(page, 'Chọn khu vực tìm kiếm')
})

test('a quick request goes out once, with what was typed and chosen', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'guest')
  const sent: Request[] = []
  page.on('request', request => request.url().endsWith('find_fast_motels') && sent.push(request))
  await tap(page, 'Liên hệ')
  await tap(page, 'Để lại thông tin')
  await page.getByLabel('Họ và tên').fill('Lê Thu Hà')
  // One digit short, so the form must refuse it and send nothing.
  await page.getByLabel('Số điện thoại').fill('091234567')
  await tap(page, 'Gửi thông tin')
  await sees(page, 'Số điện thoại không hợp lệ')
  expect(sent).toHaveLength(0)

  await page.getByLabel('Số điện thoại').fill('0912345678')
  await page.getByLabel('Mức giá phòng cần tìm').fill('2500000')
  expect(await page.getByLabel('Mức giá phòng cần tìm').inputValue()).toBe('2,500,000')
  // The suggested price replaces the 2,500,000 typed before, and the request must carry 3,500,000.
  await tap(page, '3,500,000')
  await tap(page, '4')
  await tap(page, 'Chọn địa chỉ nơi cần tìm')
  await tap(page, 'Hà Nội')
  await tap(page, 'Tất cả')
  await tap(page, 'Ban công')
  // Tapped twice, on and off again, which must send false; the sofa was never touched and must
  // send null.
  await tap(page, 'Gác xép')
  await tap(page, 'Gác xép')
  expect(await find(page, 'Ban công').getAttribute('aria-pressed')).toBe('true')
  // Measured once and then tapped by position: a locator's tap would wait for the button to be
  // ready, and so hide a second request.
  const button = (await find(page, 'Gửi thông tin').boundingBox())!
  const send = () => page.touchscreen.tap(button.x + 50, button.y + 20)
  await send()
  await send()
  await sees(page, 'Đã gửi yêu cầu tìm phòng Tư vấn viên sẽ liên hệ lại trong thời gian sớm nhất!')
  await send()
  await until(async () => !(await page.getByLabel('Họ và tên').isVisible()))
  await sees(page, 'Khám phá')
  // Three taps, the last one after the message of success, may make just one request.
  expect(sent).toHaveLength(1)
  expect(sent[0]!.postDataJSON()).toMatchObject({
    name: 'Lê Thu Hà',
    phone_number: '0912345678',
    price: 3500000,
    capacity: 4,
    province: 1,
    district: null,
    has_balcony: true,
    has_mezzanine: false,
    has_sofa: null,
    note: null,
  })
})
