import { PersonSummary } from '~/components/person/person'
import { LabelValue } from '~/kit/scaffold/row'
import type { Renter } from '~/model/renter'
import { LumoDateUtils } from '~/utils/lumo_date_utils'

interface RenterFactsProps {
  renter: Renter
  /** To be chosen: shows where the renter means to live, and no ways to reach them. */
  isChoice?: boolean
  /** Names the building also where none is known. */
  hasTower?: boolean
}

/** Someone who rents, or is about to. */
export function RenterFacts({ renter, isChoice, hasTower }: RenterFactsProps) {
  const { hasContract, contractActive, nameTowerExpected } = renter
  const isRented = hasContract && !isChoice
  return (
    <>
      <PersonSummary person={renter} contact={isChoice ? undefined : renter.user} />
      <LabelValue label="Só/tên phòng: " value={isRented ? contractActive?.motel?.motelName : renter.motelName} />
      {(hasTower || nameTowerExpected) && (
        <LabelValue label="Tên toà nhà: " value={isRented ? contractActive?.tower?.towerName : nameTowerExpected} />
      )}
      {hasContract === false && (
        <>
          <LabelValue label="Ngày thuê dự kiến: " value={LumoDateUtils.getDDMMYY(renter.estimateRentalDate ?? new Date())} />
          <LabelValue
            label="Thời hạn thuê dự kiến: "
            value={renter.estimateRentalPeriod && `${renter.estimateRentalPeriod} tháng`}
          />
        </>
      )}
    </>
  )
}
