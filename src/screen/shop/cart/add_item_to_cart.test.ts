/*
 * Checks that taps queue up one by one, that a lost reply is settled by counting the pieces, and
 * that a change of account stops a waiting piece. A small stub plays the cart.
 */
import { expect, test, vi } from 'vitest'
import { LostReply } from '~/data/remote/failure'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { CartItem } from '~/model/cart_item'
import { ServiceSell } from '~/model/service_sell'
import { UserInfo } from '~/utils/user_info'
import { addItemToCart, whenAdded } from './add_item_to_cart'

/**
 * Hoisted, because `vi.mock` factories run before the module's ordinary constants exist.
 */
const cart = vi.hoisted(() => ({ pieces: 0, replies: [] as ('lost' | 'never sent')[] }))
vi.mock('~/data/repository/service_sell_repository', () => ({
  ServiceSellRepository: {
    getCartInfo: async () => ({ data: { cartItems: [CartItem({ serviceSellId: 7, quantity: cart.pieces })] } }),
    async addItemToCart() {
      const reply = cart.replies.shift()
      // A lost reply still adds the piece.
      if (reply !== 'never sent') cart.pieces++
      if (reply) throw new LostReply('Mất mạng')
    },
  },
}))
vi.mock('~/session/data_app_controller/data_app_controller', () => ({ DataAppController: { getBadge: vi.fn() } }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showSuccess: vi.fn(), showToastMiddle: vi.fn() } }))

test('each of three quick taps puts one piece into the cart; only one that never arrived has failed', async () => {
  // First tap: 0 becomes 1, so it counts despite the loss. Second: 1 stays 1 and fails. Third: no
  // reply is left to shift, so it succeeds with 2.
  cart.replies = ['lost', 'never sent']
  for (let tap = 0; tap < 3; tap++) addItemToCart(ServiceSell({ id: 7 }))
  await vi.waitFor(() => expect(LumoAlert.showSuccess).toHaveBeenCalledTimes(2))
  expect(LumoAlert.showToastMiddle).toHaveBeenCalledExactlyOnceWith('Mất mạng')
  expect(cart.pieces).toBe(2)
})

test('a piece that is still on its way does not go into the cart of the next account', async () => {
  cart.pieces = 0
  addItemToCart(ServiceSell({ id: 7 }))
  // Set before the queued work gets to run, so the token noted at the tap no longer matches.
  UserInfo.token = 'another'
  await whenAdded()
  expect(cart.pieces).toBe(0)
})
