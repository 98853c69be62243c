import { commissionStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { CommissionDetailAdminScreen } from '~/screen/screens'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/** What hosts owe the platform for renters whom others have brought. */
export default function CommissionManageAdminScreen() {
  return (
    <StatusTabList
      title="Quản lý hoa hồng chủ nhà"
      load={AdminManageRepository.getAllCommissionAdmin}
      tabs={commissionStatus.tabs()}
      range
      empty="Không có yêu cầu nào"
      card={({ host, moneyCommissionAdmin, moPost, createdAt, status, dateReferSuccess }) => (
        <>
          <LabelValue label="Chủ nhà :" value={host?.name} />
          <MoneyLine label="Số tiền hoa hồng cần thanh toán :" money={moneyCommissionAdmin} total />
          <LabelValue label="Từ bài đăng :" value={moPost?.title} />
          <LabelValue label="Ngày tạo :" value={LumoDateUtils.getDDMMYY(createdAt)} />
          {status === commissionStatus.paid && (
            <LabelValue label="Ngày được admin xác nhận :" value={LumoDateUtils.getDDMMYY(dateReferSuccess)} />
          )}
        </>
      )}
      open={({ id }) => Navigator.push(CommissionDetailAdminScreen, { id: id! })}
    />
  )
}
