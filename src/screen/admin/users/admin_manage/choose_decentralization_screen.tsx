/*
 * Offers the roles in a picker, beginning with the one handed in. The answer is an array, of which
 * the administrator page's controller uses the first entry.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import type { Gives } from '~/kit/navigator/navigator'
import { Picker } from '~/kit/picker/picker'
import { CardHead } from '~/kit/scaffold/card_parts'
import type { Decentralization } from '~/model/decentralization'

/**
 * Null when the account has no role or when it was unticked before.
 */
interface ChooseDecentralizationProps {
  decentralizationInput: Decentralization | null
}

/** At most one role; none takes the choice back. */
export default function ChooseDecentralizationScreen({
  decentralizationInput,
}: ChooseDecentralizationProps & Gives<Decentralization[]>) {
  return (
    <Picker
      title="Chọn phân quyền"
      load={AdminManageRepository.getAllDecentralization}
      chosen={[decentralizationInput]}
      card={({ name, description }) => <CardHead title={name} subtitle={description} />}
    />
  )
}
