/*
 * Checks how cart changes are gathered, sent and confirmed, and when the checkout may open. A
 * stubbed shop holds the true quantities and a log of requests; `line` sets how its connection
 * behaves. The tests tap through `open`, move fake time forward, then compare the log, the lines
 * on screen and the calls to `Navigator.push`.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { LostReply } from '~/data/remote/failure'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Navigator } from '~/kit/navigator/navigator'
import { CartItem } from '~/model/cart_item'
import { CartController } from './cart_controller'

/** Holds two lines of 2 pieces each, and writes down what it is sent. */
const shop = vi.hoisted(() => ({
  pieces: new Map<number, number>(),
  sent: [] as string[],
  line: 'good' as 'good' | 'slow' | 'lossy' | 'down',
}))
const cart = () => ({
  data: { cartItems: [...shop.pieces].map(([id, quantity]) => CartItem({ id, quantity })), totalFinal: null },
})
vi.mock('~/data/repository/service_sell_repository', () => ({
  ServiceSellRepository: {
    async getCartInfo() {
      // Only `down` stops reading; under `lossy` the cart can still be read to find out what
      // became of a change.
      if (shop.line === 'down') throw new LostReply('Mất mạng')
      return cart()
    },
    async updateItemToCart({ record: { id, quantity } }: { record: { id: number; quantity: number } }) {
      // Logged before anything can fail, so refused and lost requests are in the list too.
      shop.sent.push(`${id}: ${quantity}`)
      if (shop.line === 'slow') await new Promise(later => setTimeout(later, 1000))
      // A removed line is not found again: sending 0 twice for one line fails the second time.
      if (!shop.pieces.has(id)) throw new Error('Không tìm thấy')
      if (quantity > 9) throw new Error('Hết hàng')
      quantity ? shop.pieces.set(id, quantity) : shop.pieces.delete(id)
      // Thrown after the change has been made: the shop has it, just the reply is gone.
      if (shop.line === 'lossy' || shop.line === 'down') throw new LostReply('Mất mạng')
      return cart()
    },
  },
}))
vi.mock('~/session/data_app_controller/data_app_controller', () => ({ DataAppController: { getBadge: vi.fn() } }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showToastMiddle: vi.fn() } }))
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn(async () => {}) }, screen: vi.fn(), dialog: vi.fn() }))

beforeEach(() => {
  vi.useFakeTimers()
  vi.clearAllMocks()
  Object.assign(shop, {
    pieces: new Map([
      [1, 2],
      [2, 2],
    ]),
    sent: [],
    line: 'good',
  })
  // Vitest runs a function returned from `beforeEach` as the cleanup after each test.
  return () => vi.useRealTimers()
})
async function open() {
  const life = new Lifetime()
  const controller = life.make(() => new CartController({ life }))
  // Moves no time, but lets the first reading of the cart settle so that `lines` is filled.
  await vi.advanceTimersByTimeAsync(0)
  /** Taps on "+" and "-" of the lines. */
  const tap = (...taps: [id: number, by: number][]) => {
    for (const [id, by] of taps) {
      // Looked up anew for each tap, since the one before has changed the quantity: three taps of
      // 1 on a line of 2 ask for 3, 4 and 5.
      const { item, quantity } = controller.lines.find(({ item }) => item.id === id)!
      controller.change(item, quantity + by)
    }
  }
  const shown = () => controller.lines.map(({ item, quantity }) => `${item.id}: ${quantity}`)
  return { life, controller, tap, shown }
}

test.each<[string, [number, number][], string[]]>([
  [
    'a burst on one line goes once',
    [
      [1, 1],
      [1, 1],
      [1, 1],
    ],
    ['1: 5'],
  ],
  [
    'two lines changed in one breath both go',
    [
      [1, 1],
      [2, 1],
      [1, 1],
    ],
    ['1: 4', '2: 3'],
  ],
  [
    'the last piece takes its line along',
    [
      [1, -1],
      [1, -1],
      [2, 1],
    ],
    ['1: 0', '2: 3'],
  ],
])('%s', async (_, taps, sent) => {
  const { tap, shown } = await open()
  tap(...taps)
  // Noted before anything is sent: the new numbers show at once, and the reply must leave them as
  // they are.
  const wanted = shown()
  // Nothing may go out 299 ms after the taps; the next millisecond sends one request for each
  // changed line.
  await vi.advanceTimersByTimeAsync(299)
  expect(shop.sent).toEqual([])
  await vi.advanceTimersByTimeAsync(1)
  expect(shop.sent).toEqual(sent)
  expect(shown()).toEqual(wanted)
})

test('what still waits is sent when the cart is left, and before the checkout opens', async () => {
  const { life, controller, tap } = await open()
  tap([1, 1])
  await controller.order()
  expect(shop.sent).toEqual(['1: 3'])
  const [, checkout] = vi.mocked(Navigator.push).mock.lastCall as unknown as [unknown, { cart: { cartItems: CartItem[] } }]
  expect(checkout.cart.cartItems[0]).toMatchObject({ id: 1, quantity: 3 })
  tap([2, 1])
  shop.line = 'slow'
  life.end()
  expect(shop.sent).toEqual(['1: 3', '2: 3'])
  const again = await open()
  await vi.advanceTimersByTimeAsync(1000)
  expect(again.shown()).toEqual(['1: 3', '2: 3'])
})

test('a change whose reply was lost counts once the cart shows it; until then there is no checkout', async () => {
  const { controller, tap, shown } = await open()
  shop.line = 'lossy'
  tap([1, 1])
  // The change arrives and its reply is lost, but the cart can be read and shows 3, so no message
  // appears.
  await vi.advanceTimersByTimeAsync(300)
  expect(LumoAlert.showToastMiddle).not.toHaveBeenCalled()

  shop.line = 'down'
  tap([2, -2])
  await controller.order()
  expect(LumoAlert.showToastMiddle).toHaveBeenCalledWith('Mất mạng')
  expect(Navigator.push).not.toHaveBeenCalled()
  expect(shown()).toEqual(['1: 3'])

  shop.line = 'good' // the line has gone by now: its removal would be refused for ever
  await controller.order()
  expect(Navigator.push).toHaveBeenCalledOnce()
})

test('a number that is refused keeps the checkout closed, but not the other lines from arriving', async () => {
  const { controller, tap } = await open()
  // 2 + 9 makes 11, above the 9 the shop accepts; 2 - 2 removes the other line.
  tap([1, 9], [2, -2])
  await controller.order()
  expect(shop.sent).toEqual(['1: 11', '2: 0'])
  expect(Navigator.push).not.toHaveBeenCalled()
  tap([1, -2])
  await controller.order()
  expect(shop.sent.slice(2)).toEqual(['1: 9'])
  expect(Navigator.push).toHaveBeenCalledOnce()
})
