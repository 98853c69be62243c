import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, newPhone, openAs, type people, pick, sees, tap } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

const logInAs = async (who: keyof typeof people) => {
  const page = await newPhone()
  await openAs(page, app.url, who, app)
  await tap(page, 'Cá nhân')
  return page
}
const back = async (page: Page, steps: number) => {
  for (let step = 0; step < steps; step++) await tap(page, 'Quay lại')
}
const dong = (money: number) => `${money.toLocaleString('de')} đ`
const picture = ['public/assets/images/tower.png']

test('a new area and a new help post are there for everybody at the next start', async () => {
  const admin = await logInAs('admin')
  await tap(admin, 'Cài đặt giao diện')
  await tap(admin, 'Quản lý khám phá')
  await tap(admin, 'Thêm')
  await tap(admin, 'chọn địa điểm')
  await tap(admin, 'Hải Phòng')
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

  const moderator = await logInAs('moderator')
  await moderator.getByText('Quản lý người dùng').tap({ force: true })
  await sees(moderator, 'Bạn không có quyền truy cập chức năng này')
  await tap(moderator, 'Quản lý hoá đơn')
  await sees(moderator, 'Tổng thanh toán :')

  await back(admin, 3)
  await tap(admin, 'Quản lý phần quyền admin')
  await tap(admin, admin.getByRole('button', { name: 'Xoá', exact: true }).first())
  await sees(admin, 'Bạn có chắc muốn xoá phân quyền Kế toán')
  await tap(admin, 'Đồng ý')
  await sees(admin, 'Phân quyền đang được sử dụng')
})

test('a commission reaches its collaborators and is paid out, once each, though every reply is lost', async () => {
  const admin = await logInAs('admin')
  const first = async (list: string) => (await ask(admin, app, 'GET', `admin/${list}`)).data[0]
  const owed = await first('commission_collaborator?status=3')
  const share = await first('commission_collaborator?status_commission_collaborator=0')
  const payout = await first('request_withdrawals?status=0')
  const purse = (await ask(admin, app, 'GET', `admin/users/${payout.user.id}`)).balance_account
  expect(share.user.id).toBe(payout.user.id)
  await admin.route('**/api/admin/**', async route => {
    if (route.request().method() !== 'PUT') return route.fallback()
    await route.fetch()
    await route.abort()
  })
  const decide = async (money: number, step: string) => {
    await tap(admin, dong(money))
    await tap(admin, step)
    await sees(admin, 'Thành công')
  }

  await tap(admin, 'Cộng tác viên')
  await tap(admin, 'Quản lý nhận hoa hồng từ chủ nhà')
  await tap(admin, 'Chờ xác nhận')
  await decide(owed.money_commission_admin, 'Xác nhận đã thanh toán')
  await admin.getByRole('button', { name: 'Xác nhận đã thanh toán' }).waitFor({ state: 'detached' })
  await back(admin, 2)

  await tap(admin, 'Quản lý trả tiền hoa hồng cho CTV')
  await decide(2 * share.money_commission_user, 'Xác nhận duyệt trả hoa hồng')
  await back(admin, 1)
  await tap(admin, 'Quản lý rút tiền cộng tác viên')
  await decide(payout.amount_money, 'Xác nhận đã thanh toán')
  await sees(admin, 'Không có yêu cầu nào')
  await back(admin, 1)

  await tap(admin, 'Quản lý cộng tác viên')
  await tap(admin, payout.user.name)
  await sees(admin, `Tổng tiền : ${dong(purse + share.money_commission_user - payout.amount_money)}`)
})
