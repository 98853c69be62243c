/*
 * Follows a bill and a problem report from one person's phone to the other's and back, with host
 * and renter logged in side by side on two phones that are new for each test. `rent` prepares room
 * and contract through the back-end, so the screens begin at the bill itself. Purses and counters
 * are read beforehand and compared as differences, so the tests don't depend on what the app holds
 * already. Some replies are dropped on the way, to show that the work is done once all the same.
 */
import type { Page } from 'playwright-core'
import { beforeEach, expect, test } from 'vitest'
import { ask, find, loseReply, newOldPhone, openAs, people, sees, tap } from '../driver.ts'
import { beginReport, coins, openNews, waiting } from '../steps.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
let host: Page
let renter: Page
beforeEach(async () => {
  ;[host, renter] = await Promise.all([newOldPhone(), newOldPhone()])
  await openAs(host, app.url, 'host', app)
  await openAs(renter, app.url, 'renter', app)
})

/** A room with meters that stand at 120 and 7, let to the renter of the demo. */
async function rent() {
  const images = ['/assets/images/room.png']
  const place = { province: 1, district: 5, wards: 166, address_detail: 'Số 9 ngõ 3', phone_number: people.host, images }
  const size = { type: 0, capacity: 2, area: 20, number_floor: 2, money: 3_000_000, deposit: 1_000_000 }
  // Electricity and water are charged by the new reading less `old_quantity`. The half in 3500.5
  // makes the total depend on rounding.
  const mo_services = [
    { service_name: 'Điện', service_unit: 'kWh', type_unit: 0, service_charge: 3500.5, old_quantity: 120 },
    { service_name: 'Nước', service_unit: 'm³', type_unit: 0, service_charge: 25_000, old_quantity: 7 },
    { service_name: 'Internet', service_unit: 'Phòng', type_unit: 2, service_charge: 100_000 },
    { service_name: 'Gửi xe', service_unit: 'Xe', type_unit: 1, service_charge: 50_000 },
  ]
  // A name of its own per run, by which the right contract and bill are found in lists that may
  // hold others.
  const motel_name = `P${Date.now()}`
  const room = await ask(host, app, 'POST', 'user/manage/motels', { ...place, ...size, motel_name, mo_services })
  const days = { rent_from: '2024-03-01', rent_to: '2034-03-01', pay_start: '2024-03-01', payment_space: 1 }
  const list_renter = [{ name: 'Lê Hoàng Nam', phone_number: people.renter, is_represent: true }]
  const money = { money: 3_000_000, deposit_money: 1_000_000 }
  const terms = { ...days, ...money, motel_id: room.id, images, mo_services, list_renter }
  const { id } = await ask(host, app, 'POST', 'user/manage/contracts', terms)
  // Each side answers the contract with its own token, the renter before the host.
  await ask(renter, app, 'PUT', `user/community/contracts/${id}`, {}, 'second')
  await ask(host, app, 'PUT', `user/manage/contracts/${id}`, {}, 'second')
  return motel_name
}

test('a host bills what the meters have run, the renter pays from the wallet, the host confirms', async () => {
  const room = await rent()
  // Room and contract came into being behind the screens' back, so both apps load anew before the
  // counts are read.
  await Promise.all([host.reload(), renter.reload()])
  const purse = { host: await coins(host), renter: await coins(renter) }
  const bills = { host: await waiting(host, 'Quản lý hoá đơn'), renter: await waiting(renter, 'Hoá đơn') }

  await tap(host, 'Tạo hoá đơn')
  await tap(host, 'Hóa đơn tiền nhà tháng')
  // The phones live in this time zone. At 18:00 UTC on 31 March it is April there already, so the
  // machine's own zone could name the wrong month.
  const month = new Intl.DateTimeFormat('en', { month: 'numeric', timeZone: 'Asia/Ho_Chi_Minh' }).format()
  await tap(host, host.getByRole('dialog').getByRole('button', { name: `Tháng ${month}`, exact: true }))
  await tap(host, 'OK')
  await tap(host, 'Chọn hợp đồng')
  await tap(host, host.getByRole('link', { name: room }).getByRole('button', { name: 'Chọn' }))
  await tap(host, 'Xác nhận')

  // Each reading leads on to the next field that has to be filled in.
  await host.getByLabel('Chỉ số mới').first().fill('223')
  await host.keyboard.press('Enter')
  // Below the 7 at which the water meter stands, so the bill is refused until 12 is entered, which
  // makes 5 m³.
  await host.keyboard.type('6')
  await host.keyboard.press('Enter')
  await host.keyboard.type('2')
  await tap(host, 'Tạo hoá đơn')
  await sees(host, 'Nhập lại')
  await host.getByLabel('Chỉ số mới').last().fill('12')

  // The phone ends the app a moment later, then the line breaks: nothing has to be typed again.
  const deposit = 'Dùng tiền cọc thanh toán hoá đơn:'
  await tap(host, deposit)
  // Gives the draft time to be stored before the reload.
  await host.waitForTimeout(500)
  await host.reload()
  await tap(host, 'Cá nhân')
  await tap(host, 'Tạo hoá đơn')
  await sees(host, `Hợp đồng thuê ${room}`)
  await sees(host, 'Dùng tiền đặt cọc để thanh toán cho hoá đơn này')
  // The tick has survived the reload; this takes it off again, so the deposit doesn't lower the
  // total.
  await tap(host, deposit)
  const sent = '**/user/manage/bills'
  const isHeld = () =>
    host
      .getByLabel('Chỉ số mới')
      .last()
      .evaluate(field => !!field.closest('main > [inert]'))
  const held: boolean[] = []
  await host.route(sent, async route => {
    held.push(await isHeld()) // a reading that is corrected now would not go with it
    await route.abort()
  })
  await tap(host, 'Tạo hoá đơn')
  await sees(host, 'Lỗi mạng vui lòng thử lại sau')
  // One request, with the form held while it was under way and free again after it failed; a
  // second request would add another entry.
  expect([...held, await isHeld()]).toEqual([true, false])
  await host.unroute(sent)
  await tap(host, 'Tạo hoá đơn')
  // The app can't tell whether the failed request arrived, so it asks before it sends the bill
  // again.
  await tap(host, 'Vẫn gửi')
  await sees(host, 'Đã lên đơn')
  // Rent, electricity, 5 m³ at 25,000, internet once for the room and 2 vehicles at 50,000:
  // 3,685,552 together.
  const total = 3_000_000 + 360_552 + 125_000 + 100_000 + 100_000 // 103 kWh cost 360,551.50
  await host.getByRole('link', { name: room }).getByText('3.685.552 đ').waitFor()
  await tap(host, 'Quay lại')

  await tap(renter, 'Cá nhân')
  await expect.poll(() => waiting(renter, 'Hoá đơn')).toBe(bills.renter + 1)
  await openNews(renter, 'Hoá đơn tháng')
  await sees(renter, '103 kWh')
  await tap(renter, 'Thanh toán')
  // The page before has a button of the same name; without this wait the next tap could hit that
  // one.
  await renter.getByRole('heading', { name: 'Thanh toán' }).waitFor()
  await loseReply(renter, '**/user/community/bills/*', 'PUT')
  await tap(renter, 'Thanh toán')
  await tap(renter, 'OK')
  await tap(renter, 'Hoàn tất')
  // The payment arrived though its reply was lost: the purse must be short of the total once, not
  // twice.
  await expect.poll(() => coins(renter)).toBe(purse.renter - total)
  expect(await waiting(renter, 'Hoá đơn')).toBe(bills.renter)

  await openNews(host, 'Hoá đơn đã được thanh toán')
  await loseReply(host, '**/user/manage/bill_status/*', 'PUT')
  await tap(host, 'Xác nhận đã thanh toán')
  await sees(host, 'Có thể đã xong rồi, mời bạn xem lại')
  await tap(host, 'Quay lại')
  await tap(host, 'Quay lại')
  await expect.poll(() => coins(host)).toBe(purse.host + total)
  expect(await waiting(host, 'Quản lý hoá đơn')).toBe(bills.host)
})

test('a renter reports a problem with a photo, the host solves it', async () => {
  await Promise.all([tap(host, 'Cá nhân'), tap(renter, 'Cá nhân')])
  const before = { host: await waiting(host, 'Báo cáo sự cố'), renter: await waiting(renter, 'Báo cáo sự cố') }
  const reason = `Mất nước ${Date.now()}`

  await beginReport(renter, reason)
  await tap(renter, 'Báo cáo sự cố')
  await sees(renter, 'Không được để trống')
  await renter.getByPlaceholder('Nhập mô tả').fill('Cả tầng 2 không có nước.')
  // Listening starts before the tap, or the chooser could open unheard.
  const gallery = renter.waitForEvent('filechooser')
  await tap(renter, 'Thêm Ảnh sự cố')
  await (await gallery).setFiles('public/assets/images/room.png')
  await renter.getByLabel('Xem ảnh').waitFor()
  await tap(renter, 'Báo cáo sự cố')
  await tap(renter, renter.getByRole('link', { name: reason }))

  // What has arrived, though nobody said so, is not lost by going back.
  await renter.getByPlaceholder('Nhập mô tả').fill('Cả tầng 2 và 3 không có nước.')
  await loseReply(renter, '**/user/community/report_problem/*', 'PUT')
  await tap(renter, 'Xác nhận')
  await sees(renter, 'Có thể đã xong rồi, mời bạn xem lại')
  await tap(renter, 'Quay lại')
  await renter.getByRole('link', { name: reason }).waitFor()

  await tap(host, 'Cá nhân')
  await expect.poll(() => waiting(host, 'Báo cáo sự cố')).toBe(before.host + 1)
  await tap(host, 'Báo cáo sự cố')
  await tap(host, host.getByRole('link', { name: reason }))
  const photo = host.getByLabel('Xem ảnh').locator('img')
  // A picture that fails to load is in the page as well, but with a natural width of 0.
  await expect.poll(() => photo.evaluate(image => (image as HTMLImageElement).naturalWidth)).toBeGreaterThan(0)
  await tap(host, 'Xem ảnh')
  await tap(host, 'Đóng')
  await tap(host, 'Đã giải quyết')
  await host.getByRole('link', { name: reason }).waitFor({ state: 'detached' })
  await tap(host, 'Quay lại')
  await expect.poll(() => waiting(host, 'Báo cáo sự cố')).toBe(before.host)

  await tap(renter, 'Quay lại')
  await expect.poll(() => waiting(renter, 'Báo cáo sự cố')).toBe(before.renter)
  await openNews(renter, 'Sự cố đã được xử lý')
  await sees(renter, 'Chỉnh sửa sự cố')
  // `isVisible` doesn't wait, so the page must have been seen first; otherwise one that is still
  // loading would pass.
  expect(await find(renter, 'Xác nhận').isVisible()).toBe(false)
})
