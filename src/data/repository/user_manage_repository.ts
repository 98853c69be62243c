/*
 * Declares what a user does beyond browsing rooms: posts that look for a room or a roommate,
 * favourites, help articles, contracts, bills, problems, the commission wallet and leads. An entry
 * joins a path, a reader for the reply and the names that may be sent; the caller's object
 * supplies both the `{id}` in the path and the named values. Most entries go through
 * `LumoService`, while paying a contract, listing the user's bills and paying one go through
 * `LumoService2`. The choice of client is part of each call, as the same path may exist on both.
 */
import { LumoService, LumoService2 } from '~/data/remote/clients'
import { dataOf, pageOf, SuccessResponse } from '~/data/remote/reply'
import { AllAdminCategoryHelpPostRes, AllHelpPostRes } from '~/data/remote/response_request/admin'
import { AllPostFindRoomRes, AllPostRoommateRes } from '~/data/remote/response_request/listing'
import { AllHistoryPotentialRes, AllPotentialUserRes, OldBillRes } from '~/data/remote/response_request/tenancy'
import { AllRequestWithdrawalsRes, AllWalletHistoryRes } from '~/data/remote/response_request/wallet'
import { keys, whole } from '~/data/remote/rest_client'
import { Bill } from '~/model/bill'
import { Contract } from '~/model/contract'
import { HelpPostData } from '~/model/help_post'
import { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import { PostFindRoom } from '~/model/post_find_room'
import { PostRoommate } from '~/model/post_roommate'
import { PotentialUser } from '~/model/potential_user'
import { Problem } from '~/model/problem'
import { ReportPostFindRoom } from '~/model/report_post_find_room'
import { ReportPostRoommate } from '~/model/report_post_roommate'
import { ReportPostViolation } from '~/model/report_post_violation'
import { RequestWithdrawals } from '~/model/request_withdrawals'
import { amenityKeys } from './amenity_keys'

/**
 * Bills are reached from two sides: `user/community` for the one who pays, `user/manage` for the
 * one who manages, with the same filters, so pick the entry by role. Leads are split likewise:
 * they are added under `community`, then listed and edited under `manage`. `putUserPayment` reads
 * its reply as a bare `Bill`, without the `dataOf` wrapper used around it. A `?` after a key lets
 * the caller omit it, and it is then sent as null: `updateWithdrawal({ id: 3, status: 1 })` sends
 * `{"amount_money":null,"status":1}`.
 */
export const UserManageRepository = {
  // Posts and help
  getAllPostFindRoom: LumoService.get(
    'user/community/mo_post_find_motels',
    AllPostFindRoomRes,
    'page status province district wards search isAll phoneNumber',
    amenityKeys,
    'moneyFrom moneyTo descending sortBy listType',
  ),
  getPostFindRoom: LumoService.get('user/community/mo_post_find_motels/{id}', dataOf(PostFindRoom)),
  addPostFindRoom: LumoService.post('user/community/mo_post_find_motels', dataOf(PostFindRoom), whole(PostFindRoom)),
  updatePostFindRoom: LumoService.put('user/community/mo_post_find_motels/{id}', dataOf(PostFindRoom), whole(PostFindRoom)),
  reportPostFindRoom: LumoService.post(
    'user/community/report_post_find_motel_violations',
    dataOf(ReportPostFindRoom),
    whole(ReportPostFindRoom),
  ),
  getAllPostRoommate: LumoService.get(
    'user/community/mo_post_roommates',
    AllPostRoommateRes,
    'page search wards district province',
    amenityKeys,
    'moneyFrom moneyTo descending sortBy phoneNumber listType status isAll',
  ),
  getPostRoommate: LumoService.get('user/community/mo_post_roommates/{id}', dataOf(PostRoommate)),
  addPostRoommate: LumoService.post('user/community/mo_post_roommates', dataOf(PostRoommate), whole(PostRoommate)),
  updatePostRoommate: LumoService.put('user/community/mo_post_roommates/{id}', dataOf(PostRoommate), whole(PostRoommate)),
  reportPostRoommate: LumoService.post(
    'user/community/report_post_find_motel_violations',
    dataOf(ReportPostRoommate),
    whole(ReportPostRoommate),
  ),
  addReportPostViolation: LumoService.post(
    'user/community/report_post_violations',
    dataOf(ReportPostViolation),
    keys('moPostId reason description'),
  ),
  setFavouritePost: LumoService.repeatable('user/community/favorite_mo_posts/{id}', dataOf(MotelPost), keys('isFavorite')),
  getAllFavouritePost: LumoService.get('user/community/favorite_mo_posts', pageOf(MotelPost), 'page'),
  getAllHelpPost: LumoService.get('user/community/help_post', AllHelpPostRes, 'page typeCategory search'),
  getOneHelpPost: LumoService.get('user/community/help_post/{id}', dataOf(HelpPostData)),
  getAllCategoryHelpPost: LumoService.get('user/community/category_help_post', AllAdminCategoryHelpPostRes, 'page search'),

  // Renting
  getAllContractUser: LumoService.get('user/community/contracts', pageOf(Contract), 'page contractStatus search dateFrom dateTo'),
  getContractUser: LumoService.get('user/community/contracts/{id}', dataOf(Contract)),
  payContractUser: LumoService2.put('user/community/contracts/{id}', SuccessResponse),
  getUserAllBill: LumoService2.get('user/community/bills', pageOf(Bill), 'page status dateFrom dateTo'),
  getUserBill: LumoService.get('user/community/bills/{id}', dataOf(Bill)),
  putUserPayment: LumoService2.put('user/community/bills/{id}', Bill, whole(Bill)),
  getAllBill: LumoService.get('user/manage/bills', pageOf(Bill), 'page status dateFrom dateTo'),
  getOneBill: LumoService.get('user/manage/bills/{id}', dataOf(Bill)),
  getBillRoom: LumoService.get('user/manage/bills_gen/{id}', OldBillRes),
  getAllProblem: LumoService.get('user/community/report_problem', pageOf(Problem), 'page dateFrom dateTo status'),
  getProblem: LumoService.get('user/community/report_problem/{id}', dataOf(Problem)),
  addProblem: LumoService.post('user/community/report_problem', dataOf(Problem), whole(Problem)),
  updateProblem: LumoService.put('user/community/report_problem/{id}', dataOf(Problem), whole(Problem)),
  deleteProblem: LumoService.delete('user/community/report_problem/{id}', SuccessResponse),
  getUserMotelRoom: LumoService.get('user/community/motels', pageOf(MotelRoom), 'page search hasContract'),

  // Commission wallet
  getAllWalletHistories: LumoService.get('user/community/e_wallet_histories', AllWalletHistoryRes, 'page'),
  getAllRequestWithdrawal: LumoService.get('user/community/request_withdrawals', AllRequestWithdrawalsRes, 'page'),
  requestWithdrawal: LumoService.post('user/community/request_withdrawals', dataOf(RequestWithdrawals), keys('amountMoney')),
  getWithdrawalUser: LumoService.get('user/community/request_withdrawals/{id}', dataOf(RequestWithdrawals)),
  updateWithdrawal: LumoService.put(
    'user/community/request_withdrawals/{id}',
    dataOf(RequestWithdrawals),
    keys('amountMoney? status?'),
  ),

  // Leads
  addPotentialUser: LumoService.repeatable('user/community/potential_user', dataOf(PotentialUser), keys('moPostId typeFrom')),
  getAllPotentialUser: LumoService.get('user/manage/potential_user', AllPotentialUserRes, 'page status search'),
  getPotentialUser: LumoService.get('user/manage/potential_user/{id}', dataOf(PotentialUser)),
  getAllHistoryPotential: LumoService.get('user/manage/history_potential_user', AllHistoryPotentialRes, 'page userGuestId'),
  updatePotentialUser: LumoService.put('user/manage/potential_user/{id}', dataOf(PotentialUser), keys('status')),
  deletePotentialUser: LumoService.delete('user/manage/potential_user/{id}', SuccessResponse),
}
