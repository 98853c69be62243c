import { MdVisibility, MdVisibilityOff } from 'react-icons/md'
import { done } from '~/data/remote/done'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { IconButton } from '~/kit/button/icon_button'
import { RecordAction } from '~/kit/record_action/record_action'
import type { MotelRoom } from '~/model/motel_room'

/** Renters don't see a hidden room among those of its building. */
const changeHidden = new RecordAction({
  ask: ({ isRoomHidden }) => (isRoomHidden ? 'Bạn chắc chắn muốn hiện lại phòng không?' : 'Bạn chắc chắn muốn ẩn phòng không?'),
  send: ({ id, isRoomHidden }: MotelRoom) =>
    done(AdminManageRepository.updateMotelRoomHiddenStatus({ motelId: id!, isRoomHidden: isRoomHidden ? 0 : 1 })),
  done: 'Thành công',
})

/** Hides a room from renters, or shows it again; then the list loads anew. */
export const HiddenButton = ({ room, list }: { room: MotelRoom; list: { refresh(row: MotelRoom): unknown } }) => (
  <IconButton
    icon={room.isRoomHidden ? <MdVisibilityOff /> : <MdVisibility />}
    label={room.isRoomHidden ? 'Hiện' : 'Ẩn'}
    hasText
    tone="danger"
    onPressed={async () => (await changeHidden.run(room)) && list.refresh(room)}
  />
)
