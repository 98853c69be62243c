import { MdVisibility, MdVisibilityOff } from 'react-icons/md'
import { done } from '~/data/remote/done'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RowIcon } from '~/kit/list/row_button'
import { RecordAction } from '~/kit/record_action/record_action'
import type { MotelRoom } from '~/model/motel_room'

/** Renters don't see a hidden room among those of its building. */
const changeHidden = new RecordAction({
  ask: ({ isRoomHidden }) => (isRoomHidden ? 'Bạn chắc chắn muốn hiện lại phòng không?' : 'Bạn chắc chắn muốn ẩn phòng không?'),
  send: ({ id, isRoomHidden }: MotelRoom) =>
    done(AdminManageRepository.updateMotelRoomHiddenStatus({ motelId: id!, isRoomHidden: isRoomHidden ? 0 : 1 })),
  done: 'Thành công',
})

/** On the card of a room: hides it from renters, or shows it again. */
export const HiddenButton = ({ room }: { room: MotelRoom }) => (
  <RowIcon
    icon={room.isRoomHidden ? <MdVisibilityOff /> : <MdVisibility />}
    label={room.isRoomHidden ? 'Hiện' : 'Ẩn'}
    hasText
    tone="red"
    action={changeHidden}
    about={room}
  />
)
