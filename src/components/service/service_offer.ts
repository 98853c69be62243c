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

/** One of each name: the first tells the price. Only the catalogue's own have an id. */
function joined(...lists: (Service[] | null | undefined)[]) {
  const services = new Map<string | null, Service>()
  for (const service of lists.flatMap(list => list ?? [])) {
    const known = services.get(service.serviceName) ?? service
    services.set(service.serviceName, { ...known, id: known.id ?? service.id })
  }
  return [...services.values()]
}

/** The services of a record that is edited, and what its host may choose them from. */
export class ServiceOffer<T extends object> {
  /** The host's own, at his usual prices. */
  private catalogue: Service[] = []
  /** It is on its way. */
  isLoading = false
  private readonly life = Lifetime.current

  constructor(
    /** It may still be on its way when the form opens. */
    private readonly record: () => T | null,
    private readonly at: KeyOf<T, Service[] | null>,
    /** Those of the building that it belongs to, at its prices. */
    public building?: Service[] | null,
  ) {
    makeAutoObservable<this, 'record' | 'at' | 'life' | 'catalogue'>(this, {
      catalogue: observableRef,
      building: observableRef,
      record: false,
      at: false,
      life: false,
    })
  }

  get chosen() {
    return toJS((this.record()?.[this.at] ?? []) as Service[])
  }
  /** At the price that each has here, else in the building, else usually. */
  private get offered() {
    return joined(this.chosen, this.building, this.catalogue)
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

  async openPicker() {
    const { chosen, offered } = this
    const picked = await Navigator.push(ChooseServiceScreen, { listServiceChoose: chosen, listService: offered })
    if (!picked) return
    runInAction(() => {
      this.choose(picked.chosen, chosen)
      this.building = null
      this.catalogue = picked.offered
    })
  }
  /** It can be chosen again, as it was. */
  remove(at: number) {
    this.building = this.offered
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
