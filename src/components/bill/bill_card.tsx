import { MdApartment, MdHome, MdPerson } from 'react-icons/md'
import { IconLine, MoneyLine } from '~/kit/scaffold/card_parts'
import type { Bill } from '~/model/bill'

interface BillCardProps {
  bill: Bill
  /** For those who see the bills of several hosts. */
  hasHost?: boolean
  /** For those who have several buildings. */
  hasTower?: boolean
}

/** A bill in a list: the room and the month it is for, and what it comes to. */
export const BillCard = ({ bill, hasHost, hasTower }: BillCardProps) => (
  <>
    {hasHost && <IconLine icon={<MdPerson />}>Chủ nhà: {bill.host?.name}</IconLine>}
    {hasTower && bill.motel?.towerId && <IconLine icon={<MdApartment />}>{bill.motel.towerName}</IconLine>}
    <IconLine icon={<MdHome />} leads end={bill.content && `Tháng ${bill.content}`}>
      {bill.motel?.motelName}
    </IconLine>
    <MoneyLine label="Tiền phòng :" money={bill.totalMoneyMotel} />
    <MoneyLine label="Tiền dịch vụ :" money={bill.totalMoneyService} />
    <MoneyLine label="Tổng thanh toán :" money={bill.totalFinal} total="done" />
  </>
)
