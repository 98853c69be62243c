/*
 * Takes rental contracts through their life with a host and, in the first test, a renter: signing
 * and paying a deposit, starting one from a guest's enquiry, and renewing one that has run out.
 * Most steps go through the screens; the API is used for a renter's entry, for finding the
 * contract and for a change behind the renter's back. Wallets and counters are read at the start,
 * and later checks expect differences from these.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, newOldPhone, newPhone, openAs, people, sees, tap } from '../driver.ts'
import { coins, openNews, waiting } from '../steps.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
/**
 * Entered by the host, then looked for as "2.345.678" and "2,345,678" on the screens and as the
 * exact change in both wallets.
 */
const deposit = 2_345_678

/** The first row of a picker. */
async function tick(page: Page) {
  // The name is exact because other buttons begin with the same word, "Chọn kỳ hạn thanh toán" for
  // one.
  await page.getByRole('button', { name: 'Chọn', exact: true }).first().tap()
  await tap(page, 'Xác nhận')
}

test('a host signs a contract with a renter, who pays the deposit from the wallet; the host confirms', async () => {
  const [host, renter] = [await newOldPhone(), await newPhone()]
  await openAs(host, app.url, 'host', app)
  await openAs(renter, app.url, 'renter', app)
  const before = { host: await coins(host), renter: await coins(renter) }
  const signed = { host: await waiting(host, 'Quản lý hợp đồng'), renter: await waiting(renter, 'Hợp đồng') }

  await ask(host, app, 'POST', 'user/manage/renters', { name: 'Lê Hoàng Nam', phone_number: people.renter })
  await tap(host, 'Tạo hợp đồng')
  await tap(host, 'Thêm người thuê')
  await sees(host, 'Họ và tên')
  // On the empty form this tap submits, and both missing fields must be named.
  await tap(host, 'Thêm người thuê')
  for (const missing of ['Chưa nhập họ tên', 'Chưa nhập số điện thoại']) await sees(host, missing)
  await tap(host, 'Quay lại')
  await tap(host, 'Thêm đại diện bên thuê')
  await host.getByPlaceholder('Tìm kiếm người thuê').fill(people.renter)
  // `tick` takes the first row, so the rows of other renters must have gone before; otherwise it
  // could pick someone else.
  await host.getByRole('link').filter({ hasNotText: people.renter }).first().waitFor({ state: 'detached' })
  await tick(host)
  await tap(host, 'chọn phòng')
  await tick(host)
  for (const day of ['Từ ngày', 'Ngày bắt đầu tính tiền']) {
    await host.getByLabel(day).tap()
    await host.locator('[data-today] button').tap()
  }
  await tap(host, 'Chọn kỳ hạn thanh toán')
  await tap(host, '1 Tháng')
  await host.getByLabel('Tiền cọc').fill(`${deposit}`)
  for (const meter of ['Điện', 'Nước']) await host.getByLabel(`Chỉ số ${meter} hiện tại`).fill('1250')
  const photo = host.waitForEvent('filechooser')
  await tap(host, 'Thêm Ảnh hợp đồng')
  await (await photo).setFiles('public/assets/images/room.png')
  await tap(host, 'Đồng ý')
  await sees(host, 'Thêm thành công')
  await tap(host, 'Quay lại')
  expect(await waiting(host, 'Quản lý hợp đồng')).toBe(signed.host + 1)
  for (const step of ['Quản lý hợp đồng', 'Đang chờ ký']) await tap(host, step)
  await tap(host, host.getByRole('link').filter({ hasText: people.renter }).first())
  // Typed but not saved: the renter must still be shown and charged 2,345,678, and the host must
  // not keep seeing 9,000,000 once that is paid.
  await host.getByLabel('Tiền cọc').fill('9000000')

  await tap(renter, 'Cá nhân')
  await expect.poll(() => waiting(renter, 'Hợp đồng')).toBe(signed.renter + 1)
  await openNews(renter, 'Bạn có hợp đồng mới')
  const contract = (await ask(renter, app, 'GET', 'user/community/contracts?page=1')).data[0]
  await tap(renter, 'Thanh toán')
  await sees(renter, '2.345.678 VNĐ')
  // Nobody signs for a rent that he has not seen.
  await ask(host, app, 'PUT', `user/manage/contracts/${contract.id}`, { money: 4_567_890 })
  // Tries to pay on the page loaded before the rent changed. This must be refused and the new rent
  // shown; only the next attempt goes through.
  await tap(renter, 'Thanh toán')
  await tap(renter, 'OK')
  await sees(renter, 'Đã có thay đổi, mời bạn xem lại')
  await sees(renter, '4,567,890')
  await tap(renter, 'Thanh toán')
  await tap(renter, 'Thanh toán')
  await tap(renter, 'OK')
  await tap(renter, 'Hoàn tất')
  // Exactly the deposit is gone, so the refused attempt took nothing.
  await expect.poll(() => coins(renter)).toBe(before.renter - deposit)

  // What the host has typed meanwhile does not look as if it were paid.
  await tap(host, 'Chỉnh sửa')
  await sees(host, 'Đã có thay đổi, mời bạn xem lại')
  // The field goes back to what was agreed and paid, in place of the 9,000,000 typed earlier.
  await sees(host, '2,345,678')
  for (const _ of ['contract', 'list']) await tap(host, 'Quay lại')

  await openNews(host, 'tiền cọc')
  await tap(host, 'Xác nhận đã thanh toán')
  await sees(host, 'Thành công')
  await tap(host, 'Quay lại')
  await expect.poll(() => coins(host)).toBe(before.host + deposit)
  // Went up by one when the contract was made, and is back where it began once the host has
  // confirmed.
  expect(await waiting(host, 'Quản lý hợp đồng')).toBe(signed.host)

  // What was only chosen is asked about, too.
  await tap(host, 'Quản lý hợp đồng')
  await tap(host, 'Còn hiệu lực')
  await tap(host, host.getByRole('link').filter({ hasText: people.renter }).first())
  // Opens the picker by its present value, then takes another. Nothing is typed, yet leaving must
  // ask.
  await tap(host, '1 Tháng')
  await tap(host, '2 Tháng')
  await host.goBack()
  await sees(host, 'Những gì vừa nhập sẽ mất, bạn có chắc muốn thoát không?')
}, 120_000)

test('a guest who asks about a room becomes a renter, and the contract starts with what is known', async () => {
  const host = await newPhone()
  await openAs(host, app.url, 'host', app)
  await tap(host, 'Cá nhân')
  await tap(host, 'Khách hàng tiềm năng')
  // A locator is looked up anew at each use, so the same one finds this guest again under the next
  // tab.
  const lead = host.getByRole('link').filter({ hasText: people.seeker })
  await lead.getByText('Đang tư vấn').tap()
  // The entry leaves this tab once its state has changed; waiting for that keeps the next tap from
  // hitting the old one.
  await lead.waitFor({ state: 'detached' })
  await host.getByRole('tab', { name: 'Đang tư vấn' }).tap()
  await lead.getByText('Đồng ý').tap()
  await tap(host, 'Thêm')
  await sees(host, 'Bạn chưa chọn phòng nào')
  await tap(host, 'Chọn số phòng')
  await tick(host)
  // Kept to check that the contract form starts with the very room chosen here.
  const room = await host.getByLabel('Số/tên phòng').innerText()
  await tap(host, 'Thêm')
  await tap(host, 'Đồng ý')
  await sees(host, 'Số chứng minh nhân dân')
  expect(await host.getByLabel('Chọn đại diện bên thuê').innerText()).toBe('Trần Minh Anh')
  // The label can match more than once, as an earlier form may still be in the page; the last
  // match is taken.
  expect(await host.getByLabel('Số/tên phòng').last().innerText()).toBe(room)
})

test('a host renews a contract that has run out, from the notification that tells him', async () => {
  const host = await newPhone()
  await openAs(host, app.url, 'host', app)
  await openNews(host, 'Hợp đồng đã hết hạn')
  await host.getByLabel('Đến ngày').tap()
  // The dialog's last select holds the year. Any day of next year lies after today, so the new end
  // is valid whenever the test runs.
  await host
    .getByRole('dialog')
    .getByRole('combobox')
    .last()
    .selectOption(`${new Date().getFullYear() + 1}`)
  await host.getByRole('gridcell').getByText('15', { exact: true }).tap()
  // A rent that is deleted digit by digit stays what it was, not its first digit.
  const rent = host.getByRole('textbox', { name: 'Tiền phòng' })
  const agreed = await rent.inputValue()
  await rent.press('End')
  // One press for each character shown, separators included: nine for "3,500,000", more than its
  // seven digits need.
  for (const _ of agreed) await rent.press('Backspace')
  await rent.blur()
  expect(await rent.inputValue()).toBe(agreed)
  await tap(host, 'Chỉnh sửa')
  await sees(host, 'Lưu thành công')
  await tap(host, host.getByRole('button', { name: 'Hợp đồng đã hết hạn' }).first())
  await sees(host, 'Chấm dứt hợp đồng')
})
