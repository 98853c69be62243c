/*
 * Registers and removes the device token for push messages, and reads the notification history and
 * marks it as read, one entry by its id or the whole of it.
 */
import { LumoService, LumoServiceForAll } from '~/data/remote/clients'
import { SuccessResponse } from '~/data/remote/reply'
import { AllNotificationResponse } from '~/data/remote/response_request/notification'
import { keys } from '~/data/remote/rest_client'

/**
 * readAllNotification has the path of readNotification without the id, so an id that gets lost
 * there would mean the whole history. deleteToken names the userId besides the token, which
 * sendDeviceToken doesn't, and uses a client of its own; AdminManageRepository hands out the same
 * function.
 */
export const NotificationRepository = {
  sendDeviceToken: LumoService.repeatable('device_token_user', SuccessResponse, keys('deviceToken')),
  historyNotification: LumoService.get('user/notifications_history', AllNotificationResponse, 'page'),
  readNotification: LumoService.repeatable('user/notifications_history/{id}', SuccessResponse),
  readAllNotification: LumoService.repeatable('user/notifications_history', SuccessResponse),
  deleteToken: LumoServiceForAll.delete('device_token_user', SuccessResponse, keys('userId deviceToken')),
}
