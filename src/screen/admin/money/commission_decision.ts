import { change } from '~/data/remote/once'
import type { Reply } from '~/data/remote/reply'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RecordAction } from '~/kit/record_action/record_action'
import { loadedRecord, type RemoteRecord } from '~/kit/record_page/remote_record'
import type { CommissionManage } from '~/model/commission_manage'

interface Decision {
  send: (call: { id: number }) => Promise<Reply<CommissionManage>>
  isDone: (commission: CommissionManage) => boolean
  after: (commission: RemoteRecord<CommissionManage>) => unknown
}

/** A commission, and what an administrator confirms about it. */
export function commissionDecision(id: number, { send, isDone, after }: Decision) {
  const load = () => AdminManageRepository.getCommissionAdmin({ id })
  const commission = loadedRecord(load)
  const confirm = new RecordAction({
    send: change(() => send({ id }), load, isDone),
    done: 'Thành công',
    after: () => after(commission),
    failed: () => commission.load(),
  })
  return { commission, confirm }
}
