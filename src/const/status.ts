import { codes, codesOr, states } from './codes'

export const postStatus = codes([0, 'Đang chờ duyệt', 'waiting'], [2, 'Đang hoạt động', 'done'], [1, 'Đã bị ẩn', 'past'])
/** The same states in the administrators' list of room posts. */
export const adminPostStatus = codes([0, 'Đang chờ duyệt', 'done'], [2, 'Đang hoạt động', 'danger'], [1, 'Đã bị hủy', 'past'])
/** Stands before the number of posts, by their status. */
export const postCount = codes([0, 'Tổng bài chờ duyệt: '], [2, 'Tổng bài hoạt động: '], [1, 'Tổng bài đã ẩn: '])

export const contractStatus = states({
  unsigned: [0, 'Đang chờ ký', 'waiting'],
  depositPaid: [3],
  inForce: [2, 'Còn hiệu lực', 'done'],
  ended: [1, 'Hết hiệu lực', 'past'],
})
export const renterContractStatus = codes(
  [contractStatus.unsigned, 'Chờ xác nhận', 'waiting'],
  [contractStatus.inForce, 'Còn hiệu lực', 'done'],
  [contractStatus.ended, 'Hết hiệu lực', 'past'],
)

export const billStatus = states({
  unpaid: [0, 'Chờ thanh toán', 'done'],
  unconfirmed: [1, 'Chờ xác nhận', 'danger'],
  paid: [2, 'Đã thanh toán', 'past'],
})

export const problemStatus = codes([0, 'Đang yêu cầu', 'danger'], [2, 'Đã hoàn thành', 'done'])
export const problemSeverity = codesOr(2, [0, 'Cao', 'danger'], [1, 'Trung bình', 'brand'], [2, 'Thấp', 'minor'])

/** Of reservations and of quick requests for a room. */
export const consultStatus = codes([0, 'Chưa tư vấn', 'waiting'], [2, 'Đã tư vấn', 'done'])
export const reportStatus = codes([0, 'Chưa xử lý', 'waiting'], [2, 'Đã xử lý', 'done'])
export const leadStatus = states({
  new: [0, 'Chưa tư vấn', 'waiting'],
  consulting: [4, 'Đang tư vấn', 'done'],
  refused: [1, 'Đã từ chối', 'danger'],
  rented: [2, 'Đã từng thuê', 'past'],
})
/** Stands before the title of the post that made someone a lead. */
export const leadOrigin = codesOr(
  4,
  [0, 'Yêu thích từ '],
  [1, 'Giữ chỗ từ '],
  [2, 'Gửi tin từ '],
  [3, 'Gọi điện từ '],
  [4, 'Xem bài đăng '],
)

/** What a host owes the platform for a rental. */
export const commissionStatus = codes([0, 'Chờ thanh toán', 'done'], [3, 'Chờ xác nhận', 'danger'], [2, 'Đã thanh toán', 'past'])
/** What the platform then pays on to the collaborators. */
export const payoutStatus = codes([0, 'Chờ xác nhận', 'waiting'], [2, 'Đã xác nhận', 'done'])
export const withdrawalStatus = codesOr(
  2,
  [0, 'Chưa hoàn thành', 'brand'],
  [2, 'Đã hoàn thành', 'done'],
  [1, 'Đã bị huỷ', 'past'],
)
export const adminWithdrawalTabs = codes([0, 'Chờ xác nhận ', 'waiting'], [2, 'Đã xác nhận', 'done'], [1, 'Đã bị huỷ ', 'past'])
export const orderStatus = states({
  unconfirmed: [0, 'Chờ xác nhận', 'waiting'],
  shipped: [3, 'Đang giao', 'waiting'],
  delivered: [2, 'Đã hoàn thành', 'done'],
  cancelled: [1, 'Đã huỷ', 'brand'],
})

/** 0 and 2: nothing that could be checked; the form is open. */
export const kycStatus = codes([1, 'Đang chờ duyệt', 'done'], [3, 'Đã xác thực', 'danger'])

/** Of rooms: whether someone rents them. */
export const letTabs = [
  { label: 'Chưa cho thuê', tone: 'waiting', send: { hasContract: false } },
  { label: 'Đã cho thuê', tone: 'done', send: { hasContract: true } },
] as const
