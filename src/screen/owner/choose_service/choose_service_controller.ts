/*
 * Keeps the offered services and the choice among them, and closes the route with both. Adding and
 * changing push the service form, which answers with a service, with 'deleted', or with nothing
 * when it is left. The offered list is copied at the start and replaced on each change, so the
 * caller's array stays as it was.
 */
import { runInAction } from 'mobx'
import type { Route } from '~/kit/navigator/navigator'
import { Navigator } from '~/kit/navigator/navigator'
import { Choice } from '~/kit/picker/choice'
import type { Service } from '~/model/service'
import { AddServiceScreen } from '../screens'

const nameOf = ({ serviceName }: Service) => serviceName

/** Nothing here reaches the record that the services are chosen for before it is confirmed. */
export class ChooseServiceController {
  offered: Service[]
  readonly choice: Choice<Service>

  constructor(
    private readonly route: Route,
    chosen: readonly Service[],
    offered: readonly Service[],
  ) {
    this.offered = [...offered]
    this.choice = new Choice(chosen, { isMany: true, keyOf: nameOf })
  }

  confirm() {
    this.route.close({ chosen: [...this.choice.chosen], offered: this.offered })
  }
  /** What is new is wanted: it is chosen, and the choice is over. */
  async add() {
    const service = await Navigator.push(AddServiceScreen, { isFromMotelManage: true })
    if (!service || service === 'deleted') return
    this.offered = [...this.offered, service]
    this.choose([...this.choice.chosen, service])
    this.confirm()
  }
  async change(before: Service) {
    const after = await Navigator.push(AddServiceScreen, { serviceInput: before, isFromMotelManage: true })
    if (!after) return
    const now = after === 'deleted' ? [] : [after]
    // Found by name, since the chosen service can be another object than the offered one, with its
    // own price. If none matches, the choice stays as it is.
    const own = this.choice.chosen.find(service => nameOf(service) === nameOf(before))
    // Compared by identity, so a second service of the same name is left alone. flatMap puts in
    // the new service, or drops the old one when now is empty.
    this.offered = this.offered.flatMap(service => (service === before ? now : service))
    this.choose(this.choice.chosen.flatMap(service => (service === own ? now : service)))
  }
  private choose(services: Service[]) {
    // Both callers arrive here after an await, where an action around them would no longer cover
    // this write.
    runInAction(() => {
      this.choice.chosen = services
    })
  }
}
