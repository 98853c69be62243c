/*
 * Maps a category with its products. The products are only read: a reply without them gives an
 * empty list, whereas a newly created record holds null there.
 */
import { bool, int, list, type Of, orEmpty, readOnly, record, text } from './record'
import { ServiceSell } from './service_sell'

export const ListServiceSell = record({
  id: int,
  quantity: int,
  images: list(text),
  serviceSell: ServiceSell,
  nameServiceSell: text,
})
export interface ListServiceSell extends Of<typeof ListServiceSell> {}

export const Category = record({
  id: int,
  name: text,
  image: text,
  isActive: bool,
  listServiceSell: readOnly(orEmpty(list(ListServiceSell))),
})
export interface Category extends Of<typeof Category> {}
