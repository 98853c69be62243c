/*
 * Lists commission payouts to collaborators, one tab per payout status, with a date range. The tab
 * list calls the repository, draws a card from each row, and pressing a card pushes the detail
 * screen with that row's id. Nothing is kept here between calls.
 */
import { CommissionPost } from '~/components/commission/commission_card'
import { payoutStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { CommissionPaymentDetailScreen } from '~/screen/screens'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/** What the platform pays on to the two who have brought a renter. */
export default function CommissionPaymentScreen() {
  // The amount is per collaborator and two are paid, the referrer and the referred, so the total
  // doubles it: 50 each gives 100. A missing amount counts as 0 in the total.
  return (
    <StatusTabList
      title="Quản lý hoa hồng trả cho CTV"
      load={AdminManageRepository.getAllCommissionAdmin}
      tabs={payoutStatus.tabs('statusCommissionCollaborator')}
      range
      empty="Không có yêu cầu nào"
      card={({ user, userReferral, moneyCommissionUser, moPost, createdAt }) => (
        <>
          <LabelValue label="Người giới thiệu :" value={<b>{user?.name}</b>} />
          <LabelValue label="Người được giới thiệu :" value={userReferral?.name} />
          <MoneyLine label="Số tiền trả mỗi CTV :" money={moneyCommissionUser} />
          <MoneyLine label="Tổng tiền trả CTV :" money={2 * (moneyCommissionUser ?? 0)} total />
          <CommissionPost post={moPost} />
          <LabelValue label="Ngày tạo :" value={LumoDateUtils.getDDMMYY(createdAt)} />
        </>
      )}
      open={({ id }) => Navigator.push(CommissionPaymentDetailScreen, { id: id! })}
    />
  )
}
