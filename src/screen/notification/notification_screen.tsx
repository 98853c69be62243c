import { MdCheck, MdDoneAll, MdExpandMore, MdNotificationsOff } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { PagedListView } from '~/kit/list/paged_list_view'
import type { Route } from '~/kit/navigator/navigator'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import type { NotificationUser } from '~/model/notification_user'
import { live } from '~/session/live'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { NotificationController } from './notification_controller'
import styles from './notification_screen.module.css'

/** Pushed messages reload the list as long as its route is there, also while something covers it. */
function start(route: Route) {
  const controller = new NotificationController()
  const { notifications } = controller
  notifications.refresh()
  live.notification = notifications
  route.life.onEnd(() => {
    if (live.notification === notifications) live.notification = undefined
  })
  return controller
}

export default function NotificationScreen() {
  const route = useRoute()
  const controller = useController(() => start(route))
  return (
    <Scaffold
      title="Thông báo"
      actions={<AppBarButton label="Đọc tất cả" icon={<MdDoneAll />} onPressed={controller.readAllNotification.run} />}
    >
      <PagedListView
        list={controller.notifications}
        shape="lines"
        row={notification => <Notification notification={notification} onPressed={() => controller.open(notification)} />}
        empty={
          <div className={styles.none}>
            <MdNotificationsOff aria-label="Không có thông báo" />
          </div>
        }
      />
    </Scaffold>
  )
}

function Notification({ notification, onPressed }: { notification: NotificationUser; onPressed: () => void }) {
  const { unread, title, content, createdAt } = notification
  return (
    <button type="button" className={styles.row} data-unread={unread || undefined} onClick={onPressed}>
      {unread ? <i role="img" aria-label="Chưa đọc" /> : <MdCheck className={styles.read} aria-label="Đã đọc" />}
      <span>
        <b>{title}</b>
        <span>{content}</span>
        <time>{LumoDateUtils.getDDMMYY3(createdAt ?? new Date())}</time>
      </span>
      <MdExpandMore className={styles.more} />
    </button>
  )
}
