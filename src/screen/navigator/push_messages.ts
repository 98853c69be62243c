/*
 * Ties push messages to the parts of the app that show them. One that is received updates the
 * counters, raises an alert and, a little later, refreshes the lists that are there; one that is
 * opened goes to the navigator. Both handlers are registered before `handleFirebaseMess` is
 * called.
 */
import { LumoNotificationAlert } from '~/components/alert/lumo_notification_alert'
import { NotificationNavigator } from '~/components/navigator/notification_navigator'
import { FCMMess } from '~/data/firebase/fcm_mess'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'
import { live } from '~/screen/live'

/** What a pushed message sets off while the app runs. */
export function followPushMessages() {
  FCMMess.onReceived(message => {
    if (DataAppController.isLogin) DataAppController.getBadge()
    if (message.data.type === 'NEW_MESSAGE') live.chatList?.getChatAdminHelper()
    LumoNotificationAlert.alertNotification(message)
    setTimeout(() => {
      // Looked up when the timer fires, so a list gone by then is skipped.
      live.notification?.refresh()
      live.chatList?.refresh()
    }, 100)
  })
  FCMMess.onOpened(notification => NotificationNavigator.navigator(notification))
  return FCMMess.handleFirebaseMess()
}
