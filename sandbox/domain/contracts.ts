import { accept, fields, need } from '../engine/fields'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Call, main, page, second } from '../engine/router'
import { member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { oweCommission } from './commissions'
import { everybodysList, ownList } from './host_lists'
import { acceptParts, between, matcher } from './listing'
import { person } from './people'
import { showRoom } from './rooms'
import { accountsOf, addRenter, contractsOf, hasRenter, rentersOf, renterValues } from './tenancy'
import { pay, receive } from './wallet'

export function showContract(contract: Row): Values {
  const { renter_ids, represent_id, ...shown } = contract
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
  asked === undefined || status === Number(asked) || (asked === '0' && status === 3)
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
const ofHost = (id: number, user: Row) => own(store.contracts, id, user, 'host_id')

ownList('user/manage/contracts', store.contracts, found, showContract, second)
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
function contractValues(body: Values, user: Row, known?: Row): Values {
  const { list_renter, ...values } = { ...accept(body, contractFields), ...acceptParts(body) }
  if (values.motel_id !== undefined) {
    const room = own(store.motels, values.motel_id, user)
    const open = store.contracts.first(other => other !== known && other.motel_id === room.id && other.status !== 1)
    if (open) refuse('Phòng này đã có hợp đồng')
    values.tower_id = room.tower_id
  }
  if (!list_renter) return values
  const represent = list_renter.find(({ is_represent }: Values) => is_represent) ?? refuse('Chưa chọn người đại diện')
  for (const { id } of list_renter) if (id != null) own(store.renters, id, user, 'host_id')
  const people = list_renter.map((renter: Values) => renter.id ?? renterValues(renter))
  const renter_ids = people.map((one: number | Values) => (typeof one === 'number' ? one : addRenter(one, user).id))
  return { ...values, rental_agent: represent.name, renter_ids, represent_id: renter_ids[list_renter.indexOf(represent)] }
}
function tell(people: Row | Row[], contract: Row, type: string, title: string) {
  const content = `Phòng ${store.motels.recall(contract.motel_id)?.motel_name ?? ''}`
  notify(people, { type, title, content, value: contract.id })
}
const hostOf = ({ host_id }: Row) => store.users.find(host_id)

main.post('user/manage/contracts', member, ({ user, body }) => {
  need(body, { motel_id: 'Chưa chọn phòng', list_renter: 'Chưa chọn người đại diện' })
  const values = contractValues(body, user)
  const { mo_services, money, deposit: deposit_money, user_id: host_id } = store.motels.find(values.motel_id)
  const contract = store.contracts.add({
    mo_services,
    money,
    deposit_money,
    images: [],
    images_deposit: [],
    furniture: [],
    ...values,
    host_id,
    status: 0,
  })
  tell(accountsOf(contract), contract, 'NEW_CONTRACT', 'Bạn có hợp đồng mới')
  return showContract(contract)
})
main.put('user/manage/contracts/{id}', member, ({ id, user, body }) => {
  const contract = ofHost(id, user)
  if (contract.status === 1) refuse('Hợp đồng đã hết hiệu lực')
  store.contracts.set(contract, contractValues(body, user, contract))
  tell(accountsOf(contract), contract, 'CONTRACT_HAS_CHANGED', 'Hợp đồng đã thay đổi')
  return showContract(contract)
})
main.delete('user/manage/contracts/{id}', member, ({ id, user }) => {
  const contract = ofHost(id, user)
  if (store.bills.first(bill => bill.contract_id === id && bill.status !== 2)) refuse('Hợp đồng còn hoá đơn chưa thanh toán xong')
  store.contracts.remove(contract)
})

main.get('user/community/contracts', member, call => page(call, found(call, contractsOf(call.user)), showContract))
main.get('user/community/contracts/{id}', member, ({ id, user }) => {
  const contract = store.contracts.find(id)
  return hasRenter(contract, user) ? showContract(contract) : showContract(ofHost(id, user))
})

/** The renter who signs pays the deposit out of the wallet; the host gets it by confirming. */
second.put('user/community/contracts/{id}', member, ({ id, user }) => {
  const contract = store.contracts.find(id)
  const represent = rentersOf(contract).find(({ is_represent }) => is_represent)
  if (represent?.phone_number !== user.phone_number) refuse('Chỉ người đại diện mới được thanh toán tiền cọc')
  if (contract.status !== 0) refuse('Hợp đồng đã được thanh toán tiền cọc')
  pay(user, contract.deposit_money, `Tiền cọc hợp đồng ${contract.id}`)
  store.contracts.set(contract, { status: 3 })
  tell(hostOf(contract), contract, 'CONFIRM_CONTRACT_AND_DEPOSIT_PAID', 'Người thuê đã thanh toán tiền cọc')
})
second.put('user/manage/contracts/{id}', member, ({ id, user }) => {
  const contract = ofHost(id, user)
  if (contract.status !== 3) refuse('Hợp đồng chưa được thanh toán tiền cọc')
  store.contracts.set(contract, { status: 2 })
  receive(hostOf(contract), contract.deposit_money, `Tiền cọc hợp đồng ${contract.id}`)
  for (const guest of accountsOf(contract)) {
    const lead = store.leads.first(
      ({ user_guest_id, user_host_id }) => user_guest_id === guest.id && user_host_id === contract.host_id,
    )
    if (lead) store.leads.set(lead, { status: 2 })
  }
  oweCommission(contract)
  tell(accountsOf(contract), contract, 'CONFIRM_CONTRACT', 'Hợp đồng đã có hiệu lực')
})
main.put('user/manage/contracts/status_contracts/{id}', member, ({ id, user, body }) => {
  const contract = ofHost(id, user)
  if (body.status !== 1 || contract.status !== 2) refuse('Chỉ chấm dứt được hợp đồng còn hiệu lực')
  store.contracts.set(contract, { status: 1 })
  tell(accountsOf(contract), contract, 'TERMINATION_CONTRACT', 'Hợp đồng đã chấm dứt')
  return showContract(contract)
})
