/*
 * Decides what may be done with a lead in each status and builds the actions that do it, for both
 * the list and the detail page. `nextSteps` only says what to offer: a new lead can be consulted
 * or refused but not yet rented to, and a rented one can rent again or be deleted. The factories
 * make actions that are given their lead when run, while `rentTo` leads to a form instead.
 */
import { leadStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { PotentialUser } from '~/model/potential_user'
import { AddRenterPotentialScreen } from '~/screen/screens'

/** What can become of a lead. */
export const nextSteps = ({ status }: PotentialUser) => ({
  canConsult: status === leadStatus.new,
  rent: status === leadStatus.new ? null : status === leadStatus.rented ? 'Thuê lại' : 'Đồng ý',
  canRefuse: status === leadStatus.new || status === leadStatus.consulting,
  canDelete: status === leadStatus.refused || status === leadStatus.rented,
})

/** `after` follows a success. */
export const settingStatus = (status: number, after?: () => unknown) =>
  new RecordAction({
    isDecision: true,
    // The status is fixed when the action is made and the lead comes when it is run, so one action
    // can serve a whole list.
    send: ({ id }: PotentialUser) => UserManageRepository.updatePotentialUser({ id, status }),
    done: 'Thành công',
    after,
  })
export const deletingLead = (question: string, after?: () => unknown) =>
  new RecordAction({
    askToDelete: question,
    // Only the id is sent, whatever else the lead holds.
    send: ({ id }: PotentialUser) => UserManageRepository.deletePotentialUser({ id }),
    done: 'Thành công',
    after,
  })

/** A lead becomes a renter. */
export const rentTo = (userPotential: PotentialUser) => Navigator.push(AddRenterPotentialScreen, { userPotential })
