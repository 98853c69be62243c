/*
 * Maps a single district entry, whose districtName is read from replies but left out of what is
 * written.
 */
import { date, int, type Of, readOnly, record, text } from './record'

export const AdminDiscoverItem = record({
  id: int,
  adminDiscoverId: int,
  content: text,
  image: text,
  createdAt: date,
  updatedAt: date,
  district: int,
  districtName: readOnly(text),
})
export interface AdminDiscoverItem extends Of<typeof AdminDiscoverItem> {}
