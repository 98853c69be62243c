import { MdCheckCircle } from 'react-icons/md'
import { AccountChoice } from '~/components/person/account_summary'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { StatusTabList } from '~/kit/list/status_tab_list'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Card } from '~/kit/scaffold/section'
import type { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

interface UserFilterScreenProps {
  userIdInput?: number | null
  /** Whoever is looking, a host or not: stands on top. */
  own?: User
  /** The list is always that of one account. */
  isOne?: boolean
}

/** A host to narrow a list to; gives null where it shall show everybody's again. */
export default function UserFilterScreen({
  userIdInput,
  own = DataAppController.user,
  isOne,
}: UserFilterScreenProps & Gives<User | null>) {
  const route = useRoute()
  const card = (user: User) => (
    <AccountChoice
      user={user}
      end={user.id === userIdInput && <MdCheckCircle size={24} color="var(--done)" role="img" aria-label="Đang chọn" />}
    />
  )
  return (
    <StatusTabList
      title="Chọn tài khoản"
      load={AdminManageRepository.getAllUsers}
      query={{ isHost: true }}
      searchInBar
      header={() => <Card onPressed={() => route.close(own)}>{card(own)}</Card>}
      card={card}
      open={user => route.close(user)}
      bottom={() =>
        userIdInput != null && !isOne && <LumoButtonFullParent text="Xem tất cả tài khoản" onPressed={() => route.close(null)} />
      }
    />
  )
}
