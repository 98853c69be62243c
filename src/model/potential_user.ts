/*
 * Maps the link between a guest and a host, with its history, favourite posts, bills and
 * contracts. All four lists read as empty when missing, but they differ on a save: history and
 * favourites are written, bills and contracts are left out.
 */
import { Bill } from './bill'
import { Contract } from './contract'
import { HistoryUserPotential } from './history_user_potential'
import { MotelPost } from './motel_post'
import { date, full, int, list, type Of, orEmpty, readOnly, record, text } from './record'
import { User } from './user'

export const ListPostFavorite = record({
  id: int,
  userId: int,
  moPostId: int,
  createdAt: date,
  updatedAt: date,
  moPost: MotelPost,
})
export interface ListPostFavorite extends Of<typeof ListPostFavorite> {}

/**
 * A new record holds null in the four lists; writing it still sends [] for historyUserPotential
 * and listPostFavorite, because full sets blank.
 */
export const PotentialUser = record({
  id: int,
  userGuestId: int,
  userHostId: int,
  title: text,
  typeFrom: int,
  status: int,
  valueReference: int,
  timeInteract: date,
  createdAt: date,
  updatedAt: date,
  historyUserPotential: full(list(HistoryUserPotential)),
  listPostFavorite: full(list(ListPostFavorite)),
  userGuest: User,
  nameMotel: readOnly(text),
  nameTower: readOnly(text),
  bill: readOnly(orEmpty(list(Bill))),
  contract: readOnly(orEmpty(list(Contract))),
})
export interface PotentialUser extends Of<typeof PotentialUser> {}
