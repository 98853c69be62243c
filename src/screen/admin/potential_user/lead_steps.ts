import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { PotentialUser } from '~/model/potential_user'
import { AddRenterPotentialScreen } from '~/screen/screens'

/** What can become of a lead: 0 not yet consulted, 4 being consulted, 1 refused, 2 has rented. */
export const nextSteps = ({ status }: PotentialUser) => ({
  canConsult: status === 0,
  rent: status === 0 ? null : status === 2 ? 'Thuê lại' : 'Đồng ý',
  canRefuse: status === 0 || status === 4,
  canDelete: status === 1 || status === 2,
})

/** `after` follows a success. */
export const settingStatus = (status: number, after?: () => unknown) =>
  new RecordAction({
    send: ({ id }: PotentialUser) => UserManageRepository.updatePotentialUser({ id, status }),
    done: 'Thành công',
    after,
  })
export const deletingLead = (ask: string, after?: () => unknown) =>
  new RecordAction({
    ask,
    send: ({ id }: PotentialUser) => UserManageRepository.deletePotentialUser({ id }),
    done: 'Thành công',
    after,
  })

/** A lead becomes a renter. */
export const rentTo = (userPotential: PotentialUser) => Navigator.push(AddRenterPotentialScreen, { userPotential })
