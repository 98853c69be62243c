/*
 * Shows and edits one renter, with actions that depend on whether there is a contract. The
 * controller keeps the record under a key of its own, and the fields, buttons and papers all work
 * on that record. Saving, deleting and making a contract close the screen; ending a contract or
 * coming back from a bill reloads the renter instead.
 */
import { ContactFields } from '~/components/renter/contact_fields'
import { canGo, deletingRenter, endContract } from '~/components/renter/delete_renter'
import { makeContract } from '~/components/renter/make_contract'
import { PersonHead } from '~/components/renter/person_head'
import { RentalPapers } from '~/components/renter/rental_papers'
import { RenterPlan } from '~/components/renter/renter_plan'
import { ManageRepository } from '~/data/repository/manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { keptRecord } from '~/kit/form/kept_record'
import { RecordForm } from '~/kit/form/record_form'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import type { RemoteRecord } from '~/kit/record_page/remote_record'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Renter } from '~/model/renter'
import { AddBillScreen } from '~/screen/screens'

class RenterDetailController {
  readonly renter: RemoteRecord<Renter>
  /**
   * `merged()` is awaited before anything is sent, so the request carries its result and not
   * simply what the form holds.
   */
  readonly updateTenant = new RecordAction({
    send: async () => ManageRepository.updateRenter({ id: this.id, record: await this.renter.merged() }),
    done: 'Lưu thành công',
    after: () => this.route.close(),
  })
  private readonly deleting = deletingRenter(() => this.route.close())
  /**
   * Does nothing until the renter has loaded. One who `canGo` is deleted, which closes the screen;
   * for any other the contract has to end first, and the refresh afterwards lets the screen show
   * the renter without it.
   */
  readonly deleteRenter = () => {
    const { value } = this.renter
    if (value) canGo(value) ? this.deleting.run(value) : endContract(value, () => this.renter.refresh())
  }
  /**
   * Takes the promise of a screen or task that has just been started and reloads the renter after
   * it, since bills or contracts may have changed there.
   */
  readonly follow = (left: Promise<unknown>) => this.renter.refreshAfter(left)
  /**
   * The inner call is the imported function, as the field of the same name is reached only through
   * `this`. The value is present because the button is built from a loaded renter. A contract that
   * isn't made leaves the screen open.
   */
  readonly makeContract = async () => {
    if (await makeContract(this.renter.value!)) this.route.close()
  }

  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    // The id in the key keeps the stored forms of different renters apart: renter 7 uses
    // `STORED_RENTER_FORM 7`. It is also why the record is made here and not beside its field.
    this.renter = keptRecord(`STORED_RENTER_FORM ${id}`, () => ManageRepository.getRenter({ id }))
  }
}

export default function RenterDetailScreen({ id }: { id: number }) {
  const controller = useController(route => new RenterDetailController(route, id))
  // Taking these out of the controller works because the functions among them are arrow fields,
  // which keep their `this`.
  const { renter, updateTenant, deleteRenter, follow, makeContract } = controller
  // `hasContract` has three cases: true shows bills, contracts and the rented place; false shows
  // the plan and the button for a contract; null shows neither, so an unknown state offers no
  // wrong step.
  return (
    <RecordForm
      title="Người thuê"
      actions={<DeleteButton onPressed={deleteRenter} />}
      record={renter}
      buttons={renter => [
        renter.hasContract && {
          text: 'Tạo hoá đơn',
          press: () => follow(Navigator.push(AddBillScreen)),
          color: 'var(--done)',
          isFree: true,
        },
        renter.hasContract === false && { text: 'Tạo hợp đồng', press: makeContract, color: 'var(--done)', isFree: true },
        { text: 'Chỉnh sửa', press: updateTenant },
      ]}
    >
      {renter => (
        <>
          <PersonHead person={renter} contact={renter.user} />
          <ContactFields renter={renter} />
          {renter.hasContract === false && <RenterPlan renter={renter} emptyPrice="before" />}
          {renter.hasContract && (
            <>
              <Section flush>
                <LumoTextFieldNoBorder
                  labelText="Tên toà nhà"
                  value={renter.contractActive?.tower?.towerName ?? 'Chưa có thông tin'}
                  readOnly
                />
                <LumoTextFieldNoBorder
                  labelText="Số/tên phòng"
                  value={renter.contractActive?.motel?.motelName ?? 'Chưa có thông tin'}
                  readOnly
                />
              </Section>
              <RentalPapers bills={renter.bill} contracts={renter.contract} follow={follow} />
            </>
          )}
        </>
      )}
    </RecordForm>
  )
}
