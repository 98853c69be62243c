import type { MotelPostReq } from '~/data/remote/response_request/search'

interface Order {
  label: string
  sortBy: string
  descending: boolean
}
type Sorted = Pick<MotelPostReq, 'sortBy' | 'descending'>

/** The ways to sort a search for posts. */
export const orders: Order[] = [
  { label: 'Tin mới', sortBy: 'created_at', descending: true },
  { label: 'Giá cao nhất', sortBy: 'money', descending: true },
  { label: 'Giá thấp nhất', sortBy: 'money', descending: false },
]
export const isInOrder = (filter: Sorted, { sortBy, descending }: Order) =>
  filter.sortBy === sortBy && (sortBy === 'created_at' || filter.descending === descending)
/** What a tap on an order does to the filter: sets it, or lifts it again, which leaves the newest first. */
export const turnOrder = (filter: Sorted, order: Order): Sorted =>
  isInOrder(filter, order) ? { sortBy: '', descending: true } : { sortBy: order.sortBy, descending: order.descending }
