/*
 * Buys coins, withdraws them and pays out a commission in the running app, with one phone for
 * whoever holds the wallet and another for the admin. At the steps where money moves, the server
 * often gets to do its work while its reply is cut off, so the page has to reach the right end
 * without having heard of it. Each test reads a balance at its start and measures later ones
 * against it, so a payment carried out twice would show as a wrong sum.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { readCode } from '../../sandbox/engine/codes.ts'
import { ask, coins, newPhone, openAs, people, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

/** The request arrives, its reply does not. */
const loseReply = (page: Page, path: string, method: string) =>
  page.route(
    path,
    async route => {
      // A request to the same path with another method goes on to the next handler, or to the
      // server.
      if (route.request().method() !== method) return route.fallback()
      // Waits for the server's full answer before the abort below, so the work is done by the time
      // the page sees a failure. Aborting first would lose the request itself.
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
  // One below the minimum, so the form has to refuse it and stay open for the next amount.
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
  // Surely a wrong code: if the real one happens to be 000000, 111111 is typed instead.
  await page.keyboard.type(code === '000000' ? '111111' : '000000')
  await tap(page, 'Tiếp tục')
  await sees(page, 'Mã xác thực không đúng')
  // The keyboard writes wherever the focus is, so the last of the six boxes is tapped first and
  // then emptied backwards, one Backspace for each digit.
  await tap(page, 'Số thứ 6 trong 6')
  for (const _ of code) await page.keyboard.press('Backspace')
  await page.keyboard.type(code)
  await loseReply(page, '**/request_withdrawals', 'POST')
  await tap(page, 'Tiếp tục')
  await sees(page, 'Lệnh rút tiền thành công')
  await sees(page, '100.000 VNĐ')
  await tap(page, 'Hoàn thành')
  // 200.000 came in and 103.300 went out, which is 3.300 more than the sum withdrawn, so 96.700
  // remain. A second withdrawal after the lost reply would take another 103.300.
  await sees(page, `${(before + 96_700).toLocaleString('de')} Xu vàng`)
  await tap(page, 'Quay lại')
  expect(await coins(page)).toBe(before + 96_700)

  const admin = await newPhone()
  await openAs(admin, app.url, 'admin', app)
  await tap(admin, 'Cá nhân')
  await tap(admin, 'Quản lý ví Dovrik')
  await tap(admin, 'Chuyển tiền')
  // A locator looks again at each use, so after the payment the same one finds the row with its
  // new state.
  const request = admin.getByRole('link').filter({ hasText: '- 100.000' })
  await tap(admin, request)
  await loseReply(admin, '**/confirm-withdraw-request/*', 'PUT')
  await tap(admin, 'Thanh toán')
  await sees(admin, 'Thành công')
  await request.getByText('Đã thanh toán').waitFor()
})

test('a commission goes through the platform into the wallet of who earned it, and out of it once', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'seeker', app)
  // Asks the server rather than the screen, so it works on whatever page the phone is.
  const balance = () =>
    ask(page, app, 'GET', 'user/badges').then(({ current_user }) => current_user.e_wallet_collaborator.account_balance as number)
  const before = await balance()

  const admin = await newPhone()
  await openAs(admin, app.url, 'admin', app)
  await tap(admin, 'Cá nhân')
  await tap(admin, 'Cộng tác viên')
  await tap(admin, 'Quản lý nhận hoa hồng từ chủ nhà')
  await tap(admin, 'Chờ xác nhận')
  await tap(admin, admin.getByRole('link').first())
  await loseReply(admin, '**/confirm_paid_admin/*', 'PUT')
  await tap(admin, 'Xác nhận đã thanh toán')
  await sees(admin, 'Thành công')
  await tap(admin, 'Quay lại')
  await tap(admin, 'Quay lại')

  await tap(admin, 'Quản lý trả tiền hoa hồng cho CTV')
  const commission = admin.getByRole('link').filter({ hasText: 'Trần Minh Anh', visible: true }).first()
  await commission.waitFor()
  // Dots part the thousands here: '150.000' has to become 150000, as Number would read it as 150.
  // The text is read before the tap leads away from the list.
  const share = Number((await commission.innerText()).match(/mỗi CTV :\s*([\d.]+)/)![1]!.replaceAll('.', ''))
  await tap(admin, commission)
  await loseReply(admin, '**/confirm_user/*', 'PUT')
  await tap(admin, 'Xác nhận duyệt trả hoa hồng')
  await sees(admin, 'Thành công')
  expect(await balance()).toBe(before + share)

  // This page was opened before the commission was paid, so it starts over to show the new
  // balance.
  await page.reload()
  await tap(page, 'Cá nhân')
  await tap(page, 'Ví cộng tác viên')
  await sees(page, `${(before + share).toLocaleString('de')} đ`)
  await tap(page, 'Yêu cầu rút tiền')
  await page.getByRole('dialog').getByRole('textbox').fill('60000')
  await loseReply(page, '**/request_withdrawals', 'POST')
  await tap(page, 'Đồng ý')
  await sees(page, 'Thành công')
  await tap(page, 'Lịch sử rút tiền')
  // Sending the request again after the lost reply must not leave a second row.
  await expect.poll(() => page.getByText('60.000 đ').filter({ visible: true }).count()).toBe(1)

  await tap(admin, 'Quay lại')
  await tap(admin, 'Quản lý rút tiền cộng tác viên')
  await tap(admin, admin.getByRole('link').filter({ hasText: '60.000 đ' }).first())
  await tap(admin, 'Xác nhận đã thanh toán')
  await sees(admin, 'Thành công')
  // Here just the 60.000 asked for leaves the wallet, with nothing on top.
  await expect.poll(balance).toBe(before + share - 60_000)
})
