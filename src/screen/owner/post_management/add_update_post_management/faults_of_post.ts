import type { Fault } from '~/kit/record_action/record_action'
import type { MotelPost } from '~/model/motel_post'

/** What is still missing or wrong, in the order in which it is told. */
export function faultsOf(post: MotelPost, isNew: boolean): Fault[] {
  const noTitle: Fault = !post.title && ['Chưa nhập tiêu đề bài đăng', 'title']
  const isLong: Fault = (post.title ?? '').length > 50 && ['Tiêu đề bài đăng không được vượt quá 50 ký tự', 'title']
  const noImages: Fault = !post.images?.length && ['Bài đăng chưa có ảnh', 'images']
  const noType: Fault = post.type === null && ['Chưa nhập loại phòng', 'type']
  const noCapacity: Fault = post.capacity === null && ['Chưa nhập sức chứa', 'capacity']
  const noParking = post.quantityVehicleParked === null && 'Chưa nhập số chỗ để xe'
  if (post.motelId !== null)
    return [
      ...[noImages, noTitle, isLong],
      !post.motelName && 'Chưa nhập tên phòng',
      ...(isNew ? [noType, noCapacity] : [noCapacity, noType]),
      post.area === null && 'Chưa nhập diện tích',
      post.numberFloor === null && 'Chưa nhập số tầng',
      post.phoneNumber === null && 'Chưa nhập số diện thoại',
      post.money === null && 'Chưa nhập giá phòng',
      post.deposit === null && 'Chưa nhập tiền đặt cọc',
      noParking,
    ]
  if (post.towerId === null) return ['Bạn chưa chọn toà nhà/phòng']
  return [noTitle, noImages, isLong, noType, noParking, !post.motel?.length && 'Toà nhà này chưa có phòng nào']
}
