/*
 * These flows start on the phone of a seeker or a renter; in two of them an administrator on a
 * second phone decides about what was sent. The phones share nothing but the back-end, so one side
 * acts, the test waits until that is through, and the other side then loads it. On the way, forms
 * are sent incomplete, the app is reloaded and single requests are cut off, to see what is kept.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, newPhone, openAs, pick, sees, tap } from '../driver.ts'
import { chooseAddress, film } from '../steps.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
const picture = ['public/assets/images/room.png']

/**
 * Gives a second phone, logged in as an administrator and left on the profile tab, where the
 * management screens start. The page is returned so that the test can use both phones by turns.
 */
async function openAdmin() {
  const admin = await newPhone()
  await openAs(admin, app.url, 'admin', app)
  await tap(admin, 'Cá nhân')
  return admin
}

test('an identity check is refused, sent again and approved; only then the wallet opens', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'seeker', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Kích hoạt Ví')
  await tap(page, 'Đồng ý')
  await page.getByPlaceholder('Nhập Họ và tên', { exact: true }).fill('Trần Minh Anh')
  // The form is sent before it is complete, to see one demand after the other: with a name alone
  // it asks for the address, and with address and card number it asks for the portrait.
  await tap(page, 'Cập nhật')
  await sees(page, 'Vui lòng chọn địa chỉ')
  await chooseAddress(page)
  await page.getByPlaceholder('Nhập số CMMD/CCCD').fill('001201004321')
  await tap(page, 'Cập nhật')
  await sees(page, 'Vui lòng chụp ảnh chân dung')
  await takePicture(page)

  // The phone ends the app while the card is looked for.
  await page.waitForTimeout(500)
  await page.reload()
  await tap(page, 'Cá nhân')
  await tap(page, 'Kích hoạt Ví')
  await tap(page, 'Đồng ý')
  // Two pickers are left for the card, so the portrait has outlived the reload. After side 0 one
  // picker remains (1 - 0), after side 1 none (1 - 1).
  for (const side of [0, 1]) {
    // The wait starts before the tap and is awaited after it, or the chooser could open unnoticed.
    const gallery = page.waitForEvent('filechooser')
    await tap(page, page.getByRole('button', { name: 'Chọn ảnh' }).filter({ visible: true }).first())
    await (await gallery).setFiles(picture)
    // The next round taps the first picker it sees. Without this wait that could still be the one
    // just filled.
    await expect.poll(() => page.getByRole('button', { name: 'Chọn ảnh' }).filter({ visible: true }).count()).toBe(1 - side)
  }
  await tap(page, 'Cập nhật')
  await page.getByText('Xác minh tài khoản').waitFor({ state: 'detached' })

  const admin = await openAdmin()
  await tap(admin, 'Quản lý người dùng')
  await tap(admin, 'Quản lý người dùng KYC')
  // The list is searched for the name typed into the form above, not for the name of the account.
  await tap(admin, admin.getByRole('link').filter({ hasText: 'Trần Minh Anh' }))
  await tap(admin, 'Từ chối')
  await admin.getByRole('combobox', { name: 'Lý do' }).selectOption('Ảnh chân dung bị mờ hoặc tối')
  await tap(admin, 'Đồng ý')
  await sees(admin, 'Thành công')

  // What was sent is still there: only what was wrong need be mended.
  await page.reload()
  await tap(page, 'Cá nhân')
  await tap(page, 'Kích hoạt Ví')
  await tap(page, 'Đồng ý')
  expect(await page.getByPlaceholder('Nhập số CMMD/CCCD').inputValue()).toBe('001201004321')
  await tap(page, 'Cập nhật')
  await page.getByText('Xác minh tài khoản').waitFor({ state: 'detached' })

  await tap(admin, 'Đang chờ duyệt')
  await tap(admin, admin.getByRole('link').filter({ hasText: 'Trần Minh Anh' }))
  await tap(admin, 'Phê duyệt')
  // The seeker's phone may reload only after the approval has gone through; the closing of the
  // details is the sign of that.
  await admin.getByText('Thông tin KYC').waitFor({ state: 'detached' })

  await page.reload()
  await tap(page, 'Cá nhân')
  await sees(page, 'Ví Dovrik')
  // `count` does not wait, so the wallet has to be on the screen first.
  expect(await page.getByText('Kích hoạt Ví').count()).toBe(0)
})

/**
 * Takes the portrait with the app's own camera screen. The wait for the upload starts before the
 * shutter is tapped and is awaited last, so the picture has been answered for by the back-end when
 * this returns, and the caller may reload the page. `nth(1)` counts from 0: it waits until there
 * are two pickers, those for the card.
 */
async function takePicture(page: Page) {
  await tap(page, page.getByRole('button', { name: 'Chọn ảnh' }).filter({ visible: true }).first())
  const stored = page.waitForResponse('**/user/images')
  await tap(page, 'Chụp ảnh')
  await page.getByRole('button', { name: 'Chọn ảnh' }).nth(1).waitFor()
  await stored
}

test('a renter looks for someone to share the room; once approved, another one finds the post', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'renter', app)
  await tap(page, 'Cá nhân')
  await tap(page, 'Quản lý bài đăng')
  // `text-is` compares the whole text, so a longer entry containing these words does not match.
  await tap(page, page.locator('b:text-is("Tìm người ở ghép")').filter({ visible: true }).last())
  await tap(page, 'Thêm')
  const title = page.getByPlaceholder('Nhập tiêu đề bài đăng')
  // This title has 53 characters, over the limit of 50; the one filled in later has 35.
  await title.fill('Tìm một bạn nữ ở ghép gần hồ Thủ Lệ, phòng rất thoáng')
  // Sending takes two taps, the button and the confirmation. The complaint about the title comes
  // after the confirmation too, so the same steps serve for refused and accepted attempts.
  const send = async () => {
    await tap(page, 'Thêm bài đăng')
    await tap(page, 'Đồng ý')
  }
  await send()
  await sees(page, 'Tiêu đề bài đăng không được vượt quá 50 ký tự')
  await title.fill('Tìm một bạn nữ ở ghép gần hồ Thủ Lệ')
  await tap(page, 'Chung cư mini')
  await pick(page, 'Thêm Ảnh phòng trọ', picture)
  await page.getByLabel('Xem ảnh').waitFor()
  await chooseAddress(page)
  for (const [hint, text] of [
    ['Nhập số người tìm ghép', '1'],
    ['Nhập diện tích', '28'],
    ['Nhập số tầng', '3'],
    ['Nhập giá phòng', '2100000'],
    ['Nhập tiền đặt cọc', '1000000'],
  ] as const)
    await page.getByPlaceholder(hint).fill(text)

  // Without the video that its form shows, the post is not sent.
  await page.route('**/user/videos', route => route.abort(), { times: 1 })
  await pick(page, 'Video', await film(page))
  await send()
  await sees(page, 'Lỗi mạng vui lòng thử lại sau')
  // The abort was for one request, so the same form now goes through. Nothing is filled in again:
  // the form has to have kept its fields, picture and film.
  await send()
  // The form closes only once the post is accepted; until then its title field would still be
  // there.
  await title.waitFor({ state: 'detached' })
  await sees(page, 'Tìm một bạn nữ ở ghép gần hồ Thủ Lệ')

  const admin = await openAdmin()
  await tap(admin, 'Quản lý bài đăng')
  await tap(admin, 'Quản lý bài đăng tìm người ở ghép')
  await tap(admin, 'Tìm một bạn nữ ở ghép gần hồ Thủ Lệ')
  await tap(admin, admin.getByRole('button', { name: 'Duyệt', exact: true }).filter({ visible: true }))
  await tap(admin, 'Đồng ý')

  const other = await newPhone()
  // A guest who is not logged in looks for the post, which shows that the approval made it public
  // and not just visible to its author.
  await openAs(other, app.url, 'guest')
  await tap(other, 'Tìm ở ghép')
  await sees(other, 'Bộ lọc') // the home below shows the post too
  await tap(other, 'Tìm một bạn nữ ở ghép gần hồ Thủ Lệ')
  await sees(other, '2.100.000 VNĐ/Tháng')
})

test('a room kept in the feed is found in the profile, and dropped there', async () => {
  const page = await newPhone()
  await openAs(page, app.url, 'seeker', app)
  const { data: before } = await ask(page, app, 'GET', 'user/community/favorite_mo_posts?page=1')
  const { data: posts } = await ask(page, app, 'GET', 'user/community/mo_posts?page=1&province=1')
  // Takes a post that is not yet among the favourites, as far as their first page tells. On a kept
  // one the first tap on the heart would remove it instead of adding it.
  const post = posts.find((post: { id: number }) => !before.some((kept: { id: number }) => kept.id === post.id))
  await tap(page, 'Trang chủ')
  await tap(page, 'Tìm theo quận, địa điểm')
  await page.getByPlaceholder('Tìm theo quận, địa điểm').last().fill(post.title)
  await tap(page, post.title)
  const heart = page.getByRole('button', { name: 'Yêu thích', exact: true }).filter({ visible: true })

  // A change that does not get through is taken back.
  await page.route('**/favorite_mo_posts/*', route => route.abort(), { times: 1 })
  await tap(page, heart)
  await expect.poll(() => heart.getAttribute('aria-pressed')).toBe('false')
  await tap(page, heart)
  await sees(page, 'Đã thêm vào bài đăng yêu thích')
  await tap(page, 'Quay lại')
  // This is the tile in the search results, which lie under the post and were drawn before the
  // heart was tapped.
  const found = page.getByRole('button').filter({ hasText: post.title, visible: true })
  await found.getByRole('img', { name: 'Yêu thích' }).first().waitFor() // though its list was loaded before
  await tap(page, 'Quay lại')

  await tap(page, 'Cá nhân')
  await tap(page, 'Bài đăng yêu thích')
  await tap(page, post.title)
  // `heart` is looked up anew and now means the one on the post opened from the favourites. It is
  // pressed there, so this tap removes the post.
  await tap(page, heart)
  await sees(page, 'Đã bỏ bài đăng yêu thích')
  await tap(page, 'Quay lại')
  await page.getByText(post.title, { exact: true }).filter({ visible: true }).waitFor({ state: 'detached' })
})
