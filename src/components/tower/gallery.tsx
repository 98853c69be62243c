/*
 * Shows `TowerSummary` in two pressable cards, one with a filled building and one with an empty
 * one. Each press only shows a success message.
 */
import { MdDelete } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { IconButton } from '~/kit/button/icon_button'
import { LabelValue } from '~/kit/scaffold/row'
import { Card } from '~/kit/scaffold/section'
import { Tower } from '~/model/tower'
import { TowerSummary } from './tower'

const press = () => LumoAlert.showSuccess('Thành công')
const tower = Tower({
  id: 1,
  towerName: 'Chung cư mini Nguyễn Thị Minh Khai, cơ sở 2',
  images: ['/sandbox/files/drawn/room/street/208.jpg'],
  addressDetail: 'Số 12, ngõ 68 Nguyễn Trãi',
  wardsName: 'Phường Thượng Đình',
  districtName: 'Quận Thanh Xuân',
  provinceName: 'Hà Nội',
})

/**
 * The second card leaves out the address and passes a line as children; without a name, the
 * summary falls back to "Chưa có thông tin".
 */
export default () => (
  <>
    <Card onPressed={press}>
      <TowerSummary tower={tower} end={<IconButton icon={<MdDelete />} label="Xoá" onPressed={press} />} />
    </Card>
    <Card onPressed={press}>
      <TowerSummary tower={Tower()} hideAddress>
        <LabelValue label="Tổng số phòng" value={27} />
      </TowerSummary>
    </Card>
  </>
)
