/*
 * Opens the screen for a shared link: the kind picks it from a table, the id goes along as a
 * number, and forgetAddress runs when that page ends, or at once where the id is refused.
 */
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { forgetAddress } from '~/kit/navigator/history'
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import type { SharedLink } from '~/platform/links'
import { PostFindRoomScreen, PostRoommateScreen, RoomInformationScreen } from '~/screen/screens'

const posts: Record<SharedLink['kind'], Screen<any>> = {
  post: RoomInformationScreen,
  findroom: PostFindRoomScreen,
  roommate: PostRoommateScreen,
}

/** Opens a shared post on top of everything. */
export function openLink({ kind, id }: SharedLink) {
  // Only digits pass: "42" becomes 42, while "42a" or an empty id ends in the error.
  if (!/^\d+$/.test(id)) {
    forgetAddress()
    return LumoAlert.showError('Bài đăng không tồn tại hoặc đã bị xoá')
  }
  Navigator.push(posts[kind], { id: Number(id) })
  Navigator.top!.life.onEnd(forgetAddress)
}
