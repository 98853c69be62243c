/*
 * Stocks the shop and fills its order history. seedShop has to run first: seedOrders draws its
 * lines from the stored products, and without them the orders would have no lines. Orders are made
 * from the oldest to the newest, as elsewhere in the seed, and all go to the same address.
 */
import { line, orderOf } from '../domain/orders'
import { type Row, store } from '../engine/store'
import { on } from './past'
import { ago, between, one, some } from './random'

/**
 * Prices are in dong, and each icon is a file name without its ending, which picture turns into a
 * path.
 */
const goods: [category: string, icon: string, products: [name: string, icon: string, price: number][]][] = [
  [
    'Chuyển nhà',
    'gui-xe',
    [
      ['Xe tải nhỏ chuyển trọ trọn gói', 'gui-xe', 350_000],
      ['Bốc xếp theo giờ (2 người)', 'thang-may', 240_000],
    ],
  ],
  [
    'Dọn dẹp',
    've-sinh',
    [
      ['Dọn phòng theo giờ', 've-sinh', 80_000],
      ['Vệ sinh điều hoà', 'dieu-hoa', 180_000],
      ['Giặt rèm và chăn ga', 'may-giat', 150_000],
    ],
  ],
  [
    'Sửa điện nước',
    'dien',
    [
      ['Sửa điện tại nhà', 'dien', 120_000],
      ['Thông tắc đường nước', 'nuoc', 200_000],
    ],
  ],
  [
    'Nội thất',
    'sofa',
    [
      ['Nệm gấp 1m2', 'nem', 690_000],
      ['Bàn học kèm ghế', 'ban-ghe', 850_000],
      ['Tủ quần áo vải', 'tu-quan-ao', 390_000],
      ['Gương toàn thân', 'guong', 320_000],
      ['Quạt trần 3 cánh', 'quat-tran', 780_000],
    ],
  ],
]
const picture = (icon: string) => `/assets/icon_images/${icon}.png`

export function seedShop() {
  for (const [name, icon, products] of goods) {
    // Stored before its products, because they carry its id.
    const category = store.categories.add({ name, image: picture(icon), is_active: true })
    for (const [product, image, price] of products) {
      store.products.add({
        name: product,
        images: [picture(image)],
        price,
        description: 'Phục vụ tận nơi trong nội thành, hẹn giờ theo lịch của bạn.',
        category_service_sell_id: category.id,
        status: 0,
        sold: between(3, 240),
        view_count: between(50, 2000),
      })
    }
  }
}

const home = {
  province: 1,
  district: 5,
  wards: 166,
  province_name: 'Hà Nội',
  district_name: 'Quận Cầu Giấy',
  wards_name: 'Phường Dịch Vọng',
  address_detail: 'Số 5, ngõ 20 Nguyễn Phong Sắc',
}

/** Orders of the past year, and those of one buyer in every state. */
export function seedOrders(buyer: Row, others: Row[]) {
  const products = store.products.all()
  const order = ({ name, phone_number, id }: Row, order_status: number, days: number) => {
    // One to three different products, one or two of each; some does not pick a product twice.
    const lines = some(products, between(1, 3)).map(product => line(product.id, between(1, 2)))
    const values = { ...home, name, phone_number, email: null, note: null }
    // The buyer is passed by id alone, while name and phone travel with the address in values.
    orderOf({ id } as Row, values, lines, { order_status, ...on(ago(days)) })
  }
  store.addresses.add({ ...home, user_id: buyer.id })
  order(buyer, 2, 340)
  // Steps of 4 to 14 days down from 320, stopping at five days, so these orders stay older than
  // the ones below. Three in four have status 2, the rest 1.
  for (let days = 320; days > 5; days -= between(4, 14)) order(one(others), one([2, 2, 2, 1]), days)
  // With the order of 340 days ago the buyer now has statuses 2, 1, 3 and 0. The ages run 4, 3.5,
  // 3, 2.5, 2 and 1.5 days, so the order by date holds.
  for (const [at, status] of [1, 3, 0].entries()) {
    order(buyer, status, 4 - at)
    order(one(others), status, 3.5 - at)
  }
}
