/*
 * Loads a lead and its history, and holds the three actions that end the page. The lead is fetched
 * by its own id and the history by the guest's, so neither load waits for the other.
 */
import { leadStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { PagedList } from '~/kit/list/paged_list'
import type { Route } from '~/kit/navigator/navigator'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { deletingLead, settingStatus } from '../lead_steps'

export class PotentialDetailController {
  readonly lead
  readonly history
  readonly consult
  readonly refuse
  readonly remove

  constructor(route: Route, id: number, userGuestId: number) {
    // Shared by all three actions. A changed status closes the page with 'gone' just as a deletion
    // does, so the opener cannot tell them apart by the result.
    const leave = () => route.close('gone')
    this.lead = new RemoteRecord(() => UserManageRepository.getPotentialUser({ id }))
    this.history = new PagedList(page => UserManageRepository.getAllHistoryPotential({ page, userGuestId }))
    this.consult = settingStatus(leadStatus.consulting, leave)
    this.refuse = settingStatus(leadStatus.refused, leave)
    this.remove = deletingLead('Bạn có thực sự muốn xoá người này', leave)
    this.lead.load()
    this.history.refresh()
  }
}
