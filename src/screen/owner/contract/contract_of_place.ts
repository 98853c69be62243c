import { toJS } from 'mobx'
import { merge } from '~/kit/record_page/merge'
import { Contract } from '~/model/contract'
import type { MotelRoom } from '~/model/motel_room'
import type { Renter } from '~/model/renter'
import type { Service } from '~/model/service'
import type { Tower } from '~/model/tower'

/** What a new contract is about, as far as it is known. */
export interface ContractStart {
  motelRoomInput?: MotelRoom
  renterInput?: Renter
  tower?: Tower
}

export const contractFor = ({ motelRoomInput, renterInput, tower }: ContractStart) =>
  Contract({
    images: [],
    moServices: [],
    furniture: [],
    listRenter: renterInput ? [{ ...renterInput, isRepresent: true }] : [],
    tower,
    towerId: tower?.id,
    ...(motelRoomInput && termsOf(motelRoomInput)),
  })

/** A room that was never billed tells 0: its meters are to be read first. */
const toRead = (service: Service): Service => ({ ...service, oldQuantity: service.oldQuantity || null })

/** A room brings its rent, deposit, services and furniture. The contract gets copies: what is typed there changes no room. */
export const termsOf = (room: MotelRoom): Partial<Contract> => ({
  motel: room,
  motelId: room.id,
  money: room.money,
  depositMoney: room.deposit,
  moServices: toJS(room.moServices)?.map(toRead) ?? [],
  furniture: toJS(room.furniture) ?? [],
})

/** The terms of the room as it stands today, where nothing else was agreed here. */
export function termsToday(contract: Contract, room: MotelRoom) {
  const then = termsOf(contract.motel!)
  const here = Object.fromEntries(Object.keys(then).map(name => [name, contract[name as keyof Contract]]))
  return merge(then, here, termsOf(room))
}

export const towerOf = (tower: Tower): Partial<Contract> => ({ tower: tower.id ? tower : null, towerId: tower.id })
