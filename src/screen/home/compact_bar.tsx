import { observer } from 'mobx-react-lite'
import { HomeController } from '~/components/home_content/home_controller'
import styles from './compact_bar.module.css'
import { Bell, SearchRow } from './search_row'

/** Keeps the search at hand once the header is scrolled away. */
export const CompactBar = observer(() => (
  <div className={styles.bar} inert={!HomeController.showCompactBar}>
    <SearchRow />
    <Bell />
  </div>
))
