/*
 * Takes a room's monthly bill from its template through payment to the host's confirmation. The
 * host fetches starting values from bills_gen and posts them back; billValues works the amounts
 * out again and settle draws on the deposit. A renter's payment moves the bill from unpaid to
 * unconfirmed, and only the host's confirmation makes it paid and credits the host. Bills share
 * two things with their contract, deposit_money and the old readings in mo_services, so whatever
 * creates, edits, deletes or confirms a bill has to keep these in step.
 */
import { chargedBy } from '~/const/service'
import { billStatus, contractStatus } from '~/const/status'
import { accept, fields, need, refuseValue } from '../engine/fields'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page, second } from '../engine/router'
import { mayHandle, member } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { showContract } from './contracts'
import { byStatusAndDay, everybodysList, inHand, ownList } from './host_lists'
import { pay, receive } from './ledger'
import { acceptParts } from './listing'
import { person } from './people'
import { showRoom } from './rooms'
import { accountsOf, contractOf, hasRenter } from './tenancy'

/**
 * The stored items go out twice, as mo_services and inside service_close, while the payment record
 * in paid is held back. An empty image list is sent as null, and so is a room that can no longer
 * be found.
 */
export function showBill(bill: Row): Values {
  const { items, paid, ...shown } = bill
  const room = store.motels.recall(bill.motel_id)
  return {
    ...shown,
    images: bill.images?.length ? bill.images : null,
    mo_services: items,
    service_close: { id: bill.id, service_close_items: items },
    motel: room ? showRoom(room, null) : null,
    host: person(bill.host_id),
  }
}
const ofHost = (id: number, user: Row) => inHand(store.bills, id, user)
/**
 * Whoever may handle the bills table reaches a contract by its id alone; others need the contract
 * to be in their hands.
 */
const leaseOf = (id: number, user: Row) =>
  mayHandle(user, store.bills) ? store.contracts.find(id) : inHand(store.contracts, id, user)

ownList('user/manage/bills', store.bills, byStatusAndDay, showBill)
main.get('user/manage/bills/{id}', member, ({ id, user }) => showBill(ofHost(id, user)))
everybodysList('admin/bills', store.bills, byStatusAndDay, showBill)

/** A contract may move to another room, which has meters of its own. */
const billsIn = (contract: Row) =>
  store.bills.all(({ contract_id, motel_id }) => contract_id === contract.id && motel_id === contract.motel_id)

/** The same line among others: cold and hot water may bear one name and count in one unit, then their order tells. */
function sameIn(others: Values[], line: Values, lines: Values[]) {
  // A missing key and a null one count as equal, so a line without a unit still finds its
  // counterpart.
  const isLike = (other: Values) =>
    ['service_name', 'service_unit', 'type_unit'].every(key => (line[key] ?? null) === (other[key] ?? null))
  // If two lines share name, unit and type, the second has position 1 among its likes and gets the
  // second like line of the others. The line must be the very object held in lines: for a copy
  // indexOf gives -1 and nothing is found.
  return others.filter(isLike)[lines.filter(isLike).indexOf(line)]
}

/** Meters only rise: they stand where a bill of the contract has read them last, or where they stood when it began. */
function readingOf(contract: Row, line: Values, lines: Values[]) {
  // Looks at all bills of the contract in its present room, so bills may be deleted or out of
  // order without lowering the result below the highest one left.
  const billed = billsIn(contract).map(({ items }) => sameIn(items, line, lines)?.quantity ?? 0)
  // With 100 in the contract and bills that read 120 and 135, the next bill starts at 135. Lines
  // found nowhere start at 0.
  return Math.max(0, sameIn(contract.mo_services, line, lines)?.old_quantity ?? 0, ...billed)
}

/** What the next bill of a room starts from. */
main.get('user/manage/bills_gen/{id}', member, ({ id, user }) => {
  const contract = leaseOf(contractOf(id)?.id ?? refuse('Phòng chưa có hợp đồng còn hiệu lực'), user)
  const [last] = billsIn(contract)
  // The last bill serves as the template, so changes made to its lines carry over; the contract's
  // services are used only for the first bill.
  const lines: Values[] = last ? last.items : contract.mo_services
  // Extra fees belong to one month and are not carried on. readingOf still gets the unfiltered
  // lines, because sameIn needs each line's position among all of them.
  const items = lines
    .filter(({ type_unit }) => type_unit !== chargedBy.extraFee)
    .map(line => ({
      ...line,
      ...(line.type_unit === chargedBy.meter && { old_quantity: readingOf(contract, line, lines) }),
      total: 0,
    }))
  const closest = last ? showBill(last) : { total_money_service: 0, total_final: contract.money }
  return {
    bill_closest: { ...closest, mo_services: items, service_close: { service_close_items: items } },
    contract: showContract(contract),
  }
})

const billFields = fields({
  text: 'content note',
  int: 'contract_id',
  money: 'total_money_motel discount',
  bool: 'has_use_deposit',
  texts: 'images',
})
/** The sender's totals are those of an earlier bill: the amounts are worked out here. */
function billValues(body: Values, contract: Row, known?: Row): Values {
  // The contract_id is dropped here, so an edit cannot move a bill to another contract;
  // mo_services is taken out because it is stored as items.
  const { mo_services, contract_id, ...values } = { ...accept(body, billFields), ...acceptParts(body) }
  // On an edit, rent and discount that are not sent keep their known values; on a new bill they
  // fall back to 0.
  const { content, total_money_motel = 0, discount = 0 } = { ...known, ...values }
  // The month must read like "03-2025". "3-2025" and "13-2025" are refused, and so is a missing
  // one.
  if (!/^(0[1-9]|1[0-2])-\d{4}$/.test(content)) refuse('Chưa chọn tháng hoá đơn')
  // One bill per contract and month. The bill being edited is left out, or it would clash with
  // itself.
  const isSame = (bill: Row) => bill !== known && bill.contract_id === contract.id && bill.content === content
  if (store.bills.first(isSame)) refuse(`Phòng này đã có hoá đơn tháng ${content}`)
  const lines: Values[] = mo_services ?? known?.items ?? []
  const items = lines.map(line => {
    const { service_name, quantity = 0, old_quantity = 0, service_charge = 0, type_unit } = line
    if (quantity < 0) refuseValue('quantity')
    if (type_unit === chargedBy.meter) {
      // An edited bill keeps its own starting point. If it runs from 100 to 120, readingOf would
      // already answer 120 because of this very bill, and the unchanged old reading of 100 would
      // be refused.
      const before = known && sameIn(known.items, line, lines)
      const reading = before?.old_quantity ?? readingOf(contract, line, lines)
      if (old_quantity !== reading) refuse(`Chỉ số cũ của "${service_name}" phải là ${reading}`)
      if (quantity < old_quantity) refuse(`Chỉ số mới của "${service_name}" nhỏ hơn chỉ số cũ`)
    }
    // Meters charge the difference, other lines the quantity itself: 120 to 135 at 3,500 gives
    // 52,500, and 2 at 50,000 gives 100,000.
    return { ...line, total: Math.round((type_unit === chargedBy.meter ? quantity - old_quantity : quantity) * service_charge) }
  })
  const total_money_service = items.reduce((sum, { total }) => sum + total, 0)
  // Rent 3,000,000 plus services 152,500 less a discount of 100,000 makes 3,052,500 due, before
  // any deposit is used.
  const due = total_money_motel + total_money_service - discount
  if (due < 0) refuse('Giảm giá nhiều hơn tổng tiền hoá đơn')
  return { ...values, items, total_money_motel, discount, total_money_service, due }
}
/** Takes from the deposit that the host holds what a bill may use of it. */
function settle({ due, ...values }: Values, contract: Row, useDeposit: boolean): Values {
  // With a deposit of 2,000,000 and 3,052,500 due, 2,000,000 is used and 1,052,500 remains as
  // total_final. The contract is changed on the spot, so this must run after every check that can
  // refuse the bill.
  const used = useDeposit ? Math.min(contract.deposit_money, due) : 0
  contract.deposit_money -= used
  return {
    ...values,
    has_use_deposit: used > 0,
    total_money_before_paid_by_deposit: due,
    total_money_has_paid_by_deposit: used,
    total_final: due - used,
  }
}

const tellRenters = (contract: Row, { id: value, content: month }: Row, content: string) =>
  notify(accountsOf(contract), { type: 'NEW_BILL', title: `Hoá đơn tháng ${month}`, content, value })

main.post('user/manage/bills', member, ({ user, body }) => {
  need(body, { content: 'Chưa chọn tháng hoá đơn', contract_id: 'Chưa chọn hợp đồng' })
  const contract = leaseOf(body.contract_id, user)
  if (contract.status !== contractStatus.inForce) refuse('Hợp đồng không còn hoặc chưa có hiệu lực')
  const { id: contract_id, host_id, motel_id } = contract
  // billValues is evaluated before settle starts, so a refused bill leaves the deposit untouched.
  const values = settle(billValues(body, contract), contract, body.has_use_deposit === true)
  const bill = store.bills.add({ images: [], ...values, contract_id, host_id, motel_id, status: billStatus.unpaid })
  tellRenters(contract, bill, 'Bạn có hoá đơn mới cần thanh toán')
  return showBill(bill)
})
main.put('user/manage/bills/{id}', member, ({ id, user, body }) => {
  const bill = ofHost(id, user)
  // Once paid, the amount has left the renter, so the totals may no longer move.
  if (bill.status !== billStatus.unpaid) refuse('Hoá đơn đã được thanh toán')
  const contract = store.contracts.find(bill.contract_id)
  const values = billValues(body, contract, bill)
  // Gives back what this bill took before settle takes anew. If it had used up a deposit of
  // 2,000,000 and 1,500,000 is due now, 500,000 is left over. It comes after billValues, so that a
  // refusal does not return the deposit while the bill still counts it as used.
  contract.deposit_money += bill.total_money_has_paid_by_deposit
  // When the flag is not sent, the earlier choice holds, read from whether the bill took anything.
  const useDeposit = values.has_use_deposit ?? bill.total_money_has_paid_by_deposit > 0
  return showBill(store.bills.set(bill, settle(values, contract, useDeposit)))
})
main.delete('user/manage/bills/{id}', member, ({ id, user }) => {
  const bill = ofHost(id, user)
  // The renter has paid but the host is credited only on confirmation, which needs the bill's
  // payment record.
  if (bill.status === billStatus.unconfirmed) refuse('Hãy xác nhận thanh toán trước khi xoá hoá đơn')
  const contract = store.contracts.recall(bill.contract_id)!
  // Only an unpaid bill returns its share of the deposit; for a paid one that money has been
  // spent.
  if (bill.status === billStatus.unpaid) contract.deposit_money += bill.total_money_has_paid_by_deposit
  store.bills.remove(bill)
})
main.put('user/manage/bill_status/{id}', member, ({ id, user, body }) => {
  const bill = ofHost(id, user)
  if (body.status !== billStatus.paid) refuse('Trạng thái không hợp lệ')
  if (bill.status !== billStatus.unconfirmed)
    refuse(bill.status === billStatus.paid ? 'Hoá đơn đã được xác nhận' : 'Hoá đơn chưa được thanh toán')
  const contract = store.contracts.recall(bill.contract_id)!
  // Credits the amount recorded when the renter paid, not the bill's total_final.
  receive(store.users.find(bill.host_id), bill.paid.amount, `Hoá đơn tháng ${bill.content}`)
  store.bills.set(bill, { status: billStatus.paid })
  // The bill may be cleared away now; the next one still goes on from its readings. An ended contract keeps the day of its end.
  contract.mo_services = contract.mo_services.map((line: Values, _: number, lines: Values[]) =>
    line.type_unit === chargedBy.meter ? { ...line, old_quantity: readingOf(contract, line, lines) } : line,
  )
  tellRenters(contract, bill, 'Chủ nhà đã xác nhận thanh toán của bạn')
  return showBill(bill)
})

const billsOf = (user: Row) => store.bills.all(({ contract_id }) => hasRenter(store.contracts.recall(contract_id)!, user))
second.get('user/community/bills', member, call => page(call, byStatusAndDay(call, billsOf(call.user)), showBill))
main.get('user/community/bills/{id}', member, ({ id, user }) =>
  showBill(billsOf(user).find(bill => bill.id === id) ?? ofHost(id, user)),
)

// The whole reply is read as a bill there, so it holds nothing but the envelope.
second.put('user/community/bills/{id}', member, ({ id, user }) => {
  // Searched among the renter's own bills only, so somebody else's bill is answered as not found.
  const bill = billsOf(user).find(row => row.id === id) ?? refuse('Không tìm thấy hoá đơn', 404)
  if (bill.status !== billStatus.unpaid) refuse('Hoá đơn đã được thanh toán')
  // The payment comes before the change of state: if pay throws, the bill stays unpaid and can be
  // tried again.
  const paid = pay(user, bill.total_final, `Hoá đơn tháng ${bill.content}`)
  store.bills.set(bill, { status: billStatus.unconfirmed, date_payment: moment(), paid })
  notify(bill.host_id, {
    type: 'BILL_HAS_PAID_WAIT_HOST_CONFIRM',
    title: 'Hoá đơn đã được thanh toán',
    content: `${user.name} đã thanh toán hoá đơn tháng ${bill.content}`,
    value: bill.id,
  })
})
