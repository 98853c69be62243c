/*
 * Shows a commission due to two collaborators, the one who referred and the one who was referred,
 * and lets an administrator approve its payout. It shares its loading and confirming with the page
 * for hosts, but closes once the approval has gone through.
 */
import { payoutStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { commissionDecision } from './commission_decision'

/** The commission of two collaborators, to be released. */
export default function CommissionPaymentDetailScreen({ id }: { id: number } & Gives<'gone'>) {
  const { commission, confirm } = useController(route =>
    commissionDecision(id, {
      send: AdminManageRepository.confirmCommissionUser,
      // Leaves with 'gone' instead of loading again, so the record that is offered to this step
      // isn't needed.
      after: () => route.close('gone'),
    }),
  )
  // The stored amount is for one collaborator, and the total doubles it: 500000 each makes
  // 1000000. A missing amount counts as 0 in the total. The button appears only while the payout
  // is waiting, so one that has moved on can be read but not approved again from here.
  return (
    <RecordPage
      title="Chi tiết hoa hồng CTV"
      record={commission}
      buttons={({ statusCommissionCollaborator }) => [
        statusCommissionCollaborator === payoutStatus.waiting && { text: 'Xác nhận duyệt trả hoa hồng', press: confirm },
      ]}
    >
      {({ user, userReferral, moneyCommissionUser, moPost, createdAt }) => (
        <Section>
          <LabelValue label="Tên người giới thiệu :" value={user?.name} />
          <LabelValue label="Tên người được giới thiệu :" value={userReferral?.name} />
          <MoneyLine label="Số tiền thanh toán mỗi CTV :" money={moneyCommissionUser} unit=" đ " />
          <MoneyLine label="Tổng cần thanh toán cho CTV :" money={2 * (moneyCommissionUser ?? 0)} unit=" đ " total />
          <LabelValue label="Từ bài đăng" value={moPost?.title} />
          <LabelValue label="Ngày tạo :" value={LumoDateUtils.getDDMMYY(createdAt)} />
        </Section>
      )}
    </RecordPage>
  )
}
