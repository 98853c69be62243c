/*
 * Keeps the renters of hosts and shows each with room, contract and account. Whether someone rents
 * at present is not read from the renter but worked out from the contracts that list the renter's
 * id, so lists, filters and deletion all follow the contracts. Writes go through renterValues and
 * then hostFor, which checks the chosen room or building and tells whose it is.
 */
import { contractStatus } from '~/const/status'
import { refuse } from '../engine/refusal'
import { type Call, main, page } from '../engine/router'
import { admin, member } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { showBill } from './bills'
import { showContract } from './contracts'
import { askedHosts, inHand, inHandsOf } from './host_lists'
import { between, matcher } from './listing'
import { usableRoom, usableTower } from './managers'
import { person } from './people'
import { showRoom } from './rooms'
import { addRenter, renterValues } from './tenancy'

const ofHost = (id: number, user: Row) => inHand(store.renters, id, user)
const contractsWith = (renter: Row) => store.contracts.all(({ renter_ids }) => renter_ids.includes(renter.id))
const activeOf = (renter: Row) => contractsWith(renter).find(({ status }) => status === contractStatus.inForce)

const show = (renter: Row): Values => {
  const contract = activeOf(renter)
  // The room of the contract in force wins over the one noted on the renter, which serves for
  // somebody who has no such contract yet.
  const room = store.motels.get(contract?.motel_id ?? renter.motel_id)
  // Renter and account are linked only by an equal phone number, so a changed number on either
  // side breaks the link.
  return {
    ...renter,
    has_contract: contract !== undefined,
    motel: room ? showRoom(room, null) : null,
    contract_active: contract ? showContract(contract) : null,
    user: person(store.users.first(({ phone_number }) => phone_number === renter.phone_number)?.id),
  }
}
const showWhole = (renter: Row): Values => {
  const contracts = contractsWith(renter)
  // Bills hang on contracts, not on renters, so they are gathered through the ids of all the
  // renter's contracts, ended ones included.
  const ids = contracts.map(({ id }) => id)
  return {
    ...show(renter),
    contract: contracts.map(showContract),
    bill: store.bills.all(({ contract_id }) => ids.includes(contract_id)).map(showBill),
  }
}

const found = (call: Call, renters: Row[], isRented: boolean | null) => {
  const { search, from_date, to_date } = call.query
  const meets = matcher(search)
  // These two lists ask with days as they are shown: 31-03-2024.
  const turned = (date?: string) => date?.split('-').reverse().join('-')
  // null for isRented lets everyone pass; true and false ask for a contract in force or for none.
  // A renter has to meet all three conditions.
  return renters.filter(
    renter =>
      (isRented === null || (activeOf(renter) !== undefined) === isRented) &&
      between(renter.estimate_rental_date, turned(from_date), turned(to_date)) &&
      meets(renter.name, renter.phone_number),
  )
}

main.get('user/manage/renters', member, call => {
  const { renter_status } = call.query
  const renters = store.renters.all(inHandsOf(call.user, store.renters))
  // "2" asks for those who rent, and another given value for those who do not. Without
  // renter_status both kinds are listed.
  return page(call, found(call, renters, renter_status === undefined ? null : renter_status === '2'), show)
})
main.get('admin/renters', admin(...store.renters.rights, ...store.contracts.rights), call => {
  const { is_rented, user_id } = call.query
  const isAsked = askedHosts(user_id)
  const renters = store.renters.all(({ host_id }) => isAsked(host_id))
  return page(call, found(call, renters, is_rented === undefined ? null : is_rented === 'true'), show)
})
main.get('user/manage/renters/{id}', member, ({ id, user }) => showWhole(ofHost(id, user)))

/** Whose room or building a renter is meant for. */
function hostFor({ motel_id, tower_id }: Values, user: Row): number | undefined {
  // A room decides before a building when both are given. With neither there is no host to tell,
  // and the result is undefined.
  if (motel_id) return usableRoom(motel_id, user, store.renters.rights).user_id
  return tower_id ? usableTower(tower_id, user, store.renters.rights).user_id : undefined
}
main.post('user/manage/renters', member, ({ user, body }) => {
  const values = renterValues(body)
  // A renter added by somebody who manages another's room belongs to the owner of that room;
  // without a room or building, to the one who adds.
  return show(addRenter(values, hostFor(values, user) ?? user.id))
})
main.put('user/manage/renters/{id}', member, ({ id, user, body }) => {
  const renter = ofHost(id, user)
  const values = renterValues(body, renter)
  // Called for its checks on the room or building; the host it returns is not used.
  hostFor(values, user)
  return show(store.renters.set(renter, values))
})
main.delete('user/manage/renters/{id}', member, ({ id, user }) => {
  const renter = ofHost(id, user)
  // A contract that still waits blocks deletion as well as one in force; only ended ones do not.
  if (contractsWith(renter).some(({ status }) => status !== contractStatus.ended))
    refuse('Hãy chấm dứt hợp đồng trước khi xoá người thuê')
  store.renters.remove(renter)
})
