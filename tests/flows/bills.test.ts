import type { Page } from 'playwright-core'
import { beforeAll, expect, test } from 'vitest'
import { find, newPhone, openAs, sees, tap } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
let host: Page
let renter: Page
beforeAll(async () => {
  ;[host, renter] = await Promise.all([newPhone(), newPhone()])
  await openAs(host, app.url, 'host', app)
  await openAs(renter, app.url, 'renter', app)
})

const dong = (text: string | null) => Number(text!.match(/\d[\d.]*/)![0].replaceAll('.', ''))
/** What stands on someone's own page now: the coins in the wallet, and how many of these wait. */
async function account(page: Page, entry: string) {
  await tap(page, 'Cá nhân')
  const row = page.getByRole('button', { name: new RegExp(`^${entry}( [(]\\d+[)])?$`) })
  await row.waitFor()
  await page.waitForLoadState('networkidle')
  return {
    coins: dong(await page.getByText('Xu vàng').textContent()),
    waiting: Number((await row.innerText()).match(/\((\d+)\)/)?.[1] ?? 0),
  }
}
/** Opens the latest news, which must be this. */
async function openNews(page: Page, title: string) {
  await tap(page, 'Trang chủ')
  await page
    .getByRole('button', { name: /^Thông báo/ })
    .first()
    .tap()
  await page.getByRole('button', { name: title }).first().tap()
}
const leave = async (page: Page, times: number) => {
  for (let time = 0; time < times; time++) await tap(page, 'Quay lại')
}

test('a host bills what the meters have run, the renter pays from the wallet, the host confirms', async () => {
  const [before, due] = [await account(host, 'Quản lý hoá đơn'), await account(renter, 'Hoá đơn')]

  await tap(host, 'Tạo hoá đơn')
  await tap(host, 'Hóa đơn tiền nhà tháng')
  const month = new Intl.DateTimeFormat('en', { month: 'numeric', timeZone: 'Asia/Ho_Chi_Minh' }).format()
  await host
    .getByRole('dialog')
    .getByRole('button', { name: `Tháng ${month}`, exact: true })
    .tap()
  await tap(host, 'OK')
  await tap(host, 'Chọn hợp đồng')
  await host.getByRole('link', { name: 'Lê Hoàng Nam' }).getByRole('button', { name: 'Chọn' }).tap()
  await tap(host, 'Xác nhận')

  const readings = host.getByLabel('Chỉ số mới')
  await readings.first().waitFor()
  const last = (
    await host.getByLabel('Chỉ số cũ').evaluateAll(fields => fields.map(field => (field as HTMLInputElement).value))
  ).map(Number)
  await readings.nth(0).fill(`${last[0]! - 1}`)
  await readings.nth(1).fill(`${last[1]! + 5}`)
  await tap(host, 'Tạo hoá đơn')
  await sees(host, 'Nhập lại')
  await readings.nth(0).fill(`${last[0]! + 100}`)
  const total = dong(await host.getByText('Tổng thanh toán ').last().locator('..').textContent())

  const sending = '**/user/manage/bills'
  await host.route(sending, route => route.abort())
  await tap(host, 'Tạo hoá đơn')
  await sees(host, 'Lỗi mạng vui lòng thử lại sau')
  await host.unroute(sending)
  await tap(host, 'Tạo hoá đơn')
  await sees(host, 'Đã lên đơn')
  await host
    .getByRole('link')
    .first()
    .getByText(`${total.toLocaleString('id-ID')} đ`)
    .waitFor()
  await leave(host, 1)

  expect((await account(renter, 'Hoá đơn')).waiting).toBe(due.waiting + 1)
  await openNews(renter, 'Hoá đơn tháng')
  await tap(renter, 'Thanh toán')
  await tap(renter, 'Thanh toán')
  await tap(renter, 'OK')
  await tap(renter, 'Hoàn tất')
  expect(await account(renter, 'Hoá đơn')).toEqual({ coins: due.coins - total, waiting: due.waiting })

  await openNews(host, 'Hoá đơn đã được thanh toán')
  await tap(host, 'Xác nhận đã thanh toán')
  await sees(host, 'Đã thanh toán đơn')
  await leave(host, 1)
  expect(await account(host, 'Quản lý hoá đơn')).toEqual({ coins: before.coins + total, waiting: before.waiting })
})

test('a renter reports a problem with a photo, the host solves it', async () => {
  const [before, own] = [await account(host, 'Báo cáo sự cố'), await account(renter, 'Báo cáo sự cố')]

  await tap(renter, 'Báo cáo sự cố')
  await renter.getByLabel('Thêm', { exact: true }).tap()
  await tap(renter, 'Chọn phòng')
  await renter.getByRole('checkbox').first().tap()
  await tap(renter, 'Xác nhận')
  await renter.getByPlaceholder('Nhập tóm tắt sự cố').fill('Mất nước từ sáng')
  await tap(renter, 'Báo cáo sự cố')
  await sees(renter, 'Không được để trống')
  await renter.getByPlaceholder('Nhập mô tả').fill('Cả tầng 2 không có nước.')
  const gallery = renter.waitForEvent('filechooser')
  await renter.getByLabel('Thêm Ảnh sự cố').tap()
  await (await gallery).setFiles('public/assets/images/room.png')
  await renter.getByLabel('Xem ảnh').waitFor()
  await tap(renter, 'Báo cáo sự cố')
  await renter.getByRole('link', { name: 'Mất nước từ sáng' }).waitFor()
  await leave(renter, 1)
  expect((await account(renter, 'Báo cáo sự cố')).waiting).toBe(own.waiting + 1)

  expect((await account(host, 'Báo cáo sự cố')).waiting).toBe(before.waiting + 1)
  await tap(host, 'Báo cáo sự cố')
  await host.getByRole('link', { name: 'Mất nước từ sáng' }).tap()
  const photo = host.getByLabel('Xem ảnh').locator('img')
  await expect.poll(() => photo.evaluate(image => (image as HTMLImageElement).naturalWidth)).toBeGreaterThan(0)
  await tap(host, 'Đã giải quyết')
  await host.getByRole('link', { name: 'Mất nước từ sáng' }).waitFor({ state: 'detached' })
  await leave(host, 1)
  expect((await account(host, 'Báo cáo sự cố')).waiting).toBe(before.waiting)

  await openNews(renter, 'Sự cố đã được xử lý')
  await sees(renter, 'Chỉnh sửa sự cố')
  expect(await find(renter, 'Xác nhận').isVisible()).toBe(false)
})
