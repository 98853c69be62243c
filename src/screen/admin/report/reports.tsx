/*
 * Describes the administrators' reports as data, and leaves loading and drawing to `ReportPage`.
 * In `figures` a key of the labels does several things: its order places the tile, and its name
 * picks both the total from the reply and the value from every point of the chart. The first key
 * is the one drawn until another tile is tapped. The helper `report` gives its component directly,
 * with no import to wait for.
 */
import { ReportRepository } from '~/data/repository/report_repository'
import { screen } from '~/kit/navigator/navigator'
import { figures } from './frame/figures'
import { ranking } from './frame/ranking'
import { type Report, ReportPage } from './frame/report_page'

/** Every report of the administrators: what it asks for, and which totals lead to which charts. */
const report = (title: string, views: Report['views'], isInTurn?: boolean) =>
  screen(async () => ({ default: () => <ReportPage title={title} views={views} isInTurn={isInTurn} /> }))

/**
 * The keys must be number fields of the reply, which the type of `figures` checks. Without `units`
 * the tiles show bare numbers.
 */
export const ReportBillScreen = report('Thống kê hoá đơn', [
  figures(ReportRepository.getReportStaticBill, {
    totalBill: 'Tổng số hoá đơn',
    totalBillPending: 'Số hoá đơn chờ thanh toán',
    totalBillPendingConfirm: 'Số hoá đơn chờ xác nhận',
    totalBillCompleted: 'Số hoá đơn đã hoàn thành',
  }),
])

/**
 * One reply holds the points for all four figures, so tapping another tile redraws the chart
 * without loading again.
 */
export const ReportContractScreen = report('Thống kê hợp đồng', [
  figures(ReportRepository.getReportStaticContract, {
    totalContract: 'Tổng số hợp đồng',
    totalContractPending: 'Số hợp đồng chờ xác nhận',
    totalContractActive: 'Số hợp đồng còn hiệu lực',
    totalContractTermination: 'Số hợp đồng bị huỷ',
  }),
])

/**
 * A single text as `units` goes behind every total. It starts with a space because the tile joins
 * number and unit directly.
 */
export const ReportCommissionScreen = report('Thống kê tiền hoa hồng', [
  figures(
    ReportRepository.getReportCommission,
    {
      totalMoneyCommissionAdminPaidCollaborator: 'Số tiền trả cộng tác viên',
      totalMoneyCommissionAdminReceived: 'Số tiền nhận được',
      totalMoneyCommissionAdminRevenue: 'Lợi nhuận',
    },
    { units: ' VND' },
  ),
])

/**
 * The views load in turn: the posts are asked for first, and the ranking and the other two follow
 * once that record has a new value. If the first load fails, the others are not asked for.
 */
export const PostReportScreen = report(
  'Thống kê bài đăng',
  [
    figures(ReportRepository.getReportPost, {
      totalMoPost: 'Số bài đăng',
      totalMoPostApproved: 'Số bài đăng xác nhận',
      totalMoPostPending: 'Số bài đăng chờ xác nhận',
      totalMoPostCancel: 'Số bài đăng huỷ',
      totalMoPostVerified: 'Số bài đăng xác thực',
      totalMoPostUnverified: 'Số bài đăng chưa xác thực',
    }),
    ranking(
      ReportRepository.getReportPostBadge,
      'Lượt xem phòng',
      {
        label: 'Top lượt xem:',
        // A reply without this list gives undefined, and the ranking then keeps the places it had.
        // An empty list is an answer and clears them. The order of the reply is kept, so its first
        // entry is the one named on the tile.
        places: data => data.topViewMoPost?.map(({ moPost, quantity }) => ({ name: moPost?.title, value: quantity })),
      },
      {
        label: 'Top yêu thích:',
        // Judged apart from the views: if only one of the two lists is in the reply, that one is
        // renewed and the other stays.
        places: data => data.topFavoritesMoPost?.map(({ moPost, quantity }) => ({ name: moPost?.title, value: quantity })),
      },
    ),
    figures(ReportRepository.getReportPostFindRoom, {
      totalPostFindMotel: 'Số bài đăng tìm phòng',
      totalPostFindMotelApproved: 'Số bài đăng tìm phòng xác nhận',
      totalPostFindMotelPending: 'Số bài đăng tìm phòng chờ xác nhận',
      totalPostFindMotelCancel: 'Số bài tìm phòng bị huỷ',
    }),
    figures(ReportRepository.getReportPostRoommate, {
      totalPostRoommate: 'Số bài đăng ở ghép',
      totalPostRoommateApproved: 'Số bài đăng ở ghép xác nhận',
      totalPostRoommatePending: 'Số bài đăng ở ghép chờ xác nhận',
      totalPostRoommateCancel: 'Số bài ở ghép đăng huỷ',
      totalPostRoommateVerified: 'Số bài đăng ở ghép xác thực',
      totalPostRoommateUnverified: 'Số bài đăng ở ghép chưa xác thực',
    }),
  ],
  true,
)

/**
 * Here `units` is given by key, so only the revenue carries a currency and the count of orders
 * stays bare. The ranking below waits for these figures.
 */
export const OrderReportScreen = report(
  'Thống kê đơn hàng',
  [
    figures(
      ReportRepository.getReportOrder,
      { totalOrderCount: 'Tổng số đơn', totalFinal: 'Tổng doanh thu' },
      { units: { totalFinal: ' VNĐ' } },
    ),
    ranking(
      ReportRepository.getServiceSellReport,
      'Lượt xem sản phẩm',
      {
        label: 'Top số lượng bán:',
        // Name and quantity come from different levels of the entry. A service that is gone leaves
        // the name empty but keeps its column.
        places: data =>
          data.topSellingServices?.map(({ serviceSell, totalQuantityServiceSold }) => ({
            name: serviceSell?.name,
            value: totalQuantityServiceSold,
          })),
      },
      {
        label: 'Top doanh thu:',
        // Both rankings share one chart, so the columns change from pieces to money when this tile
        // is tapped.
        places: data =>
          data.topRevenueServices?.map(({ serviceSell, totalMoneyRevenue }) => ({
            name: serviceSell?.name,
            value: totalMoneyRevenue,
          })),
      },
    ),
  ],
  true,
)

/**
 * Without `isInTurn` all four are asked for at once, and a failure in one does not hide the
 * others. The first has no tile, so its total is not shown, only its course over time.
 */
export const OverviewReportScreen = report('Thống kê ', [
  figures(ReportRepository.getReportRenter, { totalRenter: 'Tổng số người thuê' }, { isBare: true }),
  figures(ReportRepository.getReportMotel, {
    totalMotels: 'Tổng số phòng',
    totalQuantityMotelEmpty: 'Tổng số phòng trống',
    totalQuantityMotelHired: 'Tổng số phòng đã cho thuê',
  }),
  figures(ReportRepository.getReportReservationMotel, {
    totalReservationMotel: 'Tổng số giữ phòng',
    totalReservationMotelConsulted: 'Tổng số giữ phòng đã tư vấn',
    totalReservationMotelNotConsult: 'Tổng số giữ phòng chưa tư vấn',
  }),
  figures(ReportRepository.getReportFindFastMotel, {
    totalFindFastMotel: 'Tổng số tìm phòng nhanh',
    totalFindFastMotelConsulted: 'Tổng số tìm phòng nhanh đã tư vấn',
    totalFindFastMotelNotConsult: 'Tổng số tìm phòng nhanh chưa tư vấn',
  }),
])

/**
 * The total is read from its own field and not added up from the three states below it.
 */
export const ReportPotentialScreen = report('Thống kê khách hàng tiềm năng', [
  figures(ReportRepository.getReportStaticPotential, {
    totalPotentials: 'Tổng số khách hàng tiềm năng',
    totalPotentialNotConsultant: 'Chưa tư vấn',
    totalPotentialConsulting: 'Đang tư vấn',
    totalPotentialRejected: 'Đã từ chối',
  }),
])

/**
 * There is a single figure here too, but without `isBare`, so its total still stands on a tile
 * above the chart.
 */
export const ReportPotentialToRenterScreen = report('Thống kê người thuê tiềm năng thành người thuê', [
  figures(ReportRepository.getReportPotentialToRenter, {
    totalPotentialToRenter: 'Tổng số khách tiềm năng thành người thuê',
  }),
])

/**
 * The key follows the field of the reply and the label is what people read; the two need not say
 * the same.
 */
export const ReportRenterHasMotelScreen = report('Thống kê người thuê được gán phòng', [
  figures(ReportRepository.getReportRenterHasMotel, { totalPotentialHasContract: 'Số người thuê được gán phòng' }),
])

/**
 * This title differs from the text of the menu row that leads here.
 */
export const ReportUserDidKycScreen = report('Thống kê người dùng đã KYC', [
  figures(ReportRepository.getReportStaticUsersDidKyc, {
    totalUsersRegistered: 'Tổng số người dùng đăng ký',
    totalUsersDidKyc: 'Đã xác minh danh tính',
    totalUsersDidnotKyc: 'Chưa xác minh danh tính',
  }),
])
