/*
 * Holds the state behind an administrator's page: the account as loaded and edited, and a role
 * that was picked but may not be assigned yet. The two are saved by separate requests. Comparing
 * the pick with the stored role decides whether saving the account closes the page, and whether
 * leaving it asks first.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { askToDrop } from '~/kit/form/keep_while_open'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Decentralization } from '~/model/decentralization'
import { ChooseDecentralizationScreen } from '../screens'

export class AdminDetailController {
  /**
   * The id is read inside the arrow, when the request is made, not while the fields are being
   * initialized.
   */
  readonly adminUser = new RemoteRecord(() => AdminManageRepository.getUsers({ id: this.id }))
  /** Null when it was unticked; nothing before anyone chose. */
  private chosen?: Decentralization | null

  readonly decentralizationAdmin = new RecordAction({
    checks: () => [!this.decentralizationChoose?.id && ['Bạn chưa phân quyền cho admin này', 'systemPermission']],
    send: () =>
      AdminManageRepository.decentralizationAdmin({ userId: this.id, systemPermissionId: this.decentralizationChoose!.id }),
    done: 'Thành công',
    after: () => this.adminUser.refresh(),
  })
  readonly updateUser = new RecordAction({
    send: async () => AdminManageRepository.updateUser({ id: this.id, record: await this.adminUser.merged() }),
    done: 'Thành công',
    // With stored role 1 and pick 2 the page stays, so that the pick can still be assigned; after
    // a pick of role 1 or an untick it closes.
    after: () => (this.isRoleOpen ? this.adminUser.refresh() : this.route.close()),
  })

  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    // autoBind lets the screen detach chooseRole and pass it on as a handler.
    makeAutoObservable<this, 'route' | 'id' | 'chosen'>(
      this,
      { chosen: observableRef, route: false, id: false },
      { autoBind: true },
    )
    this.adminUser.load()
    Lifetime.current.question = () => (this.isUnsaved ? askToDrop() : undefined)
  }
  /** The role to assign: at first the one that the account has. */
  get decentralizationChoose() {
    // Only undefined falls back on the stored role. Null has to stay null, or an unticked role
    // would reappear.
    return this.chosen === undefined ? (this.adminUser.value?.systemPermission ?? null) : this.chosen
  }
  /** One was chosen that the account does not have: the other button assigns it. */
  private get isRoleOpen() {
    return !!this.chosen && this.chosen.id !== this.adminUser.value?.systemPermission?.id
  }
  /** Not while a role that was just assigned is read back. */
  private get isUnsaved() {
    const { hasTyped, isLoading } = this.adminUser
    return !isLoading && (hasTyped || this.isRoleOpen)
  }
  async chooseRole() {
    const chosen = await Navigator.push(ChooseDecentralizationScreen, { decentralizationInput: this.decentralizationChoose })
    if (chosen)
      runInAction(() => {
        // An empty array means that nothing was ticked and becomes null; leaving without an answer
        // keeps the earlier choice.
        this.chosen = chosen[0] ?? null
      })
  }
}
