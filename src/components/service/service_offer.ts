import { makeAutoObservable, observableRef, runInAction, toJS } from 'mobx'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { ManageRepository } from '~/data/repository/manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { fillIn } from '~/kit/form/draft'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Navigator } from '~/kit/navigator/navigator'
import { type KeyOf, rewrite } from '~/kit/text_field/bound'
import { numberIn } from '~/kit/text_field/thousands'
import { Service } from '~/model/service'
import { tryAgain, untilDone } from '~/platform/online'
import { ChooseServiceScreen } from '~/screen/screens'

interface Start {
  /** A new record begins with the whole catalogue. Until that is here it has no list at all: an empty one is its user's choice. */
  startsFull?: boolean
  /** Where it was asked for already. */
  catalogue?: ReturnType<typeof ManageRepository.getAllService>
}

const named = (services: Service[], { serviceName }: Service) => services.filter(other => other.serviceName === serviceName)
/** `first`, then what else there is. Only the catalogue's own have an id. */
const joined = (first: Service[], others: Service[]) => [
  ...first.map(service => ({ ...service, id: service.id ?? named(others, service)[0]?.id ?? null })),
  ...others.filter(service => !named(first, service).length),
]

/** The services of a record that is edited, and what its host may choose them from: its own, then the rest of his catalogue. */
export class ServiceOffer<T extends object> {
  offered: Service[]
  /** The host's own, at his usual prices. */
  private catalogue: Service[] = []
  /** It is on its way. */
  isLoading = false
  private readonly life = Lifetime.current

  constructor(
    /** It may still be on its way when the form opens. */
    private readonly record: () => T | null,
    private readonly at: KeyOf<T, Service[] | null>,
  ) {
    this.offered = this.chosen
    makeAutoObservable<this, 'record' | 'at' | 'life' | 'catalogue'>(this, {
      offered: observableRef,
      record: false,
      at: false,
      life: false,
      catalogue: false,
    })
  }

  get chosen() {
    return toJS((this.record()?.[this.at] ?? []) as Service[])
  }
  private choose(services: Service[], before = this.chosen) {
    rewrite(this.record()!, this.at, before, services.map(Service.copy))
  }
  async load({ startsFull, catalogue = ManageRepository.getAllService() }: Start = {}) {
    const take = async (asked: typeof catalogue) => {
      const { data } = await this.life.within(asked)
      runInAction(() => {
        this.isLoading = false
        this.catalogue = data ?? []
        this.offered = joined(this.offered, this.catalogue)
        if (startsFull && this.record()?.[this.at] === null)
          fillIn<object>(this.record()!, { [this.at]: data?.map(Service.copy) ?? [] })
      })
    }
    this.isLoading = true
    try {
      await take(catalogue)
    } catch (error) {
      LumoAlert.showError((error as Error).message)
      // Else a new building would begin without any fee.
      tryAgain(() => untilDone('services', () => this.life.isOver || take(ManageRepository.getAllService())), 3000)
    }
  }
  /** The room belongs to another building now, which has its own services and prices. */
  moveTo(building: Service[]) {
    this.offered = joined(building, this.catalogue)
  }

  async openPicker() {
    const { chosen } = this
    const offered = joined(this.offered, chosen)
    // What is chosen already is offered at the price that it has here; by its id it can be deleted from the catalogue.
    const listService = offered.map(service => {
      const isOne = named(offered, service).length === 1 // parking for bikes and for cars may bear one name
      return { ...((isOne && named(chosen, service)[0]) || service), id: service.id }
    })
    const picked = await Navigator.push(ChooseServiceScreen, { listServiceChoose: chosen, listService })
    if (!picked) return
    runInAction(() => {
      this.choose(picked.chosen, chosen)
      this.offered = picked.offered
    })
  }
  /** It can be chosen again. */
  remove(at: number) {
    this.offered = joined(this.offered, this.chosen)
    this.choose(this.chosen.filter((_, other) => other !== at))
  }
  /** Asks for another price; a text that is no number leaves it as it was. */
  async fixPrice(at: number) {
    const { chosen } = this
    const text = await LumoDialogApp.showDialogFixService(chosen[at]!.serviceCharge)
    const serviceCharge = numberIn(text ?? '')
    if (serviceCharge === undefined) return
    const fixed = chosen.map((service, other) => (other === at ? { ...service, serviceCharge } : service))
    this.choose(fixed, chosen)
  }
}
