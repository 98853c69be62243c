/*
 * Keeps the notification list and two ways of marking it read: one notification at a time, or all
 * at once. Reading all loads the list afresh, while reading one swaps only the matching row in
 * memory. Both then ask for the badge again. Construction starts the first load and gives goLive
 * the list's renewal.
 */
import { runInAction } from 'mobx'
import { NotificationRepository } from '~/data/repository/notification_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { PagedList } from '~/kit/list/paged_list'
import { RecordAction } from '~/kit/record_action/record_action'
import type { NotificationUser } from '~/model/notification_user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { goLive } from '~/session/live'
import { NotificationNavigator } from '~/session/notifications/notification_navigator'

/** What the back-end has told this account, and what of it was read. */
export class NotificationController {
  readonly notifications = new PagedList<NotificationUser>(async page => {
    const { data } = await NotificationRepository.historyNotification({ page })
    return { data: data && (data.listNotification ?? { items: [] }) }
  })
  readonly readAllNotification = new RecordAction({
    send: () => NotificationRepository.readAllNotification(),
    after: () => this.countAnew(),
    // A failure ends like a success, so the rows and the badge come from the back-end again either
    // way.
    failed: () => this.countAnew(),
  })

  constructor() {
    this.notifications.refresh()
    goLive('notification', { refresh: () => this.notifications.renew() })
  }

  private countAnew() {
    this.notifications.refresh()
    DataAppController.getBadge()
  }

  /** Opens what it is about; it counts as read from then on, whatever the back-end answers. */
  open(notification: NotificationUser) {
    NotificationNavigator.navigator(notification)
    return this.readNotification(notification.id!)
  }
  private async readNotification(id: number) {
    await NotificationRepository.readNotification({ id }).catch((error: Error) => LumoAlert.showError(error.message))
    // Code after an await runs outside the action that began it, hence the wrapper. The row is
    // replaced by a copy, and rows with another id stay the same objects.
    runInAction(() => {
      this.notifications.rows = this.notifications.rows.map(row => (row.id === id ? { ...row, unread: false } : row))
    })
    DataAppController.getBadge()
  }
}
