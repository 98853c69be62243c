/*
 * Describes a person who looks after towers for a host, with counts and the towers themselves.
 * Tower and User are used while this module loads, so both must be set up first.
 */
import { date, full, int, list, type Of, readOnly, record, text } from './record'
import { Tower } from './tower'
import { User } from './user'

export const SupportManageTower = record({
  id: int,
  hostId: int,
  supporterId: int,
  name: text,
  phoneNumber: text,
  email: text,
  createdAt: date,
  updatedAt: date,
  totalTowerManage: int,
  totalMotelManage: int,
  totalEmptyMotel: int,
  totalContract: int,
  towers: full(list(Tower)),
  user: readOnly(User),
})
export interface SupportManageTower extends Of<typeof SupportManageTower> {}
