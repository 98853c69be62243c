/*
 * Lists the ways into an administrator's requests and statistics, with counts of open work beside
 * some of them. The counts come from the badge held by `DataAppController`; this page loads
 * nothing itself. Each entry of `rows` becomes a row that pushes its screen when pressed.
 */
import type { ReactNode } from 'react'
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import { ReportPostViolationScreen, ReportScreenManage, ReservationMotelAdminScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { ReportCommissionScreen } from './reports'
import { ReportScreen } from './screens'

/**
 * Null and 0 both give false, which React leaves out. Without the `!!` a count of 0 would be shown
 * as a bare 0.
 */
const count = (value: number | null, color: string) => !!value && <span style={{ color }}>({value})</span>

/** What waits for an administrator, and the figures of the service. */
export default function ReportTotal() {
  const {
    totalReservationMotelNotConsult,
    totalReservationMotelNotConsultAdmin,
    totalQuantityReportViolationPostProgressingAdmin,
  } = DataAppController.badge
  // The label is also the key of its row, so no two may be alike. Where the third place is left
  // out, the title is the label alone.
  const rows: [label: string, screen: Screen<any>, counts?: ReactNode][] = [
    [
      'Giữ chỗ',
      ReservationMotelAdminScreen,
      <>
        {count(totalReservationMotelNotConsult, 'var(--done)')} {count(totalReservationMotelNotConsultAdmin, 'var(--brand-deep)')}
      </>,
    ],
    ['Báo cáo vi phạm', ReportPostViolationScreen, count(totalQuantityReportViolationPostProgressingAdmin, 'var(--done)')],
    ['Thống kê', ReportScreen],
    ['Thống kê (bản thân)', ReportScreenManage],
    ['Thống kê thu chi hoa hồng', ReportCommissionScreen],
  ]
  return (
    <Scaffold title="Báo cáo thống kê">
      <Section flush>
        {rows.map(([label, screen, counts]) => (
          <Row
            key={label}
            icon={<img src="/assets/icon_host/bao-cao-thong-ke.png" width={40} height={40} alt="" />}
            title={
              <>
                {label} {counts}
              </>
            }
            onPressed={() => Navigator.push(screen)}
          />
        ))}
      </Section>
    </Scaffold>
  )
}
