/*
 * Menu that leads to the pages about collaborators and their commissions. Each row pairs a label
 * with a navigation target and carries no arguments, so a page added here has to open without any.
 */
import { MenuPage } from '~/kit/menu_page/menu_page'
import { AdminWithdrawalScreen, CommissionManageAdminScreen, CommissionPaymentScreen } from '~/screen/screens'
import { ReportCommissionScreen } from '../report/reports'
import { ReferralScreen } from './screens'

/** Those who bring others to the service, and what they earn by it. */
export default function ReferralManageScreen() {
  return (
    <MenuPage
      title="Cộng tác viên"
      rows={[
        ['Quản lý cộng tác viên', ReferralScreen],
        ['Thống kê thu chi hoa hồng', ReportCommissionScreen],
        ['Quản lý rút tiền cộng tác viên', AdminWithdrawalScreen],
        ['Quản lý nhận hoa hồng từ chủ nhà', CommissionManageAdminScreen],
        ['Quản lý trả tiền hoa hồng cho CTV', CommissionPaymentScreen],
      ]}
    />
  )
}
