/*
 * Maps the content of the home screen in a single read, so one malformed post, banner or category
 * fails it all. The two lists of renters' posts read as empty when missing; the other fields read
 * as null.
 */
import { AdminContact } from './admin_contact'
import { AdminDiscover } from './admin_discover'
import { Banners } from './banners'
import { Category } from './category'
import { MotelPost } from './motel_post'
import { PostFindRoom } from './post_find_room'
import { PostRoommate } from './post_roommate'
import { list, type Of, orEmpty, record, required, text } from './record'

/**
 * A section without its list is refused with "list: missing" instead of reading as null; required
 * is checked on reading, not on writing.
 */
export const Layout = record({ title: text, type: text, list: required(list(MotelPost)) })
export interface Layout extends Of<typeof Layout> {}

export const HomeApp = record({
  layouts: list(Layout),
  banners: list(Banners),
  adminContacts: AdminContact,
  adminDiscovers: list(AdminDiscover),
  listCategoryServiceSell: list(Category),
  moPostFindMotels: orEmpty(list(PostFindRoom)),
  moPostFindRoommates: orEmpty(list(PostRoommate)),
})
export interface HomeApp extends Of<typeof HomeApp> {}
