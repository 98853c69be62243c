import { moment, type Row, store, type Values } from '../engine/store'
import { payment } from './past'
import { ago, between, day, one, some } from './random'

const line = (service: Values, old_quantity: number, quantity: number): Values => ({
  ...service,
  old_quantity,
  quantity,
  total: Math.round((service.type_unit === 0 ? quantity - old_quantity : quantity) * service.service_charge),
})

/** The days of a month, so many months ago. */
const dayOf = (monthsAgo: number, date: number) => {
  const now = new Date()
  return moment(new Date(now.getFullYear(), now.getMonth() - monthsAgo, date).getTime())
}

/** Lists show the newest first, which are those added last. */
const bills: Values[] = []

/** A contract that has got so far; see the states in `domain/tenancy`. */
function rent(host: Row, room: Row, people: Row[], months: number, status = 2) {
  const [payer] = people as [Row]
  Object.assign(payer, { kyc_status: 3, user_name: payer.name, cmnd_number: payer.cmnd_number ?? `0010990${10_000 + payer.id}` })
  const renters = people.map(({ name, phone_number, cmnd_number }) =>
    store.renters.add({
      host_id: host.id,
      user_id: host.id,
      name,
      phone_number,
      cmnd_number,
      motel_id: room.id,
      tower_id: room.tower_id,
      motel_name: room.motel_name,
      name_tower_expected: store.towers.get(room.tower_id)?.tower_name,
      price_expected: room.money,
      estimate_rental_period: '12',
      estimate_rental_date: day(-30 * months),
      created_at: ago(30 * months + 8),
    }),
  )
  const contract = store.contracts.add({
    host_id: host.id,
    motel_id: room.id,
    tower_id: room.tower_id,
    status,
    rental_agent: renters[0]!.name,
    represent_id: renters[0]!.id,
    renter_ids: renters.map(({ id }) => id),
    rent_from: day(-30 * months),
    rent_to: day(365 - 30 * months),
    pay_start: day(-30 * months),
    payment_space: 1,
    money: room.money,
    deposit_money: room.deposit,
    mo_services: room.mo_services,
    furniture: [{ name: 'Giường', quantity: 1, images: [] }],
    images: room.images.slice(0, 1),
    images_deposit: [],
    note: 'Thanh toán trước ngày 5 hằng tháng',
    cmnd_number: payer.cmnd_number,
    created_at: ago(30 * months + 3),
  })
  if (status === 0) return contract
  contract.paid = payment({
    from: payer,
    to: host,
    amount: contract.deposit_money,
    content: `Tiền cọc hợp đồng ${contract.id}`,
    paid: ago(30 * months + 2),
    ...(status !== 3 && { confirmed: ago(30 * months + 1) }),
  })
  if (status === 3) return contract
  let [power, water] = [between(100, 900), between(20, 90)]
  // The newest bill waits to be paid, the one before to be confirmed.
  for (let month = Math.min(months - 1, 6); month > (status === 1 ? 1 : 0); month--) {
    const used = [between(60, 180), between(4, 11)] as const
    const items = room.mo_services.map((service: Values) =>
      service.service_name === 'Điện'
        ? line(service, power, (power += used[0]))
        : service.service_name === 'Nước'
          ? line(service, water, (water += used[1]))
          : line(service, 0, service.type_unit === 2 ? 1 : renters.length),
    )
    const total_money_service = items.reduce((sum: number, { total }: Values) => sum + total, 0)
    const total_final = room.money + total_money_service
    const [written, paid, confirmed] = [dayOf(month - 1, 1), dayOf(month - 1, 3), dayOf(month - 1, 4)]
    const state = status === 1 || month > 2 ? 2 : month === 2 ? 1 : 0
    const content = dayOf(month, 1).replace(/^(\d+)-(\d+).*/, '$2-$1')
    const bill: Values = {
      host_id: host.id,
      contract_id: contract.id,
      motel_id: room.id,
      content,
      status: state,
      date_payment: state === 0 ? null : paid,
      items,
      images: [],
      discount: 0,
      total_money_motel: room.money,
      total_money_service,
      total_money_before_paid_by_deposit: total_final,
      total_money_has_paid_by_deposit: 0,
      total_final,
      created_at: written,
    }
    bills.push(bill)
    if (state === 0) continue
    const bank = { from: payer, to: host, amount: total_final, content: `Hoá đơn tháng ${content}` }
    bill.paid = payment({ ...bank, paid, ...(state === 2 && { confirmed }) })
  }
  return contract
}

const troubles = [
  ['Vòi nước bị rỉ', 'Vòi nước trong nhà tắm rỉ liên tục từ hôm qua.'],
  ['Điều hoà không mát', 'Điều hoà chạy nhưng chỉ ra gió, em đã thử vệ sinh lưới lọc.'],
  ['Bóng đèn hành lang hỏng', 'Đèn tầng 3 không sáng, buổi tối đi lại rất tối.'],
] as const

export function seedTenancy(renter: Row, host: Row, guests: Row[]) {
  const rooms = store.motels.all(({ user_id, tower_id }) => user_id === host.id && tower_id !== null).reverse()
  const strangers = some(guests, 12)
  rent(host, rooms[0]!, [renter, strangers[0]!], 7)
  for (let at = 1; at < 7; at++) rent(host, rooms[at]!, strangers.slice(at, at + between(1, 2)), between(2, 9))
  rent(host, rooms[7]!, [strangers[9]!], 0, 0)
  rent(host, rooms[8]!, [strangers[10]!], 12, 1)
  rent(host, rooms[9]!, [strangers[11]!], 0, 3)

  for (const bill of bills.sort((one, other) => one.created_at.localeCompare(other.created_at))) store.bills.add(bill)

  for (const [at, [reason, describe_problem]] of troubles.entries()) {
    const solved_at = at === 0 ? null : ago(9 - at)
    store.problems.add({
      user_id: renter.id,
      host_id: host.id,
      motel_id: rooms[0]!.id,
      reason,
      describe_problem,
      severity: one([0, 1, 2]),
      images: rooms[0]!.images.slice(-1),
      link_video: null,
      status: solved_at ? 2 : 0,
      solved_at,
      created_at: ago(10 - at * 0.9),
    })
  }
}
