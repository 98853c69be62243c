import { io } from 'socket.io-client'
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { checkLedger } from './check_ledger'
import { contractsOf } from './domain/tenancy'
import { type Row, store } from './engine/store'
import { startSandbox } from './engine/test_server'
import { user } from './seed/people'

let sandbox: Awaited<ReturnType<typeof startSandbox>>
beforeAll(async () => {
  sandbox = await startSandbox()
})
afterEach(checkLedger)
afterAll(() => sandbox.close())
const ask: typeof sandbox.ask = (...sent) => sandbox.ask(...sent)

const seeker = '0901000001'
const renter = '0901000002'
const host = '0902000001'
const admin = '0903000001'

const power = { service_name: 'Điện', service_unit: 'kWh', type_unit: 0, service_charge: 3500.5, old_quantity: 100 }
const network = { service_name: 'Internet', type_unit: 2, service_charge: 100_000 }
const place = { province: 1, district: 5, wards: 166, address_detail: 'Số 9 ngõ 3', images: ['/assets/a.png'] }
const facts = { ...place, type: 0, capacity: 2, area: 20, money: 3_000_000, deposit: 1_000_000, phone_number: host }
const newRoom = async () => {
  const body = { ...facts, motel_name: 'P901', mo_services: [power, network] }
  return (await ask('POST', 'user/manage/motels', { as: host, body })).data
}
async function sign(room: Row) {
  const people = [{ name: 'Nam', phone_number: '+84 901 000 002', is_represent: true }]
  const period = {
    rent_from: '2024-03-01',
    rent_to: '2025-03-01',
    pay_start: '2024-03-01',
    payment_space: 1,
    images: place.images,
  }
  const terms = {
    motel_id: room.id,
    list_renter: people,
    money: 3_000_000,
    deposit_money: 1_000_000,
    mo_services: room.mo_services,
  }
  return (await ask('POST', 'user/manage/contracts', { as: host, body: { ...terms, ...period, status: 2 } })).data
}
const payDeposit = (contract: Row, as = renter) =>
  ask('PUT', `user/community/contracts/${contract.id}`, { as, base: 'second', body: {} })
const confirmDeposit = (contract: Row) =>
  ask('PUT', `user/manage/contracts/${contract.id}`, { as: host, base: 'second', body: {} })
async function rent() {
  const contract = await sign(await newRoom())
  await payDeposit(contract)
  await confirmDeposit(contract)
  return contract
}

/** Bills a month as the editor does: it starts from the proposal and sends the totals on as they came. */
async function bill({ id: contract_id, motel_id }: Row, content: string, reading: number, more: object = {}) {
  const { bill_closest } = (await ask('GET', `user/manage/bills_gen/${motel_id}`, { as: host })).data
  const lines = bill_closest.service_close.service_close_items.map((line: Row) => ({
    ...line,
    quantity: line.type_unit === 0 ? reading : 1,
  }))
  const body = { contract_id, content, total_money_motel: 3_000_000, total_final: 1, mo_services: lines, ...more }
  return ask('POST', 'user/manage/bills', { as: host, body })
}
const payBill = ({ id }: Row) =>
  ask('PUT', `user/community/bills/${id}`, { as: renter, base: 'second', body: { total_final: 0, status: 1 } })
const confirmBill = ({ id }: Row) => ask('PUT', `user/manage/bill_status/${id}`, { as: host, body: { status: 2 } })

const coins = () => [user(renter).golden_coin, user(host).golden_coin] as const
const badges = async (as: string) => (await ask('GET', 'user/badges', { as })).data

test('a tenancy from the contract to a solved problem: money moves once, and each side hears of the other', async () => {
  const heard: string[] = []
  const phones = await Promise.all(
    [renter, host].map(async as => {
      await ask('POST', 'device_token_user', { as, body: { device_token: as } })
      const phone = io(`${sandbox.address}/push`, { transports: ['websocket'], auth: { device_token: as }, forceNew: true })
      phone.on('message', ({ data }) => heard.push(`${as === host ? 'host' : 'renter'} ${data.type}`))
      await new Promise<void>(resolve => phone.on('connect', resolve))
      return phone
    }),
  )
  const [before, income] = coins()
  const [atStart, hostAtStart] = [await badges(renter), await badges(host)]

  const contract = await sign(await newRoom())
  expect(contract.status).toBe(0)
  expect((await badges(renter)).total_quantity_contract_pending).toBe(atStart.total_quantity_contract_pending + 1)
  expect((await payDeposit(contract, seeker)).success).toBe(false)
  await payDeposit(contract)
  expect((await payDeposit(contract)).success).toBe(false)
  expect(coins()).toEqual([before - 1_000_000, income])
  await confirmDeposit(contract)
  expect((await confirmDeposit(contract)).success).toBe(false)

  const { data: due } = await bill(contract, '03-2024', 103)
  expect(due).toMatchObject({ status: 0, total_money_service: 110_502, total_final: 3_110_502 })
  expect((await badges(renter)).total_money_bills_need_paid).toBe(atStart.total_money_bills_need_paid + 3_110_502)
  const paid = await payBill(due)
  expect([paid.success, paid.data]).toEqual([true, undefined])
  expect((await payBill(due)).success).toBe(false)
  await confirmBill(due)
  expect((await confirmBill(due)).success).toBe(false)
  expect(coins()).toEqual([before - 4_110_502, income + 4_110_502])

  const photo = new FormData()
  photo.append('image', new File([Buffer.from('\xff\xd8\xff', 'latin1')], 'a.jpg'))
  photo.append('type', 'PROBLEM_FILES_FOLDER')
  const { data: address } = await ask('POST', 'user/images', { as: renter, body: photo })
  const report = { motel_id: contract.motel_id, reason: 'Rò nước', describe_problem: 'Từ tối qua', images: [address] }
  const { data: problem } = await ask('POST', 'user/community/report_problem', { as: renter, body: report })
  expect((await badges(host)).total_problem_not_done_manage).toBe(hostAtStart.total_problem_not_done_manage + 1)
  const seen = await ask('GET', `user/manage/report_problem/${problem.id}`, { as: host })
  expect(seen.data).toMatchObject({ images: [address], severity: null, status: 0 })
  await ask('PUT', `user/manage/report_problem/${problem.id}`, { as: host, body: { status: 2 } })
  expect((await badges(renter)).total_quantity_problem_not_done).toBe(atStart.total_quantity_problem_not_done)

  await vi.waitFor(() =>
    expect(heard).toEqual([
      'renter NEW_CONTRACT',
      'host CONFIRM_CONTRACT_AND_DEPOSIT_PAID',
      'host MY_WALLET',
      'renter CONFIRM_CONTRACT',
      'renter NEW_BILL',
      'host BILL_HAS_PAID_WAIT_HOST_CONFIRM',
      'host MY_WALLET',
      'renter NEW_BILL',
      'host NEW_REPORT_PROBLEM',
      'renter REPORT_PROBLEM_DONE',
    ]),
  )
  for (const phone of phones) phone.close()
})

test('a paid deposit stays what it was, and comes back when the contract is deleted', async () => {
  const before = coins()
  const contract = await sign(await newRoom())
  await payDeposit(contract)
  const edit = (body: object) => ask('PUT', `user/manage/contracts/${contract.id}`, { as: host, body })
  expect(await edit({ deposit_money: 9_000_000 })).toMatchObject({ msg: 'Tiền cọc đã được thanh toán, không thể thay đổi' })
  const list_renter = [{ ...contract.list_renter[0], name: 'Lê Hoàng Nam' }]
  expect((await edit({ ...contract, list_renter })).data.list_renter).toMatchObject([
    { name: 'Lê Hoàng Nam', is_represent: true },
  ])
  await ask('DELETE', `user/manage/contracts/${contract.id}`, { as: host })
  expect(coins()).toEqual(before)
})

test('a bill takes from the deposit only while it stands, and the next one goes on from its readings', async () => {
  const unsigned = await sign(await newRoom())
  const early = { contract_id: unsigned.id, content: '03-2024', has_use_deposit: true, total_money_motel: 3_000_000 }
  expect((await ask('POST', 'user/manage/bills', { as: host, body: early })).success).toBe(false)

  const contract = await rent()
  const { id } = contract
  const depositOf = async () => (await ask('GET', `user/manage/contracts/${id}`, { as: host })).data.deposit_money
  const { data: first } = await bill(contract, '03-2024', 150, { has_use_deposit: true, discount: 75_025 })
  expect(first).toMatchObject({ total_money_has_paid_by_deposit: 1_000_000, total_final: 2_200_000 })
  expect(await depositOf()).toBe(0)
  // There is nothing left to use: the next one says so, and does not take it later, when it is edited.
  const { data: late } = await bill(contract, '04-2024', 150, { has_use_deposit: true })
  expect(late.has_use_deposit).toBe(false)
  await ask('DELETE', `user/manage/bills/${late.id}`, { as: host })
  expect(await bill(contract, '03-2024', 160)).toMatchObject({ msg: 'Phòng này đã có hoá đơn tháng 03-2024' })
  await ask('DELETE', `user/manage/bills/${first.id}`, { as: host })
  expect(await depositOf()).toBe(1_000_000)

  expect(await bill(contract, '03-2024', 99)).toMatchObject({ msg: 'Chỉ số mới của "Điện" nhỏ hơn chỉ số cũ' })
  expect(await bill(contract, '03-2024', 150, { discount: 9_000_000 })).toMatchObject({ success: false })
  const { data: second } = await bill(contract, '03-2024', 150)
  await payBill(second)
  const remove = () => ask('DELETE', `user/manage/bills/${second.id}`, { as: host })
  expect(await remove()).toMatchObject({ msg: 'Hãy xác nhận thanh toán trước khi xoá hoá đơn' })
  await confirmBill(second)
  expect((await remove()).success).toBe(true)
  const stale = { mo_services: [{ ...power, quantity: 200 }] }
  expect(await bill(contract, '04-2024', 0, stale)).toMatchObject({ msg: 'Chỉ số cũ của "Điện" phải là 150' })
  expect((await bill(contract, '04-2024', 151)).data.total_money_service).toBe(103_501)
})

test("a problem that its renter moves to another room goes to that one's host", async () => {
  const lease = contractsOf(user(renter)).find(({ status }) => status === 2)!
  const room = store.motels.first(({ user_id }) => user_id !== lease.host_id)!
  store.contracts.add({ ...lease, motel_id: room.id, host_id: room.user_id })
  const report = { motel_id: lease.motel_id, reason: 'Rò nước', describe_problem: 'Từ tối qua' }
  const { data } = await ask('POST', 'user/community/report_problem', { as: renter, body: report })
  const moved = await ask('PUT', `user/community/report_problem/${data.id}`, { as: renter, body: { motel_id: room.id } })
  expect([data.host_id, moved.data.host_id]).toEqual([lease.host_id, room.user_id])
})

test('a commission goes from a signed contract to the wallets of both collaborators, once', async () => {
  const room = await newRoom()
  const offer = { ...facts, motel_id: room.id, motel_name: 'P901', title: 'Phòng mới', percent_commission: 30 }
  const { data: post } = await ask('POST', 'user/manage/mo_posts', { as: host, body: offer })
  const contract = await sign(room)
  await payDeposit(contract)
  await confirmDeposit(contract)

  const [owed] = (await ask('GET', 'user/manage/commission_collaborator?page=1&status=0', { as: host })).data.data
  expect(owed).toMatchObject({ contract_id: contract.id, money_commission_admin: 900_000, money_commission_user: 0 })
  const put = (path: string, as = admin) => ask('PUT', path, { as, body: { status: 3, images_host_paid: [] } })
  const confirm = () => put(`admin/commission_collaborator/confirm_paid_admin/${owed.id}`)
  expect(await confirm()).toMatchObject({ msg: 'Chủ nhà chưa thanh toán hoa hồng' })
  await put(`user/manage/commission_collaborator/${owed.id}`, host)
  expect((await confirm()).data).toMatchObject({ status: 2 })

  const payOut = () => put(`admin/commission_collaborator/confirm_user/${owed.id}`)
  expect(await payOut()).toMatchObject({ msg: 'Bài đăng chưa có phần trăm hoa hồng cho cộng tác viên' })
  await ask('PUT', `user/manage/mo_posts/${post.id}`, { as: admin, body: { percent_commission_collaborator: 10 } })
  const balances = () => [user(seeker).e_wallet, user(renter).e_wallet]
  const [referrer, referred] = balances() as [number, number]
  // The reply is lost: who looks sees that it has been paid, and a second request pays nothing.
  await payOut()
  const { data: found } = await ask('GET', `admin/commission_collaborator/${owed.id}`, { as: admin })
  expect(found).toMatchObject({ status_commission_collaborator: 2, money_commission_user: 300_000 })
  expect(await payOut()).toMatchObject({ success: false, msg: 'Hoa hồng đã được trả' })
  expect(balances()).toEqual([referrer + 300_000, referred + 300_000])
  const { data: history } = await ask('GET', 'user/community/e_wallet_histories?page=1', { as: seeker })
  expect(history.data[0]).toMatchObject({ money_change: 300_000, account_balance_changed: referrer + 300_000 })
  expect(store.commissions.count(({ contract_id }) => contract_id === contract.id)).toBe(1)
})

test("a building's post costs the commission of the room that was let", async () => {
  const isFree = (id: number) => !store.contracts.first(({ motel_id }) => motel_id === id)
  const post = store.posts.first(row => row.user_id === user(host).id && row.motel_ids?.some(isFree))!
  const room = store.motels.find(post.motel_ids.find(isFree))
  await ask('PUT', `user/manage/mo_posts/${post.id}`, { as: admin, body: { percent_commission: 20 } })
  const contract = await sign(room)
  await payDeposit(contract)
  await confirmDeposit(contract)
  const owed = store.commissions.first(({ contract_id }) => contract_id === contract.id)
  expect(owed).toMatchObject({ mo_post_id: post.id, money_commission_admin: room.money / 5 })
})
