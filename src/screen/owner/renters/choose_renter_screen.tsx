/*
 * Lets a renter be picked from a searchable list and gives the choice back as an array of renters.
 * The session's user decides which repository the list comes from. Details of a renter and the
 * form for a new one open on top, so the picker remains underneath.
 */
import { RenterFacts } from '~/components/renter/renter_facts'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { ManageRepository } from '~/data/repository/manage_repository'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { Picker } from '~/kit/picker/picker'
import type { Renter } from '~/model/renter'
import { AddRenterPotentialScreen, RenterDetailScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** The renter who speaks and pays for all others of a contract; administrators who are no hosts choose among those of all. */
export default function ChooseRenterScreen({ chosen }: { chosen?: Renter | null } & Gives<Renter[]>) {
  // This `id` is the user's and goes into the query; the `id` inside `open` is that of the tapped
  // renter and hides this one.
  const { id, isAdmin, isHost } = DataAppController.user
  return (
    <Picker<Renter, { page: number; search?: string; userId: number | null }>
      title="Chọn người thuê"
      load={isAdmin && !isHost ? AdminManageRepository.getAllAdminRenter : ManageRepository.getAllRenter}
      query={{ userId: id }}
      search="Tìm kiếm người thuê"
      chosen={[chosen]}
      stays
      card={renter => <RenterFacts renter={renter} isChoice hasTower />}
      open={({ id }) => Navigator.push(RenterDetailScreen, { id: id! })}
      add={() => Navigator.push(AddRenterPotentialScreen)}
    />
  )
}
