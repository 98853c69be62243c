import { BoxChat } from '~/model/box_chat'
import { Mess } from '~/model/mess'
import { list, type Of, orEmpty, record, required } from '~/model/record'
import { User } from '~/model/user'
import { dataOf, envelope, page } from '../reply'

/** The conversations that stand above all others. */
export const ChatAdminHelper = record({ adminHelper: orEmpty(list(BoxChat)), myHost: orEmpty(list(BoxChat)) })
export interface ChatAdminHelper extends Of<typeof ChatAdminHelper> {}

/** Live events carry this page without an envelope. */
export const ChatPersonData = page(required(list(BoxChat)))

export const AllBoxChatRes = dataOf(required(ChatPersonData))
export const AllMessRes = record({ ...envelope, data: required(page(required(list(Mess)))), toUser: User })
export const MessRes = dataOf(required(Mess))
