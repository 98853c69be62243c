/*
 * Lists the areas as cards. Opening a card leads to its districts, while the buttons on it edit or
 * delete the area itself. For an edit, the promise of the pushed screen goes to pages.refreshAfter
 * together with the area that was changed.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { NetworkImage } from '~/kit/image/network_image'
import { RowButton } from '~/kit/list/row_button'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { CardActions, CardHead, SmallButton } from '~/kit/scaffold/card_parts'
import { AddDiscoverScreen, DiscoverItemScreen, UpdateAdminDiscoverScreen } from '../screens'
import { deleteDiscover } from './delete_discover'

/** The provinces that the home page offers. */
export default function DiscoverManageScreen() {
  // Opening passes the whole area, because the next screen reads its name, id and province from
  // it. Editing passes only the id, by which the edit screen looks the area up again.
  return (
    <StatusTabList
      title="Quản lý khám phá"
      load={AdminManageRepository.getAllAdminDiscover}
      card={(area, { pages }) => (
        <>
          <CardHead title={area.provinceName} />
          <NetworkImage src={area.image} ratio={2} radius="var(--radius-small)" />
          <CardActions>
            <SmallButton
              text="Cập nhật"
              tone="done"
              onPressed={() => pages.refreshAfter(Navigator.push(UpdateAdminDiscoverScreen, { id: area.id! }), area)}
            />
            <RowButton text="Xoá" tone="danger" action={deleteDiscover} about={area} leaves />
          </CardActions>
        </>
      )}
      open={discover => Navigator.push(DiscoverItemScreen, { discover })}
      add={() => Navigator.push(AddDiscoverScreen)}
    />
  )
}
