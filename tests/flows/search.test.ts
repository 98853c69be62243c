/*
 * Guests look for rooms here by district and price, by scrolling on through a long list and by the
 * position of the phone. `openSearch` brings a phone to the list, and `tiles` reads whatever list
 * is on top at that moment. Because lists are redrawn while they load, results are polled until
 * they fit and not read once.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { find, newPhone, openAs, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

const searchBox = (page: Page) => page.getByPlaceholder('Tìm theo quận, địa điểm').filter({ visible: true })
/** Of the page on top. */
const tiles = (page: Page) =>
  page
    .locator('main')
    .filter({ visible: true })
    .last()
    .getByRole('button', { name: /Số\/tên phòng|Tên toà nhà/ })
/**
 * Returns once the search field has the focus and a first tile is drawn, so a caller may count
 * tiles right away.
 */
async function openSearch(page: Page) {
  await openAs(page, app.url, 'guest')
  await tap(page, 'Tìm theo quận, địa điểm')
  await searchBox(page).and(page.locator(':focus')).waitFor()
  await tiles(page).first().waitFor()
}

test('a guest finds a room by district and price, must log in to call, and reserves it', async () => {
  const page = await newPhone()
  await openSearch(page)
  await tap(page, 'Khu vực: Hà Nội')
  await tap(page, page.getByRole('dialog').getByText('Hà Nội'))
  // Typed without accents and in small letters, this must still find "Quận Cầu Giấy".
  await page.getByLabel('Tìm Quận/Huyện').fill('cau giay')
  await tap(page, 'Quận Cầu Giấy')
  await sees(page, 'Phường/Xã')
  await tap(page, 'Tất cả')
  await tap(page, 'Bộ lọc')
  await page.getByLabel('Giá đến').focus()
  // The loop presses 32 times, (20 - 4) / 0.5. With half a million a press the upper price goes
  // from 20 to 4 million, which the next line confirms.
  for (let price = 20; price > 4; price -= 0.5) await page.keyboard.press('ArrowLeft')
  await sees(page, '4.000.000đ')
  await tap(page, 'Áp dụng')
  await sees(page, '0 - 4 triệu')
  await until(async () => {
    const found = await tiles(page).allInnerTexts()
    // An empty list must not pass: `every` is true for it and `Math.max()` gives -Infinity.
    if (!found.length || found.includes('')) return false // not drawn yet
    // Takes the lower price of a span: "3.500.000 - 5.000.000 VNĐ" gives 3500000. A building thus
    // counts as found if its cheapest room is within the limit.
    const prices = found.map(text => Number(text.match(/([\d.]+)( - [\d.]+)? VNĐ/)![1]!.replaceAll('.', '')))
    return found.every(text => text.includes('Quận Cầu Giấy')) && Math.max(...prices) <= 4_000_000
  })

  await tap(page, tiles(page).first())
  await sees(page, 'Chi tiết phòng')
  await tap(page, 'Gọi')
  const phone = page.getByPlaceholder('Số điện thoại')
  await phone.waitFor()
  await page.goBack()
  await phone.waitFor({ state: 'detached' })
  await tap(page, 'Giữ chỗ')
  await page.getByLabel('Họ và tên').fill('Lê Thu Hà')
  await page.goBack()
  await sees(page, 'Những gì vừa nhập sẽ mất, bạn có chắc muốn thoát không?')
  // Declining to leave keeps the form and the name in it; only the phone number is filled in
  // afterwards.
  await tap(page, 'Hủy')
  await page.getByLabel('Số điện thoại').fill('0912345678')
  await tap(page, 'Gửi thông tin')
  await sees(page, 'Đã gửi yêu cầu tìm phòng chủ nhà sẽ liên hệ lại trong thời gian sớm nhất!')
  await sees(page, 'Chi tiết phòng')
  // One step back from the room is the list, with its filter still set. The form that was sent
  // must not be left in the history between them.
  await page.goBack()
  await sees(page, '0 - 4 triệu')
})

test('a long list goes on after a lost connection, and keeps its place while a room is open', async () => {
  const page = await newPhone()
  await openSearch(page)
  // Set after the first tiles have loaded, so it is the continuation of the list that fails.
  await page.route('**/mo_posts?*', route => route.abort())
  const first = await tiles(page).count()
  await tiles(page).last().scrollIntoViewIfNeeded()
  const again = page.getByRole('button', { name: 'Thử lại' })
  await again.waitFor()
  expect(await tiles(page).count()).toBe(first)
  await page.unroute('**/mo_posts?*')
  await again.tap()
  await until(async () => (await tiles(page).count()) > first)
  // Makes the list long enough for the tile picked below. If a load brings 10 tiles, there are 20
  // after the retry and 50 after three more rounds, and the tile is number 30, counted from 0.
  for (let more = 0; more < 3; more++) {
    const count = await tiles(page).count()
    await tiles(page).last().scrollIntoViewIfNeeded()
    await until(async () => (await tiles(page).count()) > count)
  }

  const tile = tiles(page).nth(first * 3)
  await tile.scrollIntoViewIfNeeded()
  // Lets the scrolling settle, or the place would be measured while the list still moves.
  await page.waitForTimeout(300)
  // The distance from the top of the window, so it changes if the list comes back scrolled
  // differently. Rounding drops fractions of a pixel.
  const place = async () => Math.round((await tile.boundingBox())!.y)
  const before = await place()
  await tile.tap()
  await sees(page, 'Chi tiết phòng')
  await page.goBack()
  await searchBox(page).waitFor()
  expect(await place()).toBe(before)

  await searchBox(page).fill('@#!')
  await sees(page, 'Không có bài đăng')
  await tap(page, 'Xoá')
  await tiles(page).first().waitFor()
})

test('rooms near the phone: refused at first, found once the position may be used', async () => {
  // The phone has a position but no leave to give it away, so the first attempt is refused. The
  // leave is granted later without a reload, and the retry alone has to pick it up.
  const page = await newPhone({ geolocation: { latitude: 21.03, longitude: 105.79 } })
  await openAs(page, app.url, 'guest')
  await tap(page, 'Tìm phòng quanh đây')
  await find(page, 'Quyền vị trí bị từ chối vĩnh viễn, chúng tôi không thể yêu cầu quyền').waitFor()
  await page.context().grantPermissions(['geolocation'])
  await tap(page, 'Thử lại')
  await page.getByRole('heading', { name: 'Quận Cầu Giấy, Hà Nội, Việt Nam' }).waitFor()
  expect(await tiles(page).first().textContent()).toContain('Quận Cầu Giấy')
})
