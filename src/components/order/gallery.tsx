/*
 * Puts the two views of an order and the facts of a product side by side, fed with made-up data. A
 * full order and one from `Order()` without arguments each go through OrderCard and OrderFacts, so
 * filled fields and their fallbacks can be compared. OrderFacts gets other words for the same sums
 * each time.
 */
import { ProductFacts } from '~/components/cart/product_facts'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Card } from '~/kit/scaffold/section'
import { Category, ListServiceSell } from '~/model/category'
import { Order } from '~/model/order'
import { ServiceSell } from '~/model/service_sell'
import { DateTime } from '~/utils/date_time'
import { OrderCard } from './order_card'
import { OrderFacts } from './order_facts'

/**
 * Its price carries the sums of the order below, so the two change together.
 */
const bed = ServiceSell({
  id: 1,
  name: 'Bộ chăn ga gối cotton bốn món, giao tận phòng trong ngày',
  price: 12_450_000,
  images: ['/assets/icon_images/nem.png'],
  description: 'Vải cotton, giặt máy được.\nĐổi trong bảy ngày.',
})
/**
 * Copies name and pictures from the product onto the line, because the views read those from the
 * line and only the price from the product.
 */
const line = (id: number, quantity: number, product = bed) =>
  ListServiceSell({ id, quantity, nameServiceSell: product.name, images: product.images, serviceSell: product })
/**
 * The sums fit the lines: 12 + 1 pieces at 12,450,000 make 161,850,000, and the product "Nệm" is
 * given no price. The final total equals that sum because OrderFacts shows the shipping fee once
 * as added and once as taken off.
 */
const order = Order({
  orderCode: 'DH000123',
  createdAt: DateTime.of(new Date(2026, 11, 3, 9, 5)),
  name: 'Nguyễn Hoàng Phương Uyên',
  phoneNumber: '0901000001',
  addressDetail: 'Số 12, ngõ 68, ngách 68/25, nhà trong cùng bên tay phải',
  wardsName: 'Phường Thượng Đình',
  districtName: 'Quận Thanh Xuân',
  provinceName: 'Thành phố Hà Nội',
  note: 'Gọi trước khi đến; buổi sáng không có ai ở nhà.',
  totalBeforeDiscount: 161_850_000,
  totalShippingFee: 30_000,
  totalFinal: 161_850_000,
  listCategoryServiceSell: [
    Category({
      id: 1,
      name: 'Nội thất phòng ngủ và đồ dùng cho phòng trọ',
      image: '/assets/icon_images/sofa.png',
      listServiceSell: [line(1, 12), line(2, 1, ServiceSell({ id: 2, name: 'Nệm' }))],
    }),
    Category({ id: 2, name: 'Dọn dẹp', listServiceSell: [line(3, 1)] }),
  ],
})

export default () => (
  <>
    <Card onPressed={() => LumoAlert.showSuccess('Thành công')}>
      <OrderCard order={order} />
    </Card>
    <Card>
      <OrderCard order={Order()} />
    </Card>
    <OrderFacts order={order} words={{ shipping: 'Phí vận chuyển: ', total: 'Thành tiền: ' }} />
    <OrderFacts order={Order()} words={{ shipping: 'Tổng tiền vận chuyển:', total: 'Tổng thanh toán: ' }} />
    <ProductFacts product={bed} />
  </>
)
