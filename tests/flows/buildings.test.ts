/*
 * Takes a host from an empty building form to a building with rooms, then gives one room to a
 * manager and looks at it from the manager's phone. The first test lets things go wrong in turn, a
 * missing field, a reload, a broken line, a lost reply, and checks that the form keeps its content
 * and the building is stored once. The second picks a building by its place in the list, so it
 * relies on the last one there having at least two rooms.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, loseReply, newOldPhone, newPhone, openAs, people, pick, sees, tap } from '../driver.ts'
import { chooseAddress, openNews } from '../steps.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

/**
 * Returns once the picture is in the form, so that whatever is sent next includes it.
 */
async function addPhoto(page: Page) {
  await pick(page, 'Thêm Ảnh phòng trọ', ['public/assets/tim-phong.png'])
  await sees(page, 'Xem ảnh')
}

test('a host adds a building with three rooms; what is missing is told, and nothing typed is lost', async () => {
  const page = await newOldPhone()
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
  // Earlier the missing photo was told first; that the address comes up now shows that the photo,
  // too, outlived the reload.
  await sees(page, 'Chưa nhập địa chỉ')
  await chooseAddress(page)
  await page.getByPlaceholder('Nhập sô chỗ để xe').fill('12')

  // Whoever is impatient finds the form still there when it fails.
  await page.route('**/user/manage/towers', async route => {
    // Reading the list uses the same path and must go through.
    if (route.request().method() !== 'POST') return route.continue()
    await tap(page, 'Quay lại')
    await route.abort()
  })
  await add()
  await sees(page, 'Lỗi mạng vui lòng thử lại sau')
  // Taken off first, since `loseReply` passes later requests on to older handlers, and this one
  // would abort a further POST.
  await page.unroute('**/user/manage/towers')
  // It arrives, but nobody hears of it: it must not be there twice.
  await loseReply(page, '**/user/manage/towers', 'POST')
  await add()
  await tap(page, 'Vẫn gửi')
  await sees(page, 'Lỗi mạng vui lòng thử lại sau')
  await add()
  await tap(page, 'Xem lại')
  await sees(page, 'Nhà Bình Minh')

  // The newest come first: a building stored twice would take the second place as well.
  const [tower, other] = (await ask(page, app, 'GET', 'user/manage/towers?page=1')).data
  expect(other.tower_name).not.toBe('Nhà Bình Minh')
  expect(tower).toMatchObject({ tower_name: 'Nhà Bình Minh', type: 4, quantity_vehicle_parked: 12, phone_number: people.host })
  expect(tower.tower_service).toHaveLength(5)

  await tap(page, 'Nhà Bình Minh')
  await sees(page, 'Thêm phòng ngay!')
  for (const room of ['P101', 'P102', 'P201']) {
    await tap(page, 'Thêm')
    // The floor is the first digit of the name: P201 lies on floor 2.
    const facts = { 'số/tên phòng': room, tầng: room[1]!, 'diện tích': '25', 'số Người/Phòng': '3' }
    for (const [name, value] of Object.entries({ ...facts, 'giá phòng': '3500000', 'tiền đặt cọc': '3500000' }))
      await page.getByPlaceholder(`Nhập ${name}`, { exact: true }).fill(value)
    await addPhoto(page)
    await tap(page, 'Thêm phòng trọ')
    await tap(page, 'Hủy')
    await sees(page, `Phòng: ${room}`)
  }
  const { motel } = await ask(page, app, 'GET', `user/manage/towers/${tower.id}`)
  for (const { wards, sex } of motel) expect([wards, sex]).toEqual([tower.wards, 0])
  // The loop above would pass on an empty list; this makes it count.
  expect(motel).toHaveLength(3)
}, 120_000)

test('a manager sees only the rooms that were given to him', async () => {
  const [host, manager] = [await newPhone(), await newPhone()]
  await openAs(host, app.url, 'host', app)
  await openAs(manager, app.url, 'renter', app)
  const tower = (await ask(host, app, 'GET', 'user/manage/towers?page=1')).data.at(-1)
  // First and last room, so that they differ as long as there are two.
  const [other, given] = [tower.motel.at(0), tower.motel.at(-1)]

  await tap(host, 'Cá nhân')
  await tap(host, 'Phân quyền quản lý')
  await sees(host, 'Số phòng đang quản lý')
  await tap(host, 'Thêm')
  await host.getByPlaceholder('Nhập họ và tên').fill('Lê Hoàng Nam')
  await host.getByPlaceholder('Nhập số điện thoại').fill(people.renter)
  await tap(host, 'Thêm quản lý')
  await sees(host, 'Chưa chọn toà nhà nào')
  await tap(host, 'Lựa chọn toà nhà quản lý')
  await tap(host, tower.tower_name)
  await tap(host, given.motel_name)
  await tap(host, 'Xác nhận')
  await sees(host, given.motel_name)
  await tap(host, 'Thêm quản lý')
  await sees(host, 'Lê Hoàng Nam')

  await openNews(manager, 'Bạn được phân quyền quản lý toà nhà')
  // A banner and the notification bear the building's name, too.
  await tap(manager, manager.getByRole('link').filter({ hasText: tower.tower_name, visible: true }))
  await sees(manager, `Phòng: ${given.motel_name}`)
  // Counting doesn't wait, so the given room must be on the screen first.
  expect(await manager.getByText(`Phòng: ${other.motel_name}`).count()).toBe(0)
  expect(await manager.getByRole('button', { name: 'Thêm', exact: true }).filter({ visible: true }).count()).toBe(0)
}, 120_000)
