import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import type { SuccessResponse } from '~/data/remote/reply'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RecordAction } from '~/kit/record_action/record_action'
import type { UserKyc } from '~/model/user_kyc'

/** These replies may come as a success and still say in their code that nothing was done. */
async function done(reply: Promise<SuccessResponse>) {
  const { code, msg } = await reply
  if (code !== 200) throw new Error(msg ?? 'Có lỗi xảy ra')
}

export const approveKyc = new RecordAction({
  send: ({ id }: UserKyc) => done(AdminManageRepository.approveKyc({ id })),
  done: 'Thành công',
})

let reason: string | undefined
export const rejectKyc = new RecordAction({
  async ask() {
    reason = await LumoDialogApp.showDialogDropdown()
    return reason !== undefined
  },
  checks: () => [!reason && 'Vui lòng chọn lý do'],
  send: ({ id }: UserKyc) => done(AdminManageRepository.rejectKyc({ id, reason: reason! })),
  done: 'Thành công',
})
