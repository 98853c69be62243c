/*
 * Defines the administrator's menu as data and renders it below a block of totals. Each entry ties
 * a label and an icon to a screen, and may name the right it needs and the counter shown as its
 * badge. The list is exported apart from the component, so the rights can be tested without
 * rendering. The same isAllowed check that judges the entries also decides, for the right
 * viewBadge, whether the totals appear.
 */
import { observer } from 'mobx-react-lite'
import {
  AdminContactScreen,
  AdminMotelScreen,
  AdminNotificationScreen,
  BillAdminScreen,
  ChooseHostScreen,
  ContractAdminScreen,
  DecentralizationScreen,
  FindFastMotelScreen,
  OrdersAdminScreen,
  PostAdminScreen,
  PotentialUserScreen,
  ProblemAdminScreen,
  ReferralManageScreen,
  RenterManageAdminScreen,
  ReportTotal,
  ServiceScreen,
  ServicesSellScreen,
  SupportScreen,
  TowerManagerScreen,
  UIManage,
  UserManageSceen,
  WalletAdminManagerReviewHistory,
} from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { type Entry, isAllowed, logOut, Menu, Totals, to } from './menu'

/**
 * The order here is the order of the menu. An entry without a right, such as the common services,
 * is open to every role, so leaving the field out of a new entry exposes it to all administrators.
 * Rights are not unique: manageReportStatistic opens potential customers, renters and the
 * statistics, and manageCollaborator opens both collaborators and the division of management
 * rights. Granting one of these therefore shows several entries at once. A badge is the name of a
 * counter, not a number, and an entry without one simply has none. Logging out comes ready-made
 * from the menu module and stays last.
 */
export const entries: Entry[] = [
  { label: 'Quản lý ví Dovrik', icon: 'images/dovrik', right: 'manageWallet', open: to(WalletAdminManagerReviewHistory) },
  { label: 'Quản lý phòng trọ', icon: 'icon_host/quan-ly-phong', right: 'manageMotel', open: to(AdminMotelScreen) },
  { label: 'Quản lý bài đăng', icon: 'icon_host/quan-ly-bai-dang', right: 'manageMoPost', open: to(PostAdminScreen) },
  {
    label: 'Khách hàng tiềm năng',
    icon: 'icon_host/khach_tiem_nang',
    right: 'manageReportStatistic',
    open: to(PotentialUserScreen),
  },
  {
    label: 'Quản lý người thuê',
    icon: 'icon_host/quan-ly-khach-thue',
    right: 'manageReportStatistic',
    open: to(RenterManageAdminScreen),
  },
  {
    label: 'Quản lý hợp đồng',
    icon: 'icon_host/quan-ly-hop-dong',
    right: 'manageContract',
    badge: 'totalContractPendingManage',
    open: to(ContractAdminScreen),
  },
  {
    label: 'Quản lý hoá đơn',
    icon: 'icon_host/quan-ly-hoa-don',
    right: 'manageBill',
    badge: 'totalQuantityBillsManage',
    open: to(BillAdminScreen),
  },
  {
    label: 'Quản lý sự cố',
    icon: 'icon_host/bao-cao-su-co',
    right: 'manageReportProblem',
    badge: 'totalProblemNotDoneManage',
    open: to(ProblemAdminScreen),
  },
  {
    label: 'Liên hệ tư vấn phòng',
    icon: 'icon_admin/lien-he-tu-van-phong',
    right: 'manageMotelConsult',
    open: to(FindFastMotelScreen),
  },
  { label: 'Quản lý người dùng', icon: 'icon_admin/quan-ly-nguoi-dung', right: 'manageUser', open: to(UserManageSceen) },
  { label: 'Quản lý dịch vụ', icon: 'icon_admin/quan-ly-dich-vu', right: 'manageServiceSell', open: to(ServicesSellScreen) },
  {
    label: 'Quản lý đơn hàng dịch vụ',
    icon: 'icon_admin/quan-ly-don-hang-dich-vu',
    right: 'manageOrderServiceSell',
    open: to(OrdersAdminScreen),
  },
  {
    label: 'Quản lý thông báo',
    icon: 'icon_admin/quan-ly-thong-bao',
    right: 'manageNotification',
    open: to(AdminNotificationScreen),
  },
  { label: 'Quản lý dịch vụ chung', icon: 'icon_host/dich_vu_chung', open: to(ServiceScreen) },
  {
    label: 'Quản lý phần quyền admin',
    icon: 'icon_admin/phan-quyen-admin',
    right: 'ableDecentralization',
    open: to(DecentralizationScreen),
  },
  { label: 'Quản lý tin nhắn', icon: 'icon_admin/quan-ly-tin-nhan', right: 'manageMessage', open: to(ChooseHostScreen) },
  {
    label: 'Báo cáo thống kê',
    icon: 'icon_host/bao-cao-thong-ke',
    right: 'manageReportStatistic',
    badge: 'sumBadge',
    open: to(ReportTotal),
  },
  { label: 'Cài đặt giao diện', icon: 'icon_admin/quan-ly-giao-dien', right: 'settingBanner', open: to(UIManage) },
  { label: 'Cài đặt liên hệ', icon: 'icon_admin/cai-dat-lien-he', right: 'settingContact', open: to(AdminContactScreen) },
  {
    label: 'Cài đặt Trung tâm Trợ giúp/Hỗ trợ',
    icon: 'icon_admin/trung-tam-tro-giup-ho-tro',
    right: 'settingHelp',
    open: to(SupportScreen),
  },
  { label: 'Cộng tác viên', icon: 'icon_admin/cong-tac-vien', right: 'manageCollaborator', open: to(ReferralManageScreen) },
  {
    label: 'Phân quyền quản lý',
    icon: 'icon_admin/phan_quyen_quan_ly',
    right: 'manageCollaborator',
    open: to(TowerManagerScreen),
  },
  logOut,
]

/**
 * Being an observer, it redraws when the observable user or permissions change. The totals need
 * viewBadge, but the menu is rendered either way. Each pair holds a caption and the name of a
 * counter, so the numbers themselves are looked up by Totals. The bill screen is given as the
 * first one and is also the target of the entry that asks for manageBill.
 */
export const AdminMenu = observer(() => (
  <>
    {isAllowed('viewBadge', DataAppController.user.systemPermission) && (
      <Totals
        counts={[
          ['Tổng số bài đăng', 'totalMoPostAdmin'],
          ['Tổng phòng', 'totalMotelAdmin'],
          ['Tổng users chủ nhà', 'totalHostAccountAdmin'],
          ['Tổng Users', 'totalUser'],
          ['Tổng đơn hàng trong tháng', 'totalOrderAdmin'],
          ['Users có phòng', 'totalRenterHasMotelAdmin'],
        ]}
      />
    )}
    <Menu entries={entries} first={BillAdminScreen} />
  </>
))
