import { NotificationUser } from '~/model/notification_user'
import { int, list, type Of, orEmpty, record } from '~/model/record'
import { dataOf, listOf, page } from '../reply'

/** How much is unread in one of the accounts that this phone remembers. */
export const NotiUser = record({ userId: int, notiUnread: int })
export interface NotiUser extends Of<typeof NotiUser> {}

export const AllNotiUserRes = listOf(NotiUser, orEmpty)
export const AllNotificationResponse = dataOf(record({ totalUnread: int, listNotification: page(list(NotificationUser)) }))
