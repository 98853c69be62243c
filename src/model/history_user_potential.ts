/*
 * Maps one history entry between a guest and a host; typeFrom and valueReference are checked only
 * as integers.
 */
import { date, int, type Of, record, text } from './record'

export const HistoryUserPotential = record({
  id: int,
  userGuestId: int,
  userHostId: int,
  title: text,
  typeFrom: int,
  valueReference: int,
  createdAt: date,
  updatedAt: date,
})
export interface HistoryUserPotential extends Of<typeof HistoryUserPotential> {}
