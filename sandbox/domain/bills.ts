import { accept, fields, need } from '../engine/fields'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page, second } from '../engine/router'
import { member, own } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { showContract } from './contracts'
import { byStatusAndDay, everybodysList, ownList } from './host_lists'
import { acceptParts } from './listing'
import { person } from './people'
import { showRoom } from './rooms'
import { accountsOf, contractOf, contractsOf } from './tenancy'
import { pay, receive } from './wallet'

/** A bill runs 0 to pay, 1 paid, 2 confirmed. */

const METER = 0
const EXTRA = 4

export function showBill(bill: Row): Values {
  const { items, ...shown } = bill
  const room = store.motels.recall(bill.motel_id)
  return {
    ...shown,
    mo_services: items,
    service_close: { id: bill.id, service_close_items: items },
    motel: room ? showRoom(room, null) : null,
    host: person(bill.host_id),
  }
}
const ofHost = (id: number, user: Row) => own(store.bills, id, user, 'host_id')

ownList('user/manage/bills', store.bills, byStatusAndDay, showBill)
main.get('user/manage/bills/{id}', member, ({ id, user }) => showBill(ofHost(id, user)))
everybodysList('admin/bills', store.bills, byStatusAndDay, showBill)

/** What the next bill of a room starts from: each meter stands where it was read last. */
main.get('user/manage/bills_gen/{id}', member, ({ id, user }) => {
  const contract = contractOf(own(store.motels, id, user).id) ?? refuse('Phòng chưa có hợp đồng còn hiệu lực')
  const last = store.bills.all(({ contract_id }) => contract_id === contract.id)[0]
  const lines: Values[] = last ? last.items : (contract.mo_services ?? [])
  const items = lines
    .filter(({ type_unit }) => type_unit !== EXTRA)
    .map(line => ({ ...line, old_quantity: last && line.type_unit === METER ? line.quantity : line.old_quantity, total: 0 }))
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
function billValues(body: Values, known?: Row): Values {
  const { mo_services, ...values } = { ...accept(body, billFields), ...acceptParts(body) }
  const lines: Values[] = mo_services ?? known?.items ?? []
  const items = lines.map(line => {
    const { quantity = 0, old_quantity = 0, service_charge = 0, type_unit } = line
    if (type_unit === METER && quantity < old_quantity) refuse(`Chỉ số mới của "${line.service_name}" nhỏ hơn chỉ số cũ`)
    return { ...line, total: Math.round((type_unit === METER ? quantity - old_quantity : quantity) * service_charge) }
  })
  const { total_money_motel = 0, discount = 0 } = { ...known, ...values }
  const total_money_service = items.reduce((sum, { total }) => sum + total, 0)
  return {
    ...values,
    items,
    total_money_motel,
    discount,
    total_money_service,
    due: total_money_motel + total_money_service - discount,
  }
}
/** Takes from the deposit that the host holds what a bill may use of it. */
function settle({ due, ...values }: Values, contract: Row, useDeposit: boolean): Values {
  const used = useDeposit ? Math.min(contract.deposit_money, Math.max(0, due)) : 0
  contract.deposit_money -= used
  return { ...values, total_money_before_paid_by_deposit: due, total_money_has_paid_by_deposit: used, total_final: due - used }
}

main.post('user/manage/bills', member, ({ user, body }) => {
  const values = billValues(body)
  need(values, { content: 'Chưa chọn tháng hoá đơn', contract_id: 'Chưa chọn hợp đồng' })
  const contract = own(store.contracts, values.contract_id, user, 'host_id')
  const bill = store.bills.add({
    images: [],
    ...settle(values, contract, values.has_use_deposit === true),
    host_id: contract.host_id,
    motel_id: contract.motel_id,
    status: 0,
  })
  notify(accountsOf(contract), {
    type: 'NEW_BILL',
    title: `Hoá đơn tháng ${bill.content}`,
    content: 'Bạn có hoá đơn mới cần thanh toán',
    value: bill.id,
  })
  return showBill(bill)
})
main.put('user/manage/bills/{id}', member, ({ id, user, body }) => {
  const bill = ofHost(id, user)
  if (bill.status !== 0) refuse('Hoá đơn đã được thanh toán')
  const { contract_id: _, ...values } = billValues(body, bill)
  const contract = store.contracts.find(bill.contract_id)
  contract.deposit_money += bill.total_money_has_paid_by_deposit
  const useDeposit = values.has_use_deposit ?? bill.total_money_has_paid_by_deposit > 0
  return showBill(store.bills.set(bill, settle(values, contract, useDeposit)))
})
main.delete('user/manage/bills/{id}', member, ({ id, user }) => {
  const bill = ofHost(id, user)
  if (bill.status !== 0) refuse('Hoá đơn đã được thanh toán')
  const contract = store.contracts.get(bill.contract_id)
  if (contract) contract.deposit_money += bill.total_money_has_paid_by_deposit
  store.bills.remove(bill)
})
main.put('user/manage/bill_status/{id}', member, ({ id, user, body }) => {
  const bill = ofHost(id, user)
  if (body.status !== 2 || bill.status !== 1) refuse('Hoá đơn chưa được thanh toán')
  store.bills.set(bill, { status: 2 })
  receive(store.users.find(bill.host_id), bill.total_final, `Hoá đơn tháng ${bill.content}`)
  return showBill(bill)
})

const billsOf = (user: Row) => {
  const contracts = contractsOf(user).map(({ id }) => id)
  return store.bills.all(({ contract_id }) => contracts.includes(contract_id))
}
second.get('user/community/bills', member, call => page(call, byStatusAndDay(call, billsOf(call.user)), showBill))
main.get('user/community/bills/{id}', member, ({ id, user }) =>
  showBill(billsOf(user).find(bill => bill.id === id) ?? ofHost(id, user)),
)

// The whole reply is read as a bill there, so it holds nothing but the envelope.
second.put('user/community/bills/{id}', member, ({ id, user }) => {
  const bill = billsOf(user).find(row => row.id === id) ?? refuse('Không tìm thấy hoá đơn', 404)
  if (bill.status !== 0) refuse('Hoá đơn đã được thanh toán')
  pay(user, Math.max(0, bill.total_final), `Hoá đơn tháng ${bill.content}`)
  store.bills.set(bill, { status: 1, date_payment: moment() })
  notify(bill.host_id, {
    type: 'BILL_HAS_PAID_WAIT_HOST_CONFIRM',
    title: 'Hoá đơn đã được thanh toán',
    content: `${user.name} đã thanh toán hoá đơn tháng ${bill.content}`,
    value: bill.id,
  })
})
