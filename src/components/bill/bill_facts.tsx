/*
 * Draws the head of a page about one bill: its title with the month beside it, then lines for the
 * payment date, the building, the room and a note, and below them whatever amounts the page passes
 * as children. The date and the building are left out when the bill lacks them, while the room and
 * the note have their lines regardless.
 */
import type { ReactNode } from 'react'
import { MdApartment, MdCalendarMonth, MdHome, MdNotes } from 'react-icons/md'
import { CardHead, IconLine } from '~/kit/scaffold/card_parts'
import { Section } from '~/kit/scaffold/section'
import type { Bill } from '~/model/bill'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

interface BillFactsProps {
  bill: Bill
  /** What bears the bill's number. */
  title: ReactNode
  /** Between the number and the amounts. */
  note: string
  /**
   * The month is the bill's `content`, printed as it stands.
   */
  hasMonth?: boolean
  /**
   * Not enough by itself: the room must have a `towerId` too.
   */
  hasTower?: boolean
  /** Its amounts. */
  children: ReactNode
}

/** The first part of every page about one bill. */
export const BillFacts = ({ bill, title, note, hasMonth, hasTower, children }: BillFactsProps) => (
  <Section>
    <CardHead title={title} end={hasMonth && <span>Hóa đơn tháng : {bill.content}</span>} />
    {bill.datePayment && (
      <IconLine icon={<MdCalendarMonth />}>{LumoDateUtils.getDDMMYY(bill.datePayment, 'as received')}</IconLine>
    )}
    {hasTower && bill.motel?.towerId && <IconLine icon={<MdApartment />}>{bill.motel.towerName}</IconLine>}
    <IconLine icon={<MdHome />}>{bill.motel?.motelName}</IconLine>
    <IconLine icon={<MdNotes />} lines="none">
      {note}
    </IconLine>
    {children}
  </Section>
)
