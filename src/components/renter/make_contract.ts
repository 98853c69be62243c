import { Navigator } from '~/kit/navigator/navigator'
import type { Renter } from '~/model/renter'
import { AddContractScreen } from '~/screen/screens'
import { plannedTower } from './planned_tower'

/** Opens a new contract with the renter, for the room that they mean to live in. Says whether it was made. */
export const makeContract = async (renter: Renter) =>
  (await Navigator.push(AddContractScreen, {
    renterInput: renter,
    motelRoomInput: (renter.motelId && renter.motel) || undefined,
    tower: plannedTower(renter),
  })) === 'create_success'
