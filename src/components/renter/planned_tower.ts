import type { Renter } from '~/model/renter'
import { Tower } from '~/model/tower'

/** The building that someone means to live in. */
export const plannedTower = ({ towerId, nameTowerExpected }: Renter) =>
  towerId ? Tower({ id: towerId, towerName: nameTowerExpected }) : undefined
