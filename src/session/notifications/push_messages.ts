import { FCMMess } from '~/data/firebase/fcm_mess'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { live } from '~/session/live'
import { LumoNotificationAlert } from './lumo_notification_alert'
import { NotificationNavigator } from './notification_navigator'

/** What a pushed message sets off while the app runs. */
export function followPushMessages() {
  FCMMess.onReceived(message => {
    if (DataAppController.isLogin) DataAppController.getBadge()
    const { type, references_value: sender } = message.data
    if (type === 'NEW_MESSAGE') live.chatList?.getChatAdminHelper()
    const isRead = type === 'NEW_MESSAGE' && Number(sender) === live.chat?.userId
    if (!isRead) LumoNotificationAlert.alertNotification(message)
    setTimeout(() => {
      live.notification?.refresh()
      live.chatList?.refresh()
      live.wallet?.refresh()
    }, 100)
  })
  FCMMess.onOpened(notification => NotificationNavigator.navigator(notification))
  return FCMMess.handleFirebaseMess()
}
