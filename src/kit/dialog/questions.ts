import type { ReactNode } from 'react'
import { ConfirmDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'

/** True for "Đồng ý", false for "Hủy". */
export const showDialogYesNo = (text: string) =>
  Navigator.push(ConfirmDialog, { title: 'Thông báo!', text, no: 'Hủy', yes: 'Đồng ý' })

/** The same before something is deleted. */
export const askToDelete = (text: ReactNode, words?: { title: string; no: string; yes: string }) =>
  Navigator.push(ConfirmDialog, { title: 'Thông báo!', text, no: 'Hủy', yes: 'Đồng ý', ...words, danger: true })

/** The session has ended: only the answer closes it. */
export const showDialogNotificationOneButton = () =>
  Navigator.push(ConfirmDialog, { title: 'Thông báo!', text: 'Hết phiên đăng nhập mời đăng nhập lại', yes: 'OK', stays: true })
