/*
 * Lists the banners with title and picture. Opening a card and adding a banner lead to the same
 * screen, which is told the two cases apart by whether it is given an id.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { NetworkImage } from '~/kit/image/network_image'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { CardHead } from '~/kit/scaffold/card_parts'
import { AddBannerScreen } from '../screens'

/** The pictures at the top of the home page. */
export default function BannerManageScreen() {
  // The id is asserted to be there: a banner from the list is taken to have one.
  return (
    <StatusTabList
      title="Quản lý banner"
      load={AdminManageRepository.getAllBanner}
      card={({ title, imageUrl }) => (
        <>
          <CardHead title={title} />
          <NetworkImage src={imageUrl} ratio={2} radius="var(--radius-small)" />
        </>
      )}
      open={({ id }) => Navigator.push(AddBannerScreen, { id: id! })}
      add={() => Navigator.push(AddBannerScreen)}
    />
  )
}
