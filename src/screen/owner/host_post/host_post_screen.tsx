/*
 * Draws a page with a single row that opens the management of posts; it loads nothing and keeps no
 * state. The picture has an empty alt because the title beside it already says where the row
 * leads.
 */
import { Navigator } from '~/kit/navigator/navigator'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'
import { ListPostManagementScreen } from '~/screen/screens'

/** The hosts' own page in the bottom bar. */
export default function HostPostScreen() {
  return (
    <Scaffold title="Quản lý bài đăng">
      <Card flush>
        <Row
          icon={<img src="/assets/icon_host/giu-cho.png" width={40} height={40} alt="" />}
          title={<b style={{ color: 'var(--brand-deep)', fontWeight: 600 }}>Cho thuê phòng</b>}
          onPressed={() => Navigator.push(ListPostManagementScreen)}
        />
      </Card>
    </Scaffold>
  )
}
