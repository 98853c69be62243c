/*
 * Edits a search for posts in a sheet. Order, room types and amenities go into the record at a
 * tap, while the prices wait in local state until they are applied. Leaving with the cross gives
 * nothing back, yet the ticks already made stay in the caller's record. Clearing swaps in a fresh
 * record, which the caller gets only by applying.
 */
import { Drawer } from '@base-ui/react/drawer'
import { runInAction } from 'mobx'
import { createElement, type ReactNode, useState } from 'react'
import { MdArrowCircleDown, MdArrowCircleUp, MdCheck, MdClose, MdOutlineHome, MdSchedule } from 'react-icons/md'
import { amenitySections } from '~/const/amenities'
import { shownRoomType } from '~/const/room'
import { MotelPostReq } from '~/data/remote/response_request/search'
import { LumoButtonFullParent, TextButton } from '~/kit/button/lumo_button'
import { highestPrice, PriceRange, withinPrices } from '~/kit/form/price_range'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { CheckRow } from '~/kit/scaffold/row'
import { isInOrder, orders, turnOrder } from './orders'
import styles from './post_filter_sheet.module.css'

/**
 * Matched to `orders` by position, so both must change together: index 1 is the highest price
 * first, with the upward arrow.
 */
const orderIcons = [MdSchedule, MdArrowCircleUp, MdArrowCircleDown]

export default function PostFilterSheet({ filter }: { filter: MotelPostReq } & Gives<MotelPostReq>) {
  const route = useRoute()
  // In a holder of its own, whose change redraws: the record may be a plain one.
  const [{ record }, hold] = useState({ record: filter })
  // A missing lower price starts at 0 and a missing upper one at `highestPrice`.
  const [[from, to], setPrices] = useState(() => [filter.moneyFrom ?? 0, filter.moneyTo ?? highestPrice].map(withinPrices))
  const edit = (change: Partial<MotelPostReq>) => {
    // Until the filter is cleared this is the caller's own object, possibly an observable one,
    // hence the action.
    runInAction(() => Object.assign(record, change))
    // The record keeps its identity, so only a new holder makes React see a change.
    hold({ record })
  }
  // Read as empty when absent. A tap builds a new list instead of changing this one: from [3],
  // tapping 3 gives [] and tapping 5 gives [3, 5].
  const types = record.listType ?? []

  return (
    <div className={styles.filter}>
      <header className={styles.head}>
        <button type="button" className={styles.close} aria-label="Đóng" onClick={() => route.close()}>
          <MdClose />
        </button>
        <Drawer.Title className={styles.title}>Lọc kết quả</Drawer.Title>
        <TextButton text="Bỏ lọc" onPressed={() => hold({ record: MotelPostReq({ listType: [] }) })} />
      </header>

      <div className={styles.prices}>
        <PriceRange from={from!} to={to!} onChanged={(from, to) => setPrices([from, to])} />
      </div>

      <Choices title="SẮP XẾP THEO">
        {orders.map((order, at) => (
          <CheckRow
            key={order.label}
            icon={createElement(orderIcons[at]!)}
            title={order.label}
            isOn={isInOrder(record, order)}
            onPressed={() => edit(turnOrder(record, order))}
          />
        ))}
      </Choices>

      <Choices title="LOẠI PHÒNG">
        {shownRoomType.all.map(({ code, label }) => (
          <CheckRow
            key={code}
            icon={<MdOutlineHome />}
            title={label}
            isOn={types.includes(code)}
            onPressed={() => edit({ listType: types.includes(code) ? types.filter(type => type !== code) : [...types, code] })}
          />
        ))}
      </Choices>

      {amenitySections('filter').map(({ title, amenities }) => (
        <Choices key={title} title={title.toUpperCase()}>
          <div className={styles.chips}>
            {amenities.map(({ flag, label }) => (
              <button
                key={flag}
                type="button"
                className={styles.chip}
                aria-pressed={record[flag] === true}
                onClick={() => edit({ [flag]: !record[flag] })}
              >
                {record[flag] && <MdCheck />}
                <span>{label}</span>
              </button>
            ))}
          </div>
        </Choices>
      ))}

      <footer className={styles.foot}>
        <LumoButtonFullParent
          text="Áp dụng"
          onPressed={() => {
            // Has to come before closing. It writes into the same object that is then given back,
            // so there is no need to wait for a redraw.
            edit({ moneyFrom: from, moneyTo: to })
            route.close(record)
          }}
        />
      </footer>
    </div>
  )
}

const Choices = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <h3 className={styles.caption}>{title}</h3>
    <div className={styles.block}>{children}</div>
  </section>
)
