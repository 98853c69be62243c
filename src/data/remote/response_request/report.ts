/*
 * Builds the readers for reports from lists of figure names. Most go through `report`, which puts
 * the same figures into the totals and into each point of the chart, so a name is written once for
 * both. `counts` and `money` choose whole or fractional numbers for them. The overview, the
 * rankings and the summary at the end have shapes of their own and are declared directly.
 */
import { MotelPost } from '~/model/motel_post'
import { date, type Field, int, list, type Of, orEmpty, real, record, text } from '~/model/record'
import { ServiceSell } from '~/model/service_sell'
import { dataOf, type Mark } from '../reply'

/**
 * Gives every name the same field. `Object.fromEntries` forgets the key names in its type; the
 * cast brings them back, so that a misspelt figure fails to compile where it is used.
 */
const each = <K extends string>(field: Field<number>, names: K[]) =>
  Object.fromEntries(names.map(name => [name, field])) as Record<K, Field<number>>
/**
 * For figures that come whole. An amount belongs in `money`, which reads 3.5 as it is.
 */
const counts = <K extends string>(...names: K[]) => each(int, names)
const money = <K extends string>(...names: K[]) => each(real, names)

/** Totals over a range of days, and the same figures for each slot of it: hours, days or months, as `typeChart` says. */
const report = <K extends string>(figures: Record<K, Field<number>>, mark: Mark = points => points) =>
  dataOf(record({ charts: mark(list(record({ time: date, ...figures }))), typeChart: text, time: date, ...figures }))

/**
 * With `orEmpty` a missing chart reads as an empty list: { total_bill: 3 } gives `charts` [] and
 * `totalBill` 3. Reports without this mark give null there, and their readers have to expect it.
 */
export const ReportStaticBillRes = report(
  counts('totalBill', 'totalBillPending', 'totalBillPendingConfirm', 'totalBillCompleted'),
  orEmpty,
)
export const ReportStaticContractRes = report(
  counts('totalContract', 'totalContractPending', 'totalContractActive', 'totalContractTermination'),
  orEmpty,
)
export const ReportCommissionRes = report(
  money('totalMoneyCommissionAdminReceived', 'totalMoneyCommissionAdminPaidCollaborator', 'totalMoneyCommissionAdminRevenue'),
)
/**
 * Mixes both kinds, so the two groups are spread into one object. No mark is passed: {
 * total_final: 3.5 } gives `charts` null and `totalFinal` 3.5.
 */
export const ReportOrderRes = report({
  ...counts('totalOrderCount'),
  ...money('totalShippingFee', 'totalBeforeDiscount', 'totalFinal'),
})
export const ReportFindFastMotelRes = report(
  counts('totalFindFastMotel', 'totalFindFastMotelConsulted', 'totalFindFastMotelNotConsult'),
)
export const ReportReservationMotelRes = report(
  counts('totalReservationMotel', 'totalReservationMotelConsulted', 'totalReservationMotelNotConsult'),
)
export const ReportMotelRes = report(counts('totalMotels', 'totalQuantityMotelEmpty', 'totalQuantityMotelHired'))
export const ReportRenterRes = report(counts('totalRenter'))
export const ReportStaticPostRoommateRes = report(
  counts(
    'totalPostRoommate',
    'totalPostRoommateApproved',
    'totalPostRoommatePending',
    'totalPostRoommateCancel',
    'totalPostRoommateVerified',
    'totalPostRoommateUnverified',
  ),
  orEmpty,
)
export const ReportStaticPostFindRoomRes = report(
  counts(
    'totalPostFindMotel',
    'totalPostFindMotelApproved',
    'totalPostFindMotelPending',
    'totalPostFindMotelCancel',
    'totalPostFindMotelVerified',
    'totalPostFindMotelUnverified',
  ),
  orEmpty,
)
export const ReportPostRes = report(
  counts(
    'totalMoPost',
    'totalMoPostApproved',
    'totalMoPostPending',
    'totalMoPostCancel',
    'totalMoPostVerified',
    'totalMoPostUnverified',
  ),
)
export const ReportStaticPotentialRes = report(
  counts('totalPotentials', 'totalPotentialNotConsultant', 'totalPotentialConsulting', 'totalPotentialRejected'),
  orEmpty,
)
export const ReportPotentialToRenterRes = report(counts('totalPotentialToRenter'), orEmpty)
export const ReportRenterHasMotelRes = report(counts('totalPotentialHasContract'), orEmpty)
export const ReportStaticUsersDidKycRes = report(
  counts('totalUsersRegistered', 'totalUsersDidKyc', 'totalUsersDidnotKyc'),
  orEmpty,
)

/** One month of a host's income. */
export const Chart = record({
  totalMoneyMotel: real,
  totalMoneyService: real,
  discount: real,
  totalFinal: real,
  datePayment: date,
  year: int,
  month: int,
})
export interface Chart extends Of<typeof Chart> {}

/**
 * Not made by `report`, because totals and points differ here: the total is `totalDiscount`, but a
 * month in `Chart` has `discount`, and a month is told by `year` and `month` rather than by
 * `time`. A missing `charts` stays null.
 */
export const OverViewRes = dataOf(
  record({
    charts: list(Chart),
    typeChart: text,
    ...money('totalDiscount', 'totalMoneyService', 'totalMoneyMotel', 'totalFinal'),
  }),
)

/**
 * The two rankings share the service and its id and differ in their figure, a quantity here and a
 * revenue below, so a row of one cannot stand in for a row of the other.
 */
const TopSellingService = record({ serviceSellId: int, totalQuantityServiceSold: real, serviceSell: ServiceSell })
const TopRevenueService = record({ serviceSellId: int, totalMoneyRevenue: real, serviceSell: ServiceSell })
export const ReportServiceSellRes = dataOf(
  record({ topSellingServices: list(TopSellingService), topRevenueServices: list(TopRevenueService) }),
)

/**
 * One row shape serves both lists. `quantity` does not say which of them it came from, so keep the
 * lists apart when passing rows on.
 */
const TopMoPost = record({ moPostId: int, quantity: int, moPost: MotelPost })
export const ReportPostBadgeRes = dataOf(record({ topViewMoPost: list(TopMoPost), topFavoritesMoPost: list(TopMoPost) }))

/**
 * The figures are the whole of the data: no chart, no time and no `typeChart`, hence `counts`
 * straight into a record.
 */
export const SummaryMotelRes = dataOf(
  record(
    counts('totalMotel', 'totalMotelRented', 'totalMotelAvailable', 'totalRenterRented', 'totalMotelFavorite', 'totalRenter'),
  ),
)
