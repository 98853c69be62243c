/*
 * Plays the administrator's work through the real screens of one running app, and checks the
 * effect where it counts: on a renter's new phone, on a moderator's, or in what the back-end
 * answers. Each test begins with a fresh login that ends at the account page, and `back` returns
 * there between two tasks. `ask` goes past the screens and needs the token of a phone that is
 * logged in already.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, newPhone, openAccount, openAs, type people, pick, sees, tap } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

const logInAs = (who: keyof typeof people) => openAccount(app, who)
/**
 * Where the button stays in the same spot, `tap` pauses before it hits it again, so that each step
 * counts.
 */
const back = async (page: Page, steps: number) => {
  for (let step = 0; step < steps; step++) await tap(page, 'Quay lại')
}
const picture = ['public/assets/images/tower.png']

test('a new area and a new help post are there for everybody at the next start', async () => {
  const admin = await logInAs('admin')
  await tap(admin, 'Cài đặt giao diện')
  await tap(admin, 'Quản lý khám phá')
  await tap(admin, 'Thêm')
  await tap(admin, 'chọn địa điểm')
  await tap(admin, 'Hải Phòng')
  // Sent without a picture on purpose: the refusal must leave the chosen place in the form, for
  // only the picture is added before the second try.
  await tap(admin, 'Thêm khám phá')
  await sees(admin, 'Chưa chọn ảnh')
  await pick(admin, 'Chọn ảnh', picture)
  await tap(admin, 'Thêm khám phá')
  await sees(admin, 'Hải Phòng')
  await back(admin, 2)

  await tap(admin, 'Cài đặt Trung tâm Trợ giúp/Hỗ trợ')
  await tap(admin, 'Quản lý bài đăng hỗ trợ')
  await tap(admin, 'Thêm')
  await admin.getByPlaceholder('Nhập tiêu đề bài đăng hỗ trợ').fill('Đổi số điện thoại')
  await admin.getByPlaceholder('Nhập nội dung').fill('Vào "Cá nhân", chọn tên của bạn.')
  await tap(admin, 'Danh mục bài đăng hỗ trợ')
  await tap(admin, 'Dành cho người thuê')
  await tap(admin, 'Xác nhận')
  await pick(admin, 'Chọn ảnh', picture)
  await tap(admin, 'Thêm bài dăng hỗ trợ')
  await sees(admin, 'Đổi số điện thoại')

  const renter = await newPhone()
  await renter.goto(app.url)
  await renter.getByRole('dialog').getByText('Hải Phòng').waitFor()
  // Nothing was chosen on the first visit, so the area dialog that `openAs` waits for comes up
  // again.
  await openAs(renter, app.url, 'renter', app)
  await tap(renter, 'Cá nhân')
  await tap(renter, 'Trợ giúp')
  await tap(renter, 'Đổi số điện thoại')
  await sees(renter, 'Vào "Cá nhân", chọn tên của bạn.')
})

test('a role is made, given to an administrator, and felt; nobody deletes it under them', async () => {
  const admin = await logInAs('admin')
  await tap(admin, 'Quản lý phần quyền admin')
  await tap(admin, 'Thêm')
  await tap(admin, 'Thêm phân quyền')
  await sees(admin, 'Chưa nhập tên phân quyền')
  await admin.getByPlaceholder('Nhập tên phân quyền').fill('Kế toán')
  await admin.getByPlaceholder('Nhập mô tả phân quyền').fill('Chỉ xem hoá đơn')
  await tap(admin, 'Quản lý hoá đơn')
  await tap(admin, 'Thêm phân quyền')
  await sees(admin, 'Phân quyền: Kế toán')
  await back(admin, 1)

  await tap(admin, 'Quản lý người dùng')
  await tap(admin, 'Quản lý admin')
  await tap(admin, 'Đỗ Thuỳ Trang')
  await tap(admin, admin.getByRole('button', { name: /Kiểm duyệt nội dung|Kế toán/ })) // a second try finds the first one's role
  await tap(admin, 'Kế toán')
  await tap(admin, 'Xác nhận')
  await tap(admin, 'Cập nhật phân quyền')
  await sees(admin, 'Thành công')

  // Logs in after the new role is saved, so this session starts with the right to bills alone.
  const moderator = await logInAs('moderator')
  await moderator.getByText('Quản lý người dùng').tap({ force: true })
  await sees(moderator, 'Bạn không có quyền truy cập chức năng này')
  await tap(moderator, 'Quản lý hoá đơn')
  await sees(moderator, 'Tổng thanh toán :')

  // Undoes the three taps that led from the account page to this administrator.
  await back(admin, 3)
  await tap(admin, 'Quản lý phần quyền admin')
  // Takes the topmost role to be the new one; the question that follows names it, so another order
  // would fail there and delete nothing.
  await tap(admin, admin.getByRole('button', { name: 'Xoá', exact: true }).first())
  await sees(admin, 'Bạn có chắc muốn xoá phân quyền Kế toán')
  await tap(admin, 'Đồng ý')
  await sees(admin, 'Phân quyền đang được sử dụng')
})

test('a picture that is taken away again is gone', async () => {
  const admin = await logInAs('admin')
  await ask(admin, app, 'POST', 'admin/config_admins', { intro_app: '/assets/images/room.png' })
  await tap(admin, 'Cài đặt giao diện')
  await tap(admin, 'Quản lý intro')
  await pick(admin, 'Đổi ảnh', picture)
  await tap(admin, 'Xoá ảnh')
  await sees(admin, 'Chọn ảnh')
  await tap(admin, 'Cập nhật')
  await sees(admin, 'Thành công')
  // Asked of the back-end, since the screen could show an empty place while the old picture is
  // still stored.
  expect((await ask(admin, app, 'GET', 'user/config_admins')).intro_app).toBeNull()
})

test('days are chosen anew where a whole range is marked already, and count no more once they are taken away', async () => {
  const admin = await logInAs('admin')
  await tap(admin, 'Quản lý sự cố')
  const choose = async (opener: string, ...days: number[]) => {
    await tap(admin, opener)
    if (opener === 'Chọn khoảng thời gian') await tap(admin, 'Đến tháng trước') // its days have all passed
    // The words around the number keep day 5 from matching 15 or 25 as well.
    for (const day of days) await tap(admin, admin.getByRole('button', { name: `ngày ${day} tháng` }))
    await tap(admin, 'OK')
  }
  await choose('Chọn khoảng thời gian', 5, 20)
  await admin.getByText(/Từ: 05.* đến 20/).waitFor()
  await choose('Từ:', 12, 16)
  await admin.getByText(/Từ: 12.* đến 16/).waitFor()
  // One tap is a whole range: 14 alone gives 14 to 14, and nothing of 12 to 16 is left.
  await choose('Từ:', 14)
  await admin.getByText(/Từ: 14.* đến 14/).waitFor()
  await tap(admin, 'Xem mọi ngày')
  await sees(admin, 'Chọn khoảng thời gian')
})
