/*
 * Takes a host through putting up rooms and posts: a full run up to a guest finding the post, a
 * draft finished later, and photos that are late, failed or left behind. Uploads and saves are
 * blocked or held back in the browser at chosen moments, to see that nothing typed is lost and
 * nothing is made twice. What was saved is then read back through the API with `ask`.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, isLost, newOldPhone, newPhone, openAs, pick, sees, tap } from '../driver.ts'
import { chooseAddress, film } from '../steps.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

/**
 * Screens left behind can stay in the page with the same fields, and `inputValue` fails on more
 * than one match, so hidden ones are left out.
 */
const value = (page: Page, hint: string) => page.getByPlaceholder(hint).filter({ visible: true }).inputValue()

test('a host puts up a room with photos and a video, and posts it; once approved, a guest finds it', async () => {
  const page = await newOldPhone()
  await openAs(page, app.url, 'host', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Tạo phòng')

  // The keyboard's own button leads through the fields.
  await page.getByPlaceholder('Nhập số/tên phòng').tap()
  // The order must be that of the fields: name, floor, area, people and price, as the saved room
  // shows below, then one more amount. Enter moves on to the next.
  for (const text of ['P.901', '9', '25', '3', '3500000', '3000000']) {
    await page.keyboard.type(text)
    await page.keyboard.press('Enter')
  }
  await tap(page, 'Trọ thường')
  await tap(page, 'Thêm phòng trọ')
  const noAddress = page.getByText('Chưa chọn địa chỉ')
  await expect.poll(() => noAddress.count(), { timeout: 10_000 }).toBe(1) // the toast has gone, the text under the field stays
  await sees(page, 'Chọn tối thiểu 1 ảnh')
  await chooseAddress(page)
  expect(await noAddress.count()).toBe(0)

  // A photo that did not get through holds the room back; a tap on it sends it again.
  await page.route('**/user/images', route => route.abort(), { times: 1 })
  // Two photos are sent but the route fails only one request, so one upload gets through and the
  // other shows the fault.
  await pick(page, 'Thêm Ảnh phòng trọ', ['public/assets/images/room.png', 'public/assets/images/tower.png'])
  await sees(page, 'Lỗi ảnh')
  await tap(page, 'Thêm phòng trọ')
  await sees(page, 'Lỗi ảnh')
  await tap(page, 'Tải ảnh lên lại')
  // The label goes once the photo is there; the form would be held back again before that.
  await page.getByLabel('Tải ảnh lên lại').waitFor({ state: 'detached' })
  await pick(page, 'Video', await film(page))

  // What can't be sent stays as it was typed.
  await page.route('**/user/manage/motels', route => route.abort(), { times: 1 })
  // Set up before the tap, so that the failing request is not missed.
  const lost = isLost(page, 'user/manage/motels')
  await tap(page, 'Thêm phòng trọ')
  await lost
  // Sent again without typing anything anew, so the form must still hold it all.
  await tap(page, 'Thêm phòng trọ')
  await tap(page, 'Vẫn gửi')
  await sees(page, 'Bạn có muốn tạo tin đăng không?')
  await tap(page, 'Đồng ý')

  await tap(page, 'Thêm bài đăng')
  await sees(page, 'Chưa nhập tiêu đề bài đăng')
  const title = page.getByPlaceholder('Nhập tiêu đề bài đăng')
  await title.fill('Phòng thoáng gần hồ Thủ Lệ')
  await tap(page, 'Thêm bài đăng')
  await title.waitFor({ state: 'detached' })
  await sees(page, 'Phòng: P.901')

  // The newest room comes first. The second must be a different one: the lost attempt and the
  // repeated one may make one room, not two.
  const [room, other] = (await ask(page, app, 'GET', 'user/manage/motels?page=1&has_contract=false')).data
  expect(other.motel_name).not.toBe('P.901')
  expect(room).toMatchObject({ motel_name: 'P.901', number_floor: 9, area: 25, capacity: 3, money: 3_500_000, status: 0 })
  expect(room.images).toHaveLength(2)
  expect(room.mo_services).toHaveLength(5)
  // In the same way, the room may have just one post, though "Thêm bài đăng" was tapped twice.
  const [post, ...others] = (await ask(page, app, 'GET', 'user/manage/mo_posts?page=1&status=0')).data
  expect(others.map(({ motel_id }: { motel_id: number }) => motel_id)).not.toContain(room.id)
  // The commission is 30% of the price: 1,050,000 of 3,500,000, and 1,170,000 once the price is
  // 3,900,000.
  expect(post).toMatchObject({ motel_id: room.id, link_video: room.video_link, money_commission_admin: 1_050_000 })
  expect(post.link_video).toMatch(/^http/)

  const admin = await newPhone()
  await openAs(admin, app.url, 'admin', app)
  await ask(admin, app, 'PUT', `admin/mo_posts/${post.id}`, { status: 2 })

  // The post follows its room.
  await tap(page, 'Phòng: P.901')
  await page.getByPlaceholder('Nhập giá phòng').fill('3900000')
  await tap(page, 'Chỉnh sửa')
  await sees(page, 'Lưu thành công')
  const posted = () => ask(page, app, 'GET', `user/manage/mo_posts/${post.id}`)
  // Status 2 stays: a new price must not undo the approval.
  await expect.poll(posted).toMatchObject({ money: 3_900_000, money_commission_admin: 1_170_000, status: 2 })

  const guest = await newPhone()
  await openAs(guest, app.url, 'guest')
  await tap(guest, 'Tìm theo quận, địa điểm')
  // Typed in small letters, while the title has "Thủ Lệ". The hint appears on the home screen too,
  // so the last match is taken.
  await guest.getByPlaceholder('Tìm theo quận, địa điểm').last().fill('thủ lệ')
  await tap(guest, 'Phòng thoáng gần hồ Thủ Lệ')
  await sees(guest, '3.900.000 VNĐ/Tháng')
})

test('a room form left halfway is a draft that can be finished later', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Tạo phòng')
  const name = page.getByPlaceholder('Nhập số/tên phòng')
  const room = `Phòng áp mái ${Date.now() % 1000}` // a second try finds the first one's draft
  // Leaves the form and agrees to keep it. Without a name there can be no draft, so the first call
  // ends in a request for one.
  const keep = async () => {
    await tap(page, 'Quay lại')
    await tap(page, 'Đồng ý')
  }
  await page.getByPlaceholder('Nhập giá phòng').fill('2800000')
  await keep()
  await sees(page, 'Mời bạn nhập tên phòng')
  await name.fill(room)
  // Gives the page time to store the name before the reload wipes its memory.
  await page.waitForTimeout(500)

  // The phone has ended the app meanwhile.
  await page.reload()
  await tap(page, 'Cá nhân')
  await tap(page, 'Tạo phòng')
  expect(await value(page, 'Nhập số/tên phòng')).toBe(room)
  await keep()
  await name.waitFor({ state: 'detached' })

  await tap(page, 'Bản nháp')
  await tap(page, `Phòng: ${room}`)
  expect(await value(page, 'Nhập giá phòng')).toBe('2,800,000')
  await page.getByPlaceholder('Nhập tầng').fill('6')
  // The floor was added but other fields are still missing, so it must remain a draft with the new
  // value.
  await keep() // only halfway again
  await name.waitFor({ state: 'detached' })

  await tap(page, `Phòng: ${room}`)
  expect(await value(page, 'Nhập tầng')).toBe('6')
  for (const hint of ['Nhập diện tích', 'Nhập số Người/Phòng', 'Nhập tiền đặt cọc']) await page.getByPlaceholder(hint).fill('20')
  await tap(page, 'Chỉnh sửa')
  await sees(page, 'Chưa chọn địa chỉ')
  await chooseAddress(page)
  await tap(page, 'Nguyên căn')
  await pick(page, 'Thêm Ảnh phòng trọ', ['public/assets/images/room.png'])
  await tap(page, 'Chỉnh sửa')
  await sees(page, 'Lưu thành công')
  // Once complete, the room leaves the drafts and turns up among those not yet rented.
  await page.getByText(`Phòng: ${room}`).waitFor({ state: 'detached' })
  await tap(page, 'Chưa cho thuê')
  await sees(page, `Phòng: ${room}`)
})

test('whoever goes back while a photo is on its way is asked before that drops it', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Tạo phòng')
  // Neither continued nor aborted, so the upload stays on its way for the rest of the test.
  await page.route('**/user/images', () => {})
  await pick(page, 'Thêm Ảnh phòng trọ', ['public/assets/images/room.png'])
  await page.goBack()
  await sees(page, 'Những gì vừa nhập sẽ mất, bạn có chắc muốn thoát không?')
  await tap(page, 'Đồng ý')
  await sees(page, 'Tìm kiếm phòng trọ')
})

test('photos that were picked for one room stay out of the post for another', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Tạo bài đăng')
  const photos = page.getByLabel('Xem ảnh').filter({ visible: true })
  // Picks the room at this position, counted from 0, and waits for its photos, so that counting
  // them afterwards makes sense.
  const choose = async (at: number) => {
    await tap(page, page.getByLabel('Chọn toà nhà/phòng').filter({ visible: true }))
    await tap(page, 'PHÒNG ĐƠN')
    await tap(page, page.getByLabel('Chọn', { exact: true }).filter({ visible: true }).nth(at))
    await tap(page, 'Xác nhận')
    await photos.first().waitFor()
  }
  const add = () => pick(page, 'Thêm Ảnh phòng trọ', ['public/assets/images/room.png'])

  await choose(1)
  // A promise runs its function at once, so `arrive` is already the real one when it is called; it
  // lets the held upload go.
  let arrive = () => {}
  const late = new Promise<void>(done => {
    arrive = done
  })
  await page.route('**/user/images', route => late.then(() => route.continue()), { times: 1 })
  await add()
  await choose(2)
  // Counted while the first room's photo is still held back, so these belong to the second room
  // alone.
  const own = await photos.count()
  // Waits from before the release, as the answer could otherwise come unnoticed.
  const stored = page.waitForResponse('**/user/images')
  arrive()
  await (await stored).finished()
  // The answer has come; this gives the page time to put the photo in, should it do so wrongly.
  await page.waitForTimeout(300)
  expect(await photos.count()).toBe(own)

  await page.route('**/user/images', route => route.abort(), { times: 1 })
  await add()
  const fault = page.getByText('Có ảnh chưa tải lên được')
  await fault.waitFor()
  await choose(1)
  // The failed photo belonged to the room chosen before, so its fault must go when another is
  // chosen.
  expect(await fault.count()).toBe(0)
})
