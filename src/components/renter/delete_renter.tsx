import { ManageRepository } from '~/data/repository/manage_repository'
import { ConfirmDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { Renter } from '~/model/renter'
import { AddContractScreen } from '~/screen/screens'

/** Those who have a contract stay until it has ended: the question then leads there. */
async function ask({ name, hasContract, contractActive }: Renter) {
  const isFree = hasContract === false
  const isSure = await Navigator.push(ConfirmDialog, {
    title: <span style={{ color: 'var(--danger)' }}>Xoá người thuê</span>,
    text: (
      <>
        Bạn xác định muốn xoá người thuê {name} khỏi danh sách người thuê ?
        {!isFree && <b style={{ display: 'block' }}>Hãy chấm dứt hợp đồng trước nha!</b>}
      </>
    ),
    no: 'Suy nghĩ lại',
    yes: isFree ? 'Xoá' : 'Chấm dứt hợp đồng',
  })
  if (isSure && !isFree && contractActive) Navigator.push(AddContractScreen, { contractId: contractActive.id! })
  return isSure && isFree
}

/** `after` follows once the renter is gone. */
export const deletingRenter = (after?: () => unknown) =>
  new RecordAction({
    ask,
    send: ({ id }: Renter) => ManageRepository.deleteRenter({ id: id! }),
    done: 'Đã xoá thành công',
    after,
  })
