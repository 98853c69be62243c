/*
 * Shows the menu that leads to the single reports. Each row pairs its text with a screen from
 * `reports`, and the order here is the order passed to the menu. The texts are separate from the
 * titles of the reports, so a new wording has to be made in both places.
 */
import { MenuPage } from '~/kit/menu_page/menu_page'
import {
  OrderReportScreen,
  OverviewReportScreen,
  PostReportScreen,
  ReportBillScreen,
  ReportContractScreen,
  ReportPotentialScreen,
  ReportPotentialToRenterScreen,
  ReportRenterHasMotelScreen,
  ReportUserDidKycScreen,
} from './reports'

export default function ReportScreen() {
  return (
    <MenuPage
      title="Thống kê"
      rows={[
        ['Thống kê dịch vụ bán', OrderReportScreen],
        ['Thống kê bài đăng', PostReportScreen],
        ['Thống kê người thuê, phòng, giữ chỗ, tìm phòng nhanh', OverviewReportScreen],
        ['Thống kê khách hàng tiềm năng', ReportPotentialScreen],
        ['Thống kê hợp đồng', ReportContractScreen],
        ['Thống kê hoá đơn', ReportBillScreen],
        ['Thống kê người thuê tiềm năng thành người thuê', ReportPotentialToRenterScreen],
        ['Thống kê người thuê được gán phòng', ReportRenterHasMotelScreen],
        ['Thống kê người đã xác minh danh tính', ReportUserDidKycScreen],
      ]}
    />
  )
}
