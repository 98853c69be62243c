/*
 * Declares the chat room chooser as a screen whose module loads on demand.
 */
import { screen } from '~/kit/navigator/navigator'

export const ChooseRoomChatScreen = screen(() => import('./choose_room/choose_room_chat_screen'))
