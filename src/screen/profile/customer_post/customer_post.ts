import { DataAppController } from '~/session/data_app_controller/data_app_controller'

// A renter's post, new or changed, waits for the administrators' approval.

export const askToSend = (isNew: boolean) =>
  isNew ? 'Bạn có chắc muốn thêm bài đăng này' : 'Bạn có chắc muốn cập nhật bài đăng này'
export const sendLabel = (isNew: boolean) => (isNew ? 'Thêm bài đăng' : 'Chỉnh sửa bài đăng')

/** Whom the readers of a new post can call. */
export const ownNumber = () => DataAppController.account.phoneNumber ?? ''
