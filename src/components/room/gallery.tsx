/*
 * Draws `RoomItem` with three sample rooms, each on a pressable card: a posted one, a hidden one
 * with long names, and one with only an id. The controls at the end of the cards vary with the
 * position in the list.
 */
import { MdVisibility, MdVisibilityOff } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { IconButton } from '~/kit/button/icon_button'
import { StatusBadge } from '~/kit/scaffold/chip'
import { Card } from '~/kit/scaffold/section'
import { MotelRoom } from '~/model/motel_room'
import { RoomItem } from './room'

/**
 * Stands in for real actions: it only shows a message, so pressing the eye hides or shows no room.
 */
const press = () => LumoAlert.showSuccess('Thành công')
/**
 * The first room sets `hasPost`, which its ribbon needs besides `showsPost`. The second sets
 * `isRoomHidden`, which makes it pale and turns its button to "Hiện".
 */
const rooms = [
  MotelRoom({
    id: 1,
    images: ['/sandbox/files/drawn/room/bed/208.jpg'],
    motelName: 'P.301',
    towerName: 'Toà nhà Sao Mai',
    area: 25,
    capacity: 3,
    sex: 0,
    money: 3_500_000,
    adminVerified: true,
    hasPost: true,
    addressDetail: 'Số 12, ngõ 68 Nguyễn Trãi',
    wardsName: 'Phường Thượng Đình',
    districtName: 'Quận Thanh Xuân',
    provinceName: 'Thành phố Hà Nội',
  }),
  MotelRoom({
    id: 2,
    images: ['/sandbox/files/drawn/room/window/341.jpg'],
    motelName: 'Phòng đôi hướng Nam tầng 3, có ban công và gác lửng',
    towerName: 'Chung cư mini Nguyễn Thị Minh Khai, cơ sở 2',
    area: 120,
    capacity: 12,
    sex: 1,
    money: 112_500_000,
    isRoomHidden: true,
    provinceName: 'Thành phố Hồ Chí Minh',
  }),
  MotelRoom({ id: 3 }),
]

/**
 * Positions 0 and 1 get the button and position 2 the draft badge, so reordering `rooms` changes
 * which room gets which.
 */
export default () => (
  <>
    {rooms.map((room, at) => (
      <Card key={room.id} onPressed={press}>
        <RoomItem
          room={room}
          showsPost
          end={
            at < 2 ? (
              <IconButton
                icon={room.isRoomHidden ? <MdVisibilityOff /> : <MdVisibility />}
                label={room.isRoomHidden ? 'Hiện' : 'Ẩn'}
                hasText
                tone="danger"
                onPressed={press}
              />
            ) : (
              <StatusBadge tone="red">Bản nháp</StatusBadge>
            )
          }
        />
      </Card>
    ))}
  </>
)
