/*
 * Runs AddBillController against mocked repositories, dialogs and stores, for both new and stored
 * bills. Most tests build a controller, let the room's pending reply arrive through the replies
 * map, change the bill, and then look at what it holds or sends. The fixtures derive ids and
 * amounts from one contract number, so an expected value tells which contract it came from. Mock
 * calls and pending replies are cleared before each test.
 */
import { runInAction, toJS } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { Failure } from '~/data/remote/failure'
import { ManageRepository } from '~/data/repository/manage_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { Bill, ServiceClose } from '~/model/bill'
import { Contract } from '~/model/contract'
import { MotelRoom } from '~/model/motel_room'
import { Service } from '~/model/service'
import { DraftStore } from '~/platform/draft_store'
import { AddBillController } from './add_bill_controller'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/text_field/show_part', () => ({ showPart: vi.fn() }))
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn(), changed() {} }, screen: vi.fn() }))
vi.mock('~/kit/dialogs', () => ({}))
vi.mock('~/kit/dialog/questions', () => ({}))
vi.mock('~/components/dialog/lumo_dialog_app', () => ({ LumoDialogApp: {} }))
vi.mock('~/components/service/dialog_add_service', () => ({ DialogAddService: {} }))
vi.mock('~/session/data_app_controller/data_app_controller', () => ({
  DataAppController: { user: { id: 4 }, getBadge: vi.fn() },
}))
// Without a stored draft each form starts from its inputs. The draft test overrides this for a
// single read.
vi.mock('~/platform/draft_store', () => ({ DraftStore: { get: vi.fn(() => null), set: () => {} } }))
vi.mock('~/platform/settings_store', () => ({ SettingsStore: { get: () => null, set: () => {} } }))
// Saving a new bill calls addBill.settle before addBill itself, so the mock needs both.
vi.mock('~/data/repository/manage_repository', () => ({
  ManageRepository: { addBill: Object.assign(vi.fn(), { settle() {} }), updateBill: vi.fn(), getContract: vi.fn() },
}))
vi.mock('~/data/repository/user_manage_repository', () => ({
  UserManageRepository: { getBillRoom: vi.fn(), getOneBill: vi.fn() },
}))

/**
 * The life stub just runs the factory it is given, so a proposal is made at once.
 */
const route = { close: vi.fn(), life: { make: (make: () => unknown) => make() } } as unknown as Route
/**
 * In the last bill this meter went from 120 to 150. A new bill keeps oldQuantity 120 and begins
 * with quantity 0 and no photos.
 */
const meter = Service({
  serviceName: 'Điện',
  typeUnit: 0,
  serviceCharge: 3000,
  oldQuantity: 120,
  quantity: 150,
  images: ['/old.jpg'],
})
/**
 * Charged per room, so its quantity is set to 1 even where a new bill passes 0 for its lines.
 */
const wifi = Service({ serviceName: 'Internet', typeUnit: 2, serviceCharge: 100_000, quantity: 1 })
const closing = (...serviceCloseItems: Service[]) => ServiceClose({ serviceCloseItems })
/**
 * Contract 3 has a rent of 3,000,000 and room 30, called P.3. Passing null gives a contract
 * without a room.
 */
const contract = (id: number, motel: MotelRoom | null = MotelRoom({ id: id * 10, motelName: `P.${id}` })) =>
  Contract({ id, money: id * 1_000_000, motel })

/** What the back-end proposes for the room of a contract, each reply when the test lets it come. */
const replies = new Map<number, () => Promise<void>>()
const stands = (contract: Contract) => vi.mocked(ManageRepository.getContract).mockResolvedValue({ data: contract } as never)
beforeEach(() => {
  vi.clearAllMocks()
  replies.clear()
  // The rent is the room id times 100,000: room 30 answers 3,000,000, just what contract(3) says.
  // The two sources therefore agree unless a test changes one of them.
  vi.mocked(UserManageRepository.getBillRoom).mockImplementation(({ id }) => {
    const billClosest = Bill({ totalMoneyService: 7, totalFinal: 8, serviceClose: closing(meter, wifi) })
    const data = { billClosest, contract: Contract({ money: Number(id) * 100_000 }) }
    return new Promise(resolve => {
      // A later request for the same room overwrites this entry. Tests clear the map before
      // saving, so that the next entry surely belongs to the new request.
      replies.set(Number(id), async () => {
        resolve({ data } as never)
        // A timer fires only after the queued promise callbacks, so the controller has taken the
        // reply in before the test goes on.
        await new Promise(done => setTimeout(done))
      })
    })
  })
})
/**
 * Stands for the user picking a contract: the next pushed screen resolves with it.
 */
const choose = (controller: AddBillController, chosen: Contract) => {
  vi.mocked(Navigator.push).mockResolvedValueOnce(chosen)
  return controller.chooseContract()
}

test('a new bill starts from the last readings and sends its totals as they came', async () => {
  const controller = new AddBillController(route, undefined, contract(3))
  await replies.get(30)!()
  const [power, internet] = controller.lines
  expect(power).toMatchObject({ oldQuantity: 120, quantity: 0, images: [] })
  expect(internet).toMatchObject({ quantity: 1 })
  // Rent 3,000,000 plus 100,000 for the internet. The meter, at 0 against 120, adds nothing.
  expect(controller.payable).toBe(3_100_000) // an unread meter takes nothing off
  // Ten units at 3,000 make 30,000, and with the internet the services come to 130,000.
  power!.quantity = 130
  expect([controller.services, controller.payable]).toEqual([130_000, 3_130_000])

  controller.bill.content = '12-2026'
  vi.mocked(ManageRepository.addBill).mockResolvedValue({ data: Bill({ id: 1 }) } as never)
  stands(contract(3))
  replies.clear()
  const saving = controller.save.run()
  // Saving reads the contract and the room again before it sends. The lookup throws until that
  // request is made, and waitFor tries again. Awaiting the save first would hang, as the reply is
  // only released here.
  await vi.waitFor(() => replies.get(30)!())
  await saving
  const { record } = vi.mocked(ManageRepository.addBill).mock.lastCall![0]
  // 7 and 8 are the back-end's own totals. They are sent unchanged although the form shows other
  // sums.
  expect(record).toMatchObject({ contractId: 3, totalMoneyMotel: 3_000_000, totalMoneyService: 7, totalFinal: 8 })
  expect(route.close).toHaveBeenCalled()
})

test.each([
  ['bills the room all the same', 3, true],
  ['chooses anew where others live there by now', 99, null],
])('who may write bills, but not read contracts, %s', async (_, id, isSent) => {
  const controller = new AddBillController(route, undefined, contract(3))
  await replies.get(30)!()
  runInAction(() => Object.assign(controller.bill, { content: '12-2026', moServices: [] }))
  // A plain Failure is taken as a missing permission, so the contract counts as unknown and the
  // room's reply decides. Contract 3 there lets the bill go out; 99 empties the choice and stops
  // the sending.
  vi.mocked(ManageRepository.getContract).mockRejectedValue(new Failure('Bạn không có quyền thực hiện thao tác này'))
  vi.mocked(UserManageRepository.getBillRoom).mockResolvedValue({ data: { contract: { ...contract(3), id } } } as never)
  expect((await controller.save.run()) ?? null).toBe(isSent)
  // For the first case this expects 3. For the second, null && 3 is null, which is the contractId
  // of an empty Contract.
  expect(controller.bill.contractId).toBe(isSent && 3)
})

test('a bill holds nothing of a contract that was chosen before', async () => {
  const controller = new AddBillController(route, undefined, contract(1))
  await choose(controller, contract(2))
  await replies.get(20)!()
  controller.lines[0]!.quantity = 200
  // The reply for room 10 belongs to a proposal that has been replaced, so it must not touch the
  // lines or the rent of contract 2.
  await replies.get(10)!() // late
  expect(controller.bill).toMatchObject({ contractId: 2, totalMoneyMotel: 2_000_000 })
  stands(contract(2))
  // The same contract comes back once with its room and once with only its id. Neither counts as a
  // move, so the typed 200 has to survive.
  for (const same of [contract(2), Contract({ id: 2 })]) await choose(controller, same)
  expect(controller.lines[0]!.quantity).toBe(200)

  // Without a room there is nothing to ask for: the proposal becomes null and only the contract's
  // own rent is filled in.
  await choose(controller, contract(5, null))
  expect(controller.bill).toMatchObject({ contractId: 5, totalMoneyMotel: 5_000_000, totalFinal: null, moServices: [] })
  expect(controller.proposal).toBeNull()
})

test.each<[string, Contract, Partial<Bill>]>([
  ['a colleague has billed its room', contract(4), { totalMoneyMotel: 4_000_000 }],
  ['another rent is agreed', { ...contract(4), money: 5_000_000 }, { totalMoneyMotel: 5_000_000 }],
  ['the contract has moved to another room', { ...contract(5), id: 4 }, { totalMoneyMotel: 5_000_000, moServices: [] }],
])('a new bill is not sent where %s meanwhile, but goes on from there', async (_, now, shown) => {
  const controller = new AddBillController(route, undefined, contract(4))
  await replies.get(40)!()
  // Makes the bill look begun before a colleague's: it starts at 90, while the room now answers
  // 120. In the first case this is the only difference found.
  runInAction(() => Object.assign(controller.lines[0]!, { oldQuantity: 90, quantity: 130 }))
  runInAction(() => (controller.bill.content = '12-2026'))
  stands(now)
  replies.clear()
  controller.save.run()
  await vi.waitFor(() => expect(replies.size).toBe(1))
  // The first two cases ask for room 40 again and wait for it. In the third the contract now has
  // room 50, whose reply is held back, so the lines stay empty.
  if (!shown.moServices) await replies.get(40)!()
  await vi.waitFor(() => expect(LumoAlert.showError).toHaveBeenCalledWith('Đã có thay đổi, mời bạn xem lại'))
  expect(controller.bill).toMatchObject(shown)
  // Only the old reading is taken over; the typed 130 stays.
  if (!shown.moServices) expect(controller.lines[0]).toMatchObject({ oldQuantity: 120, quantity: 130 })
  expect(ManageRepository.addBill).not.toHaveBeenCalled()
})

test.each([
  ['the rent that is agreed by now', undefined, 500_000],
  ['the rent that its host has written', 450_000, 450_000],
])('a draft that has lain for days counts %s', async (_, written, rent) => {
  const before = new AddBillController(route, undefined, contract(4))
  await replies.get(40)!()
  const { totalMoneyMotel } = before.bill
  // The rent follows the contract only while it equals motel.money, here 4,000,000. Left alone it
  // becomes 500,000; the written 450,000 differs and is kept.
  runInAction(() => Object.assign(before.bill, { totalMoneyMotel: written ?? totalMoneyMotel, moServices: [] })) // nothing but rent
  // A draft is a JSON list of name and value pairs in which each value is a JSON string itself.
  const draft = JSON.stringify(Object.entries(toJS(before.bill)).map(([name, value]) => [name, JSON.stringify(value)]))
  vi.mocked(DraftStore.get).mockReturnValueOnce(draft)
  stands({ ...contract(4), money: 500_000 })
  replies.clear()
  const controller = new AddBillController(route, undefined, contract(rent)) // a form of its own in each case
  await vi.waitFor(() => replies.get(40)!())
  expect(controller.bill).toMatchObject({ contractId: 4, totalMoneyMotel: rent })
})

test('a stored bill changes only once it is sent', () => {
  const stored = Bill({ id: 9, contractId: 1, totalMoneyMotel: 1_000_000, serviceClose: closing(meter) })
  const controller = new AddBillController(route, stored)
  controller.lines[0]!.quantity = 160
  controller.bill.discount = 5
  // The form works on copies, so the stored bill keeps its null discount and the reading of 150.
  expect([stored.discount, stored.serviceClose!.serviceCloseItems![0]!.quantity]).toEqual([null, 150])
})

test('a changed bill that has arrived is saved, though its lines come back with other ids and totals', async () => {
  const bill = (...line: Partial<Service>[]) => Bill({ id: 8, serviceClose: closing(...line.map(one => ({ ...meter, ...one }))) })
  const { record, lines } = new AddBillController(route, bill({ id: 1, total: 90_000 }))
  runInAction(() => (lines[0]!.quantity = 160))
  expect(record.hasTyped).toBe(true)
  // What the back-end returns once the change has arrived: (160 - 120) * 3,000 = 120,000, where it
  // was 90,000 at 150. The new id and total must not pass for something typed.
  const data = bill({ id: 7, total: 120_000, quantity: 160 })
  vi.mocked(UserManageRepository.getOneBill).mockResolvedValue({ data } as never)
  await record.renew()
  expect(record.hasTyped).toBe(false)
})
