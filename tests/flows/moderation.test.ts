/*
 * Tests how posts and reports pass between host, renter, administrator and guest, each on a phone
 * of their own against the same back-end. Records are picked or made through direct API calls, and
 * the decisions are then taken by tapping through the app. What one person decides is checked on
 * another's page or by another API call. The helpers look for visible elements, because pages that
 * lie underneath stay in the document.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, newPhone, openAccount, openAs, type people, sees, tap } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()

const logInAs = (who: keyof typeof people) => openAccount(app, who)
/**
 * Pages below may hold a button of the same name; the last visible one belongs to the page on top.
 * The exact name keeps a short label from matching a longer one that contains it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()
/**
 * Taps the step, then the answer in the question that follows, which is 'OK' in one place below.
 */
const confirm = async (page: Page, step: string, yes = 'Đồng ý') => {
  await tap(page, button(page, step))
  await tap(page, button(page, yes))
}
/** The posts of hosts, in one state. */
const openPosts = async (page: Page, state: string) => {
  await tap(page, 'Quản lý bài đăng')
  await page.getByText('Quản lý bài đăng tìm phòng').waitFor()
  await tap(page, page.getByRole('main').filter({ visible: true }).getByRole('button').first())
  await tap(page, state)
}
/**
 * Also fulfilled when the text is merely hidden, because the filter then finds nothing more.
 */
const isGone = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first().waitFor({ state: 'detached' })

test("a host's post is refused, changed, approved, and found by a guest", async () => {
  const [admin, host] = [await logInAs('admin'), await logInAs('host')]
  // The first waiting post gives the title and id that the rest of the test follows.
  const [post] = (await ask(host, app, 'GET', 'user/manage/mo_posts?page=1&status=0')).data

  await openPosts(admin, 'Đang chờ duyệt')
  // A picture that is lost while the post is asked for anew is no change of the post.
  let lose = () => {}
  // Hands the resolver out of the promise: requests for pictures hang until it is called, and are
  // then aborted.
  const lost = new Promise<void>(lost => (lose = lost))
  await admin.route('**/files/**', route => lost.then(() => route.abort()))
  await tap(admin, post.title)
  await button(admin, 'Huỷ').waitFor()
  // Set up after the button has appeared, so that it catches the renewed request and not the first
  // load. The pictures fail at once and the post follows 500 ms later, so the page has lost them
  // before it compares.
  await admin.route(`**/mo_posts/${post.id}`, route => {
    lose()
    return admin.waitForTimeout(500).then(() => route.fallback())
  })
  await confirm(admin, 'Huỷ')
  await isGone(admin, post.title)

  await tap(host, 'Quản lý bài đăng')
  await tap(host, 'Đã bị ẩn')
  await tap(host, host.getByRole('link').filter({ hasText: post.title, visible: true })) // a banner bears the title, too
  await tap(host, button(host, 'Chỉnh sửa'))
  await host.getByPlaceholder('Nhập tiêu đề').fill('Phòng mới sơn, có ban công')
  // The question after the button is answered with the default 'Đồng ý'.
  await confirm(host, 'Chỉnh sửa bài đăng')
  await sees(host, 'Phòng mới sơn, có ban công')
  await tap(host, button(host, 'Chỉnh sửa'))
  await confirm(host, 'Hiển thị bài đăng')

  await tap(admin, 'Đang chờ duyệt')
  await tap(admin, 'Phòng mới sơn, có ban công')
  await confirm(admin, 'Duyệt')
  await isGone(admin, 'Phòng mới sơn, có ban công')

  // A phone without a login: the approved post must be open to everybody.
  const guest = await newPhone()
  await openAs(guest, app.url, 'guest')
  await tap(guest, 'Tìm theo quận, địa điểm')
  await guest.getByPlaceholder('Tìm theo quận, địa điểm').filter({ visible: true }).fill('mới sơn')
  await tap(guest, 'Phòng mới sơn, có ban công')
  await sees(guest, 'Chi tiết phòng')
}, 240_000)

test('a renter reports a post; its state follows the decision, and the report is marked as handled', async () => {
  const [renter, moderator] = [await logInAs('renter'), await logInAs('admin')]
  const post = (await ask(renter, app, 'GET', 'user/community/mo_posts?page=2')).data[0]
  const report = { mo_post_id: post.id, reason: 'Ảnh không thật', description: 'Ảnh chụp ở nơi khác' }
  await ask(renter, app, 'POST', 'user/community/report_post_violations', report)

  await tap(moderator, 'Báo cáo thống kê')
  await tap(moderator, 'Báo cáo vi phạm')
  // A locator is looked up anew at each use, so the same one finds the card among the open reports
  // and later under the tab of the handled ones.
  const card = moderator.getByRole('article').filter({ hasText: 'Ảnh chụp ở nơi khác', visible: true })
  await tap(moderator, card.getByText(post.title))
  await sees(moderator, 'Chi tiết phòng')
  await tap(moderator, button(moderator, 'Quay lại'))
  await tap(moderator, card.getByRole('button', { name: 'Đã xử lý' }))
  await card.waitFor({ state: 'detached' })
  await tap(moderator, moderator.getByRole('tab', { name: 'Đã xử lý' }))
  await card.getByRole('button', { name: 'Xoá' }).waitFor()
  // Two pages were opened on the way to the reports, and both have to be left before the posts can
  // be reached.
  await tap(moderator, button(moderator, 'Quay lại'))
  await tap(moderator, button(moderator, 'Quay lại'))

  await openPosts(moderator, 'Đang hoạt động')
  await moderator.getByPlaceholder('Tìm kiếm').filter({ visible: true }).fill(post.title)
  await tap(moderator, moderator.getByRole('link').filter({ hasText: post.title, visible: true }).first())
  await confirm(moderator, 'Ẩn bài đăng', 'OK')
  await sees(moderator, 'Thành công')
  // Hiding must hold in the back-end as well: the renter, who could fetch this post before, is now
  // told that it does not exist.
  await expect(ask(renter, app, 'GET', `user/community/mo_posts/${post.id}`)).rejects.toThrow('không tồn tại')
}, 240_000)

test("renters' posts are searched; a list that was narrowed to one account shows all again", async () => {
  const page = await logInAs('admin')
  await tap(page, 'Quản lý bài đăng')
  await tap(page, 'Quản lý bài đăng tìm phòng')
  await tap(page, 'Đang hoạt động')
  const posts = (await ask(page, app, 'GET', 'admin/mo_post_find_motels?page=1&status=2')).data
  // Takes the last post whose title differs from the first. With the titles A, B, A that is B.
  // Were the titles equal, the first could not vanish from the search while the second stays.
  const [other, post] = [posts[0], posts.findLast(({ title }: { title: string }) => title !== posts[0].title)]
  await sees(page, other.title)
  // Capitals, to show that the search does not mind the case.
  await page.getByPlaceholder('Tìm kiếm bài đăng').fill(post.title.toUpperCase())
  await isGone(page, other.title)
  await sees(page, post.title)
  await tap(page, button(page, 'Quay lại'))
  await tap(page, button(page, 'Quay lại'))

  await tap(page, 'Quản lý hoá đơn')
  await tap(page, 'Lọc theo tài khoản')
  await tap(page, 'Phạm Văn Tuấn')
  // The heading bears the name of the chosen account while the list is narrowed, and the general
  // title again afterwards.
  await page.getByRole('heading', { name: 'Phạm Văn Tuấn' }).waitFor()
  await tap(page, 'Lọc theo tài khoản')
  await tap(page, 'Xem tất cả tài khoản')
  await page.getByRole('heading', { name: 'Hóa đơn' }).waitFor()
})

test('an administrator who only moderates gets no further, in the app and behind it', async () => {
  const page = await logInAs('moderator')
  const denied = 'Bạn không có quyền truy cập chức năng này'
  // The refusal is part of the button's own name, and a tap shows it as a message too.
  await page.getByRole('button', { name: denied }).first().tap()
  await sees(page, denied)
  // The same call without the app in between, so the limit cannot rest on the buttons alone.
  await expect(ask(page, app, 'GET', 'admin/bills?page=1')).rejects.toThrow(denied)
  await openPosts(page, 'Đang chờ duyệt')
  await sees(page, 'Tổng bài chờ duyệt:')
})
