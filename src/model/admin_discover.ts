/*
 * Maps a province entry that nests its district entries; one malformed district fails the read of
 * the whole province, while a missing list reads as null.
 */
import { any, int, list, type Of, record, text } from './record'

export const ListDiscoverItem = record({
  id: int,
  adminDiscoverId: int,
  content: text,
  image: text,
  district: int,
  districtName: text,
  totalMoPost: int,
})
export interface ListDiscoverItem extends Of<typeof ListDiscoverItem> {}

export const AdminDiscover = record({
  id: int,
  province: int,
  provinceName: text,
  image: text,
  content: any,
  listDiscoverItem: list(ListDiscoverItem),
})
export interface AdminDiscover extends Of<typeof AdminDiscover> {}
