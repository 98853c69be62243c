/*
 * Builds the two next-step buttons of a ready room, one for a post and one for a contract, from
 * the room, the form and the user's rights. A button that does not apply leaves false in its
 * place, so the list keeps two entries. A missing right turns a button grey but leaves its press,
 * which then tells the reason.
 */
import { roomStatus } from '~/const/status'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import type { ActionButton } from '~/kit/record_action/action_buttons'
import type { MotelRoom } from '~/model/motel_room'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import type { AddMotelRoomController } from './add_motel_room_controller'

const grey = 'var(--past)'

/** What a host does next with a room that is ready. Whoever only works for him needs the right to it. */
export function usesOf(room: MotelRoom, form: AddMotelRoomController): (ActionButton | false)[] {
  const { id, systemPermission: rights } = DataAppController.user
  const isReady = room.status !== roomStatus.draft
  // Without systemPermission there is no limit; with one, the flag must be exactly true, so null
  // refuses.
  const mayPost = !rights || rights.manageMoPost === true
  const mayContract = !rights || rights.manageContract === true
  return [
    isReady &&
      !form.room.hasPost &&
      room.towerId === null && {
        text: 'Đăng tin',
        isFree: true,
        color: mayPost ? undefined : grey,
        // Posting needs the right and a room whose userId is the user's own; a contract needs the
        // right alone.
        press: () => (mayPost && room.userId === id ? form.addPost() : LumoAlert.showError('Bạn không có quyền đăng bài')),
      },
    isReady &&
      !form.room.hasContract && {
        text: 'Tạo hợp đồng',
        isFree: true,
        color: mayContract ? undefined : grey,
        press: () => (mayContract ? form.addContract() : LumoAlert.showError('Bạn không có quyền tạo hợp đồng')),
      },
  ]
}
