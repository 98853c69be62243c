/*
 * Sums up a contract in lines of label and value: who represents the renters, the money, and the
 * room with its host's number. It returns the bare lines, so the frame around them is up to the
 * caller. Two independent flags adapt it to the reader and to the place where it stands.
 */
import { RoomFacts } from '~/components/room/room'
import { contractStatus } from '~/const/status'
import { LumoDivide } from '~/kit/divide/divide'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { StatusBadge } from '~/kit/scaffold/chip'
import { LabelValue } from '~/kit/scaffold/row'
import type { Contract } from '~/model/contract'
import { representativeOf } from './representative'

interface ContractCardProps {
  contract: Contract
  /** As the renters' own list shows it. */
  isRenter?: boolean
  /** Shows the monthly rent in place of the deposit: where contracts are chosen or looked over. */
  hasRent?: boolean
}

/**
 * `isRenter` changes the badge and hides the representative's number. `hasRent` changes the amount
 * and also the labels of the room and the host's number.
 */
export function ContractCard({ contract, isRenter, hasRent }: ContractCardProps) {
  // The room may be missing: its lines then stay without a value, and the one for the building is
  // left out.
  const { motel, status } = contract
  const representative = representativeOf(contract)
  return (
    <>
      {status === contractStatus.depositPaid && (
        <StatusBadge tone="red">{isRenter ? 'Đã chuyển tiền cọc' : 'Đã đặt coc'}</StatusBadge>
      )}
      <LabelValue label="Đại diện thuê:" value={<b>{representative?.name}</b>} />
      {!isRenter && <LabelValue label="Số điện thoại: " value={representative?.phoneNumber} />}
      <MoneyLine label="Tiền hợp đồng:" money={hasRent ? contract.money : contract.depositMoney} unit=" VNĐ" leads="red" />
      <LumoDivide />
      {motel?.towerId && <LabelValue label="Toà nhà:" value={motel.towerName} />}
      <LabelValue label={hasRent ? 'Số/tên phòng:' : 'Nhà trọ:'} value={motel?.motelName} />
      <LabelValue label={hasRent ? 'Số điện thoại chủ nhà:' : 'Số điện thoại chủ trọ:'} value={motel?.phoneNumber} />
      <RoomFacts room={motel} />
    </>
  )
}
