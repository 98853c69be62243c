import { store } from '../engine/store'
import { between } from './random'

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
