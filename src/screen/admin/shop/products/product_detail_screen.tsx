/*
 * Shows one product with buttons to edit and delete it. The controller loads the product when
 * built, refreshes it around a visit to the edit form and closes the screen once a deletion
 * succeeds.
 */
import { ProductFacts } from '~/components/cart/product_facts'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { AddProductScreen } from '../screens'

class ProductDetailController {
  /**
   * The same loader serves the first load and later refreshes, with the id read at call time.
   */
  readonly product = new RemoteRecord(() => AdminManageRepository.getServiceSell({ id: this.id }))
  readonly remove = new RecordAction({
    askToDelete: 'Bạn chắc chắn xoá không',
    send: () => AdminManageRepository.deleteServiceSell({ id: this.id }),
    done: 'Thành công',
    // Closes because the product shown no longer exists.
    after: () => this.route.close(),
  })
  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    this.product.load()
  }
  /**
   * An arrow function, since the screen takes it off the controller and passes it on as a bare
   * callback; a plain method would lose "this". The promise is deliberately dropped with void.
   */
  edit = () => void this.product.refreshAfter(Navigator.push(AddProductScreen, { id: this.id }))
}

export default function ProductDetailScreen({ id }: { id: number }) {
  const { product, remove, edit } = useController(route => new ProductDetailController(route, id))
  return (
    <RecordPage
      title="Chi tiết sản phẩm"
      record={product}
      buttons={[
        { text: 'Chỉnh sửa', press: edit, color: 'var(--red)' },
        { text: 'Xoá', press: remove, color: 'var(--past)' },
      ]}
    >
      {product => <ProductFacts product={product} />}
    </RecordPage>
  )
}
