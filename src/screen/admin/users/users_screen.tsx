/*
 * Lists accounts in one of two forms, chosen by isHost: hosts get a sort order in the query and no
 * tabs, while renters get no query and are divided by the isRented value that each tab sends. Each
 * card can lock or unlock its account through banUser, which works on the account together with
 * the pages it stands in, so the changed row is replaced in that list.
 */
import { useState } from 'react'
import { AccountSummary, ResolvingTime } from '~/components/person/account_summary'
import { accountStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { Dropdown } from '~/kit/form/dropdown'
import type { PagedList } from '~/kit/list/paged_list'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { CardActions, SmallButton } from '~/kit/scaffold/card_parts'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { User } from '~/model/user'
import { UserDetailsScreen } from '~/screen/screens'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/**
 * The visible label serves as the code too. The first value of the state and the test for 'Hạng'
 * in the query compare with these texts, so a changed label must be changed there as well.
 */
const sorts = ['Mặc định', 'Hạng'].map(label => ({ code: label, label }))
const isLocked = ({ status }: User) => status === accountStatus.locked
/**
 * Whatever is not locked counts as open: a locked account turns to open, and any other status,
 * even a missing one, turns to locked.
 */
const turned = (user: User) => (isLocked(user) ? accountStatus.open : accountStatus.locked)

/** Locks an open account, and opens a locked one; its row then shows the account as it is. */
const banUser = new RecordAction({
  isDecision: true,
  send: async (user: User, _: PagedList<User>) => {
    // The record holds nothing but the new status; the id beside it says whose it is.
    await AdminManageRepository.updateUser({ id: user.id, record: User({ status: turned(user) }) })
  },
  done: 'Thành công',
  after: async (_, user, list) => {
    // The user passed in still has the old status, so turned gives the same result here as in
    // send: an open account was sent as locked and is now shown as locked. This comes before the
    // next request, so the row need not wait for it.
    list.replace({ ...user, status: turned(user) })
    const { data } = await AdminManageRepository.getUsers({ id: user.id })
    // The fetched account takes the place of the computed one; without data the computed row
    // stays.
    if (data) list.replace(data)
  },
})

/** All hosts, by rank where wanted; or all renters, by whether they have a room. */
export default function UsersScreen({ isHost }: { isHost?: boolean }) {
  // Only hosts have the dropdown, and only their query reads this value.
  const [sort, setSort] = useState('Mặc định')
  return (
    <StatusTabList
      title="Quản lý"
      load={AdminManageRepository.getAllUsers}
      query={isHost ? { isHost, sortBy: sort === 'Hạng' ? 'host_rank' : undefined } : undefined}
      tabs={
        isHost
          ? undefined
          : [
              { label: 'Người thuê có phòng', tone: 'done', send: { isRented: true } },
              { label: 'Người thuê chưa có phòng', tone: 'danger', send: { isRented: false } },
            ]
      }
      searchInBar
      empty="Chưa có người nào"
      header={() =>
        isHost && (
          <Section flush>
            <Row
              title="Hiển thị người dùng theo :"
              end={<Dropdown label="Thứ tự" choices={sorts} value={sort} onChosen={setSort} />}
            />
          </Section>
        )
      }
      card={(user, { pages }) => (
        <>
          <AccountSummary user={user} isVip={user.accountRank === 2}>
            <ResolvingTime user={user} />
            <p>
              Ngày tạo : <time>{LumoDateUtils.getDDMMYY(user.createdAt, 'as received')}</time>
            </p>
          </AccountSummary>
          <CardActions>
            <SmallButton
              text={isLocked(user) ? 'Mở khoá tài khoản' : 'Khoá tài khoản'}
              tone={isLocked(user) ? 'done' : 'danger'}
              isLoading={banUser.isRunningFor(user, pages)}
              onPressed={() => banUser.run(user, pages)}
            />
          </CardActions>
        </>
      )}
      open={({ id }) => Navigator.push(UserDetailsScreen, { userId: id!, isHost })}
    />
  )
}
