import { FCMMess } from '~/data/firebase/fcm_mess'
import { Navigator } from '~/kit/navigator/navigator'
import type { NotificationUser } from '~/model/notification_user'
import type { PushMessage } from '~/platform/push_messages'
import { LoginScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { live } from '~/session/live'
import { UserInfo } from '~/utils/user_info'
import { LumoNotificationAlert } from './lumo_notification_alert'
import { NotificationNavigator } from './notification_navigator'

function receive(message: PushMessage) {
  if (UserInfo.token === null) return // meant for someone who has left
  DataAppController.getBadge()
  const { type, references_value: sender } = message.data
  if (type === 'NEW_MESSAGE') live.chatList?.getChatAdminHelper()
  const isRead = type === 'NEW_MESSAGE' && Number(sender) === live.chat?.userId
  if (isRead)
    live.chat?.refresh() // the socket may be dead without knowing it yet
  else LumoNotificationAlert.alertNotification(message)
  setTimeout(() => {
    live.notification?.refresh()
    live.chatList?.refresh()
    live.wallet?.refresh()
  }, 100)
}

/** A tap that comes after the logout leads to the way in. */
function open(notification: NotificationUser) {
  if (UserInfo.token !== null) NotificationNavigator.navigator(notification)
  else if (!DataAppController.isLogin) Navigator.push(LoginScreen, { isShowBack: true })
}

/** What a pushed message sets off while the app runs. */
export function followPushMessages() {
  FCMMess.onReceived(receive)
  FCMMess.onOpened(open)
  return FCMMess.handleFirebaseMess()
}
