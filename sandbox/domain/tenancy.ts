/*
 * Answers who rents which room by following links: a contract lists renter ids, a renter carries a
 * phone number, and that number leads to an account. The lookups run both ways, from a contract to
 * its accounts and from a user to their contracts. Renter forms are checked by renterValues before
 * a record is stored.
 */
import { contractStatus } from '~/const/status'
import { accept, fields, need, phoneOf } from '../engine/fields'
import { type Row, store, type Values } from '../engine/store'

/** Who rents what. */

export const contractOf = (motelId: number) =>
  store.contracts.first(({ motel_id, status }) => motel_id === motelId && status === contractStatus.inForce)

export const rentersOf = (contract: Row): Values[] =>
  contract.renter_ids.flatMap((id: number) => {
    // Renters that cannot be found are left out. is_represent belongs to the contract, so one
    // person may represent one contract and not another.
    const renter = store.renters.recall(id)
    return renter
      ? { ...renter, is_represent: id === contract.represent_id, has_contract: contract.status === contractStatus.inForce }
      : []
  })

/** Renters are written down by the host; the phone number tells whose account that is. */
export const hasRenter = (contract: Row, { phone_number }: Row) =>
  rentersOf(contract).some(renter => renter.phone_number === phone_number)
/**
 * Contracts of any status are returned; callers such as rents pick out those in force.
 */
export const contractsOf = (user: Row) => store.contracts.all(contract => hasRenter(contract, user))
export const accountsOf = (contract: Row) => {
  const phones = rentersOf(contract).map(({ phone_number }) => phone_number)
  return store.users.all(({ phone_number }) => phones.includes(phone_number))
}
export const rents = (guest: Row, host: Row) =>
  contractsOf(guest).some(({ host_id, status }) => host_id === host.id && status === contractStatus.inForce)

const renterFields = fields({
  text: 'name phone_number email cmnd_number cmnd_front_image_url cmnd_back_image_url address image_url name_tower_expected name_motel_expected estimate_rental_period motel_name',
  money: 'price_expected deposit_expected',
  date: 'estimate_rental_date',
  int: 'tower_id motel_id',
})
/** What a form says about a renter. It is the whole record: a room or building that is missing there was taken away. */
export function renterValues(body: Values, known?: Row) {
  const values = accept(body, renterFields, ['tower_id', 'name_tower_expected', 'motel_id', 'motel_name'])
  // The check includes known, so an edit may omit the name, but just the submitted values are
  // returned.
  need({ ...known, ...values }, { name: 'Chưa nhập tên người thuê', phone_number: 'Chưa nhập số điện thoại' })
  // Without a submitted number the key stays absent, so saving does not overwrite the stored one
  // with undefined.
  return values.phone_number === undefined ? values : { ...values, phone_number: phoneOf(values.phone_number) }
}
/**
 * The host is written last, as both host_id and user_id, and overrides either in values.
 */
export const addRenter = (values: Values, host_id: number) => store.renters.add({ ...values, host_id, user_id: host_id })
