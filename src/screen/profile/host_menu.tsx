/*
 * Defines the host's profile menu as data: a row of shortcuts for creating records, and a longer
 * list of management screens. Each entry pairs a label and an icon with a function made by `to`,
 * so nothing is opened until it is pressed. HostMenu hands these arrays to the shared parts from
 * the menu module, which draw them and look up the counts.
 */
import {
  BillScreen,
  CommissionManageScreen,
  ContractScreen,
  ListMotelRoomScreen,
  ListPostManagementScreen,
  MotelRoomManageScreen,
  OrdersScreen,
  PotentialUserScreen,
  ProblemOwnerScreen,
  RenterScreen,
  ReportScreenManage,
  ReservationMotelHostScreen,
  ServiceScreen,
  TowerManagerScreen,
  TowerScreen,
} from '~/screen/screens'
import { type Entry, logOut, Menu, QuickActions, Totals, to } from './menu'

/** Each opens a list, and the form for a new record on top of it. */
const quickActions: Entry[] = [
  { label: 'Tạo toà nhà', icon: 'icon_host/tao_toa_nha', open: to(TowerScreen, { isNext: true }) },
  { label: 'Tạo phòng', icon: 'icon_host/them-phong', open: to(ListMotelRoomScreen, { isNext: true }) },
  { label: 'Tạo bài đăng', icon: 'icon_host/them-bai-dang', open: to(ListPostManagementScreen, { isNext: true }) },
  { label: 'Thêm khách thuê', icon: 'icon_host/them-khach-thue', open: to(RenterScreen, { isAddRenter: true }) },
  { label: 'Tạo hợp đồng', icon: 'icon_host/tao-hop-dong', open: to(ContractScreen, { isNext: true }) },
  { label: 'Tạo hoá đơn', icon: 'icon_host/tao-hoa-don', open: to(BillScreen, { isNext: true }) },
]

/**
 * The order here is the order on screen, with logging out last. Labels serve as React keys in
 * Menu, so two entries must not share one. An icon is a path without its extension:
 * 'icon_host/giu-cho' is loaded from /assets/icon_host/giu-cho.png. A badge is the name of a count
 * and not its value, so these entries can be built once, before the counts have arrived. None of
 * them names a right, so no role can hide one.
 */
const entries: Entry[] = [
  { label: 'Quản lý phòng trọ', icon: 'icon_host/quan-ly-phong', open: to(MotelRoomManageScreen) },
  { label: 'Quản lý bài đăng', icon: 'icon_host/quan-ly-bai-dang', open: to(ListPostManagementScreen, { initTab: 1 }) },
  { label: 'Khách hàng tiềm năng', icon: 'icon_host/khach_tiem_nang', open: to(PotentialUserScreen) },
  { label: 'Quản lý người thuê', icon: 'icon_host/quan-ly-khach-thue', open: to(RenterScreen) },
  {
    label: 'Quản lý hợp đồng',
    icon: 'icon_host/quan-ly-hop-dong',
    badge: 'totalContractPendingManage',
    open: to(ContractScreen, { initTab: 1 }),
  },
  { label: 'Quản lý hoá đơn', icon: 'icon_host/quan-ly-hoa-don', badge: 'totalQuantityBillsManage', open: to(BillScreen) },
  { label: 'Báo cáo thống kê', icon: 'icon_host/bao-cao-thong-ke', open: to(ReportScreenManage) },
  { label: 'Giữ chỗ', icon: 'icon_host/giu-cho', badge: 'totalReservationMotelNotConsult', open: to(ReservationMotelHostScreen) },
  { label: 'Quản lý hoa hồng', icon: 'icon_host/quan-ly-hoa-hong', open: to(CommissionManageScreen) },
  { label: 'Quản lý đơn hàng dịch vụ', icon: 'icon_admin/quan-ly-don-hang-dich-vu', open: to(OrdersScreen) },
  { label: 'Báo cáo sự cố', icon: 'icon_host/bao-cao-su-co', badge: 'totalProblemNotDoneManage', open: to(ProblemOwnerScreen) },
  { label: 'Quản lý dịch vụ chung', icon: 'icon_host/dich_vu_chung', open: to(ServiceScreen) },
  { label: 'Phân quyền quản lý', icon: 'icon_admin/phan_quyen_quan_ly', open: to(TowerManagerScreen) },
  logOut,
]

/**
 * The four totals fill two lines and the six shortcuts two lines of three; an addition to either
 * leaves a line partly empty. The second item of each total is both the field to read and the
 * React key, so a field can appear only once. BillScreen stands for the host's screens as a group,
 * whose code Menu asks for.
 */
export const HostMenu = () => (
  <>
    <Totals
      counts={[
        ['Số phòng', 'totalMotelManage'],
        ['Số khách thuê', 'totalRenter'],
        ['Số phòng đã cho thuê', 'totalMotelRentedManage'],
        ['Số phòng trống', 'totalMotelAvailableManage'],
      ]}
    />
    <QuickActions entries={quickActions} />
    <Menu entries={entries} first={BillScreen} />
  </>
)
