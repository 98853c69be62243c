/*
 * Declares the calls for conversations and their messages, for a user's own account and for an
 * administrator looking at someone else's. A conversation list comes first; the userId of the
 * other person then leads to the messages, and sending goes to the same path that getAllMess
 * reads.
 */
import { LumoService } from '~/data/remote/clients'
import { dataOf, SuccessResponse } from '~/data/remote/reply'
import { AllBoxChatRes, AllMessRes, ChatAdminHelper, MessRes } from '~/data/remote/response_request/chat'
import { keys } from '~/data/remote/rest_client'
import { BoxChat } from '~/model/box_chat'

/**
 * Reads go through user/community/person_chat, but both deletes leave out community, so the prefix
 * can't be shared. deleteBoxOf fills two places: with userId 7 and ownerId 3 the path becomes
 * user/person_chat/7?user_id=3. In the admin paths {userId} follows person_chat directly, also for
 * the list of conversations, which the user's own list needs no id for.
 */
export const ChatRepository = {
  getAllBoxChat: LumoService.get('user/community/person_chat', AllBoxChatRes, 'page search'),
  getBoxChat: LumoService.get('user/community/person_chat/{id}', dataOf(BoxChat)),
  deleteBoxUSer: LumoService.delete('user/person_chat/{userId}', SuccessResponse),
  /** The same for the account that an administrator watches. */
  deleteBoxOf: LumoService.delete('user/person_chat/{userId}?user_id={ownerId}', SuccessResponse),
  getAllMess: LumoService.get('user/community/person_chat/{userId}/messages', AllMessRes, 'page'),
  chatPerson: LumoService.repeatable(
    'user/community/person_chat/{userId}/messages',
    MessRes,
    keys('content id listMoPostId? images?'),
  ),
  getChatAdminHelper: LumoService.get('user/community/person_chat/admin_my_host', dataOf(ChatAdminHelper), 'search'),
  getAllBoxChatAdmin: LumoService.get('admin/person_chat/{userId}', AllBoxChatRes, 'page search'),
  getAllMessAdmin: LumoService.get('admin/person_chat/{userId}/messages', AllMessRes, 'page'),
}
