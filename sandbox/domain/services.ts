/*
 * Supplies the charges that come with a room and keeps each member's own list of services. Prices
 * pass through charges to become full service rows; giveServices stores the usual ones under a
 * user, and the routes then let that user change them.
 */
import { accept, fields, need } from '../engine/fields'
import { main } from '../engine/router'
import { member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'

/** What comes on top of the rent, with the icons that the app offers. */
export const charges = (prices: Values) =>
  (
    [
      ['Điện', 'dien', 'kWh', 0, prices.electric_money],
      ['Nước', 'nuoc', 'm³', 0, prices.water_money],
      ['Internet', 'icon-mang', 'Phòng', 2, prices.wifi_money],
      ['Gửi xe', 'gui-xe', 'Xe', 1, prices.park_money],
      ['Vệ sinh', 've-sinh', 'Người', 1, 30_000],
    ] as const
  ).map(([service_name, icon, service_unit, type_unit, service_charge]) => ({
    service_name,
    service_icon: `assets/icon_images/${icon}.png`,
    service_unit,
    type_unit,
    service_charge,
    images: [],
    old_quantity: 0,
    quantity: 0,
  }))

/**
 * These prices fill four of the five rows; the 30_000 for "Vệ sinh" is fixed in charges.
 */
export const usualCharges = () => charges({ electric_money: 3800, water_money: 28_000, wifi_money: 100_000, park_money: 100_000 })

/** Everybody starts with the usual services, to change as they like. */
export function giveServices(user: Row) {
  // Existing rows are not looked for, so a second call for the same user would add the five
  // services again.
  for (const charge of usualCharges()) store.services.add({ ...charge, user_id: user.id })
}

const serviceFields = fields({
  text: 'service_name service_icon service_unit note',
  int: 'type_unit',
  price: 'service_charge',
  texts: 'images',
})
main.get('user/manage/services', member, ({ user }) => store.services.all(({ user_id }) => user_id === user.id).reverse())
main.post('user/manage/services', member, ({ user, body }) => {
  const values = accept(body, serviceFields)
  need(values, { service_name: 'Chưa nhập tên dịch vụ' })
  // The order of the spreads matters: defaults give way to submitted values, and user_id comes
  // last so that the caller is the owner.
  return store.services.add({ type_unit: 0, service_charge: 0, images: [], ...values, user_id: user.id })
})
main.put('user/manage/services/{id}', member, ({ id, user, body }) =>
  store.services.set(own(store.services, id, user), accept(body, serviceFields)),
)
main.delete('user/manage/services/{id}', member, ({ id, user }) => store.services.remove(own(store.services, id, user)))
