/*
 * Draws a district as a picture card with a short name, and opens the room search narrowed to that
 * district when tapped.
 */
import { observer } from 'mobx-react-lite'
import { HomeController } from '~/components/home_content/home_controller'
import { NetworkImage } from '~/kit/image/network_image'
import { Navigator } from '~/kit/navigator/navigator'
import type { ListDiscoverItem } from '~/model/admin_discover'
import { LocationAddress } from '~/model/location_address'
import { FindRoomScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './discover.module.css'

/** "Quận Ba Đình" is known as "Ba Đình", but "Quận 1" is no "1". */
function shortName(district: string) {
  const short = LumoStringUtils.convertAddress(district)
  // Digits alone, with or without spaces around them, bring back the full name; anything else
  // stays short.
  return /^\s*\d+\s*$/.test(short) ? district : short
}

/** A district of the chosen province, and the way to its rooms. */
export const Discover = observer(({ item }: { item: ListDiscoverItem }) => {
  const { image, district, districtName, totalMoPost } = item
  // The province is read on the tap, so it is the one chosen at that moment. The district is
  // rebuilt from the item's id and name, which FindRoomScreen takes as a LocationAddress.
  const open = () =>
    Navigator.push(FindRoomScreen, {
      province: HomeController.area,
      district: LocationAddress({ id: district, name: districtName }),
    })
  // Only admins see the number of posts. Null hides it, but 0 is shown as "(0 tin đăng)".
  return (
    <button type="button" className={styles.card} onClick={open}>
      <NetworkImage src={image} reduce />
      <span className={styles.label}>
        {shortName(districtName ?? '')}
        {DataAppController.user.isAdmin && totalMoPost !== null && <span>({totalMoPost} tin đăng)</span>}
      </span>
    </button>
  )
})
