/*
 * Approves or refuses an identity check. A refusal first asks for a reason, which is handed from
 * the question to the request through a map keyed by the record.
 */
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

/** Several may be on their way at once. */
const reasons = new WeakMap<UserKyc, string>()
export const rejectKyc = new RecordAction({
  async ask(user: UserKyc) {
    const reason = await LumoDialogApp.showDialogDropdown('Vui lòng chọn lý do')
    // A dismissed dialog stores nothing and makes ask return false.
    if (reason !== undefined) reasons.set(user, reason)
    return reason !== undefined
  },
  isDecision: true,
  // The lookup goes by object identity: send must get the very object that ask got, not another
  // with the same id.
  send: (user: UserKyc) => done(AdminManageRepository.rejectKyc({ id: user.id, reason: reasons.get(user)! })),
  done: 'Thành công',
})
