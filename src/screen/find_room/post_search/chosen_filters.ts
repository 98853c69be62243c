/*
 * Turns a search filter into labels for what is narrowed, each paired with the partial filter that
 * undoes just that part. Callers merge a `lift` into the filter through FindRoomController.narrow,
 * or only count the entries.
 */
import { amenitySections } from '~/const/amenities'
import { shownRoomType } from '~/const/room'
import type { MotelPostReq } from '~/data/remote/response_request/search'
import { highestPrice } from '~/kit/form/price_range'

const amenities = amenitySections('filter').flatMap(section => section.amenities)
/**
 * 1_500_000 becomes "1,5", with the Vietnamese decimal comma.
 */
const millions = (money: number) => (money / 1_000_000).toLocaleString('vi')

/** What a filter leaves out, each with the change that lets it in again. */
export function chosenFilters(filter: MotelPostReq): { label: string; lift: Partial<MotelPostReq> }[] {
  const { moneyFrom, moneyTo, listType } = filter
  // An absent end counts as 0 or highestPrice, so the full range gives no label. From 2_000_000
  // with no upper end is priced, and lifting it clears both ends.
  const isPriced = (moneyFrom ?? 0) > 0 || (moneyTo ?? highestPrice) < highestPrice
  return [
    ...(isPriced
      ? [
          {
            label: `${millions(moneyFrom ?? 0)} - ${millions(moneyTo ?? highestPrice)} triệu`,
            lift: { moneyFrom: null, moneyTo: null },
          },
        ]
      : []),
    ...(listType ?? []).map(type => ({
      label: shownRoomType.label(type),
      lift: { listType: listType!.filter(other => other !== type) },
    })),
    ...amenities.filter(({ flag }) => filter[flag]).map(({ flag, label }) => ({ label, lift: { [flag]: null } })),
  ]
}
