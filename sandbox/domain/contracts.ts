/*
 * Carries a rental contract from unsigned through deposit paid and in force to ended. Hosts create
 * and change contracts through one function that checks the terms, the room and the renters before
 * anything is stored. The representative signs by paying the deposit, which is noted in the
 * contract's paid field; the host's confirmation then pays out that amount, and deleting the
 * contract before confirmation returns it. The guards on status give these steps their order, and
 * the people concerned are notified along the way.
 */
import { billStatus, contractStatus, leadStatus } from '~/const/status'
import { accept, fields, need } from '../engine/fields'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Call, main, page, second } from '../engine/router'
import { hasRight, member } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { oweCommission } from './commissions'
import { everybodysList, inHand, ownList } from './host_lists'
import { pay, receive } from './ledger'
import { acceptParts, between, matcher } from './listing'
import { usableRoom } from './managers'
import { person } from './people'
import { showRoom } from './rooms'
import { accountsOf, addRenter, contractsOf, hasRenter, rentersOf, renterValues } from './tenancy'

/**
 * Drops renter_ids, represent_id and paid from the reply and puts the renters' records in instead,
 * so the payment stays internal.
 */
export function showContract(contract: Row): Values {
  const { renter_ids, represent_id, paid, ...shown } = contract
  const room = store.motels.recall(contract.motel_id)
  return {
    ...shown,
    list_renter: rentersOf(contract),
    motel: room ? showRoom(room, null) : null,
    tower: store.towers.recall(contract.tower_id) ?? null,
    host: person(contract.host_id),
  }
}

/** Those that are paid for, but not yet confirmed, still wait. */
const meetsStatus = (asked: string | undefined, status: number) =>
  asked === undefined || status === Number(asked) || (asked === '0' && status === contractStatus.depositPaid)
/**
 * The conditions add up, and status or tower is ignored when not asked for. The search covers the
 * room's name and the name and phone number of each renter.
 */
function found({ query }: Pick<Call, 'query'>, contracts: Row[]) {
  const meets = matcher(query.search)
  return contracts.filter(
    contract =>
      meetsStatus(query.contract_status, contract.status) &&
      between(contract.created_at, query.date_from, query.date_to) &&
      (query.tower_id === undefined || contract.tower_id === Number(query.tower_id)) &&
      meets(
        store.motels.recall(contract.motel_id)?.motel_name,
        ...rentersOf(contract).flatMap(({ name, phone_number }) => [name, phone_number]),
      ),
  )
}
const ofHost = (id: number, user: Row) => inHand(store.contracts, id, user)

// Passing the bills table lets an administrator who handles bills, and is no host, list
// everybody's contracts as well.
ownList('user/manage/contracts', store.contracts, found, showContract, second, store.bills)
main.get('user/manage/contracts/{id}', member, ({ id, user }) => showContract(ofHost(id, user)))
everybodysList('admin/contracts', store.contracts, found, showContract)

const contractFields = fields({
  text: 'rental_agent note cmnd_number cmnd_front_image_url cmnd_back_image_url',
  int: 'motel_id payment_space',
  money: 'money deposit_money',
  date: 'rent_from rent_to pay_start',
  texts: 'images',
  records: 'list_renter',
})
/**
 * Returns just what is to be written, not the merged record. The renters are dealt with last
 * because that step writes to the store; a refusal in the checks before it leaves nothing behind.
 */
function contractValues(body: Values, user: Row, known?: Row): Values {
  const { list_renter, ...values } = { ...accept(body, contractFields), ...acceptParts(body) }
  // The checks read the stored terms with the sent ones on top, so a change may send a few fields
  // and still be judged as a whole contract.
  const terms: Values = { ...known, ...values }
  if (!hasRight(user, ...store.contracts.rights)) refuse('Bạn không có quyền tạo hợp đồng')
  need(terms, {
    motel_id: 'Chưa chọn phòng',
    payment_space: 'Chưa chọn kỳ hạn thanh toán',
    rent_from: 'Chưa nhập thời hạn',
    rent_to: 'Chưa nhập thời hạn',
    pay_start: 'Chưa nhập ngày bắt đầu tính tiền',
    money: 'Chưa nhập tiền phòng',
    deposit_money: 'Chưa nhập tiền cọc',
  })
  if (!terms.images?.length) refuse('Chưa chọn ảnh')
  // A contract that ends exactly when it starts is refused too.
  if (terms.rent_to <= terms.rent_from) refuse('Ngày kết thúc phải sau ngày bắt đầu')
  // Refund and payout use the amount noted when the deposit was paid, so the agreed deposit must
  // not drift away from it. Sending the same figure again is fine: with 3000000 paid, 3000000
  // passes and 2000000 is refused.
  if (known?.paid && values.deposit_money !== undefined && values.deposit_money !== known.deposit_money)
    refuse('Tiền cọc đã được thanh toán, không thể thay đổi')
  const room = usableRoom(terms.motel_id, user, store.contracts.rights)
  // A room has at most one contract that has not ended. The contract being changed is left out, or
  // it would block itself. Renewing an ended contract is refused here if the room has been let
  // again.
  const open = store.contracts.first(
    other => other !== known && other.motel_id === room.id && other.status !== contractStatus.ended,
  )
  if (open) refuse('Phòng này đã có hợp đồng')
  const { tower_id, user_id: host_id } = room
  // Tower and host are taken from the room, not from the request. If no list_renter was sent, the
  // last spread adds nothing and the renters stay as they are.
  return { ...values, tower_id, host_id, ...(list_renter && renters(list_renter, host_id, user, known)) }
}
/** Writes down the renters of a contract; those who are known are corrected. */
function renters(list: Values[], hostId: number, user: Row, contract?: Row) {
  // If several renters are marked, the first one becomes the representative.
  const represent = list.findIndex(({ is_represent }) => is_represent)
  if (represent < 0) refuse('Chưa chọn người đại diện')
  // This pass looks up and checks each renter without writing; the writing follows in a second
  // pass. A refusal for the third renter therefore does not leave the first two already changed.
  const people = list.map(renter => {
    const known = renter.id == null ? undefined : store.renters.find(renter.id)
    // A manager finds the people of his rooms, not all whom their host has written down.
    const isAtHand = known?.host_id === hostId && (user.is_admin || contract?.renter_ids.includes(known.id))
    // A known renter who is not at hand by the rule above must pass the general check, which
    // decides whether this user may touch the record.
    if (known && !isAtHand) inHand(store.renters, known.id, user)
    const values = renterValues(renter, known)
    // Whom an administrator has written down for a host belongs to that host from now on.
    return { known, values: user.is_admin ? { ...values, host_id: hostId, user_id: hostId } : values }
  })
  // The rows keep the order of the list, so the index found above still fits: if the second of
  // three is marked, represent is 1 and rows[1] is that person.
  const rows = people.map(({ known, values }) => (known ? store.renters.set(known, values) : addRenter(values, hostId)))
  // These values are spread after the request's own, so the representative's name replaces any
  // rental_agent that was sent.
  return { rental_agent: rows[represent]!.name, represent_id: rows[represent]!.id, renter_ids: rows.map(({ id }) => id) }
}
function tell(people: number | Row[], contract: Row, type: string, title: string) {
  const content = `Phòng ${store.motels.recall(contract.motel_id)?.motel_name ?? ''}`
  notify(people, { type, title, content, value: contract.id })
}

main.post('user/manage/contracts', member, ({ user, body }) => {
  // contractValues treats the renters as optional, which suits a change; a new contract has to
  // name them, so that is demanded here.
  need(body, { list_renter: 'Chưa chọn người đại diện' })
  const empty = { mo_services: [], furniture: [], images_deposit: [] }
  // The empty lists give way to what was sent, while the status comes last, so a new contract
  // starts unsigned whatever the request holds.
  const contract = store.contracts.add({ ...empty, ...contractValues(body, user), status: contractStatus.unsigned })
  tell(accountsOf(contract), contract, 'NEW_CONTRACT', 'Bạn có hợp đồng mới')
  return showContract(contract)
})
main.put('user/manage/contracts/{id}', member, ({ id, user, body }) => {
  const contract = ofHost(id, user)
  const values = contractValues(body, user, contract)
  // One that has ended is renewed by a later end.
  const [end, before] = [values.rent_to ?? contract.rent_to, contract.rent_to].map(date => date.slice(0, 10))
  // Both ends are cut to their first ten characters, so a later hour on the same day renews
  // nothing. A contract in another state keeps its status when its end moves.
  const isRenewed = contract.status === contractStatus.ended && end > before
  store.contracts.set(contract, { ...values, ...(isRenewed && { status: contractStatus.inForce }) })
  tell(accountsOf(contract), contract, 'CONTRACT_HAS_CHANGED', 'Hợp đồng đã thay đổi')
  return showContract(contract)
})
main.delete('user/manage/contracts/{id}', member, ({ id, user }) => {
  const contract = ofHost(id, user)
  if (store.bills.first(bill => bill.contract_id === id && bill.status !== billStatus.paid))
    refuse('Hợp đồng còn hoá đơn chưa thanh toán xong')
  // At this stage the renter has paid but the host has not yet received anything, so the noted
  // amount goes back to the account that paid. Once the contract is in force the host has the
  // money, and deleting returns nothing.
  if (contract.status === contractStatus.depositPaid)
    receive(store.users.find(contract.paid.user_id), contract.paid.amount, `Hoàn tiền cọc hợp đồng ${id}`)
  store.contracts.remove(contract)
})

main.get('user/community/contracts', member, call => page(call, found(call, contractsOf(call.user)), showContract))
main.get('user/community/contracts/{id}', member, ({ id, user }) => {
  const contract = store.contracts.find(id)
  // A renter of the contract may read it; anyone else must have it in hand as a host or manager,
  // or be an administrator for it.
  return hasRenter(contract, user) ? showContract(contract) : showContract(ofHost(id, user))
})

/** The renter who signs pays the deposit out of the wallet; the host gets it by confirming. */
second.put('user/community/contracts/{id}', member, ({ id, user }) => {
  const contract = store.contracts.find(id)
  const represent = rentersOf(contract).find(({ is_represent }) => is_represent)
  // The representative is recognised by phone number, since the renter's record is separate from
  // the account. A contract without a representative fails here for an account that has a number.
  if (represent?.phone_number !== user.phone_number) refuse('Chỉ người đại diện mới được thanh toán tiền cọc')
  if (contract.status !== contractStatus.unsigned) refuse('Hợp đồng đã được thanh toán tiền cọc')
  // The payment comes before the change of status, so if it is refused the contract stays
  // unsigned. What it returns is kept, because refund and confirmation read the payer and the
  // amount from it.
  const paid = pay(user, contract.deposit_money, `Tiền cọc hợp đồng ${id}`)
  store.contracts.set(contract, { status: contractStatus.depositPaid, paid })
  tell(contract.host_id, contract, 'CONFIRM_CONTRACT_AND_DEPOSIT_PAID', 'Người thuê đã thanh toán tiền cọc')
})
second.put('user/manage/contracts/{id}', member, ({ id, user }) => {
  const contract = ofHost(id, user)
  // Since confirming moves the status on, this guard also keeps the deposit from being paid out a
  // second time.
  if (contract.status !== contractStatus.depositPaid) refuse('Hợp đồng chưa được thanh toán tiền cọc')
  receive(store.users.find(contract.host_id), contract.paid.amount, `Tiền cọc hợp đồng ${id}`)
  store.contracts.set(contract, { status: contractStatus.inForce })
  // For each renter with an account, the first lead between that account and this host is marked
  // as rented; having no lead is fine.
  for (const guest of accountsOf(contract)) {
    const lead = store.leads.first(
      ({ user_guest_id, user_host_id }) => user_guest_id === guest.id && user_host_id === contract.host_id,
    )
    if (lead) store.leads.set(lead, { status: leadStatus.rented })
  }
  oweCommission(contract)
  tell(accountsOf(contract), contract, 'CONFIRM_CONTRACT', 'Hợp đồng đã có hiệu lực')
})
main.put('user/manage/contracts/status_contracts/{id}', member, ({ id, user, body }) => {
  const contract = ofHost(id, user)
  // The one step offered here is from in force to ended. Bringing an ended contract back goes
  // through the ordinary change with a later end.
  if (body.status !== contractStatus.ended || contract.status !== contractStatus.inForce)
    refuse('Chỉ chấm dứt được hợp đồng còn hiệu lực')
  store.contracts.set(contract, { status: contractStatus.ended })
  tell(accountsOf(contract), contract, 'TERMINATION_CONTRACT', 'Hợp đồng đã chấm dứt')
  return showContract(contract)
})
