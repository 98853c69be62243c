/*
 * Runs the form for one service, whether new, from the catalogue, or picked for a single place.
 * The fields edit `service`, which is the value held by `record`, so the typed values and the
 * merge on saving share one object. Adding, updating and deleting send requests, while `handBack`
 * only returns the values to whoever opened the form.
 */
import { runInAction, toJS } from 'mobx'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { chargedBy, typeUnit } from '~/const/service'
import { ManageRepository } from '~/data/repository/manage_repository'
import { keepEdits } from '~/kit/form/keep_while_open'
import type { Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Fault } from '~/kit/text_field/faults'
import { Service } from '~/model/service'

/**
 * A service without a basis is treated as metered. It returns a copy, so the caller's object isn't
 * changed, and it is applied to the stored service too, so this default doesn't look like a
 * difference between them.
 */
const begun = (service: Service): Service => ({ ...service, typeUnit: service.typeUnit ?? chargedBy.meter })

export class AddServiceController {
  private readonly record = new RemoteRecord(() => this.stored())
  readonly service: Service

  constructor(
    private readonly route: Route,
    private readonly serviceInput: Service | undefined,
    /** For one room or building: what is typed for it must not reach the catalogue. */
    isPicked = false,
  ) {
    this.record.receive(serviceInput ? begun(serviceInput) : Service())
    this.service = this.record.value!
    // Edits are kept under a key for each service: number 3 has `SERVICE_FORM 3` in the catalogue
    // and `PICKED_SERVICE_FORM 3` when picked. Without an id the name stands in, and a new service
    // has neither.
    keepEdits(`${isPicked ? 'PICKED_' : ''}SERVICE_FORM ${serviceInput?.id ?? serviceInput?.serviceName ?? ''}`, this.record)
  }

  /** No request gives one service by itself. */
  private async stored() {
    const { data } = await ManageRepository.getAllService()
    // Needs `serviceInput`, so it serves existing services only. One no longer in the catalogue
    // gives null data.
    const service = data?.find(({ id }) => id === this.serviceInput!.id)
    return { data: service ? begun(service) : null }
  }

  get basis() {
    return this.service.typeUnit === null ? '' : typeUnit.label(this.service.typeUnit)
  }
  /** Only the host knows what a meter counts in; everything else is charged by what it is based on. */
  get isMetered() {
    return this.service.typeUnit === chargedBy.meter
  }
  async chooseBasis() {
    const code = await LumoDialogApp.showDialogServiceType()
    // Compared with undefined, as a plain test for truth would also reject a code of 0. A meter
    // clears the unit for the host to type; any other basis writes its own label there.
    if (code !== undefined) this.set({ typeUnit: code, serviceUnit: code === chargedBy.meter ? null : typeUnit.label(code) })
  }
  async chooseIcon() {
    const path = await LumoDialogApp.showDialogServiceIcon()
    if (path) this.set({ serviceIcon: path })
  }
  private set(values: Partial<Service>) {
    // Changes the object in place, because replacing it would part the form from `record`.
    runInAction(() => Object.assign(this.service, values))
  }

  /**
   * Has to stand above the actions, which read `this.checks` while the fields are set up. An icon
   * that is set yields false in the list instead of a fault.
   */
  private readonly checks = (): Fault[] => [!this.service.serviceIcon && ['Bạn chưa chọn icon', 'serviceIcon']]
  readonly addService = new RecordAction({
    checks: this.checks,
    send: () => ManageRepository.addService({ record: this.service }),
    after: () => this.route.close(),
  })
  readonly updateService = new RecordAction({
    checks: this.checks,
    // Merging reads the catalogue again, so a price changed elsewhere survives when only the note
    // was edited here.
    send: async () => ManageRepository.updateService({ id: this.serviceInput!.id!, record: await this.record.merged() }),
    done: 'Lưu thành công',
    after: () => this.route.close(),
  })
  readonly deleteService = new RecordAction({
    askToDelete: 'Bạn có chắc chắn muốn xoá dịch vụ này chứ ?',
    send: () => ManageRepository.deleteService({ id: this.serviceInput!.id! }),
    done: 'Đã xoá dịch vụ',
    // The word lets the opener tell a deletion from a save, which closes with nothing, and from
    // `handBack`, which gives a service.
    after: () => this.route.close('deleted'),
  })
  /** For a picker: the host's catalogue stays as it is. */
  handBack() {
    // `toJS` makes a plain copy, so the receiver holds no observable tied to this form.
    this.route.close(toJS(this.service))
  }
}
