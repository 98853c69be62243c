/*
 * Two flows on the page of a single post, opened through its link: a building with several rooms
 * as a guest, and a single room as a seeker. Both posts are read from the back-end before the
 * tests, so the expected titles, prices and phone numbers come from the data and are not written
 * down here. The helpers look at the page on top, since others may still lie under it in the
 * document.
 */
import type { Page } from 'playwright-core'
import { beforeAll, expect, test } from 'vitest'
import { isLost, logIn, loseReply, newPhone, openAs, people, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

/**
 * The part of a post that the tests read. `tower_id` tells the two kinds apart: empty for a single
 * room, set for a building, whose rooms are listed in `motel` with their names and prices.
 */
interface Post {
  id: number
  title: string
  phone_number: string
  tower_id: number | null
  motel: { motel_name: string; money: number }[]
}
/**
 * Has to stand above the hook below: that one needs `app.url`, which is filled in by the hook
 * registered here.
 */
const app = serveApp()
let room: Post
let building: Post
beforeAll(async () => {
  const posts: Post[] = []
  // Reads pages 1 to 19 one after the other, because the first page need not hold both kinds of
  // post.
  for (let page = 1; page < 20; page++) {
    const reply = await fetch(`${app.url}sandbox/main/api/user/community/mo_posts?page=${page}`)
    posts.push(...(await reply.json()).data.data)
  }
  room = posts.find(post => !post.tower_id)!
  building = posts.find(post => post.tower_id)!
})

/**
 * A broken navigation is turned into null, which makes `until` try again. The title is the sign
 * that the post itself is drawn.
 */
const open = async (page: Page, post: Post) => {
  // The app may still be on its way back in the history, which would break off the way here.
  await until(() => page.goto(`${app.url}post/${post.id}`).catch(() => null))
  await sees(page, post.title)
}
const scroller = (page: Page) => page.locator('main').filter({ visible: true }).last()
/** Of this page, not of the tiles below. */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
const heart = (page: Page) => button(page, 'Yêu thích').getAttribute('aria-pressed')
/**
 * The Indonesian format groups by dots, as the app writes prices: 2100000 becomes 2.100.000.
 */
const dong = (amount: number) => amount.toLocaleString('id-ID')

test('a guest opens a shared link, chooses a room of the building, and must log in to call', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'guest')
  await open(page, building)
  const prices = building.motel.map(({ money }) => money)
  // Before a room is chosen the span of prices is shown: rooms at 3000000 and 4500000 would read
  // "3.000.000 - 4.500.000VNĐ/Tháng".
  await sees(page, `${dong(Math.min(...prices))} - ${dong(Math.max(...prices))}VNĐ/Tháng`)
  const { motel_name, money } = building.motel[1]!
  await button(page, motel_name).tap()
  await sees(page, `${dong(money)} VNĐ/Tháng`)
  await sees(page, 'Đặt cọc')
  // Either action brings a guest to the login form, and going back returns to the post. The form
  // must be gone before the next round, or that round would find the old one.
  for (const action of ['Gọi', 'Yêu thích']) {
    await button(page, action).tap()
    const phone = page.getByPlaceholder('Số điện thoại')
    await phone.waitFor()
    await page.goBack()
    await phone.waitFor({ state: 'detached' })
  }
  await button(page, 'Gọi').tap()
  // Logging in from within the post leads back to it, now with the phone number that the guest was
  // refused.
  await logIn(page, people.seeker, app)
  await sees(page, building.title)
  await page.getByText(building.phone_number, { exact: true }).waitFor()
  await tap(page, 'Quay lại')
  await tap(page, 'Cá nhân')
  await sees(page, 'Trần Minh Anh')
})

test('a renter keeps a favourite, reports the post, reserves the room and shares a link to it', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'seeker', app)
  await page.route('**/user/badges', route => route.abort()) // who is here is asked for again, once it matters
  await open(page, room)
  await page.unroute('**/user/badges')

  // A heart that could not be saved goes back, so that the next tap sends what it shows; also while the film of the room plays on.
  await page.route(`**/mo_posts/${room.id}`, route => page.waitForTimeout(500).then(() => route.fallback()))
  await page.route('**/favorite_mo_posts/*', route => route.abort())
  // Listening starts before the tap, so that a request failing at once is not missed.
  const lost = isLost(page, 'favorite_mo_posts')
  await button(page, 'Yêu thích').tap()
  await lost
  await expect.poll(() => heart(page)).toBe('false')
  await page.unroute('**/favorite_mo_posts/*')
  // This time it is the reply that gets lost, not the request. The heart must end up pressed all
  // the same.
  await loseReply(page, '**/favorite_mo_posts/*', 'POST')
  await button(page, 'Yêu thích').tap()
  await sees(page, 'Đã thêm vào bài đăng yêu thích')
  await expect.poll(() => heart(page)).toBe('true')

  await scroller(page).evaluate(box => box.scrollTo(0, 300))
  await tap(page, 'Báo cáo')
  await tap(page, 'Gửi phản hồi')
  await tap(page, 'Báo cáo vi phạm')
  // One message for the reason and one for the description, both still empty.
  expect(await page.getByText('Không được để trống').count()).toBe(2)
  await page.getByPlaceholder('Nhập lý do').fill('Sai giá')
  await page.getByPlaceholder('Nhập mô tả').fill('Giá thật cao hơn')
  await tap(page, 'Báo cáo vi phạm')
  await sees(page, 'Thành công')
  await page.getByPlaceholder('Nhập lý do').waitFor({ state: 'detached' })
  expect(await scroller(page).evaluate(box => box.scrollTop)).toBe(300)

  // Counts the requests that leave the phone, so that a double sending shows even if the back-end
  // would have merged the two.
  let sent = 0
  page.on('request', request => {
    if (request.url().endsWith('reservation_motel')) sent++
  })
  await tap(page, 'Giữ chỗ')
  expect(await page.getByPlaceholder('Nhập họ và tên').inputValue()).toBe('Trần Minh Anh')
  const send = button(page, 'Gửi thông tin')
  await tap(page, send)
  // `force` taps without waiting for the button to be ready, once right after the first tap and
  // once after the success message. Neither may send a second reservation.
  await send.tap({ force: true })
  await sees(page, 'Đã gửi yêu cầu tìm phòng chủ nhà sẽ liên hệ lại trong thời gian sớm nhất!')
  await send.tap({ force: true })
  await until(async () => !(await page.getByPlaceholder('Nhập họ và tên').isVisible()))
  expect(sent).toBe(1)
  await sees(page, room.title)

  // Not awaited yet: the promise stays open in the page until the app calls the replaced `share`,
  // and then gives the text that was to be shared. The replacement has to be there before the
  // button is tapped.
  const shared = page.evaluate(
    () =>
      new Promise(resolve =>
        Object.assign(navigator, { canShare: () => true, share: async ({ text }: ShareData) => resolve(text) }),
      ),
  )
  await button(page, 'Chia sẻ').tap()
  await tap(page, 'Chia sẻ link')
  expect(await shared).toBe(`${app.url}post/${room.id}`)
  // Opening the post anew shows the heart as it is loaded, not as the tap had left it on the
  // screen.
  await open(page, room)
  expect(await heart(page)).toBe('true')
})
