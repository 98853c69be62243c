/*
 * Puts a back button, a search box and the filter button into one bar. Typed text goes to the
 * controller, which waits for 300 ms without typing before it asks, whereas closing the box
 * searches for empty text with a pause of 0. The bar itself is no observer, since `start` never
 * changes; FilterButton watches the filter on its own.
 */
import { MdArrowBackIosNew, MdSearch } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { useRoute } from '~/kit/navigator/navigator_view'
import { LumoTextFieldSearch } from '~/kit/text_field/lumo_text_field_search'
import { FilterButton } from './filter_button'
import type { FindRoomController } from './find_room_controller'
import styles from './search_bar.module.css'

/** An app bar whose title is a search box. */
export function SearchBar({ search }: { search: FindRoomController<any> }) {
  const route = useRoute()
  return (
    <header className={styles.bar}>
      <AppBarButton label="Quay lại" icon={<MdArrowBackIosNew />} onPressed={() => route.back()} />
      <div className={styles.field} role="search">
        <LumoTextFieldSearch
          hintText="Tìm theo quận, địa điểm"
          icon={<MdSearch />}
          autoFocus={search.start.isTyping}
          onChanged={text => search.search(text)}
          onClose={() => search.search('', 0)}
        />
      </div>
      <FilterButton search={search} />
    </header>
  )
}
