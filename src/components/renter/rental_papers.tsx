/*
 * Lists bills and contracts in two sections of the same build, with a count in each heading and a
 * row for each paper. Pressing a row pushes the page of that paper and hands the promise of that
 * push to `follow`, through which a caller can react once the page is left. Without `follow` the
 * promise is simply passed back.
 */
import type { ReactNode } from 'react'
import { Navigator } from '~/kit/navigator/navigator'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import type { Bill } from '~/model/bill'
import type { Contract } from '~/model/contract'
import { AddContractScreen, BillDetails } from '~/screen/screens'
import type { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './renter.module.css'

/**
 * A null date is shown as today's.
 */
const day = (date: DateTime | null) => <time>{LumoDateUtils.getDDMMYY(date ?? new Date())}</time>

interface RentalPapersProps {
  /**
   * Null looks the same as an empty list: the count falls back to 0.
   */
  bills: Bill[] | null
  contracts: Contract[] | null
  /** Takes what ends when the opened page is left: the paper may have changed there. */
  follow?: (left: Promise<unknown>) => unknown
}

/** What someone has paid and signed so far; each leads to its own page. */
export const RentalPapers = ({ bills, contracts, follow = left => left }: RentalPapersProps) => (
  <>
    <Papers title="Hoá đơn" count={bills?.length}>
      {bills?.map(({ id, content, totalFinal }) => (
        <Row
          key={id}
          title={`Tháng ${content ?? ''}: ${LumoStringUtils.convertToUnit(totalFinal ?? 0)}đ`}
          onPressed={() => follow(Navigator.push(BillDetails, { id: id! }))}
        />
      ))}
    </Papers>
    <Papers title="Hợp đồng" count={contracts?.length}>
      {contracts?.map(({ id, motel, rentFrom, rentTo }) => (
        <Row
          key={id}
          title={
            <>
              Hợp đồng thuê phòng {motel?.motelName ?? 'Chưa có thông tin'} từ {day(rentFrom)} đến {day(rentTo)}
            </>
          }
          onPressed={() => follow(Navigator.push(AddContractScreen, { contractId: id! }))}
        />
      ))}
    </Papers>
  </>
)

/**
 * An undefined `count` becomes 0, and at 0 only the heading is drawn, without an empty box below
 * it. Being a `const` declared below its user is fine, as `RentalPapers` reads it only when it
 * renders, after the module has run.
 */
const Papers = ({ title, count = 0, children }: { title: string; count?: number; children: ReactNode }) => (
  <Section
    flush
    title={
      <>
        {title} : <span className={styles.count}>{count}</span>
      </>
    }
  >
    {count > 0 && <div className={styles.papers}>{children}</div>}
  </Section>
)
