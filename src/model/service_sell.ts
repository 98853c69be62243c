/*
 * Describes a service on sale as one field table, from which the static type is derived;
 * `viewCount` alone goes by another outside name, `viewer_count`.
 */
import { date, int, list, type Of, real, record, text, writtenAs } from './record'

export const ServiceSell = record({
  id: int,
  name: text,
  nameStrFilter: text,
  images: list(text),
  price: real,
  status: int,
  createdAt: date,
  updatedAt: date,
  serviceSellIcon: text,
  description: text,
  categoryServiceSellId: int,
  sold: int,
  viewCount: writtenAs('viewer_count', int),
})
export interface ServiceSell extends Of<typeof ServiceSell> {}
