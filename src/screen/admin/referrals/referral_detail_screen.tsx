/*
 * Shows a collaborator's summary above two tabs, one with the money that came and went, one with
 * the people they referred. Each tab has a paged list of its own and refreshes it through `load`.
 * The summary leads to the user's details, and a referred person leads to this same screen for
 * them, so a chain of referrals can be followed step by step.
 */
import { MdEmail, MdPayments } from 'react-icons/md'
import { AccountSummary } from '~/components/person/account_summary'
import { PersonSummary } from '~/components/person/person'
import { WalletHistoryCard } from '~/components/wallet_history/wallet_history_card'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { PagedList } from '~/kit/list/paged_list'
import { PagedListView } from '~/kit/list/paged_list_view'
import { TabPages } from '~/kit/list/tab_pages'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { IconLine } from '~/kit/scaffold/card_parts'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'
import type { User } from '~/model/user'
import { UserDetailsScreen } from '~/screen/screens'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { ReferralDetailScreen as Next } from './screens'

/**
 * The history is asked for by user id, the referred people by referral code. A user without a code
 * gets an empty result with no request made, so the tab shows its empty text instead of a search
 * without a code. The cast gives the empty array the element type of the real answer.
 */
const lists = ({ id, selfReferralCode }: User) => ({
  history: new PagedList(page => AdminManageRepository.getAllHistoriesCollaborator({ userId: id, page })),
  referred: new PagedList(page =>
    selfReferralCode
      ? AdminManageRepository.getAllUserReferral({ referralCode: selfReferralCode, page })
      : Promise.resolve({ data: [] as User[] }),
  ),
})

/** What a collaborator has earned, and whom they have brought. */
export default function ReferralDetailScreen({ user }: { user: User }) {
  // Made inside `useController` rather than in the component body, where each render would build
  // new lists and lose the rows already loaded.
  const { history, referred } = useController(() => lists(user))
  return (
    <Scaffold
      title="Chi tiết cộng tác viên"
      top={
        <Card onPressed={() => Navigator.push(UserDetailsScreen, { userId: user.id! })}>
          <PersonSummary person={user} size={60} noName="" noPhone="">
            <IconLine icon={<MdEmail />}>{user.email}</IconLine>
            <IconLine icon={<MdPayments />}>Tổng tiền : {LumoStringUtils.convertToMoney(user.balanceAccount ?? 0)} đ</IconLine>
          </PersonSummary>
        </Card>
      }
    >
      <TabPages
        tabs={[
          {
            label: 'Lịch sử tiền ra vào',
            // `history` is the whole list here; in the `row` function below, the same name stands
            // for a single entry.
            load: () => history.refresh(),
            view: (
              <PagedListView
                list={history}
                empty="Chưa có giao dịch"
                row={history => (
                  <Card>
                    <WalletHistoryCard history={history} />
                  </Card>
                )}
              />
            ),
          },
          {
            label: 'Danh sách đã giới thiệu',
            // In the rows of this tab `user` is the person referred, not the collaborator the page
            // is about. `Next` is the navigation target of this very screen, imported under
            // another name because the component already bears its own.
            load: () => referred.refresh(),
            view: (
              <PagedListView
                list={referred}
                empty="Chưa có người nào"
                row={user => (
                  <Card onPressed={() => Navigator.push(Next, { user })}>
                    <AccountSummary user={user} />
                  </Card>
                )}
              />
            ),
          },
        ]}
      />
    </Scaffold>
  )
}
