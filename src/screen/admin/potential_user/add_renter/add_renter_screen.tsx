/*
 * Form for a new renter, blank or filled in from a lead. The controller owns one draft, `renter`,
 * which the contact and plan fields share and which `addRenter` checks and sends. After a success
 * the form closes with true, and a contract is offered if the answer holds the new renter.
 */
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { ContactFields } from '~/components/renter/contact_fields'
import { makeContract } from '~/components/renter/make_contract'
import { PersonHead } from '~/components/renter/person_head'
import { RenterPlan } from '~/components/renter/renter_plan'
import { ManageRepository } from '~/data/repository/manage_repository'
import { draftOf } from '~/kit/form/draft'
import { keepWhileOpen } from '~/kit/form/keep_while_open'
import { RecordForm } from '~/kit/form/record_form'
import type { Gives, Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import type { PotentialUser } from '~/model/potential_user'
import { Renter } from '~/model/renter'

class AddRenterController {
  readonly renter
  readonly addRenter = new RecordAction({
    // Evaluated when called, so it sees the draft as it is then. A filled field gives false, an
    // empty one gives a message with the field it belongs to. The room needs both parts: a
    // `motelId` of 5 with no `motelName` still counts as no room chosen.
    checks: () => [
      !this.renter.name && ['Bạn chưa nhập tên', 'name'],
      !this.renter.phoneNumber && ['Bạn chưa nhập số điện thoại', 'phoneNumber'],
      !(this.renter.motelName && this.renter.motelId) && ['Bạn chưa chọn phòng nào', 'motelId'],
    ],
    send: () => ManageRepository.addRenter({ record: this.renter }),
    done: 'Thêm thành công',
    // Closes the form before the question about a contract is asked. Nothing waits for
    // `offerContract`, so the caller gets true whatever the answer to that question is.
    after: ({ data }) => {
      this.route.close(true)
      if (data) offerContract(data)
    },
  })

  constructor(
    private readonly route: Route,
    lead: PotentialUser | undefined,
  ) {
    // Without a lead, or with a lead that has no guest, all three are undefined and the form
    // starts blank.
    const { name, phoneNumber, email } = lead?.userGuest ?? {}
    this.renter = draftOf(Renter({ name, phoneNumber, email }))
    // The lead's id is part of the key, so that drafts of different leads stay apart: lead 12 uses
    // `RENTER_FORM 12`.
    keepWhileOpen(`RENTER_FORM ${lead?.id ?? ''}`, this.renter)
  }
}

/**
 * The answer has three outcomes. Yes goes on to the contract, an explicit false shows a closing
 * dialog, and anything else, such as undefined, ends without a further word.
 */
async function offerContract(renter: Renter) {
  const isWanted = await LumoDialogApp.showDialogYesNo('Bạn có muốn làm hợp đồng cho khách thuê này không?')
  if (isWanted) await makeContract(renter)
  else if (isWanted === false) await LumoDialogApp.showDialogOneButton()
}

/** Writes down a new renter, or one who was a lead until now. Says whether that was done. */
export default function AddRenterPotentialScreen({ userPotential }: { userPotential?: PotentialUser } & Gives<boolean>) {
  const { renter, addRenter } = useController(route => new AddRenterController(route, userPotential))
  return (
    <RecordForm title="Thêm người thuê" buttons={[{ text: 'Thêm', press: addRenter, color: 'var(--done)' }]}>
      <PersonHead person={null} />
      <ContactFields renter={renter} />
      <RenterPlan renter={renter} />
    </RecordForm>
  )
}
