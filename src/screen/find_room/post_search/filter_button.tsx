/*
 * A button that opens the filter sheet and wears the number of chosen filters.
 */
import { observer } from 'mobx-react-lite'
import { MdFilterAlt } from 'react-icons/md'
import { CountBadge } from '~/kit/scaffold/chip'
import { chosenFilters } from './chosen_filters'
import styles from './filter_button.module.css'
import type { FindRoomController } from './find_room_controller'

/**
 * Counts `asked`, not the ticks in the sheet, so the badge changes only once a page 1 is asked
 * for.
 */
export const FilterButton = observer(({ search }: { search: FindRoomController<any> }) => (
  <button type="button" className={styles.button} onClick={() => search.chooseFilter()}>
    <MdFilterAlt />
    Bộ lọc
    <span className={styles.count}>
      <CountBadge count={chosenFilters(search.asked).length} />
    </span>
  </button>
))
