import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { MdClose, MdExpandMore, MdPlace } from 'react-icons/md'
import { isInOrder, orders, turnOrder } from '~/components/filter/orders'
import { Chip } from '~/kit/scaffold/chip'
import styles from './area_and_filters.module.css'
import { chosenFilters } from './chosen_filters'
import { FilterButton } from './filter_button'
import type { FindRoomController } from './find_room_controller'

interface AreaAndFiltersProps {
  search: FindRoomController<any>
  /** Where no bar above offers the filters. */
  hasFilterButton?: boolean
}

/** Where and what is searched for, each a tap away from being changed: the area, the chosen filters, the orders. */
export const AreaAndFilters = observer(({ search, hasFilterButton }: AreaAndFiltersProps) => {
  const { asked } = search
  const chosen = chosenFilters(asked)
  const chips = useRef<HTMLDivElement>(null)
  const labels = String(chosen.map(({ label }) => label))
  // A filter that is new stands at the beginning, which may have been pushed out of sight.
  useEffect(() => {
    chips.current!.scrollLeft = 0
  }, [labels])
  return (
    <>
      <div className={styles.top}>
        <button type="button" className={styles.area} onClick={() => search.chooseArea()}>
          <MdPlace />
          <span>{search.area.label}</span>
          <MdExpandMore />
        </button>
        {hasFilterButton && <FilterButton search={search} />}
      </div>
      <div ref={chips} className={styles.chips}>
        {chosen.map(({ label, lift }) => (
          <Chip key={label} selected onPressed={() => search.narrow(lift)}>
            <span className={styles.chosen}>
              {label} <MdClose role="img" aria-label="Bỏ lọc" />
            </span>
          </Chip>
        ))}
        {orders.map(order => (
          <Chip key={order.label} selected={isInOrder(asked, order)} onPressed={() => search.narrow(turnOrder(asked, order))}>
            {order.label}
          </Chip>
        ))}
      </div>
    </>
  )
})
