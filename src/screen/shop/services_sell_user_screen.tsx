/*
 * Shows the shop's categories as tiles, each leading to its products. The list is created here,
 * registered for live updates under `shop`, and then handed to the view, so that both work on the
 * same object.
 */
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { NetworkImage } from '~/kit/image/network_image'
import { StatusList } from '~/kit/list/status_list'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { useKeptController } from '~/kit/navigator/navigator_view'
import type { Category } from '~/model/category'
import { ProductUserScreen } from '~/screen/screens'
import { goLive } from '~/session/live'
import styles from './services_sell_user_screen.module.css'
import { ShopButtons } from './shop_buttons'

const request = { load: ServiceSellRepository.getAllCategory }

/** The shop, as a tab of the app: its categories. */
export default function ServicesSellUserScreen() {
  const list = useKeptController(() => {
    const list = new StatusList<Category>(() => request)
    // Registered inside the factory, next to the creation of the list, so that a mere redraw does
    // not register it again.
    goLive('shop', list)
    return list
  })
  // A category with a null id still gets its tile, but pressing it does nothing.
  return (
    <StatusTabList
      {...request}
      list={list}
      title="Dịch vụ bán"
      actions={<ShopButtons />}
      shape="tiles"
      card={({ id, name, image }) => (
        <button type="button" className={styles.tile} onClick={() => id !== null && Navigator.push(ProductUserScreen, { id })}>
          <NetworkImage src={image} width={100} height={100} radius="var(--radius-small)" />
          <b>{name}</b>
        </button>
      )}
    />
  )
}
