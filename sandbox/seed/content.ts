/*
 * Adds the content that belongs to no user: banners, areas to discover with their districts,
 * contact details, the app configuration and the help centre. Parents are added before their
 * children, because the children carry the id the store has just given the parent. Pictures are
 * set on the returned row after adding it, and names of provinces and districts are taken from the
 * domain tables, so that they agree with the addresses used elsewhere.
 */
import { districts, provinces } from '../domain/places'
import { drawn } from '../engine/files'
import { store } from '../engine/store'
import { districtCentres } from './addresses'

/** What administrators put on the home screen and into the help centre. */
export function seedContent() {
  const banners: [title: string, picture: number][] = [
    ['Phòng mới mỗi ngày, xem là ở', 6],
    ['Tìm bạn ở ghép hợp tính', 17],
    ['Đăng tin cho thuê miễn phí', 2],
  ]
  for (const [title, picture] of banners) {
    store.banners.add({ title, action_link: 'https://stavira.example' }).image_url = drawn('banner', picture)
  }
  // Each code must exist in provinces, since the name is read without a check.
  for (const province of [1, 79, 48, 92]) {
    const area = store.discovers.add({ province, province_name: provinces.get(province)!.name, content: null })
    area.image = drawn('district', province)
    for (const [district] of districtCentres) {
      // districtCentres covers several provinces at once, so it is gone through again for each
      // area and filtered by parent. A district whose province isn't in the list above gets no
      // item.
      if (districts.get(district)!.parent !== province) continue
      store.discoverItems.add({
        admin_discover_id: area.id,
        content: '',
        image: drawn('district', district),
        district,
        district_name: districts.get(district)!.name,
      })
    }
  }
  store.contacts.add({
    facebook: 'https://www.facebook.com/',
    zalo: '0900000000',
    email: 'hotro@stavira.example',
    phone_number: '0900000000',
    content: 'Hỗ trợ từ 8 giờ đến 21 giờ hằng ngày',
    address: 'Số 1 Xuân Thuỷ, Cầu Giấy, Hà Nội',
    bank_account_number: '0011001234567',
    bank_account_name: 'CONG TY STAVIRA',
    bank_name: 'VCB',
  })
  store.configs.add({ current_version: '1.0.0', intro_app: null, type: 0 })
  for (const [title, description, posts] of help) {
    const category = store.helpCategories.add({ title, description, is_show: true })
    // The picture number needs the id, so it can be set only after adding. The offset of 200 keeps
    // it apart from the numbers used for the banners above: category 1 takes picture 201. The
    // posts of the category reuse the same image.
    category.image_url = drawn('banner', 200 + category.id)
    for (const [question, answer] of posts) {
      const post = {
        title: question,
        summary: answer,
        content: answer,
        is_show: true,
        count_view: 0,
        image_url: category.image_url,
      }
      store.helpPosts.add({ ...post, category_help_post_id: category.id })
    }
  }
}

/**
 * Declared below the function that reads it, which works because seedContent is called only after
 * this module has finished loading. Calling it during loading would throw.
 */
const help: [title: string, description: string, posts: [string, string][]][] = [
  [
    'Dành cho người thuê',
    'Tìm phòng, giữ chỗ, đặt cọc và báo sự cố',
    [
      ['Làm sao để giữ chỗ một phòng?', 'Mở bài đăng, chọn "Giữ chỗ" và để lại số điện thoại. Chủ nhà sẽ gọi lại cho bạn.'],
      ['Khi nào nên đặt cọc?', 'Chỉ đặt cọc sau khi đã xem phòng và đọc kỹ hợp đồng.'],
      ['Báo sự cố trong phòng thế nào?', 'Vào "Cá nhân", chọn "Báo cáo sự cố", thêm ảnh và mô tả ngắn gọn.'],
    ],
  ],
  [
    'Dành cho chủ nhà',
    'Đăng bài, hợp đồng và hoá đơn',
    [
      [
        'Bài đăng bao lâu thì được duyệt?',
        'Thông thường trong ngày làm việc. Bài có ảnh rõ và địa chỉ đầy đủ được duyệt nhanh hơn.',
      ],
      ['Tạo hoá đơn hằng tháng', 'Vào "Quản lý hoá đơn", chọn phòng và nhập chỉ số điện nước mới.'],
    ],
  ],
]
