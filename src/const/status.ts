import { codes, codesOr, states } from './codes'

export const postStatus = states({
  waiting: [0, 'Đang chờ duyệt', 'waiting'],
  active: [2, 'Đang hoạt động', 'done'],
  hidden: [1, 'Đã bị ẩn', 'past'],
})
/** The same states in the administrators' list of room posts. */
export const adminPostStatus = codes(
  [postStatus.waiting, 'Đang chờ duyệt', 'done'],
  [postStatus.active, 'Đang hoạt động', 'red'],
  [postStatus.hidden, 'Đã bị hủy', 'past'],
)
/** Stands before the number of posts, by their status. */
export const postCount = codes(
  [postStatus.waiting, 'Tổng bài chờ duyệt: '],
  [postStatus.active, 'Tổng bài hoạt động: '],
  [postStatus.hidden, 'Tổng bài đã ẩn: '],
)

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

export const problemStatus = states({ open: [0, 'Đang yêu cầu', 'danger'], solved: [2, 'Đã hoàn thành', 'done'] })
export const problemSeverity = codesOr(2, [0, 'Cao', 'danger'], [1, 'Trung bình', 'brand'], [2, 'Thấp', 'minor'])

/** Of reservations and of quick requests for a room. */
export const consultStatus = states({ waiting: [0, 'Chưa tư vấn', 'waiting'], consulted: [2, 'Đã tư vấn', 'done'] })
export const reportStatus = states({ open: [0, 'Chưa xử lý', 'waiting'], handled: [2, 'Đã xử lý', 'done'] })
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
export const commissionStatus = states({
  unpaid: [0, 'Chờ thanh toán', 'done'],
  unconfirmed: [3, 'Chờ xác nhận', 'danger'],
  paid: [2, 'Đã thanh toán', 'past'],
})
/** What the platform then pays on to the collaborators. */
export const payoutStatus = states({ waiting: [0, 'Chờ xác nhận', 'waiting'], paid: [2, 'Đã xác nhận', 'done'] })
export const withdrawalStatus = states(
  { waiting: [0, 'Chưa hoàn thành', 'brand'], paid: [2, 'Đã hoàn thành', 'done'], cancelled: [1, 'Đã bị huỷ', 'past'] },
  2,
)
export const adminWithdrawalTabs = codes(
  [withdrawalStatus.waiting, 'Chờ xác nhận ', 'waiting'],
  [withdrawalStatus.paid, 'Đã xác nhận', 'done'],
  [withdrawalStatus.cancelled, 'Đã bị huỷ ', 'past'],
)
export const orderStatus = states({
  unconfirmed: [0, 'Chờ xác nhận', 'waiting'],
  shipped: [3, 'Đang giao', 'waiting'],
  delivered: [2, 'Đã hoàn thành', 'done'],
  cancelled: [1, 'Đã huỷ', 'brand'],
})

/** Of people's identity. Before it was sent, and after a refusal, the form is open. */
export const kycStatus = states({
  none: [0],
  waiting: [1, 'Đang chờ duyệt', 'done'],
  refused: [2],
  verified: [3, 'Đã xác thực', 'red'],
})
export const accountStatus = states({ locked: [0], open: [2] })

export const roomStatus = states({ ready: [0], draft: [3] })

/** Of rooms: whether someone rents them. */
export const letTabs = [
  { label: 'Chưa cho thuê', tone: 'waiting', send: { hasContract: false } },
  { label: 'Đã cho thuê', tone: 'done', send: { hasContract: true } },
] as const
