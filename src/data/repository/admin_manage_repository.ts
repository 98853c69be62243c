/*
 * Gathers the administrator's calls in one table, from moderation and accounts to money, shop,
 * home content and roles. Entries are built when the module loads and share no state; what links
 * them is the id, which a list or a single read yields and an update or delete then puts into its
 * path. Reply shapes come in three common forms, a page, a plain list and a single record, with
 * named responses for the rest. Two entries are borrowed from other repositories. Most paths begin
 * with admin, but reservations and the hidden status of rooms are changed under user/manage.
 */
import { commissionStatus, consultStatus, payoutStatus, reportStatus } from '~/const/status'
import { LumoService, LumoService2 } from '~/data/remote/clients'
import { dataOf, listOf, pageOf, SuccessResponse } from '~/data/remote/reply'
import { AllUsersKycRes } from '~/data/remote/response_request/account'
import {
  AllAdminCategoryHelpPostRes,
  AllDecentralizationRes,
  AllHelpPostRes,
  HelpPostRequest,
} from '~/data/remote/response_request/admin'
import { AllPostFindRoomRes, AllPostRoommateRes } from '~/data/remote/response_request/listing'
import { AllCategoryRes } from '~/data/remote/response_request/shop'
import { AllRequestWithdrawalsRes, AllWalletHistoryRes, GraphRes } from '~/data/remote/response_request/wallet'
import { fixed, idIn, keys, whole } from '~/data/remote/rest_client'
import { AdminConfig } from '~/model/admin_config'
import { AdminDiscover } from '~/model/admin_discover'
import { AdminDiscoverItem } from '~/model/admin_discover_item'
import { AdminNotification } from '~/model/admin_notification'
import { Banners } from '~/model/banners'
import { Bill } from '~/model/bill'
import { Category } from '~/model/category'
import { CategoryHelpPost } from '~/model/category_help_post'
import { CommissionManage } from '~/model/commission_manage'
import { Contact } from '~/model/contact'
import { Contract } from '~/model/contract'
import { Dashboard } from '~/model/dashboard'
import { Decentralization } from '~/model/decentralization'
import { FindFastMotel } from '~/model/find_fast_motel'
import { HelpPost, HelpPostData } from '~/model/help_post'
import { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import { Order } from '~/model/order'
import { PostFindRoom } from '~/model/post_find_room'
import { PostRoommate } from '~/model/post_roommate'
import { Problem } from '~/model/problem'
import { Renter } from '~/model/renter'
import { ReportPostViolation } from '~/model/report_post_violation'
import { RequestWithdrawals } from '~/model/request_withdrawals'
import { ReservationMotel } from '~/model/reservation_motel'
import { ServiceSell } from '~/model/service_sell'
import { Transactions } from '~/model/transactions'
import { User } from '~/model/user'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { HomeAppRepository } from './home_app_repository'
import { NotificationRepository } from './notification_repository'

/**
 * Entries that share a path differ in what they send: approvePost sends status and verify sends
 * adminVerified to the same post. Where the new state is fixed, as in updateFindFastMotel, the
 * caller can't choose another. Banners, discovers and discover items are deleted by an id sent
 * under a list name, because their delete paths have no {id}. Roles are read and deleted at
 * system_permissions through LumoService but added and updated at system-permissions through
 * LumoService2, so spelling and client must be kept together. getAdminConfig and deleteToken are
 * read while this object is built, so their modules must not import this one in turn.
 */
export const AdminManageRepository = {
  // Moderation
  getAllMotelPost: LumoService.get('admin/mo_posts', pageOf(MotelPost), 'page status search userId'),
  approvePost: LumoService.put('admin/mo_posts/{id}', dataOf(MotelPost), keys('status')),
  verify: LumoService.put('admin/mo_posts/{id}', dataOf(MotelPost), keys('adminVerified')),
  deleteMotelPost: LumoService.delete('admin/mo_posts/{id}', SuccessResponse),
  getAllAdminPostFindRoom: LumoService.get('admin/mo_post_find_motels', AllPostFindRoomRes, 'page status'),
  getAdminPostFindRoom: LumoService.get('admin/mo_post_find_motels/{id}', dataOf(PostFindRoom)),
  updateStatusAdminPostFindRoom: LumoService.put(
    'admin/mo_post_find_motels/{id}/update_status',
    dataOf(PostFindRoom),
    keys('status'),
  ),
  deleteAdminPostFindRoom: LumoService.delete('admin/mo_post_find_motels/{id}', SuccessResponse),
  getAllAdminPostRoommate: LumoService.get('admin/mo_post_roommates', AllPostRoommateRes, 'page status'),
  getAdminPostRoommate: LumoService.get('admin/mo_post_roommates/{id}', dataOf(PostRoommate)),
  updateStatusAdminPostRoommate: LumoService.put(
    'admin/mo_post_roommates/{id}/update_status',
    dataOf(PostRoommate),
    keys('status'),
  ),
  deleteAdminPostRoommate: LumoService.delete('admin/mo_post_roommates/{id}', SuccessResponse),
  getAllReportViolationPost: LumoService.get('admin/report_post_violations', pageOf(ReportPostViolation), 'page status search'),
  updateReportPostViolation: LumoService.put(
    'admin/report_post_violations/{id}',
    dataOf(ReportPostViolation),
    fixed({ status: reportStatus.handled }),
  ),
  deleteReportPostViolation: LumoService.delete('admin/report_post_violations/{id}', SuccessResponse),
  getAllFindFastMotel: LumoService.get('admin/find_fast_motels', pageOf(FindFastMotel), 'page status search'),
  getFindFastMotel: LumoService.get('admin/find_fast_motels/{id}', dataOf(FindFastMotel)),
  updateFindFastMotel: LumoService.put(
    'admin/find_fast_motels/{id}',
    dataOf(FindFastMotel),
    fixed({ status: consultStatus.consulted }),
  ),
  deleteFindFastMotel: LumoService.delete('admin/find_fast_motels/{id}', SuccessResponse),

  // Accounts
  getAllUsers: LumoService.get('admin/users', pageOf(User), 'sortBy page isHost search isRented isAdmin'),
  getUsers: LumoService.get('admin/users/{id}', dataOf(User)),
  updateUser: LumoService.put('admin/users/{id}', dataOf(User), whole(User)),
  deleteUsers: LumoService.delete('admin/users/{id}', SuccessResponse),
  getListUsersKyc: LumoService2.get('admin/kyc', AllUsersKycRes, 'page search status'),
  approveKyc: LumoService2.put('admin/kyc/approve/{id}', SuccessResponse),
  rejectKyc: LumoService2.put('admin/kyc/refuse/{id}', SuccessResponse, keys('reason')),
  getAllReferral: LumoService.get('admin/referrals', pageOf(User), 'page'),
  getAllUserReferral: LumoService.get('admin/referrals/referred/{referralCode}', pageOf(User), 'page'),
  getAllHistoriesCollaborator: LumoService.get('admin/history_balance_change_collaborator/{userId}', AllWalletHistoryRes, 'page'),
  getAllAdminRenter: LumoService.get('admin/renters', pageOf(Renter), 'page isRented search userId', {
    fromDate: LumoDateUtils.getDDMMYY,
    toDate: LumoDateUtils.getDDMMYY,
  }),

  // Records of all hosts, reservations, rooms, broadcast
  getAllContractAdmin: LumoService.get('admin/contracts', pageOf(Contract), 'page contractStatus search dateFrom dateTo userId'),
  getAllBillAdmin: LumoService.get('admin/bills', pageOf(Bill), 'page status dateFrom dateTo userId'),
  getAllProblemAdmin: LumoService.get('admin/report_problem', pageOf(Problem), 'page dateFrom dateTo status userId'),
  getReservationMotelAdmin: LumoService.get('admin/reservation_motel', pageOf(ReservationMotel), 'page status search userId'),
  updateReservationMotel: LumoService.put(
    'user/manage/reservation_motel/{id}',
    dataOf(ReservationMotel),
    fixed({ status: consultStatus.consulted }),
  ),
  deleteReservationMotel: LumoService.delete('user/manage/reservation_motel/{id}', SuccessResponse),
  getAllAdminMotelRoom: LumoService.get(
    'admin/motels',
    pageOf(MotelRoom),
    'page status search userId hasContract towerId isHaveTower isSupporter',
  ),
  updateMotelRoomHiddenStatus: LumoService2.put(
    'user/manage/motels/update-hidden-status',
    SuccessResponse,
    keys('motelId isRoomHidden'),
  ),
  sendAdminNotification: LumoService.post('admin/notifications', SuccessResponse, whole(AdminNotification)),
  deleteToken: NotificationRepository.deleteToken,

  // Money
  getListTransactions: LumoService2.get('admin/wallet/transactions', pageOf(Transactions), 'page type', {
    // The function ignores whatever it is given, so phoneNumber comes out as null for every
    // caller; filtering by number would need a real key here. In the money entries below,
    // confirmWithdrawRequest names only an id, whereas verifyWithdrawal lets the caller pick the
    // status, and they use different paths and clients. The two commission confirmations are
    // separate steps on one record: confirmCommissionAdmin sets status from commissionStatus,
    // confirmCommissionUser sets status_commission_collaborator from payoutStatus. Swapping these
    // keys or constants would mark the wrong side as paid. addBanner reads its reply as a list,
    // unlike updateBanner, which reads a single record.
    phoneNumber: () => null,
  }),
  getDashboard: LumoService2.get('admin/dashboard', dataOf(Dashboard)),
  getDataForGraph: LumoService2.get('admin/dashboard/wallet-data-for-graph', GraphRes, 'year type'),
  confirmWithdrawRequest: LumoService2.put('admin/confirm-withdraw-request/{id}', SuccessResponse),
  getAllWithdrawalAdmin: LumoService.get('admin/request_withdrawals', AllRequestWithdrawalsRes, 'page status dateFrom dateTo'),
  getWithdrawalAdmin: LumoService.get('admin/request_withdrawals/{id}', dataOf(RequestWithdrawals)),
  verifyWithdrawal: LumoService.put('admin/request_withdrawals/{id}', dataOf(RequestWithdrawals), keys('status')),
  deleteWithdrawal: LumoService.delete('admin/request_withdrawals/{id}', SuccessResponse),
  getAllCommissionAdmin: LumoService.get(
    'admin/commission_collaborator',
    pageOf(CommissionManage),
    'page status statusCommissionCollaborator dateFrom dateTo',
  ),
  getCommissionAdmin: LumoService.get('admin/commission_collaborator/{id}', dataOf(CommissionManage)),
  confirmCommissionAdmin: LumoService.put(
    'admin/commission_collaborator/confirm_paid_admin/{id}',
    dataOf(CommissionManage),
    fixed({ status: commissionStatus.paid }),
  ),
  confirmCommissionUser: LumoService.put(
    'admin/commission_collaborator/confirm_user/{id}',
    dataOf(CommissionManage),
    fixed({ status_commission_collaborator: payoutStatus.paid }),
  ),

  // Shop
  getAllOrderAdmin: LumoService.get('admin/order_service_sell', pageOf(Order), 'page search orderStatus'),
  getOrderAdmin: LumoService.get('admin/order_service_sell/{id}', dataOf(Order)),
  updateOrderAdmin: LumoService.put('admin/order_service_sell/{id}', dataOf(Order), keys('orderStatus')),
  getAllAdminCategory: LumoService.get('admin/category_service_sells', AllCategoryRes, 'page'),
  getAdminCategory: LumoService.get('admin/category_service_sells/{id}', dataOf(Category)),
  addCategory: LumoService.post('admin/category_service_sells', dataOf(Category), whole(Category)),
  updateAdminCategory: LumoService.put('admin/category_service_sells/{id}', dataOf(Category), whole(Category)),
  deleteAdminCategory: LumoService.delete('admin/category_service_sells/{id}', SuccessResponse),
  getAllServiceSell: LumoService2.get('admin/service_sells', pageOf(ServiceSell), 'page categoryServiceSellIds'),
  getServiceSell: LumoService.get('admin/service_sells/{id}', dataOf(ServiceSell)),
  addServiceSell: LumoService.post('admin/service_sells', dataOf(ServiceSell), whole(ServiceSell)),
  updateServiceSell: LumoService.put('admin/service_sells/{id}', dataOf(ServiceSell), whole(ServiceSell)),
  deleteServiceSell: LumoService.delete('admin/service_sells/{id}', SuccessResponse),

  // Home content
  getAllBanner: LumoService.get('admin/banners', listOf(Banners)),
  getBanner: LumoService.get('admin/banners/{id}', dataOf(Banners)),
  addBanner: LumoService.post('admin/banners', listOf(Banners), whole(Banners)),
  updateBanner: LumoService.put('admin/banners/{id}', dataOf(Banners), whole(Banners)),
  deleteBanner: LumoService.delete('admin/banners', SuccessResponse, idIn('list_id_banner')),
  getAllAdminDiscover: LumoService.get('admin/admin_discovers', listOf(AdminDiscover)),
  addDiscover: LumoService.post('admin/admin_discovers', dataOf(AdminDiscover), whole(AdminDiscover)),
  updateDiscover: LumoService.put('admin/admin_discovers/{id}', dataOf(AdminDiscover), whole(AdminDiscover)),
  deleteDiscover: LumoService.delete('admin/admin_discovers', SuccessResponse, idIn('list_id_discover_ui')),
  getAllAdminDiscoverItem: LumoService.get('admin/admin_discover_items', listOf(AdminDiscoverItem), 'adminDiscoverId'),
  getDiscoverItem: LumoService.get('admin/admin_discover_items/{id}', dataOf(AdminDiscoverItem)),
  addDiscoverItem: LumoService.post('admin/admin_discover_items', dataOf(AdminDiscoverItem), whole(AdminDiscoverItem)),
  updateDiscoverItem: LumoService.put('admin/admin_discover_items/{id}', dataOf(AdminDiscoverItem), whole(AdminDiscoverItem)),
  deleteDiscoverItem: LumoService.delete('admin/admin_discover_items', SuccessResponse, idIn('list_id_item_discover_ui')),
  getAdminConfig: HomeAppRepository.getAdminConfig,
  addConfig: LumoService.repeatable('admin/config_admins', dataOf(AdminConfig), whole(AdminConfig)),

  // Roles, help centre, contact
  getAllDecentralization: LumoService.get('admin/system_permissions', AllDecentralizationRes, 'page'),
  getDecentralization: LumoService.get('admin/system_permissions/{id}', dataOf(Decentralization)),
  addDecentralization: LumoService2.post('admin/system-permissions', dataOf(Decentralization), whole(Decentralization)),
  updateDecentralization: LumoService2.put('admin/system-permissions/{id}', SuccessResponse, whole(Decentralization)),
  deleteDecentralization: LumoService.delete('admin/system_permissions/{id}', SuccessResponse),
  decentralizationAdmin: LumoService.put('admin/user_permissions', SuccessResponse, keys('userId systemPermissionId')),
  getAllAdminCategoryHelpPost: LumoService.get('admin/category_help_post', AllAdminCategoryHelpPostRes, 'page'),
  getCategoryHelp: LumoService.get('admin/category_help_post/{id}', dataOf(CategoryHelpPost)),
  addCategoryHelpPost: LumoService.post('admin/category_help_post', dataOf(CategoryHelpPost), whole(CategoryHelpPost)),
  updateCategoryHelp: LumoService.put('admin/category_help_post/{id}', dataOf(CategoryHelpPost), whole(CategoryHelpPost)),
  deleteCategoryHelp: LumoService.delete('admin/category_help_post/{id}', SuccessResponse),
  getAllAdminHelpPost: LumoService.get('admin/help_post', AllHelpPostRes, 'page'),
  getHelpPost: LumoService.get('admin/help_post/{id}', dataOf(HelpPostData)),
  addHelpPost: LumoService.post('admin/help_post', SuccessResponse, whole(HelpPostRequest)),
  updateHelpPost: LumoService.put('admin/help_post/{id}', dataOf(HelpPost), whole(HelpPostRequest)),
  deleteHelpPost: LumoService.delete('admin/help_post/{id}', SuccessResponse),
  getAdminContact: LumoService.get('admin/admin_contact', dataOf(Contact)),
  updateAdminContact: LumoService.put('admin/admin_contact', dataOf(Contact), whole(Contact)),
}
