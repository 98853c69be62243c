/*
 * Lists the products whose category matches `id`, as tiles. Buying and adding to the cart work
 * straight from a tile, through the same two functions as on the product's own page.
 */
import { ServiceSellItem } from '~/components/cart/service_sell_item'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { buyNow, putIntoCart } from './buying'
import { ShopButtons } from './shop_buttons'

/** The products of one category. */
export default function ProductUserScreen({ id }: { id: number }) {
  return (
    <StatusTabList
      title="Dịch vụ bán"
      actions={<ShopButtons />}
      load={ServiceSellRepository.getAllServiceSellUser}
      query={{ categoryServiceSellIds: id }}
      shape="tiles"
      card={product => (
        <ServiceSellItem serviceSell={product} onBuy={() => buyNow(product)} onAddToCart={() => putIntoCart(product)} />
      )}
    />
  )
}
