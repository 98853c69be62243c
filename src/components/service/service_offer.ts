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

/** The one of `own` that stands for it: by its name and unit; by its name alone where no other one that is offered has it. */
function ownOf({ serviceName, serviceUnit }: Service, offered: Service[], own: Service[]) {
  const isNamed = (service: Service) => service.serviceName === serviceName
  const named = own.filter(isNamed)
  return named.find(service => service.serviceUnit === serviceUnit) ?? (offered.filter(isNamed).length > 1 ? undefined : named[0])
}

/** The services of a record that is edited, and what its host may choose them from: its own, then the rest of his catalogue. */
export class ServiceOffer<T extends object> {
  offered: Service[]
  /** The host's catalogue is on its way. */
  isLoading = false
  private readonly life = Lifetime.current

  constructor(
    /** It may still be on its way when the form opens. */
    private readonly record: () => T | null,
    private readonly at: KeyOf<T, Service[] | null>,
  ) {
    this.offered = this.chosen
    makeAutoObservable<this, 'record' | 'at' | 'life'>(this, { offered: observableRef, record: false, at: false, life: false })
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
        this.offer(data ?? [])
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
  /** Offers these too, after `first`, whose prices count. Only the catalogue's own have an id. */
  offer(services: Service[], first = this.offered) {
    const ids = new Map(services.map(service => [ownOf(service, services, first), service.id]))
    const others = services.filter(service => !ownOf(service, services, first))
    this.offered = [...first.map(known => ({ ...known, id: known.id ?? ids.get(known) ?? null })), ...others]
  }

  async openPicker() {
    const { chosen } = this
    this.offer(chosen)
    // What is chosen already is offered at the price that it has here; by its id it can be deleted from the catalogue.
    const listService = this.offered.map(service => ({
      ...(ownOf(service, this.offered, chosen) ?? service),
      id: service.id,
    }))
    const picked = await Navigator.push(ChooseServiceScreen, { listServiceChoose: chosen, listService })
    if (!picked) return
    runInAction(() => {
      this.choose(picked.chosen, chosen)
      this.offered = picked.offered
    })
  }
  /** It can be chosen again. */
  remove(at: number) {
    this.offer(this.chosen)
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
