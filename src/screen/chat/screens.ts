import { dialog, screen } from '~/kit/navigator/navigator'

export const ChooseRoomChatScreen = screen(() => import('./choose_room/choose_room_chat_screen'))
export const RoomFilterDialog = dialog(() => import('./choose_room/room_filter_dialog'))
