import { once } from '~/data/remote/once'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { CartItem } from '~/model/cart_item'
import type { ServiceSell } from '~/model/service_sell'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UserInfo } from '~/utils/user_info'

async function piecesInCart(product: ServiceSell) {
  const { data } = await ServiceSellRepository.getCartInfo()
  const lines = data?.cartItems?.filter(({ serviceSellId }) => serviceSellId === product.id) ?? []
  return lines.reduce((sum, { quantity }) => sum + (quantity ?? 1), 0)
}

async function add(product: ServiceSell, isHere: () => boolean) {
  const record = CartItem({ serviceSellId: product.id, quantity: 1 })
  try {
    const before = await piecesInCart(product)
    if (!isHere()) return
    await once<unknown>(
      () => ServiceSellRepository.addItemToCart({ record }),
      async () => (await piecesInCart(product)) > before || undefined,
    )
    DataAppController.getBadge()
    LumoAlert.showSuccess('Đã thêm vào giỏ hàng')
  } catch (error) {
    if (isHere()) LumoAlert.showToastMiddle((error as Error).message)
  }
}

let last = Promise.resolve()
/**
 * One piece more for each tap. They go one after the other: only so can the cart tell whether a piece is in it. None goes into
 * the cart of another account that has come in meanwhile.
 */
export function addItemToCart(product: ServiceSell) {
  const { token } = UserInfo
  last = last.then(() => add(product, () => token === UserInfo.token))
}
/** All that was tapped has arrived, or failed. */
export const whenAdded = () => last
