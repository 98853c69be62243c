/*
 * Offers the ways out of the header: the first button opens the choice of the area, the second
 * pushes the room search with that area and typing switched on, and the bell leads to the
 * notifications. Row and bell are separate exports, so a page can place them apart. Both read
 * their stores while rendering, so a new area or unread count shows by itself.
 */
import { observer } from 'mobx-react-lite'
import { MdExpandMore, MdPlace, MdSearch } from 'react-icons/md'
import { HomeController } from '~/components/home_content/home_controller'
import { Navigator } from '~/kit/navigator/navigator'
import { CountBadge } from '~/kit/scaffold/chip'
import { FindRoomScreen, NotificationLockScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './search_row.module.css'

/** The chosen province, and the way to the search in it. */
export const SearchRow = observer(() => (
  <div className={styles.row}>
    <button
      type="button"
      className={styles.area}
      aria-label={`Khu vực: ${HomeController.area.name}`}
      onClick={() => HomeController.chooseDiscover()}
    >
      <MdPlace />
      <span>{LumoStringUtils.convertAddress(HomeController.area.name!)}</span>
      <MdExpandMore />
    </button>
    <button
      type="button"
      className={styles.search}
      onClick={() => Navigator.push(FindRoomScreen, { province: HomeController.area, isTyping: true })}
    >
      <MdSearch />
      <span>Tìm theo quận, địa điểm</span>
    </button>
  </div>
))

/** In the colour of its place. */
export const Bell = observer(() => {
  // The count is part of the label because `aria-label` replaces the button's content for screen
  // readers, badge included: 3 reads 'Thông báo: 3 chưa đọc', while 0 leaves just 'Thông báo'.
  const { notificationUnread } = DataAppController.badge
  return (
    <button
      type="button"
      className={styles.bell}
      aria-label={`Thông báo${notificationUnread ? `: ${notificationUnread} chưa đọc` : ''}`}
      onClick={() => Navigator.push(NotificationLockScreen)}
    >
      <i />
      <span className={styles.badge}>
        <CountBadge count={notificationUnread} />
      </span>
    </button>
  )
})
