/*
 * Shows one commission owed by a host, with the pictures of the payment, and lets an administrator
 * confirm that the money came. After confirming, the record is loaded again in place, so the page
 * stays open and its button follows the new status.
 */
import { commissionStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { ImageRow } from '~/kit/image/image_row'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { commissionDecision } from './commission_decision'

const none = 'Chưa có thông tin'

/** Whether a host's commission has arrived. */
export default function CommissionDetailAdminScreen({ id }: { id: number }) {
  const { commission, confirm } = useController(() =>
    commissionDecision(id, {
      send: AdminManageRepository.confirmCommissionAdmin,
      // Without this load the page would keep the old status, and with it the button to confirm.
      after: commission => commission.load(),
    }),
  )
  // The status drives two parts. Unpaid shows neither button nor pictures, unconfirmed shows both,
  // and any other status shows the pictures alone. A commission without a host still draws its
  // rows, with the placeholder for name and phone number.
  return (
    <RecordPage
      title="Chi tiết hoa hồng chủ nhà"
      record={commission}
      buttons={({ status }) => [status === commissionStatus.unconfirmed && { text: 'Xác nhận đã thanh toán', press: confirm }]}
    >
      {({ host, moneyCommissionAdmin, moPost, createdAt, status, imagesHostPaid }) => (
        <>
          <Section>
            <LabelValue label="Tên chủ nhà :" value={host?.name ?? none} />
            <LabelValue label="Số diện thoại:" value={host?.phoneNumber ?? none} />
            <MoneyLine label="Số tiền cần thanh toán" money={moneyCommissionAdmin} leads />
            <LabelValue label="Từ bài đăng" value={moPost?.title} />
            <LabelValue label="Ngày tạo :" value={LumoDateUtils.getDDMMYY(createdAt)} />
          </Section>
          {status !== commissionStatus.unpaid && (
            <Section title="Ảnh thanh toán">
              <ImageRow images={imagesHostPaid} areSingle />
            </Section>
          )}
        </>
      )}
    </RecordPage>
  )
}
