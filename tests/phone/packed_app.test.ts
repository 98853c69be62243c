/*
 * Takes the packed app along one long road on each system: a report with a film, links from
 * outside, saving and sharing photos, a silent server, a notice about money, the position and an
 * update. The page talks to the back-end without CORS, while NativeSide answers its plugins and
 * keeps a list of what was asked. Each helper goes on from the screen where the one before
 * stopped, so their order matters.
 */
import { randomBytes } from 'node:crypto'
import { writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { BufferTarget, EncodedPacket, EncodedVideoPacketSource, Output, WebMOutputFormat } from 'mediabunny'
import { beforeAll, expect, test } from 'vitest'
import { ask, find, openAs, pick, sees, tap } from '../driver.ts'
import { serveApp } from '../flows/serve_app.ts'
import { beginReport } from '../steps.ts'
import { buildPackedApp, openPackedApp, type PackedApp } from './packed_app.ts'

const app = serveApp()
// Built once for both systems, with two minutes in place of the usual hook timeout.
beforeAll(buildPackedApp, 120_000)

/** A minute that is too heavy for the line between page and phone. */
async function film() {
  // Sixty packets of 80.000 random bytes make about 4,8 MB, which no packing shrinks. The frames
  // show no picture; only the container around them is real.
  const target = new BufferTarget()
  const output = new Output({ format: new WebMOutputFormat(), target })
  const track = new EncodedVideoPacketSource('vp8')
  output.addVideoTrack(track)
  await output.start()
  const decoderConfig = { codec: 'vp8', codedWidth: 640, codedHeight: 360 }
  for (let second = 0; second < 60; second++)
    await track.add(new EncodedPacket(randomBytes(80_000), 'key', second, 1), { decoderConfig })
  await output.finalize()
  const path = join(tmpdir(), 'phong.webm')
  writeFileSync(path, new Uint8Array(target.buffer!))
  return path
}

async function reportProblem({ page, native }: PackedApp) {
  await tap(page, 'Cá nhân')
  await beginReport(page, 'Mất nước')
  await page.getByPlaceholder('Nhập mô tả').fill('Cả tầng 2 không có nước.')
  await pick(page, 'Thêm Ảnh sự cố', ['public/assets/images/room.png'])
  await page.getByLabel('Xem ảnh').waitFor()
  await pick(page, 'Video', [await film()])
  await page.getByLabel('Xoá video').waitFor()
  await tap(page, 'Báo cáo sự cố')
  await page.getByRole('link', { name: 'Mất nước' }).first().waitFor({ timeout: 60_000 })

  const [problem] = (await ask(page, app, 'GET', 'user/community/report_problem?page=1')).data
  expect(problem).toMatchObject({ images: [expect.any(String)], link_video: expect.stringMatching(/webm$/) })
  // Of the photo and the film, just one went as a file transfer.
  expect(native.of('FileTransfer.uploadFile')).toHaveLength(1)
  // The longest single call so far, in characters of JSON. The film handed over whole as base64
  // would take about 6,4 million and break the limit.
  const longest = Math.max(...native.asked.map(([, options]) => JSON.stringify(options).length))
  expect(longest).toBeLessThan(2e6) // a cheap phone's memory
}

async function saveAndShare({ page, native }: PackedApp) {
  await page.locator('img').filter({ visible: true }).first().tap()
  await tap(page, 'Tải ảnh')
  await tap(page, 'Tải toàn bộ ảnh')
  await sees(page, 'Đã lưu')
  const saved = native.of('Media.savePhoto').length
  // With a single photo, the check below could not tell sharing all from sharing one.
  expect(saved).toBeGreaterThan(1)
  await tap(page, 'Đóng')
  await tap(page, 'Chia sẻ')
  await tap(page, 'Chia sẻ ảnh')
  // One call with as many files as were saved. NativeSide refuses files it does not hold, so they
  // must have been written to the phone first.
  await expect.poll(() => native.of('Share.share')).toEqual([{ files: Array(saved).fill(expect.stringMatching(/^file:/)) }])
}

/** A heart that the server never confirms is taken back after 20 seconds, which pass sooner here. */
async function waitInVain({ page, backEnd }: PackedApp) {
  // Only a wait of exactly 20.000 ms is cut to 2.000. The old function is kept aside, since
  // calling setTimeout by name in the new one would call itself without end. This has to be in
  // place before the tap that starts the wait.
  await page.evaluate(() => {
    const wait = setTimeout
    Object.assign(window, { setTimeout: (run: () => void, time = 0) => wait(run, time === 20_000 ? 2000 : time) })
  })
  const heart = page.getByRole('button', { name: 'Yêu thích', exact: true }).filter({ visible: true })
  const isRed = () => heart.getAttribute('aria-pressed')
  // Requests other than GET now get no reply, so the page can still read but not change things.
  backEnd.isSilent = true
  await tap(page, heart)
  // Red at once, before any word from the server, and then plain again when the wait is over.
  await expect.poll(isRed).toBe('true')
  await expect.poll(isRed, { timeout: 10_000 }).toBe('false')
  backEnd.isSilent = false
}

async function hearOfMoney(phone: PackedApp) {
  const data = { type: 'BALANCE_CHANGE', title: 'Biến động số dư', content: 'Ví của bạn đã được cộng 10.000 xu' }
  // A notice that arrives while the app is open shows its text in the page; the tap on it, sent
  // below, leads on to the wallet.
  phone.fire('FirebaseMessaging.notificationReceived', { notification: { data, title: data.title, body: data.content } })
  await sees(phone.page, data.content)
  phone.fire('FirebaseMessaging.notificationActionPerformed', { actionId: 'tap', notification: { data } })
  await sees(phone.page, 'Yêu cầu rút tiền')
}

async function lookAround({ page, native }: PackedApp) {
  await tap(page, 'Trang chủ')
  await tap(page, 'Tìm phòng quanh đây')
  // The first try is refused. The answer is worked out anew at each call, so allowing it now is
  // enough for the second.
  await find(page, 'Thiết bị chưa cho phép quyền truy cập vị trí').waitFor()
  native.allowsPosition = true
  await tap(page, 'Thử lại')
  await page.getByRole('heading', { name: 'Quận Cầu Giấy, Hà Nội, Việt Nam' }).waitFor()
}

test.each(['android', 'ios'] as const)(
  'packed for %s, the app does what a phone can, before back-ends without CORS',
  async system => {
    const phone = await openPackedApp(system, app)
    const { native } = phone
    // Android leaves by the system's back, iOS by the button on the page.
    const leave = () => (system === 'android' ? phone.goBack() : tap(phone.page, 'Quay lại'))
    await openAs(phone.page, phone.url, 'renter', app)
    await reportProblem(phone)

    const { data: posts } = await ask(phone.page, app, 'GET', 'user/community/mo_posts?page=1')
    // The first post without a film.
    const post = posts.find(({ link_video }: { link_video: string | null }) => !link_video)
    const link = `https://stavira.example/post/${post.id}`
    // Set before the start, because the app asks for its link while starting.
    native.launchUrl = link
    await phone.startAnew()
    await sees(phone.page, post.title)
    await leave()
    await tap(phone.page, 'Trang chủ')
    // A link that comes while the app runs arrives as an event. The added query makes the address
    // differ from the first, though the post is the same.
    phone.fire('App.appUrlOpen', { url: `${link}?again` })
    await sees(phone.page, post.address_detail)
    await saveAndShare(phone)
    await waitInVain(phone)
    await hearOfMoney(phone)
    await leave()
    await sees(phone.page, post.title)
    await leave()
    await lookAround(phone)

    // Without this the next start would open the post again.
    native.launchUrl = undefined
    native.hasUpdate = true
    await phone.startAnew()
    await tap(phone.page, 'Cập nhật')
    // iOS asks the plugin for the store, while on Android a market address is handed to the
    // system.
    if (system === 'ios') await expect.poll(() => native.of('AppUpdate.openAppStore')).toEqual([{ appId: '123456789' }])
    else await expect.poll(() => phone.handedOver).toContain('market://details?id=com.belstrand.stavira')
    // None of the steps back may have put the app away, and no plugin method may have been called
    // that NativeSide has no answer for.
    expect(native.of('App.minimizeApp')).toEqual([])
    expect(native.unknown).toEqual([])
  },
)
