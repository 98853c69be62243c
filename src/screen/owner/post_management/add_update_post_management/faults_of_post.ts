/*
 * Checks a post and gives a list in which a passed check leaves false and a failed one its message
 * and field. The kind of post decides which checks count and in what order: a room first, then no
 * place at all, then a building.
 */
import type { Fault } from '~/kit/text_field/faults'
import type { MotelPost } from '~/model/motel_post'

/** What is still missing or wrong, in the order in which it is told. What the post is about is told where that is chosen. */
export function faultsOf(post: MotelPost, isNew: boolean): Fault[] {
  const noTitle: Fault = !post.title && ['Chưa nhập tiêu đề bài đăng', 'title']
  // A missing title counts as length 0, so it fails noTitle alone; 50 passes and 51 fails.
  const isLong: Fault = (post.title ?? '').length > 50 && ['Tiêu đề bài đăng không được vượt quá 50 ký tự', 'title']
  const noImages: Fault = !post.images?.length && ['Bài đăng chưa có ảnh', 'images']
  // Compared with null because 0 is a valid answer here.
  const noType: Fault = post.type === null && ['Chưa nhập loại phòng', 'type']
  const noCapacity: Fault = post.capacity === null && ['Chưa nhập sức chứa', 'capacity']
  const noParking: Fault = post.quantityVehicleParked === null && ['Chưa nhập số chỗ để xe', 'quantityVehicleParked']
  // With type and capacity both missing, a new post hears of the type first, a stored one of the
  // capacity.
  if (post.motelId !== null)
    return [
      ...[noImages, noTitle, isLong],
      !post.motelName && ['Chưa nhập tên phòng', 'towerId'],
      ...(isNew ? [noType, noCapacity] : [noCapacity, noType]),
      post.area === null && ['Chưa nhập diện tích', 'area'],
      post.numberFloor === null && ['Chưa nhập số tầng', 'numberFloor'],
      post.phoneNumber === null && ['Chưa nhập số diện thoại', 'phoneNumber'],
      post.money === null && ['Chưa nhập giá phòng', 'money'],
      post.deposit === null && ['Chưa nhập tiền đặt cọc', 'deposit'],
      noParking,
    ]
  if (post.towerId === null) return [['Bạn chưa chọn toà nhà/phòng', 'towerId'], noTitle, isLong]
  return [noTitle, noImages, isLong, noType, noParking, !post.motel?.length && ['Toà nhà này chưa có phòng nào', 'towerId']]
}
