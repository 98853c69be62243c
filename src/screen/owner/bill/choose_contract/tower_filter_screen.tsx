/*
 * Lists the buildings as cards and closes the route with the one that is opened, which is how the
 * screen that pushed this one receives it.
 */
import { MdPlace } from 'react-icons/md'
import { ManageRepository } from '~/data/repository/manage_repository'
import { NetworkImage } from '~/kit/image/network_image'
import { StatusTabList } from '~/kit/list/status_tab_list'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { CardHead, IconLine } from '~/kit/scaffold/card_parts'
import type { Tower } from '~/model/tower'

/** One building, to narrow a list to. */
export default function TowerFilterScreen(_: Gives<Tower>) {
  const route = useRoute()
  return <StatusTabList title="Chọn tòa nhà" load={ManageRepository.getAllTower} card={card} open={tower => route.close(tower)} />
}

/**
 * Stands outside the component, so the list gets the same function on each render. A building
 * without images passes an undefined src, and one without a name gets a fallback title.
 */
const card = ({ images, towerName, addressDetail, wardsName, districtName, provinceName }: Tower) => (
  <CardHead
    icon={<NetworkImage src={images?.[0]} width={100} height={100} radius="var(--radius-small)" reduce />}
    title={towerName ?? 'Chưa có thông tin'}
    subtitle={
      <IconLine icon={<MdPlace />} lines="none">
        {[addressDetail, wardsName, districtName, provinceName].join(' - ')}
      </IconLine>
    }
  />
)
