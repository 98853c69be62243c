// Short ways that several roads through the app have in common.
import type { Page } from 'playwright-core'
import { find, sees, tap } from './driver.ts'

/** A moment of colour, as a phone would have filmed it. */
export async function film(page: Page) {
  const bytes = await page.evaluate(async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 64, height: 64 })
    const recorder = new MediaRecorder(canvas.captureStream(30), { mimeType: 'video/webm' })
    const over = new Promise<Blob>(done => {
      recorder.ondataavailable = ({ data }) => done(data)
    })
    const context = canvas.getContext('2d')!
    recorder.start()
    for (let frame = 0; frame < 30; frame++) {
      context.fillStyle = `hsl(${frame * 12} 60% 50%)`
      context.fillRect(0, 0, 64, 64)
      await new Promise(requestAnimationFrame)
    }
    recorder.stop()
    return [...new Uint8Array(await (await over).arrayBuffer())]
  })
  return { name: 'phong.webm', mimeType: 'video/webm', buffer: Buffer.from(bytes) }
}
/** Province, district, ward and house of the form on top. */
export async function chooseAddress(page: Page) {
  for (const step of ['Chọn địa chỉ', 'Hà Nội', 'Quận Ba Đình', 'Phường Kim Mã']) await tap(page, step)
  await page.getByRole('textbox', { name: 'Địa chỉ chi tiết' }).fill('Số 5, ngõ 10')
  await tap(page, 'Lưu')
  await sees(page, 'Số 5, ngõ 10 - Phường Kim Mã - Quận Ba Đình - Hà Nội')
}

/** The coins in the wallet of who is logged in. */
export async function coins(page: Page) {
  await tap(page, 'Cá nhân')
  return Number((await find(page, 'Xu vàng').innerText()).replace(/\D/g, ''))
}
/** The number beside an entry of the profile's menu. */
export const waiting = async (page: Page, entry: string) => {
  const row = page.getByRole('button', { name: new RegExp(`^${entry}( [(]|$)`) })
  return Number(/\((\d+)\)/.exec(await row.innerText())?.[1] ?? 0)
}
/** Opens the latest notification that bears this title. */
export async function openNews(page: Page, title: string) {
  await tap(page, 'Trang chủ')
  await tap(page, page.getByRole('button', { name: /^Thông báo/ }).first())
  await tap(page, page.getByRole('button', { name: title }).first())
}

/** A renter's report about the room, as far as its description. */
export async function beginReport(page: Page, reason: string) {
  await tap(page, 'Báo cáo sự cố')
  await tap(page, page.getByLabel('Thêm', { exact: true }))
  await tap(page, 'Chọn phòng')
  await tap(page, page.getByRole('checkbox').first())
  await tap(page, 'Xác nhận')
  await page.getByPlaceholder('Nhập tóm tắt sự cố').fill(reason)
}
