/*
 * Declares the calls for figures over a range of days or months. Most are built by statistic,
 * which puts a name behind admin/report_statistic and gives them the same two date keys, so they
 * differ only in name and reply shape. The host's overview and the motel summary lie under other
 * paths and are written out in full. Both helpers are constants used while the table is being
 * built, so they have to stand above it.
 */
import { LumoService } from '~/data/remote/clients'
import {
  OverViewRes,
  ReportCommissionRes,
  ReportFindFastMotelRes,
  ReportMotelRes,
  ReportOrderRes,
  ReportPostBadgeRes,
  ReportPostRes,
  ReportPotentialToRenterRes,
  ReportRenterHasMotelRes,
  ReportRenterRes,
  ReportReservationMotelRes,
  ReportServiceSellRes,
  ReportStaticBillRes,
  ReportStaticContractRes,
  ReportStaticPostFindRoomRes,
  ReportStaticPostRoommateRes,
  ReportStaticPotentialRes,
  ReportStaticUsersDidKycRes,
  SummaryMotelRes,
} from '~/data/remote/response_request/report'
import type { Field } from '~/model/record'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

/** A figure of the whole service over a range of days. */
const statistic = <T>(name: string, reply: Field<T>) =>
  LumoService.get(`admin/report_statistic/${name}`, reply, 'dateFrom dateTo')
/**
 * Keeps the first seven characters, so 2024-03-15 becomes 2024-03. This counts on getYYMMDD
 * writing a four-digit year first and a two-digit month after one separator; another format would
 * be cut in the wrong place without an error.
 */
const month = (date: Date) => LumoDateUtils.getYYMMDD(date).slice(0, 'yyyy-MM'.length)

/**
 * getOverView is the one entry that takes dates and shortens them to months: 5 March to 20 April
 * 2024 is asked for as 2024-03 to 2024-04, and the days are lost. The others pass dateFrom and
 * dateTo by key alone. A property's name often differs from the path segment, as with
 * getReportRenterHasMotel and potential_has_motels, so look up the string before changing either.
 */
export const ReportRepository = {
  getOverView: LumoService.get('user/manage/overview', OverViewRes, { dateFrom: month, dateTo: month }),
  getSummaryMotel: LumoService.get('user/summary_motel', SummaryMotelRes, 'dateFrom dateTo'),
  getReportCommission: statistic('commission_admin', ReportCommissionRes),
  getReportStaticBill: statistic('bills', ReportStaticBillRes),
  getReportStaticContract: statistic('contracts', ReportStaticContractRes),
  getReportOrder: statistic('orders', ReportOrderRes),
  getServiceSellReport: statistic('service_sell', ReportServiceSellRes),
  getReportFindFastMotel: statistic('find_fast_motels', ReportFindFastMotelRes),
  getReportReservationMotel: statistic('reservation_motels', ReportReservationMotelRes),
  getReportMotel: statistic('motels', ReportMotelRes),
  getReportRenter: statistic('renters', ReportRenterRes),
  getReportPost: statistic('mo_posts', ReportPostRes),
  getReportPostBadge: statistic('mo_post_badges', ReportPostBadgeRes),
  getReportPostFindRoom: statistic('mo_post_find_motels', ReportStaticPostFindRoomRes),
  getReportPostRoommate: statistic('mo_post_roommates', ReportStaticPostRoommateRes),
  getReportStaticPotential: statistic('potentials', ReportStaticPotentialRes),
  getReportPotentialToRenter: statistic('potential_to_renters', ReportPotentialToRenterRes),
  getReportRenterHasMotel: statistic('potential_has_motels', ReportRenterHasMotelRes),
  getReportStaticUsersDidKyc: statistic('kyc_user_data', ReportStaticUsersDidKycRes),
}
