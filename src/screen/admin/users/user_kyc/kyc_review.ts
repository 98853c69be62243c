import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { done } from '~/data/remote/done'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RecordAction } from '~/kit/record_action/record_action'
import type { UserKyc } from '~/model/user_kyc'

export const approveKyc = new RecordAction({
  isDecision: true,
  send: ({ id }: UserKyc) => done(AdminManageRepository.approveKyc({ id })),
  done: 'Thành công',
})

let reason: string | undefined
export const rejectKyc = new RecordAction({
  async ask() {
    reason = await LumoDialogApp.showDialogDropdown('Vui lòng chọn lý do')
    return reason !== undefined
  },
  isDecision: true,
  send: ({ id }: UserKyc) => done(AdminManageRepository.rejectKyc({ id, reason: reason! })),
  done: 'Thành công',
})
