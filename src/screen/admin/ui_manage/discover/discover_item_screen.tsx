/*
 * Lists the districts of one area and can delete that area. The area comes in as an object and is
 * not fetched here: its id narrows the list and its name is the title. It is passed on whole when
 * a district is added, since that form reads its province too.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { NetworkImage } from '~/kit/image/network_image'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { CardHead } from '~/kit/scaffold/card_parts'
import type { AdminDiscover } from '~/model/admin_discover'
import { AddDiscoverItemScreen, UpdateDiscoverItemScreen } from '../screens'
import { deleteDiscover } from './delete_discover'

/** The districts of an area. */
export default function DiscoverItemScreen({ discover }: { discover: AdminDiscover }) {
  // A hook has to be called while rendering, so the route is taken here and used later by the
  // handler.
  const route = useRoute()
  const deleteArea = async () => {
    // The page closes only if the deletion gives a truthy result; otherwise it stays on the area.
    if (await deleteDiscover.run(discover)) route.close()
  }
  return (
    <StatusTabList
      title={discover.provinceName}
      actions={<DeleteButton onPressed={deleteArea} />}
      load={AdminManageRepository.getAllAdminDiscoverItem}
      query={{ adminDiscoverId: discover.id }}
      empty="Chưa có quận/huyện nào"
      card={({ districtName, image }) => (
        <>
          <CardHead title={districtName} />
          <NetworkImage src={image} ratio={2} radius="var(--radius-small)" />
        </>
      )}
      open={({ id }) => Navigator.push(UpdateDiscoverItemScreen, { id: id! })}
      add={() => Navigator.push(AddDiscoverItemScreen, { discover })}
    />
  )
}
