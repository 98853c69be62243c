/*
 * Gives a host the calls for running buildings: rooms, posts and services, then renters,
 * contracts, bills, problems and reservations, and last the building managers and commissions.
 * Most groups follow one pattern, a paged list, a single read, an add, an update and a delete,
 * where add and update describe what they send by the same model that the reply is read with.
 * State changes stand apart from these updates, either with a fixed status or with a status the
 * caller names. The entries are built when the module loads and keep nothing between calls.
 */
import { billStatus, contractStatus, problemStatus } from '~/const/status'
import { LumoService, LumoService2 } from '~/data/remote/clients'
import { dataOf, listOf, pageOf, SuccessResponse } from '~/data/remote/reply'
import { AllTowerRes } from '~/data/remote/response_request/listing'
import { AllSupportManageTowerRes } from '~/data/remote/response_request/tenancy'
import { fixed, idIn, keys, whole } from '~/data/remote/rest_client'
import { Bill } from '~/model/bill'
import { CommissionManage } from '~/model/commission_manage'
import { Contract } from '~/model/contract'
import { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import { Problem } from '~/model/problem'
import { Renter } from '~/model/renter'
import { ReservationMotel } from '~/model/reservation_motel'
import { Service } from '~/model/service'
import { SupportManageTower } from '~/model/support_manage_tower'
import { Tower } from '~/model/tower'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/**
 * updateContract and confirmPaymentContract are both a put to the same path; they differ in client
 * and in that only the first sends a contract, so moving one to the other's client would make them
 * collide. billStatus and updateProblemOwner send a fixed status, which means they can't reopen a
 * bill or a problem. deleteSupportManageTower removes managers by id, while
 * deleteTowerSupportManage takes towerIds away from one manager. getAllMotelSupport sends
 * isHaveTower as true whatever the caller wants, and its remaining keys follow in a list of their
 * own after that constant. getAllRenter passes both dates through getDDMMYY, unlike the contract,
 * problem and commission lists, which take dateFrom and dateTo as plain keys.
 */
export const ManageRepository = {
  // Buildings, rooms, posts, services
  getAllTower: LumoService.get('user/manage/towers', AllTowerRes, 'page search'),
  getAllAdminTowers: LumoService.get('admin/get-all-tower/{userId}', AllTowerRes, 'page'),
  getTower: LumoService.get('user/manage/towers/{id}', dataOf(Tower)),
  addTower: LumoService.post('user/manage/towers', dataOf(Tower), whole(Tower)),
  updateTower: LumoService.put('user/manage/towers/{id}', dataOf(Tower), whole(Tower)),
  deleteTower: LumoService.delete('user/manage/towers/{id}', SuccessResponse),
  getAllMotelRoom: LumoService.get(
    'user/manage/motels',
    pageOf(MotelRoom),
    'page search hasContract status towerId isHaveTower isSupporter',
  ),
  getMotelRoom: LumoService.get('user/manage/motels/{id}', dataOf(MotelRoom)),
  addMotelRoom: LumoService.post('user/manage/motels', dataOf(MotelRoom), whole(MotelRoom)),
  updateMotelRoom: LumoService.put('user/manage/motels/{id}', dataOf(MotelRoom), whole(MotelRoom)),
  deleteMotelRoom: LumoService.delete('user/manage/motels/{id}', SuccessResponse),
  getAllPostManagement: LumoService.get(
    'user/manage/mo_posts',
    pageOf(MotelPost),
    'page status search moneyFrom moneyTo district province',
  ),
  getPostManagement: LumoService.get('user/manage/mo_posts/{id}', dataOf(MotelPost)),
  addPostManagement: LumoService.post('user/manage/mo_posts', dataOf(MotelPost), whole(MotelPost)),
  updatePostManagement: LumoService.put('user/manage/mo_posts/{id}', dataOf(MotelPost), whole(MotelPost)),
  changePostStatus: LumoService.put('user/manage/mo_posts/update_status/{id}', dataOf(MotelPost), keys('status')),
  deletePostManagement: LumoService.delete('user/manage/mo_posts/{id}', SuccessResponse),
  getAllService: LumoService.get('user/manage/services', listOf(Service)),
  addService: LumoService.post('user/manage/services', dataOf(Service), whole(Service)),
  updateService: LumoService.put('user/manage/services/{id}', dataOf(Service), whole(Service)),
  deleteService: LumoService.delete('user/manage/services/{id}', SuccessResponse),

  // Renters, contracts, bills, problems, reservations
  getAllRenter: LumoService.get('user/manage/renters', pageOf(Renter), 'page renterStatus search', {
    fromDate: LumoDateUtils.getDDMMYY,
    toDate: LumoDateUtils.getDDMMYY,
  }),
  getRenter: LumoService.get('user/manage/renters/{id}', dataOf(Renter)),
  addRenter: LumoService.post('user/manage/renters', dataOf(Renter), whole(Renter)),
  updateRenter: LumoService.put('user/manage/renters/{id}', dataOf(Renter), whole(Renter)),
  deleteRenter: LumoService.delete('user/manage/renters/{id}', SuccessResponse),
  getAllContract: LumoService2.get(
    'user/manage/contracts',
    pageOf(Contract),
    'page contractStatus search dateFrom dateTo towerId',
  ),
  getContract: LumoService.get('user/manage/contracts/{id}', dataOf(Contract)),
  addContract: LumoService.post('user/manage/contracts', dataOf(Contract), whole(Contract)),
  updateContract: LumoService.put('user/manage/contracts/{id}', dataOf(Contract), whole(Contract)),
  deleteContract: LumoService.delete('user/manage/contracts/{id}', SuccessResponse),
  /** Ends the contract; the next one confirms its deposit. */
  confirmDeposit: LumoService.put(
    'user/manage/contracts/status_contracts/{id}',
    dataOf(Contract),
    fixed({ status: contractStatus.ended }),
  ),
  confirmPaymentContract: LumoService2.put('user/manage/contracts/{id}', SuccessResponse),
  addBill: LumoService.post('user/manage/bills', dataOf(Bill), whole(Bill)),
  updateBill: LumoService.put('user/manage/bills/{id}', dataOf(Bill), whole(Bill)),
  billStatus: LumoService.put('user/manage/bill_status/{id}', dataOf(Bill), fixed({ status: billStatus.paid })),
  deleteBill: LumoService.delete('user/manage/bills/{id}', SuccessResponse),
  getAllProblemOwner: LumoService.get('user/manage/report_problem', pageOf(Problem), 'page dateFrom dateTo status'),
  getProblemOwner: LumoService.get('user/manage/report_problem/{id}', dataOf(Problem)),
  updateProblemOwner: LumoService.put(
    'user/manage/report_problem/{id}',
    dataOf(Problem),
    fixed({ status: problemStatus.solved }),
  ),
  deleteProblemOwner: LumoService.delete('user/manage/report_problem/{id}', SuccessResponse),
  getReservationMotelHost: LumoService.get('user/manage/reservation_motel', pageOf(ReservationMotel), 'page status search'),

  // Building managers and commissions
  getAllSupportManageTower: LumoService.get('user/manage/supporter_manage_towers', AllSupportManageTowerRes, 'page'),
  getSupportManageTower: LumoService.get('user/manage/supporter_manage_towers/{id}', dataOf(SupportManageTower)),
  addSupportManageTower: LumoService.post(
    'user/manage/supporter_manage_towers',
    dataOf(SupportManageTower),
    whole(SupportManageTower),
  ),
  updateSupportManageTower: LumoService.put(
    'user/manage/supporter_manage_towers/{id}',
    dataOf(SupportManageTower),
    whole(SupportManageTower),
  ),
  deleteSupportManageTower: LumoService.delete(
    'user/manage/supporter_manage_towers',
    SuccessResponse,
    idIn('support_manage_tower_ids'),
  ),
  deleteTowerSupportManage: LumoService.delete(
    'user/manage/supporter_manage_towers/delete_towers',
    SuccessResponse,
    keys('towerIds supporterManageTowerId'),
  ),
  getAllMotelSupport: LumoService.get(
    'user/manage/supporter_manage_motels',
    pageOf(MotelRoom),
    'page search hasContract towerId',
    { isHaveTower: () => true },
    'limit floorFrom floorTo isHaveSupporter manageSupporterId',
  ),
  getAllCommissionManage: LumoService.get(
    'user/manage/commission_collaborator',
    pageOf(CommissionManage),
    'page status dateFrom dateTo',
  ),
  getCommissionManage: LumoService.get('user/manage/commission_collaborator/{id}', dataOf(CommissionManage)),
  confirmCommissionManage: LumoService.put(
    'user/manage/commission_collaborator/{id}',
    dataOf(CommissionManage),
    keys('status imagesHostPaid'),
  ),
}
