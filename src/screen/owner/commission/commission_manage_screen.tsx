import { commissionStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import type { CommissionManage } from '~/model/commission_manage'
import { CommissionDetailManageScreen } from '~/screen/screens'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './commission.module.css'

/** What a host owes the platform for renters who came through it. */
export default function CommissionManageScreen() {
  return (
    <StatusTabList
      title="Quản lý hoa hồng"
      load={ManageRepository.getAllCommissionManage}
      tabs={commissionStatus.tabs()}
      range
      empty="Không có yêu cầu nào"
      card={card}
      open={({ id }) => Navigator.push(CommissionDetailManageScreen, { id: id! })}
    />
  )
}

const card = ({ host, moneyCommissionAdmin, moPost, createdAt, dateReferSuccess, status }: CommissionManage) => (
  <>
    <LabelValue label="Chủ nhà :" value={host?.name} />
    <MoneyLine label="Số tiền hoa hồng cần thanh toán :" money={moneyCommissionAdmin} />
    <LabelValue label="Từ bài đăng :" value={<span className={styles.post}>{moPost?.title}</span>} />
    <LabelValue label="Ngày tạo :" value={LumoDateUtils.getDDMMYY(createdAt)} />
    {status === commissionStatus.paid && (
      <LabelValue label="Ngày được admin xác nhận :" value={LumoDateUtils.getDDMMYY(dateReferSuccess)} />
    )}
  </>
)
