import { TabPages } from '~/kit/list/tab_pages'
import { useController } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Counters } from './counters'
import { ReportController } from './report_controller'
import { Turnover } from './turnover'

/** How a host's rooms do: their income by months, and how many are let. */
export default function ReportScreenManage() {
  const controller = useController(() => new ReportController())
  return (
    <Scaffold title="Báo cáo">
      <TabPages
        tabs={[
          { label: 'Doanh thu', view: <Turnover controller={controller} /> },
          { label: 'Chỉ số', view: <Counters controller={controller} /> },
        ]}
      />
    </Scaffold>
  )
}
