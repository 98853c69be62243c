import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, newPhone, openAs, people, sees, tap } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

async function addPhoto(page: Page) {
  const gallery = page.waitForEvent('filechooser')
  await tap(page, 'Thêm Ảnh phòng trọ')
  await (await gallery).setFiles('public/assets/tim-phong.png')
  await sees(page, 'Xem ảnh')
}

test('a host adds a building with three rooms; what is missing is told, and nothing typed is lost', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'host', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Tạo toà nhà')
  const add = () => tap(page, 'Thêm toà nhà')
  await page.getByPlaceholder('Nhập tên toà nhà').fill('Nhà Bình Minh')
  await add()
  await sees(page, 'Chọn tối thiểu 1 ảnh')
  await addPhoto(page)
  await tap(page, 'Chung cư mini')

  // The phone ends the app a moment later; the form is as it was.
  await page.waitForTimeout(500)
  await page.reload()
  await tap(page, 'Cá nhân')
  await tap(page, 'Tạo toà nhà')
  expect(await page.getByPlaceholder('Nhập tên toà nhà').inputValue()).toBe('Nhà Bình Minh')
  await add()
  await sees(page, 'Chưa nhập địa chỉ')
  for (const step of ['Chọn địa chỉ', 'Hà Nội', 'Huyện Đông Anh', 'Xã Cổ Loa']) await tap(page, step)
  await page.getByRole('textbox', { name: 'Địa chỉ chi tiết' }).fill('Số 5')
  await tap(page, 'Lưu')
  await sees(page, 'Số 5 - Xã Cổ Loa - Huyện Đông Anh - Hà Nội')
  await page.getByPlaceholder('Nhập số chỗ để xe').fill('12')

  await page.route('**/user/manage/towers', route => (route.request().method() === 'POST' ? route.abort() : route.continue()))
  await add()
  await sees(page, 'Lỗi mạng vui lòng thử lại sau')
  await page.unroute('**/user/manage/towers')
  await add()
  await sees(page, 'Thành công')
  await sees(page, 'Nhà Bình Minh')

  const [tower] = (await ask(page, app, 'GET', 'user/manage/towers?page=1')).data
  expect(tower).toMatchObject({ tower_name: 'Nhà Bình Minh', type: 4, quantity_vehicle_parked: 12, phone_number: people.host })
  expect(tower.tower_service).toHaveLength(5)
})
