/*
 * Two ways of buying: through the cart, with the shop handling the order on a second phone, and at
 * once, with the reply to the order getting lost. The code of the order is read from the buyer's
 * screen and ties the two phones together. In the second flow the number of orders at the back-end
 * is compared before and after, because the screen alone could not show a double order.
 */
import type { Page, Route } from 'playwright-core'
import { expect, test } from 'vitest'
import { ask, loseReply, newPhone, openAs, sees, tap } from '../driver.ts'
import { chooseAddress, openNews } from '../steps.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
/**
 * Hidden matches are left out, since screens opened earlier may still be in the document.
 */
const product = (page: Page, name: string) => page.getByRole('article').filter({ hasText: name, visible: true })
const order = (page: Page, code: string) => page.getByRole('link').filter({ hasText: code, visible: true })

test('two products go from the cart to the door, seen by the buyer and the shop', async () => {
  const [buyer, shop] = await Promise.all([newPhone(), newPhone()])
  await openAs(buyer, app.url, 'renter', app)
  await openAs(shop, app.url, 'admin', app)

  await tap(buyer, 'Dịch vụ')
  await tap(buyer, 'Dọn dẹp')
  for (const name of ['Giặt rèm và chăn ga', 'Vệ sinh điều hoà'])
    await tap(buyer, product(buyer, name).getByLabel('Thêm vào giỏ hàng'))
  await tap(buyer, buyer.getByLabel('Giỏ hàng: 2').filter({ visible: true }))
  // "Đặt hàng" follows so quickly that the number of pieces has not been sent yet.
  await product(buyer, 'Giặt rèm và chăn ga').getByLabel('Thêm', { exact: true }).tap()
  await buyer.getByRole('button', { name: 'Đặt hàng' }).tap()
  // The heading counts products, not pieces: it says 2 though three pieces are ordered. That the
  // late third piece was taken along shows in the sum.
  await sees(buyer, 'Tổng số tiền (2 sản phẩm)')
  await sees(buyer, '480.000 VNĐ')
  await tap(buyer, 'Xác nhận')
  await sees(buyer, 'Thông tin đơn hàng')
  // The code is made anew for every order, so it is read by its form, DH and digits, from the last
  // visible match.
  const code = await buyer
    .getByText(/^DH\d+$/)
    .filter({ visible: true })
    .last()
    .innerText()
  await tap(buyer, 'Quay lại')
  await order(buyer, code).waitFor()
  await tap(buyer, 'Quay lại')
  await buyer.getByLabel('Giỏ hàng', { exact: true }).filter({ visible: true }).waitFor() // it is empty

  await tap(shop, 'Cá nhân')
  await tap(shop, 'Quản lý đơn hàng dịch vụ')
  await tap(shop, order(shop, code))
  await tap(shop, 'Xác nhận đơn hàng')
  // A handled order leaves the list it was in. Waiting for that makes sure the step is done before
  // the next list is opened.
  await order(shop, code).waitFor({ state: 'detached' })
  await tap(shop, 'Đang giao')
  await tap(shop, order(shop, code))
  await tap(shop, 'Giao hàng thành công')
  await order(shop, code).waitFor({ state: 'detached' })
  await tap(shop, 'Đã hoàn thành')
  await order(shop, code).waitFor()

  await openNews(buyer, 'Đơn hàng đang giao')
  await sees(buyer, code)
  // After the reload the buyer's list has to come from the back-end, with the state that the shop
  // has set.
  await buyer.reload()
  await tap(buyer, 'Cá nhân')
  await tap(buyer, 'Quản lý đơn hàng dịch vụ')
  await tap(buyer, 'Đã hoàn thành')
  await order(buyer, code).waitFor()
})

test('an order whose reply is lost is not placed again', async () => {
  const buyer = await newPhone()
  await openAs(buyer, app.url, 'seeker', app)
  // `total` is read, not the length of the page, so the count is not capped by what one page
  // holds.
  const orders = async () => (await ask(buyer, app, 'GET', 'user/community/order_service_sells?page=1')).total
  const before = await orders()

  await tap(buyer, 'Dịch vụ')
  await tap(buyer, 'Nội thất')
  await tap(buyer, product(buyer, 'Gương toàn thân').getByRole('button', { name: 'Mua ngay' }))
  await tap(buyer, buyer.getByRole('dialog').getByLabel('Thêm', { exact: true }))
  await tap(buyer, buyer.getByRole('dialog').getByRole('button', { name: 'Mua ngay' }))
  await sees(buyer, '640.000 VNĐ')
  await tap(buyer, 'Xác nhận')
  await sees(buyer, 'Chưa chọn địa chỉ')
  await tap(buyer, 'Địa chỉ nhận hàng')
  await chooseAddress(buyer)
  // This confirms the address and leads back to the order; it does not send it. The order goes out
  // with the next tap on the same word, further down.
  await tap(buyer, 'Xác nhận')
  await sees(buyer, 'Số 5, ngõ 10')

  await loseReply(buyer, '**/send_immediate', 'POST')
  const leaveMeanwhile = async (route: Route) => {
    await buyer.goBack()
    await route.fallback()
  }
  // Registered last, so it runs first: it leaves the screen while the order is under way, then
  // `fallback` hands the request on to what was set up before it. With `times: 1` a later order
  // would not be disturbed by it.
  await buyer.route('**/send_immediate', leaveMeanwhile, { times: 1 })
  await tap(buyer, 'Xác nhận')
  await sees(buyer, 'Lỗi mạng vui lòng thử lại sau')
  // The app cannot know whether the first order arrived. Confirming again must lead to a look at
  // the list instead of a second order, so the total grows by exactly one.
  await tap(buyer, 'Xác nhận')
  await tap(buyer, 'Xem lại')
  await sees(buyer, 'Danh sách đơn hàng')
  expect(await orders()).toBe(before + 1)
})
