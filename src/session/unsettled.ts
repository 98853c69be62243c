/*
 * Settles with the user what becomes of a request that got no answer, when he is about to send
 * again. The endpoint is looked up by identity in a map that gives the user's word for the thing
 * and the list where it would appear. A first dialog warns, the list opens, and a second dialog
 * asks whether the entry is there. The same identity decides whether a repeat costs money, so a
 * wrapped or bound copy of a repository method would lose both its list and that protection.
 */
import { roomStatus } from '~/const/status'
import type { Attempt } from '~/data/remote/unsettled'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { ManageRepository } from '~/data/repository/manage_repository'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { ConfirmDialog } from '~/kit/dialogs'
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import {
  BillScreen,
  ContractScreen,
  CustomerPostFindRoomScreen,
  CustomerPostRoommateScreen,
  DecentralizationScreen,
  DepositWithdrawPage,
  ListMotelRoomScreen,
  ListPostManagementScreen,
  OrdersScreen,
  ProblemScreen,
  RenterScreen,
  ServiceScreen,
  ServicesSellScreen,
  SupportScreen,
  TowerManagerScreen,
  TowerScreen,
  UIManage,
  WithdrawalHistoriesScreen,
} from '~/screen/screens'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/** Where the user can see whether an addition has arrived, and what he calls it. */
const lists = new Map<unknown, [what: string, list: Screen<any>, props?: (sent: any) => object]>([
  [ManageRepository.addTower, ['Toà nhà', TowerScreen]],
  [
    ManageRepository.addMotelRoom,
    ['Phòng', ListMotelRoomScreen, ({ record }) => ({ initTab: record.status === roomStatus.draft ? 2 : 0 })],
  ],
  [ManageRepository.addPostManagement, ['Bài đăng', ListPostManagementScreen]],
  [ManageRepository.addService, ['Dịch vụ', ServiceScreen]],
  [ManageRepository.addRenter, ['Người thuê', RenterScreen, () => ({ initTab: 1 })]],
  [ManageRepository.addContract, ['Hợp đồng', ContractScreen]],
  [ManageRepository.addBill, ['Hoá đơn', BillScreen]],
  [ManageRepository.addSupportManageTower, ['Người quản lý', TowerManagerScreen]],
  [UserManageRepository.addProblem, ['Sự cố', ProblemScreen]],
  [UserManageRepository.addPostFindRoom, ['Bài đăng', CustomerPostFindRoomScreen]],
  [UserManageRepository.addPostRoommate, ['Bài đăng', CustomerPostRoommateScreen]],
  [UserManageRepository.requestWithdrawal, ['Yêu cầu rút tiền', WithdrawalHistoriesScreen]],
  [WalletRepository.createWithdrawRequest, ['Yêu cầu rút tiền', DepositWithdrawPage, () => ({ tab: 1 })]],
  [ServiceSellRepository.order, ['Đơn hàng', OrdersScreen]],
  [ServiceSellRepository.orderImmediate, ['Đơn hàng', OrdersScreen]],
  [ServiceSellRepository.reOrder, ['Đơn hàng', OrdersScreen]],
  [AdminManageRepository.addCategory, ['Danh mục', ServicesSellScreen]],
  [AdminManageRepository.addServiceSell, ['Sản phẩm', ServicesSellScreen]],
  [AdminManageRepository.addBanner, ['Banner', UIManage]],
  [AdminManageRepository.addDiscover, ['Khu vực', UIManage]],
  [AdminManageRepository.addDiscoverItem, ['Khu vực', UIManage]],
  [AdminManageRepository.addDecentralization, ['Quyền', DecentralizationScreen]],
  [AdminManageRepository.addCategoryHelpPost, ['Danh mục', SupportScreen]],
  [AdminManageRepository.addHelpPost, ['Bài viết', SupportScreen]],
])

/** Costs money when it goes twice: only whoever has seen the list can send it again. */
const costly: unknown[] = [
  UserManageRepository.requestWithdrawal,
  WalletRepository.createWithdrawRequest,
  ServiceSellRepository.order,
  ServiceSellRepository.orderImmediate,
  ServiceSellRepository.reOrder,
]
/** For so long the server may still be at it, and the list not show it yet. */
const underWay = 20_000

/**
 * Says whether to send once more; nothing where that stays open. The list opens over the form, in which everything stays as it
 * was typed. Whoever taps without reading sends nothing.
 */
export async function askToSendAgain(endpoint: unknown, lost: Attempt, call: any) {
  // An endpoint outside the map gets only a word, so `list` and `props` are undefined and the user
  // is asked without being shown anything.
  const [what, list, props] = lists.get(endpoint) ?? ['Nội dung']
  // Compares by content, as a form builds a new object for each attempt; the order of keys counts.
  const isSame = (of: (call: any) => unknown) => JSON.stringify(of(lost.call)) === JSON.stringify(of(call))
  // With no list to look at, only an identical call is held back. With a list, even a changed one
  // asks first, since the lost one may have arrived.
  if (!list && !isSame(call => call)) return true
  const isCostly = costly.includes(endpoint)
  // Taken before the first push, while the form is still the page on top; `close()` below is meant
  // for it.
  const form = Navigator.page
  const sentAt = new Date(lost.sentAt)
  const time = `${LumoDateUtils.getHHMM(sentAt)} ngày ${LumoDateUtils.getDDMM(sentAt)}`
  // The answer has three values: true for the careful button, false for the other, undefined where
  // neither was chosen. For costly endpoints the second button only puts off, so no tap in this
  // dialog sends money twice.
  const isCareful = await Navigator.push(ConfirmDialog, {
    title: 'Có thể đã gửi rồi',
    text: `${what} bạn gửi lúc ${time} chưa có hồi âm, có thể đã đến nơi rồi. ${list ? 'Bạn xem lại trước khi gửi thêm nhé.' : 'Bạn có muốn gửi thêm lần nữa không?'}`,
    no: isCostly ? 'Để sau' : 'Vẫn gửi',
    yes: list ? 'Xem lại' : 'Không gửi',
  })
  if (isCareful === false && !isCostly) return true
  // Also ends here when "Không gửi" was chosen for something without a list: the result is
  // undefined, not false.
  if (!isCareful || !list) return
  // Measured before the list opens, because what counts is how old the request was when the list
  // was fetched. Opened after 15 seconds and answered after 25, it is still early.
  const isEarly = isCostly && Date.now() < sentAt.getTime() + underWay
  // Gets the lost call, not the present one: a room that was sent as a draft opens on tab 2, even
  // if the form now says otherwise.
  await Navigator.push(list, props?.(lost.call))
  const isThere = await Navigator.push(ConfirmDialog, {
    title: 'Có thể đã gửi rồi',
    text: `Bạn đã thấy ${what.toLowerCase()} gửi lúc ${time} chưa?`,
    no: 'Chưa, gửi lại',
    yes: 'Thấy rồi',
  })
  // "Not there" proves nothing yet for a costly request this young, so it is not taken as leave to
  // send.
  if (isThere === false && isEarly) {
    LumoAlert.showError('Có thể còn đang trên đường đến, mời bạn xem lại sau ít giây')
    return
  }
  // It has arrived and the form still holds the same record, so nothing is left to do there. Other
  // fields of the call may differ without keeping the form open.
  if (isThere && isSame(call => call.record)) form?.close()
  else if (isThere) LumoAlert.showError('Lần này chưa gửi gì, bạn nhấn lần nữa nếu muốn gửi thêm') // something else was typed since
  // Turns the answer round: seen means false, not seen means true, and a dialog left without an
  // answer stays undefined.
  return isThere === undefined ? undefined : !isThere
}
