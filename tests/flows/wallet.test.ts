import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { readCode } from '../../sandbox/engine/codes.ts'
import { coins, newPhone, openAs, people, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

/** The request arrives, its reply does not. */
const loseReply = (page: Page, path: string, method: string) =>
  page.route(
    path,
    async route => {
      if (route.request().method() !== method) return route.fallback()
      await route.fetch()
      await route.abort()
    },
    { times: 1 },
  )
const amountField = (page: Page) => page.getByPlaceholder('Tối thiểu 50.000')

test('coins are bought by a transfer, and sold once with the right code, even where the reply is lost', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'renter', app)
  const before = await coins(page)

  await tap(page, 'Ví Dovrik')
  await tap(page, page.getByRole('button', { name: 'Nạp tiền' }))
  await amountField(page).fill('49999')
  await tap(page, 'Tiếp tục')
  await sees(page, 'Số tiền tối thiểu là 50.000')
  await amountField(page).fill('200000')
  await tap(page, 'Tiếp tục')
  await tap(page, 'Xác nhận đã thanh toán')
  await sees(page, 'Giao dịch đang được xử lý!')
  await tap(page, 'Quay lại trang chủ')
  await page.getByText('Ví của bạn vừa nhận tiền').waitFor({ timeout: 40_000 })
  await expect.poll(() => coins(page)).toBe(before + 200_000)

  await tap(page, 'Ví Dovrik')
  await tap(page, page.getByRole('button', { name: 'Rút tiền' }))
  await amountField(page).fill('100000')
  await tap(page, 'Tiếp tục')
  await tap(page, 'Techcombank')
  await tap(page, 'Xác nhận')
  const code = await until(() => readCode(app.log(), people.renter, 'rút tiền'))
  await page.keyboard.type(code === '000000' ? '111111' : '000000')
  await tap(page, 'Tiếp tục')
  await sees(page, 'Mã xác thực không đúng')
  await tap(page, 'Số thứ 6 trong 6')
  for (const _ of code) await page.keyboard.press('Backspace')
  await page.keyboard.type(code)
  await loseReply(page, '**/request_withdrawals', 'POST')
  await tap(page, 'Tiếp tục')
  await sees(page, 'Lệnh rút tiền thành công')
  await sees(page, '100.000 VNĐ')
  await tap(page, 'Hoàn thành')
  await sees(page, `${(before + 96_700).toLocaleString('de')} Xu vàng`)
  await tap(page, 'Quay lại')
  expect(await coins(page)).toBe(before + 96_700)

  const admin = await newPhone()
  await openAs(admin, app.url, 'admin', app)
  await tap(admin, 'Cá nhân')
  await tap(admin, 'Quản lý ví Dovrik')
  await tap(admin, 'Chuyển tiền')
  const request = admin.getByRole('link').filter({ hasText: '- 100.000' })
  await tap(admin, request)
  await loseReply(admin, '**/confirm-withdraw-request/*', 'PUT')
  await tap(admin, 'Thanh toán')
  await sees(admin, 'Thành công')
  await request.getByText('Đã thanh toán').waitFor()
})
