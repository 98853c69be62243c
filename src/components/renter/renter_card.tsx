/*
 * Shows the facts of a renter above the buttons that their state allows. `hasContract` is compared
 * with `false` for the contract button and taken as truthy for the bill button, so a null value
 * gives neither. `canGo` then picks which of two delete buttons is shown.
 */
import { use } from 'react'
import { ListContext, RowButton } from '~/kit/list/row_button'
import { Navigator } from '~/kit/navigator/navigator'
import { CardActions, SmallButton } from '~/kit/scaffold/card_parts'
import type { Renter } from '~/model/renter'
import { AddBillScreen } from '~/screen/screens'
import { canGo, deletingRenter, endContract } from './delete_renter'
import { makeContract } from './make_contract'
import { RenterFacts } from './renter_facts'

/**
 * Built once for the module, so the cards share one action and each passes its renter through
 * `about`.
 */
const deleteRenter = deletingRenter()

/** A renter among others, with the next steps: a contract, and from then on bills. */
export const RenterCard = ({ renter, hasTower }: { renter: Renter; hasTower?: boolean }) => {
  // Read while rendering, for use in the later callback of `endContract`. Outside a list it may be
  // empty, and then the refresh is skipped.
  const list = use(ListContext)
  return (
    <>
      <RenterFacts renter={renter} hasTower={hasTower} />
      <CardActions>
        {renter.hasContract === false && <SmallButton text="Tạo hợp đồng" tone="done" onPressed={() => makeContract(renter)} />}
        {renter.hasContract && (
          <SmallButton
            text="Hoá đơn"
            tone="done"
            onPressed={() => Navigator.push(AddBillScreen, { contractInput: renter.contractActive ?? undefined })}
          />
        )}
        {canGo(renter) ? (
          <RowButton text="Xoá" tone="danger" action={deleteRenter} about={renter} leaves />
        ) : (
          <SmallButton text="Xoá" tone="danger" onPressed={() => endContract(renter, () => list?.refresh(renter))} />
        )}
      </CardActions>
    </>
  )
}
