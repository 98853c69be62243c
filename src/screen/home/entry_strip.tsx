/*
 * Renders a strip of buttons from two sources: a fixed table of shortcuts, or the entries a caller
 * passes instead, followed by the service categories in the home data. Both kinds go through the
 * same small button component and differ only in where the picture comes from and what a tap
 * pushes. The strip observes the home controller, so categories that arrive late appear without
 * help from the parent.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { HomeController } from '~/components/home_content/home_controller'
import { NetworkImage } from '~/kit/image/network_image'
import { Navigator } from '~/kit/navigator/navigator'
import { FindLocationScreen, ListFindRoomPostScreen, ListPostRoommateScreen, ProductUserScreen } from '~/screen/screens'
import styles from './entry_strip.module.css'

/**
 * The pushes sit inside functions so that the area is read at the tap and not when the module
 * loads; a province changed in between is the one that gets passed on.
 */
const quickWays = [
  { label: 'Tìm phòng quanh đây', image: 'tim-phong', open: () => Navigator.push(FindLocationScreen) },
  {
    label: 'Tin đăng tìm phòng',
    image: 'tin_tim_phong',
    open: () => Navigator.push(ListFindRoomPostScreen, { province: HomeController.area }),
  },
  {
    label: 'Tìm ở ghép',
    image: 'tim_ban_o_ghep',
    open: () => Navigator.push(ListPostRoommateScreen, { province: HomeController.area, newestFirst: true }),
  },
]

/** The quick ways into the app, then the shop's categories; without `entries`, those alone. */
export const EntryStrip = observer(({ entries = quickWays }: { entries?: typeof quickWays }) => (
  <div className={styles.strip}>
    {entries.map(({ label, image, open }) => (
      <Entry key={label} label={label} image={<img src={`/assets/${image}.png`} alt="" />} onPressed={open} />
    ))}
    {HomeController.homeApp.listCategoryServiceSell?.map(({ id, name, image }) => (
      <Entry
        key={id}
        label={name}
        image={<NetworkImage src={image} width={50} height={50} radius="50%" />}
        onPressed={() => id !== null && Navigator.push(ProductUserScreen, { id })}
      />
    ))}
  </div>
))

const Entry = ({ label, image, onPressed }: { label: string | null; image: ReactNode; onPressed: () => void }) => (
  <button type="button" className={styles.entry} onClick={onPressed}>
    {image}
    {label}
  </button>
)
