/*
 * Shows the notifications of its controller as a paged list of buttons. Pressing a row hands that
 * notification to the controller, which opens it and marks it read, and the app bar button reads
 * all of them. The row takes its look from the unread flag alone, so it changes once the
 * controller replaces it.
 */
import { MdCheck, MdDoneAll, MdExpandMore, MdNotificationsOff } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { PagedListView } from '~/kit/list/paged_list_view'
import { useController } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import type { NotificationUser } from '~/model/notification_user'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { NotificationController } from './notification_controller'
import styles from './notification_screen.module.css'

export default function NotificationScreen() {
  const controller = useController(() => new NotificationController())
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
  // React would write false out as data-unread="false", which a plain [data-unread] selector still
  // matches. Undefined leaves the attribute out. A notification without createdAt shows today's
  // date.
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
