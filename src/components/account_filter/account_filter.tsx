import { useState } from 'react'
import { MdFilterAlt, MdOutlineFilterAlt } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { Navigator } from '~/kit/navigator/navigator'
import type { User } from '~/model/user'
import { UserFilterScreen } from '~/screen/screens'

/**
 * Narrows an administrator's list to the records of one account, at first those of `start`:
 * `own` stands for whoever is looking where an account is chosen; `isOne`: there is no list of everybody's.
 * `<StatusTabList title={filter.title('Hợp đồng')} query={{ userId: filter.userId }} actions={filter.button} … />`
 */
export function useAccountFilter(start: Pick<User, 'id' | 'name'> | null = null, choice: { own?: User; isOne?: boolean } = {}) {
  const [account, setAccount] = useState(start)
  const userId = account?.id ?? undefined
  const choose = async () => {
    const chosen = await Navigator.push(UserFilterScreen, { userIdInput: userId, ...choice })
    if (chosen !== undefined) setAccount(chosen)
  }
  return {
    userId,
    /** The list's own title, until an account gives its name. */
    title: (own: string) => (userId === undefined ? own : (account?.name ?? '')),
    button: (
      <AppBarButton
        label="Lọc theo tài khoản"
        icon={userId === undefined ? <MdOutlineFilterAlt /> : <MdFilterAlt />}
        onPressed={choose}
      />
    ),
  }
}
