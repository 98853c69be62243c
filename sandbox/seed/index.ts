/*
 * Fills the store once, however often it is called; people come first because later steps look
 * them up.
 */
import { seedCommunity } from './community'
import { seedContent } from './content'
import { seedLife } from './life'
import { seedPeople } from './people'
import { seedRooms } from './rooms'
import { seedShop } from './shop'

let isSeeded = false
export function seed() {
  if (isSeeded) return
  // Set before the work starts, so a call made while seeding is under way returns at once.
  isSeeded = true
  seedPeople()
  seedRooms()
  seedCommunity()
  seedContent()
  seedShop()
  seedLife()
}
