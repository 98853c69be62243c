/*
 * Tests that a lost reply or a colleague's change never makes the app send something twice or
 * overwrite what it has not seen. A form or record is opened in the app, then the back-end is
 * changed behind it by a direct API call, or the reply to a request is dropped. After that the
 * user taps on as if nothing had happened. The outcome is read from the back-end or from the
 * requests that were sent, and not just from the messages on the page.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, loseReply, openAccount, type people, sees, tap } from '../driver.ts'
import { beginReport } from '../steps.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

const logInAs = (who: keyof typeof people) => openAccount(app, who)
/**
 * Asks with the login of the given page, but past its user interface.
 */
const rows = async (page: Page, path: string, api?: 'second') => (await ask(page, app, 'GET', path, undefined, api)).data

test('who has heard nothing of a report is asked before it goes again, and finds it wherever it stands by now', async () => {
  const [renter, host] = [await logInAs('renter'), await logInAs('host')]
  const reports = async () => (await rows(renter, 'user/community/report_problem?page=1')).length
  const before = await reports()
  await beginReport(renter, 'Mất nước')
  await renter.getByPlaceholder('Nhập mô tả').fill('Cả tầng 2 không có nước.')

  // Nothing gets through: that is known, and leaves no question.
  await renter.waitForTimeout(3000)
  await renter.route('**/api/**', route => route.abort())
  await tap(renter, 'Báo cáo sự cố')
  await sees(renter, 'Lỗi mạng vui lòng thử lại sau')
  // The next attempt has to reach the back-end and lose just its reply, so the full block goes
  // first.
  await renter.unroute('**/api/**')
  await loseReply(renter, '**/user/community/report_problem', 'POST')
  await tap(renter, 'Báo cáo sự cố')
  // The report has arrived although the renter was not told; from here on the number must not
  // grow.
  await expect.poll(reports).toBe(before + 1)
  const [problem] = await rows(host, 'user/manage/report_problem?page=1&status=0')
  // Moves the report out of the state in which it was made, so that the app has to find it
  // elsewhere.
  await ask(host, app, 'PUT', `user/manage/report_problem/${problem.id}`, { status: 2 })

  // The same button now leads to a question instead of a second report. The renter looks at what
  // is there, returns and says that it has arrived, which closes the form.
  await tap(renter, 'Báo cáo sự cố')
  await tap(renter, 'Xem lại')
  await renter.getByRole('link', { name: 'Mất nước' }).waitFor()
  await tap(renter, 'Quay lại')
  await tap(renter, 'Có rồi')
  await renter.getByPlaceholder('Nhập mô tả').waitFor({ state: 'detached' })
  expect(await reports()).toBe(before + 1)
})

test('a bill that has arrived unheard before the app was ended is found there, and its form is over', async () => {
  const host = await logInAs('host')
  const form = host.getByLabel('Hóa đơn tiền nhà tháng')
  const begin = async () => {
    await tap(host, 'Tạo hoá đơn')
    await form.waitFor()
  }
  await begin()
  await tap(host, form)
  // The exact name matters: 'Tháng 1' is also the beginning of 'Tháng 10', 'Tháng 11' and 'Tháng
  // 12'.
  await tap(host, host.getByRole('dialog').getByRole('button', { name: 'Tháng 1', exact: true }))
  await tap(host, 'OK')
  await tap(host, 'Chọn hợp đồng')
  await tap(host, host.getByRole('button', { name: 'Chọn', exact: true }).first())
  await tap(host, 'Xác nhận')
  await host.getByLabel('Chỉ số mới').first().fill('9999')
  await host.getByLabel('Chỉ số mới').last().fill('999')
  const bills = async () => (await rows(host, 'user/manage/bills?page=1&status=0')).length
  const before = await bills()
  await loseReply(host, '**/user/manage/bills', 'POST')
  await tap(host, 'Tạo hoá đơn')
  // The reload must wait until the bill is stored, or it could cut off the request itself.
  await expect.poll(bills).toBe(before + 1)
  await host.reload()
  await tap(host, 'Cá nhân')
  await begin()
  // The typed reading is back after the reload, so the next tap sends the same bill again.
  await sees(host, '9999')
  await tap(host, 'Tạo hoá đơn')
  await tap(host, 'Xem lại')
  await tap(host, 'Quay lại')
  await tap(host, 'Có rồi')
  await form.waitFor({ state: 'detached' })
  expect(await bills()).toBe(before + 1)
})

/** Where a record is found, and what is tapped on its page. */
const places = {
  post: ['Quản lý bài đăng', 'Quản lý bài đăng tìm phòng', 'Duyệt', 'Đồng ý'],
  bill: ['Quản lý hoá đơn', 'Chờ xác nhận', 'Xác nhận đã thanh toán'],
  order: ['Quản lý đơn hàng dịch vụ', 'Xác nhận đơn hàng'],
  payout: ['Cộng tác viên', 'Quản lý rút tiền cộng tác viên', 'Xoá', 'Đồng ý'],
}
// Each row gives what happened, who looks on, the kind of record, the list it is taken from, the
// colleague's change, and whether the decision may still go out. In a path, {id} is the open
// record and {other} a second one by the same writer.
test.each<
  [
    string,
    keyof typeof people,
    keyof typeof places,
    list: string,
    change: [verb: string, path: string, body?: object],
    isSent: boolean,
  ]
>([
  [
    'a colleague has shown another post of the same writer',
    'admin',
    'post',
    'admin/mo_post_find_motels?page=1&status=0',
    ['PUT', 'admin/mo_post_find_motels/{other}/update_status', { status: 2 }],
    true,
  ],
  [
    'a colleague has refused the post',
    'admin',
    'post',
    'admin/mo_post_find_motels?page=1&status=0',
    ['PUT', 'admin/mo_post_find_motels/{id}/update_status', { status: 1 }],
    false,
  ],
  [
    'someone has only called about the post',
    'admin',
    'post',
    'admin/mo_post_find_motels?page=1&status=0',
    ['POST', 'user/community/call_post_find_motel/{id}'],
    true,
  ],
  [
    'a colleague has confirmed the bill',
    'host',
    'bill',
    'user/manage/bills?page=1&status=1',
    ['PUT', 'user/manage/bill_status/{id}', { status: 2 }],
    false,
  ],
  [
    'a colleague has cancelled the order',
    'admin',
    'order',
    'admin/order_service_sell?page=1&order_status=0',
    ['PUT', 'admin/order_service_sell/{id}', { order_status: 1 }],
    false,
  ],
  [
    'a colleague has paid out what is to be deleted',
    'admin',
    'payout',
    'admin/request_withdrawals?page=1&status=0',
    ['PUT', 'admin/request_withdrawals/{id}', { status: 2 }],
    false,
  ],
])('%s while it lay open', async (_, who, kind, list, [verb, path, body], isSent) => {
  const page = await logInAs(who)
  const [record] = await rows(page, list)
  // Looked up just for the row that needs it, by turning status=0 of the list into status=1.
  const hidden = path.includes('{other}') ? await rows(page, list.replace('status=0', 'status=1')) : []
  const other = hidden.find(({ user }: typeof record) => user.id === record.user.id)
  // A copy, because the splice below shortens it and three rows share the steps of a post.
  const steps = [...places[kind]]
  // Splits off what is tapped on the record's page. For a post these are 'Duyệt' and 'Đồng ý', for
  // a bill just 'Xác nhận đã thanh toán'; what remains leads to the list.
  const decision = steps.splice(steps.at(-1) === 'Đồng ý' ? -2 : -1)
  for (const step of steps) await tap(page, step)
  await tap(page, page.getByRole('link').filter({ visible: true }).first())
  // The record must be on the screen before the colleague changes it, or the page would show the
  // new state from the start.
  await page.getByRole('button', { name: decision[0], exact: true }).waitFor()
  await ask(page, app, verb, path.replace('{id}', record.id).replace('{other}', other?.id), body)
  let sent = 0
  // Listens after the colleague's change, so that this is not counted. Reading is left out; what
  // counts is a request that could change something.
  page.on('request', request => request.method() !== 'GET' && sent++)
  for (const step of decision) await tap(page, page.getByRole('button', { name: step, exact: true }))
  if (isSent) await expect.poll(() => sent).toBe(1)
  else await sees(page, 'Đã có thay đổi, mời bạn xem lại')
  // Polling above ends at the first request; this also catches a second one, or one sent in spite
  // of the warning.
  expect(sent).toBe(isSent ? 1 : 0)
})

test('what the manager has changed in a room while its form lay open stays so, whatever the host saves', async () => {
  const host = await logInAs('host')
  for (const step of ['Quản lý phòng trọ', 'PHÒNG ĐƠN']) await tap(host, step)
  await tap(host, host.getByRole('link').filter({ visible: true }).first())
  const name = await host.getByLabel('Số/Tên phòng').inputValue()
  // The form shows the name and not the id, so the room is found by its name.
  const room = (await rows(host, 'user/manage/motels?page=1&is_have_tower=false')).find(
    (room: { motel_name: string }) => room.motel_name === name,
  )
  await ask(host, app, 'PUT', `user/manage/motels/${room.id}`, { capacity: 7, area: 33 })
  await host.getByLabel('Diện tích').fill('44')
  await tap(host, 'Chỉnh sửa')
  await sees(host, 'Lưu thành công')
  // The capacity of 7 stays, as the host did not touch it. The area is 44 and not 33, because the
  // host typed it: a field that was changed in the form wins, and the others keep their newer
  // values.
  expect(await ask(host, app, 'GET', `user/manage/motels/${room.id}`)).toMatchObject({ capacity: 7, area: 44 })

  // It is deleted though the reply was lost: what was typed in it holds nobody up.
  await tap(host, host.getByRole('link').filter({ visible: true }).first())
  await host.getByLabel('Diện tích').fill('55')
  // The back-end carries out the deletion and the host does not hear of it, so the app can merely
  // say that it may be done.
  await loseReply(host, '**/user/manage/motels/*', 'DELETE')
  await tap(host, host.getByLabel('Xoá', { exact: true }).filter({ visible: true }))
  await tap(host, 'Đồng ý')
  await sees(host, 'Có thể đã xong rồi, mời bạn xem lại')
  await host.getByLabel('Diện tích').waitFor({ state: 'detached' })
})

test('what a colleague has changed in an area while its form lay open stays so', async () => {
  const admin = await logInAs('admin')
  for (const step of ['Cài đặt giao diện', 'Quản lý khám phá']) await tap(admin, step)
  await tap(admin, admin.getByRole('button', { name: 'Cập nhật' }).first())
  await admin.getByPlaceholder('Nhập content').fill('Phố cổ')
  const areas = () => ask(admin, app, 'GET', 'admin/admin_discovers')
  const [{ id }] = await areas()
  const image = `${app.url}assets/intro.jpg`
  // The image changes while the form still holds the old one; the form itself has a new text
  // alone.
  await ask(admin, app, 'PUT', `admin/admin_discovers/${id}`, { image })
  await tap(admin, 'Cập nhật khám phá')
  await sees(admin, 'Thành công')
  // Both must be there: the text from the form and the image from the colleague.
  expect((await areas())[0]).toMatchObject({ content: 'Phố cổ', image })
})
