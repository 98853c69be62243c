import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { newPhone, openAs, people, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
const open = async (who: keyof typeof people) => {
  const page = await newPhone()
  page.setDefaultTimeout(20_000)
  await openAs(page, app.url, who, app)
  return page
}
const field = (page: Page) => page.getByPlaceholder('Tin nhắn')
const say = async (page: Page, text: string) => {
  await field(page).fill(text)
  await page.getByRole('button', { name: 'Gửi', exact: true }).tap()
}
/** The conversation on screen, the oldest first. A picture and a room stand for themselves, and "!" for what was not sent. */
const messages = (page: Page) =>
  page
    .locator('[role=log] article')
    .filter({ visible: true })
    .evaluateAll(all =>
      all.map(message => {
        const bubble = message.querySelector('[data-kind]')!
        const { kind } = (bubble as HTMLElement).dataset
        const text = kind === 'text' ? bubble.lastElementChild!.lastChild!.textContent : kind
        return message.querySelector('[data-status=error]') ? `${text} !` : text
      }),
    )
/** What the tab says. */
const unread = async (page: Page) => Number((await page.locator('nav').getByText('Tin nhắn').innerText()).match(/\d+/) ?? 0)
const photo = {
  name: 'phong.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAQAAAADCAIAAAA7ljmRAAAAEklEQVR4nGP4z8AARwzEcQCukw/x0F8jngAAAABJRU5ErkJggg==',
    'base64',
  ),
}

test('two people talk about a room, and lose nothing while one of them has no connection', async () => {
  const host = await open('otherHost')
  const guest = await open('seeker')
  const before = await unread(host)
  const rooms = await fetch(`${app.url}sandbox/main/api/user/community/mo_posts?page=1&phone_number=${people.otherHost}`)
  const [room] = (await rooms.json()).data.data
  await until(() => guest.goto(`${app.url}post/${room.id}`).catch(() => null))
  await tap(guest, 'Chat')
  await say(guest, 'Phòng này còn không ạ?')
  await expect.poll(() => unread(host)).toBeGreaterThan(before)

  await tap(host, 'Tin nhắn')
  await tap(host, 'Trần Minh Anh')
  await say(host, 'Còn em')
  await sees(guest, 'Còn em')
  await host.context().setOffline(true)
  await sees(host, 'Không có kết nối mạng')
  await host.keyboard.press('Escape')
  await say(host, 'Em qua xem nhé')
  await sees(host, 'Thử lại')
  await say(guest, 'Chiều nay em qua')
  await tap(guest, 'Đính kèm')
  const chooser = guest.waitForEvent('filechooser')
  await tap(guest, 'Thư viện ảnh')
  await (await chooser).setFiles(photo)
  await say(guest, 'Có chỗ để xe không ạ?')
  await host.context().setOffline(false)
  await sees(host, 'Có chỗ để xe không ạ?')
  const talk = ['custom', 'Phòng này còn không ạ?', 'Còn em', 'Chiều nay em qua', 'image', 'Có chỗ để xe không ạ?']
  expect(await messages(host)).toEqual([...talk, 'Em qua xem nhé !'])

  await tap(host, 'Thử lại')
  await sees(guest, 'Em qua xem nhé')
  await tap(host, 'Đính kèm')
  await tap(host, 'Chọn phòng')
  await host.getByRole('checkbox').first().tap()
  await tap(host, 'SEND')
  for (const page of [host, guest])
    await expect.poll(() => messages(page), { timeout: 5000 }).toEqual([...talk, 'Em qua xem nhé', 'custom'])
  await tap(host, 'Quay lại')
  await expect.poll(() => unread(host), { timeout: 5000 }).toBe(before)
}, 120_000)

test('an administrator reads along with both sides, and can write nothing', async () => {
  const admin = await open('admin')
  const guest = await open('seeker')
  await tap(admin, 'Cá nhân')
  await tap(admin, 'Quản lý tin nhắn')
  await tap(admin, 'Tìm kiếm')
  await admin.keyboard.type('Trần Minh Anh')
  await tap(admin, 'Trần Minh Anh')
  await tap(admin, 'Nguyễn Thị Lan')
  await admin.locator('[role=log] article').first().waitFor()
  const before = await messages(admin)
  await tap(guest, 'Tin nhắn')
  await tap(guest, 'Nguyễn Thị Lan')
  await say(guest, 'Em tới rồi ạ')
  await sees(admin, 'Em tới rồi ạ')
  await say(admin, 'Xin chào')
  await sees(admin, 'Bạn không có quyền nhắn tin tại đây')
  expect(await messages(admin)).toEqual([...before, 'Em tới rồi ạ'])
  await expect.poll(() => messages(guest)).toEqual([...before, 'Em tới rồi ạ'])
}, 120_000)
