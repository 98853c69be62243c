import { commissionStatus } from '~/const/status'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import type { CommissionManage } from '~/model/commission_manage'
import type { MotelPost } from '~/model/motel_post'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './commission.module.css'

interface CommissionCardProps {
  commission: CommissionManage
  /** The host's own list, in which the name is always the same. */
  isOwn?: boolean
}

/** What a host owes the platform for a renter who came through it. */
export const CommissionCard = ({ commission, isOwn }: CommissionCardProps) => {
  const { host, moneyCommissionAdmin, moPost, createdAt, dateReferSuccess, status } = commission
  return (
    <>
      <LabelValue label="Chủ nhà :" value={isOwn ? host?.name : <b>{host?.name}</b>} />
      <MoneyLine label="Số tiền hoa hồng cần thanh toán :" money={moneyCommissionAdmin} leads />
      <CommissionPost post={moPost} />
      <LabelValue label="Ngày tạo :" value={LumoDateUtils.getDDMMYY(createdAt)} />
      {status === commissionStatus.paid && (
        <LabelValue label="Ngày được admin xác nhận :" value={LumoDateUtils.getDDMMYY(dateReferSuccess)} />
      )}
    </>
  )
}

/** Where the renter came from. */
export const CommissionPost = ({ post }: { post: MotelPost | null }) => (
  <LabelValue label="Từ bài đăng :" value={<span className={styles.post}>{post?.title}</span>} />
)
