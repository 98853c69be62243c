import type { Attempt } from '~/data/remote/unsettled'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { ManageRepository } from '~/data/repository/manage_repository'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { ConfirmDialog } from '~/kit/dialogs'
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import { AdminDiscover } from '~/model/admin_discover'
import { Category } from '~/model/category'
import {
  BannerManageScreen,
  BillScreen,
  CategoryScreen,
  ChooseBankPage,
  ContractScreen,
  CustomerPostFindRoomScreen,
  CustomerPostRoommateScreen,
  DecentralizationScreen,
  DepositWithdrawPage,
  DiscoverItemScreen,
  DiscoverManageScreen,
  HelpPostScreen,
  ListMotelRoomScreen,
  ListPostManagementScreen,
  OrdersScreen,
  ProblemScreen,
  RenterManageAdminScreen,
  RenterScreen,
  ServiceScreen,
  ServicesSellDetailScreen,
  ServicesSellScreen,
  TowerManagerScreen,
  TowerScreen,
  WithdrawalHistoriesScreen,
} from '~/screen/screens'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { DataAppController } from './data_app_controller/data_app_controller'

interface Addition {
  /** What its user calls it. */
  what: string
  /** Where he can see whether it has arrived. */
  list?: Screen<any>
  props?: (sent: any) => object
  /** The same for administrators: what they add belongs to a host. */
  adminList?: Screen<any>
  /** Costs money when it goes twice: only whoever has seen the list can send it again. */
  isCostly?: true
  /** Its form is the last of several pages: the one below hears true, and goes, too. */
  isLastStep?: true
}
const calls = {
  ...ManageRepository,
  ...UserManageRepository,
  ...RoomPostRepository,
  ...WalletRepository,
  ...ServiceSellRepository,
  ...AdminManageRepository,
}
type Calls = typeof calls
/** Each of them is here: TypeScript misses the one that was forgotten. */
const additions: { [K in keyof Calls as Calls[K] extends { settle: unknown } ? K : never]: Addition } = {
  addTower: { what: 'Toà nhà', list: TowerScreen },
  addMotelRoom: {
    what: 'Phòng',
    list: ListMotelRoomScreen,
    props: ({ record: { towerId } }) => (towerId ? { towerId, isTower: true } : {}),
  },
  addPostManagement: { what: 'Bài đăng', list: ListPostManagementScreen },
  addService: { what: 'Dịch vụ', list: ServiceScreen },
  addRenter: { what: 'Người thuê', list: RenterScreen, adminList: RenterManageAdminScreen },
  addContract: { what: 'Hợp đồng', list: ContractScreen },
  addBill: { what: 'Hoá đơn', list: BillScreen },
  addSupportManageTower: { what: 'Người quản lý', list: TowerManagerScreen },
  addProblem: { what: 'Sự cố', list: ProblemScreen },
  addPostFindRoom: { what: 'Bài đăng', list: CustomerPostFindRoomScreen },
  addPostRoommate: { what: 'Bài đăng', list: CustomerPostRoommateScreen },
  addFindFastMotel: { what: 'Yêu cầu tìm phòng' },
  addReservationMotel: { what: 'Yêu cầu giữ chỗ' },
  addReportPostViolation: { what: 'Báo cáo' },
  reportPostFindRoom: { what: 'Báo cáo' },
  reportPostRoommate: { what: 'Báo cáo' },

  requestWithdrawal: { what: 'Yêu cầu rút tiền', list: WithdrawalHistoriesScreen, isCostly: true },
  createWithdrawRequest: {
    what: 'Yêu cầu rút tiền',
    list: DepositWithdrawPage,
    props: () => ({ tab: 1 }),
    isCostly: true,
    isLastStep: true,
  },
  createBankUser: { what: 'Tài khoản ngân hàng', list: ChooseBankPage, isLastStep: true },
  order: { what: 'Đơn hàng', list: OrdersScreen, isCostly: true },
  orderImmediate: { what: 'Đơn hàng', list: OrdersScreen, isCostly: true },
  reOrder: { what: 'Đơn hàng', list: OrdersScreen, isCostly: true },

  addCategory: { what: 'Danh mục', list: ServicesSellScreen },
  addServiceSell: {
    what: 'Sản phẩm',
    list: ServicesSellDetailScreen,
    props: ({ record }) => ({ category: Category({ id: record.categoryServiceSellId }) }),
  },
  addBanner: { what: 'Banner', list: BannerManageScreen },
  addDiscover: { what: 'Khu vực', list: DiscoverManageScreen },
  addDiscoverItem: {
    what: 'Khu vực',
    list: DiscoverItemScreen,
    props: ({ record }) => ({ discover: AdminDiscover({ id: record.adminDiscoverId }) }),
  },
  addDecentralization: { what: 'Quyền', list: DecentralizationScreen },
  addCategoryHelpPost: { what: 'Danh mục', list: CategoryScreen },
  addHelpPost: { what: 'Bài viết', list: HelpPostScreen },
  sendAdminNotification: { what: 'Thông báo' },
}
const additionAt = (endpoint: unknown): Addition =>
  Object.entries(additions).find(([name]) => calls[name as keyof Calls] === endpoint)?.[1] ?? { what: 'Nội dung' }

/** For so long a phone may go on trying by itself, or the server be at it, and the list not show it yet. */
const underWay = 120_000

const timeOf = ({ sentAt }: Attempt) => {
  const time = new Date(sentAt)
  return `${LumoDateUtils.getHHMM(time)} ngày ${LumoDateUtils.getDDMM(time)}`
}

/**
 * Says whether to send once more; nothing where that stays open. The list opens over the form, in which everything stays as it
 * was typed. Whoever taps without reading sends nothing.
 */
export async function askToSendAgain(endpoint: unknown, lost: Attempt[], call: any) {
  const { what, list: ownList, props, isCostly, adminList, isLastStep } = additionAt(endpoint)
  const { isAdmin, isHost } = DataAppController.user
  const list = (isAdmin && !isHost && adminList) || ownList
  const form = Navigator.page
  const isCareful = await Navigator.push(ConfirmDialog, {
    title: 'Có thể đã gửi rồi',
    text: `${what} bạn gửi lúc ${[...new Set(lost.map(timeOf))].join(' và ')} chưa có hồi âm, có thể đã đến nơi rồi. ${list ? 'Bạn xem lại trước khi gửi thêm nhé.' : 'Bạn có muốn gửi thêm lần nữa không?'}`,
    no: isCostly ? 'Để sau' : 'Vẫn gửi',
    yes: list ? 'Xem lại' : 'Không gửi',
  })
  if (isCareful === false && !isCostly) return true
  if (!isCareful || !list) return

  const isEarly = lost.some(({ sentAt }) => Date.now() < Date.parse(sentAt) + underWay)
  const left = Navigator.push(list, { isSearched: true, ...props?.(lost.at(-1)!.call) })
  const { top } = Navigator
  await left
  const { record } = top!
  if (record ? record.isHere === false : isCostly) return // the list has not come
  const isThere = await Navigator.push(ConfirmDialog, {
    title: 'Có thể đã gửi rồi',
    text: `${what} này đã có trong danh sách chưa?`,
    no: 'Chưa có, gửi lại',
    yes: 'Có rồi',
  })
  if (isThere === false && isCostly && isEarly) {
    LumoAlert.showError('Có thể còn đang trên đường đến, mời bạn xem lại sau 2 phút')
    return
  }
  // Each try has a code of its own, and a bill that has arrived has moved the meters on.
  const textOf = (sent: unknown) =>
    JSON.stringify(sent, (key, value) => (['otp', 'oldQuantity'].includes(key) ? undefined : value))
  const isSame = call && lost.some(other => textOf(other.call) === textOf(call))
  if (isThere && isSame) form?.close(isLastStep)
  else if (isThere) LumoAlert.showError('Lần này chưa gửi gì, bạn nhấn lần nữa nếu muốn gửi thêm')
  return isThere === undefined ? undefined : !isThere
}
