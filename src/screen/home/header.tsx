/*
 * Stacks the top of the home page: a stage with the banners or the logo, the bell, and a card with
 * the search row above the entry strip. Of the home data only the banner list is read here; the
 * parts inside read what they need themselves.
 */
import { observer } from 'mobx-react-lite'
import { HomeController } from '~/components/home_content/home_controller'
import { Banners } from './banners'
import { EntryStrip } from './entry_strip'
import styles from './header.module.css'
import { Bell, SearchRow } from './search_row'

/** The banners, and on their lower edge the card with the search and the entries. */
export const Header = observer(() => {
  // A missing list and an empty one both end in the logo.
  const banners = HomeController.homeApp.banners ?? []
  return (
    <header className={styles.header}>
      <div className={styles.stage}>
        {banners.length ? <Banners banners={banners} /> : <img src="/assets/logo_tran.png" alt="Stavira" />}
      </div>
      <div className={styles.bell}>
        <Bell />
      </div>
      <div className={styles.card}>
        <div className={styles.search}>
          <SearchRow />
        </div>
        <EntryStrip />
      </div>
    </header>
  )
})
