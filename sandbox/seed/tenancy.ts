/*
 * Makes leases with their renters, contracts, deposits and monthly bills, and the problems one
 * renter has reported. seedTenancy lists who lives where, and rent carries out one lease, stopping
 * early if it is unsigned or its deposit is still unconfirmed. Rooms and people have to be stored
 * before. Payments are queued by date and move coins when the past is replayed, so the replay has
 * to come after this. Bills wait in a shared list until all leases are done, because they are
 * stored by date across contracts.
 */
import { chargedBy } from '~/const/service'
import { billStatus, contractStatus, roomStatus } from '~/const/status'
import { drawn } from '../engine/files'
import { type Row, store, type Values } from '../engine/store'
import { payment } from './past'
import { identify } from './people'
import { ago, between, day, monthDay, one, some } from './random'

/**
 * A metered service is charged by the difference of its readings: from 500 to 620 at 3,500 is
 * 420,000. Any other is charged by quantity, so the old reading has no effect on it.
 */
const line = (service: Values, old_quantity: number, quantity: number): Values => ({
  ...service,
  old_quantity,
  quantity,
  total: Math.round((service.type_unit === chargedBy.meter ? quantity - old_quantity : quantity) * service.service_charge),
})

/** Lists show the newest first, which are those added last. */
const bills: Values[] = []

interface Lease {
  host: Row
  room: Row
  /**
   * The first one signs and pays, so the list must not be empty.
   */
  people: Row[]
  /** Since when it runs. */
  months: number
  /** How far it has got. One that is over has run for half a year. */
  status?: number
}
function rent({ host, room, people, months, status = contractStatus.inForce }: Lease) {
  // Runs before the renters are made, because their rows copy the card number, pictures and
  // address that it fills in.
  const payer = identify(people[0]!)
  const renters = people.map(({ name, phone_number, email, avatar_image, cmnd_number, ...identity }) =>
    store.renters.add({
      host_id: host.id,
      user_id: host.id,
      name,
      phone_number,
      email,
      image_url: avatar_image,
      cmnd_number,
      cmnd_front_image_url: identity.cmnd_front_image_url,
      cmnd_back_image_url: identity.cmnd_back_image_url,
      address: identity.permanent_address,
      motel_id: room.id,
      tower_id: room.tower_id,
      motel_name: room.motel_name,
      name_tower_expected: store.towers.get(room.tower_id)?.tower_name,
      price_expected: room.money,
      estimate_rental_period: '12',
      estimate_rental_date: day(-30 * months),
      created_at: ago(30 * months + 5),
    }),
  )
  // Counted in days before today, so a negative number lies ahead. An ended lease of 12 months
  // stopped 180 days ago; a running one of 7 months gives 210 - 365 = -155 and ends in 155 days.
  const end = status === contractStatus.ended ? 30 * (months - 6) : 30 * months - 365
  const contract = store.contracts.add({
    host_id: host.id,
    motel_id: room.id,
    tower_id: room.tower_id,
    status,
    rental_agent: renters[0]!.name,
    represent_id: renters[0]!.id,
    renter_ids: renters.map(({ id }) => id),
    rent_from: day(-30 * months),
    rent_to: day(-end),
    pay_start: day(-30 * months),
    payment_space: 1,
    money: room.money,
    deposit_money: room.deposit,
    mo_services: room.mo_services,
    furniture: [{ name: 'Giường', quantity: 1, images: [] }],
    images: room.images.slice(0, 1),
    images_deposit: status === contractStatus.unsigned ? [] : [drawn('receipt', room.id)],
    note: 'Thanh toán trước ngày 5 hằng tháng',
    cmnd_number: payer.cmnd_number,
    cmnd_front_image_url: payer.cmnd_front_image_url,
    cmnd_back_image_url: payer.cmnd_back_image_url,
    created_at: ago(30 * months + 3),
    ...(status === contractStatus.ended && { updated_at: ago(end) }),
  })
  if (status === contractStatus.unsigned) return
  // Queues the transfer and keeps who paid and how much. Without a confirmed date the money leaves
  // the payer but does not reach the host.
  contract.paid = payment({
    from: payer,
    to: host,
    amount: contract.deposit_money,
    content: `Tiền cọc hợp đồng ${contract.id}`,
    paid: ago(30 * months + 2),
    ...(status !== contractStatus.depositPaid && { confirmed: ago(30 * months + 1) }),
  })
  if (status === contractStatus.depositPaid) return
  // Readings to start from. They live outside the loop so that each bill begins where the last one
  // stopped.
  let [power, water] = [between(100, 900), between(20, 90)]
  // The newest bill has just come and waits to be paid, the one before to be confirmed.
  for (let month = months - 1; month > (status === contractStatus.ended ? months - 7 : 0); month--) {
    const used = [between(60, 180), between(4, 11)] as const
    // Arguments are evaluated from left to right, so line gets the old reading first and then the
    // raised one. Turning them round would bill nothing. Services outside the two meters count
    // once for a room, or else once for each renter.
    const items = room.mo_services.map((service: Values) =>
      service.service_name === 'Điện'
        ? line(service, power, (power += used[0]))
        : service.service_name === 'Nước'
          ? line(service, water, (water += used[1]))
          : line(service, 0, service.type_unit === chargedBy.room ? 1 : renters.length),
    )
    const total_money_service = items.reduce((sum: number, { total }: Values) => sum + total, 0)
    const total_final = room.money + total_money_service
    // A month is billed at the start of the next one: issued on the 1st, paid on the 3rd and
    // confirmed on the 4th.
    const [paid, confirmed] = [monthDay(month - 1, 3), monthDay(month - 1, 4)]
    // The month counts back from now. A running lease of 7 months has bills for 6 down to 1: four
    // paid, one unconfirmed and one unpaid. An ended lease has six, all paid.
    const state =
      status === contractStatus.ended || month > 2 ? billStatus.paid : month === 2 ? billStatus.unconfirmed : billStatus.unpaid
    // Turns the year and month at the front of the date into month-year and drops the rest.
    const content = monthDay(month, 1).replace(/^(\d+)-(\d+).*/, '$2-$1')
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
      created_at: state === 0 ? ago(between(0, 20) / 10) : monthDay(month - 1, 1),
    }
    // Held back, as storing it here would put the bills in order of lease instead of date.
    bills.push(bill)
    // An unpaid bill gets no payment, so no coins are queued for it.
    if (state === 0) continue
    const bank = { from: payer, to: host, amount: total_final, content: `Hoá đơn tháng ${content}` }
    // Passing the confirmed date for state 2 alone leaves the money of an unconfirmed bill on its
    // way.
    bill.paid = payment({ ...bank, paid, ...(state === 2 && { confirmed }) })
  }
}

const troubles = [
  ['Vòi nước bị rỉ', 'Vòi nước trong nhà tắm rỉ liên tục từ hôm qua.'],
  ['Điều hoà không mát', 'Điều hoà chạy nhưng chỉ ra gió, em đã thử vệ sinh lưới lọc.'],
  ['Bóng đèn hành lang hỏng', 'Đèn tầng 3 không sáng, buổi tối đi lại rất tối.'],
] as const

export function seedTenancy(renter: Row, host: Row, other: Row, guests: Row[]) {
  // Asks for ready rooms, which leaves out drafts, and splits them by whether they belong to a
  // tower.
  const roomsOf = ({ id }: Row, isInTower: boolean) =>
    store.motels
      .all(room => room.user_id === id && room.status === roomStatus.ready && (room.tower_id !== null) === isInTower)
      .reverse()
  // The leases below need ten tower rooms and one single room of the host, and five tower rooms of
  // the other host.
  const [rooms, [single], others] = [roomsOf(host, true), roomsOf(host, false), roomsOf(other, true)]
  const strangers = some(guests, 18)
  // Kept apart from the strangers, who sign leases of their own, so that nobody from the guests is
  // placed in two rooms. Each slice below takes one flatmate or none, at a different index every
  // time.
  const flatmates = guests.filter(guest => !strangers.includes(guest))
  const leases: Lease[] = [
    { host, room: rooms[0]!, people: [renter, strangers[0]!], months: 7 },
    ...[13, 9, 8, 5, 4, 2].map((months, at) => ({
      host,
      room: rooms[at + 1]!,
      people: [strangers[at + 1]!, ...flatmates.slice(at, at + between(0, 1))],
      months,
    })),
    { host, room: single!, people: [strangers[8]!], months: 6 },
    { host, room: rooms[7]!, people: [strangers[9]!], months: 0, status: contractStatus.unsigned },
    { host, room: rooms[8]!, people: [strangers[10]!], months: 12, status: contractStatus.ended },
    { host, room: rooms[9]!, people: [strangers[11]!], months: 0, status: contractStatus.depositPaid },
    // The renter has moved here from another host, who would have him back.
    { host: other, room: others[0]!, people: [renter], months: 14, status: contractStatus.ended },
    { host: other, room: others[1]!, people: [renter], months: 0, status: contractStatus.unsigned },
    ...[11, 6, 3].map((months, at) => ({ host: other, room: others[at + 2]!, people: [strangers[at + 12]!], months })),
  ]
  // The longest-running go first, so contracts are stored from the oldest to the newest.
  for (const lease of leases.sort((one, next) => next.months - one.months)) rent(lease)
  for (const bill of bills.sort((one, other) => one.created_at.localeCompare(other.created_at))) store.bills.add(bill)

  for (const [at, [reason, describe_problem]] of troubles.entries()) {
    // The first problem stays open. The others were reported 9.1 and 8.2 days ago and solved 8 and
    // 7 days ago, so each solution follows its report.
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
