import { RenterFacts } from '~/components/renter/renter_facts'
import { ManageRepository } from '~/data/repository/manage_repository'
import type { Gives } from '~/kit/navigator/navigator'
import { Navigator } from '~/kit/navigator/navigator'
import { Picker } from '~/kit/picker/picker'
import type { Renter } from '~/model/renter'
import { AddRenterPotentialScreen, RenterDetailScreen } from '~/screen/screens'

/** The renter who speaks and pays for all others of a contract. */
export default function ChooseRenterScreen({ chosen }: { chosen?: Renter | null } & Gives<Renter[]>) {
  return (
    <Picker
      title="Chọn người thuê"
      load={ManageRepository.getAllRenter}
      search="Tìm kiếm người thuê"
      chosen={[chosen]}
      stays
      card={renter => <RenterFacts renter={renter} isChoice hasTower />}
      open={({ id }) => Navigator.push(RenterDetailScreen, { id: id! })}
      add={() => Navigator.push(AddRenterPotentialScreen)}
    />
  )
}
