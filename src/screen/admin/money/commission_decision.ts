/*
 * Pairs a loaded commission with the action that confirms it, for two pages that differ in the
 * call they send and in what follows.
 */
import type { Reply } from '~/data/remote/reply'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RecordAction } from '~/kit/record_action/record_action'
import { loadedRecord, type RemoteRecord } from '~/kit/record_page/remote_record'
import type { CommissionManage } from '~/model/commission_manage'

interface Decision {
  send: (call: { id: number }) => Promise<Reply<CommissionManage>>
  /**
   * Gets the record itself, so a page can load it again or ignore it and close.
   */
  after: (commission: RemoteRecord<CommissionManage>) => unknown
}

/** A commission, and what an administrator confirms about it. */
export function commissionDecision(id: number, { send, after }: Decision) {
  const commission = loadedRecord(() => AdminManageRepository.getCommissionAdmin({ id }))
  const confirm = new RecordAction({
    isDecision: true,
    // Sends the id the page was opened with, so confirming doesn't depend on the loaded record.
    send: () => send({ id }),
    done: 'Thành công',
    after: () => after(commission),
  })
  return { commission, confirm }
}
