/*
 * Loads a product by its id and offers to buy it or put it into the cart. Both buttons are built
 * from the loaded product, so they act on what the page shows.
 */
import { ProductFacts } from '~/components/cart/product_facts'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { loadedRecord } from '~/kit/record_page/remote_record'
import { buyNow, putIntoCart } from './buying'
import { CartButton } from './shop_buttons'

/** One product, to be bought. */
export default function ProductUserDetailScreen({ id }: { id: number }) {
  const product = useController(() => loadedRecord(() => ServiceSellRepository.getServiceSellUser({ id })))
  // `void` drops the promises of both actions: the button cannot wait for them, and failures must
  // be handled inside them.
  return (
    <RecordPage
      title="Chi tiết sản phẩm"
      actions={<CartButton />}
      record={product}
      buttons={product => [
        { text: 'Mua ngay', press: () => void buyNow(product), leads: true },
        { text: 'Thêm vào giỏ hàng', press: () => void putIntoCart(product) },
      ]}
    >
      {product => <ProductFacts product={product} />}
    </RecordPage>
  )
}
