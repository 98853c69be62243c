import { ManageRepository } from '~/data/repository/manage_repository'
import { askToDelete } from '~/kit/dialog/questions'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { Renter } from '~/model/renter'
import { AddContractScreen } from '~/screen/screens'

/** Those who have a contract stay until it has ended. */
export const canGo = ({ hasContract }: Renter) => hasContract === false

const ask = (renter: Renter) =>
  askToDelete(
    <>
      Bạn xác định muốn xoá người thuê {renter.name} khỏi danh sách người thuê ?
      {!canGo(renter) && <b style={{ display: 'block' }}>Hãy chấm dứt hợp đồng trước nha!</b>}
    </>,
    { title: 'Xoá người thuê', no: 'Suy nghĩ lại', yes: canGo(renter) ? 'Xoá' : 'Chấm dứt hợp đồng' },
  )

/** `after` follows once the renter is gone. */
export const deletingRenter = (after?: () => unknown) =>
  new RecordAction({
    askToDelete: ask,
    send: ({ id }: Renter) => ManageRepository.deleteRenter({ id: id! }),
    done: 'Đã xoá thành công',
    after,
  })

/** For those who can't go yet: leads to their contract. `after` follows when that is left, ended or not. */
export async function endContract(renter: Renter, after?: () => unknown) {
  const { contractActive } = renter
  if (!(await ask(renter)) || !contractActive) return
  await Navigator.push(AddContractScreen, { contractId: contractActive.id! })
  after?.()
}
