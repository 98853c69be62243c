/*
 * Tests the contract form's controller with a mocked repository and navigator: who represents the
 * renters, what another room or building does to the terms, how an update meets a change made
 * elsewhere, and which gaps block sending. Most tests go through start, which builds a new
 * contract and waits for its record. Answers of pushed screens are queued beforehand with chooses
 * and used up in order, so each has to be queued before the call that pushes.
 */
import { runInAction } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { ManageRepository } from '~/data/repository/manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { Contract } from '~/model/contract'
import { MotelRoom } from '~/model/motel_room'
import { Renter } from '~/model/renter'
import { Service } from '~/model/service'
import { Tower } from '~/model/tower'
import { DateTime } from '~/utils/date_time'
import { AddContractController } from './add_contract_controller'
import { type ContractStart, termsOf, termsToday } from './contract_of_place'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/text_field/show_part', () => ({ showPart: vi.fn() }))
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn(), changed() {} } }))
vi.mock('~/kit/dialog/questions', () => ({}))
// With 0 for these screens, a push can be told apart only by its parameters.
vi.mock('~/screen/screens', () => ({ AddRenterScreen: 0, ChooseRenterScreen: 0, ChooseRoomScreen: 0, ChooseTowerScreen: 0 }))
vi.mock('~/session/data_app_controller/data_app_controller', () => ({
  DataAppController: { user: { id: 1 }, getBadge: vi.fn() },
}))
vi.mock('~/data/repository/manage_repository', () => ({
  ManageRepository: {
    addContract: vi.fn(async () => ({ data: { id: 1 } })),
    updateContract: vi.fn(async () => ({})),
    getContract: vi.fn(),
    getAllContract: async () => ({ data: { items: [] } }),
  },
}))
beforeEach(() => {
  // Forgets the recorded calls but keeps the implementations given above. Tests that read calls[0]
  // rely on starting without calls.
  vi.clearAllMocks()
})

/**
 * Rent and deposit are the same number, so a later difference between them shows which one was
 * kept.
 */
const room = (id: number, money: number) => {
  const power = Service({ serviceName: 'Điện', typeUnit: 0, oldQuantity: 0 })
  return MotelRoom({ id, motelName: `P${id}`, money, deposit: money, moServices: [power] })
}
const [own, other] = [room(1, 3e6), room(2, 4e6)]
const renter = (id: number, values: Partial<Renter> = {}) => Renter({ id, name: `N${id}`, hasContract: false, ...values })

/**
 * Among the helpers, people marks the representative with a star, and terms gives the room id, the
 * rent and the number of services.
 */
async function start(given: ContractStart) {
  const controller = new AddContractController({ close: vi.fn() } as unknown as Route, undefined, given)
  await vi.waitFor(() => expect(controller.contract.value).not.toBeNull())
  const contract = controller.contract.value!
  const chooses = (answer: unknown) => vi.mocked(Navigator.push).mockResolvedValueOnce(answer as never)
  const people = () => contract.listRenter!.map(({ name, isRepresent }) => name + (isRepresent ? '*' : '')).join(' ')
  return { controller, contract, chooses, people, terms: () => [contract.motelId, contract.money, contract.moServices?.length] }
}

// Each case begins in room 1, which is also the room of the representative N6, so it may go when
// he does. N8 is not in the contract yet and replaces N6; his free room 2 then brings the rent of
// 4e6. N7 is listed already, so N6 stays beside him and the room is not touched.
test.each<[string, Renter, string, unknown[]]>([
  ['someone new takes the place of the one before, and brings a room', renter(8, { motel: other }), 'N7 N8*', [2, 4e6, 1]],
  ['someone new without a room leaves the one that was chosen', renter(8), 'N7 N8*', [1, 3e6, 1]],
  [
    'a room that is let already is no room for this contract',
    renter(8, { motel: other, hasContract: true }),
    'N7 N8*',
    [1, 3e6, 1],
  ],
  ['one of the renters takes over', renter(7), 'N6 N7*', [1, 3e6, 1]],
  ['the same one stays, with the room as it is by now', renter(6, { motel: other }), 'N6* N7', [1, 3e6, 1]],
])('%s', async (_, chosen, expected, terms) => {
  const { controller, chooses, people, terms: now } = await start({ motelRoomInput: own, renterInput: renter(6, { motel: own }) })
  chooses(renter(7))
  // Called without a renter, this adds the answer to the list, so N6 and N7 are both there before
  // the representative is chosen.
  await controller.editRenter()
  chooses([chosen])
  await controller.chooseRepresentative()
  expect(people()).toBe(expected)
  expect(now()).toEqual(terms)
})

// The new representative brings room 2 each time. It is taken only in the last case, where no room
// was set; elsewhere the room was not the former representative's, or the contract is in force.
test.each<[string, ContractStart, number, number]>([
  ['begun for a room stays with it', { motelRoomInput: own }, 0, 1],
  ['whose room was chosen by itself stays with it', { motelRoomInput: own, renterInput: renter(6, { motel: other }) }, 0, 1],
  ['in force keeps its terms', { motelRoomInput: own, renterInput: renter(6, { motel: own }) }, 2, 1],
  ['begun without a room takes that of its representative', {}, 0, 2],
])('a contract %s', async (_, given, status, expected) => {
  const { controller, contract, chooses } = await start(given)
  contract.status = status
  chooses([renter(8, { motel: other })])
  await controller.chooseRepresentative()
  expect(contract.motelId).toBe(expected)
})

// Choosing building 4 again changes nothing. Building 5 takes the room away but leaves the rent of
// 3e6 and the services in place until room 2 brings its own.
test('another building empties the room; a room brings its terms, which the contract changes for itself alone', async () => {
  const { controller, contract, chooses, terms } = await start({ motelRoomInput: { ...own, towerId: 4 } })
  chooses(Tower({ id: 4 }))
  await controller.chooseTower()
  expect(terms()).toEqual([1, 3e6, 1])
  chooses(Tower({ id: 5, towerName: 'Sao Mai' }))
  await controller.chooseTower()
  expect([contract.towerId, ...terms()]).toEqual([5, null, 3e6, 1])
  chooses([other])
  await controller.chooseRoom()
  expect(contract.moServices![0]!.oldQuantity).toBeNull() // to be read on the day they move in
  contract.moServices![0]!.oldQuantity = 120
  expect(terms()).toEqual([2, 4e6, 1])
  // The reading of 120 typed into the contract must not show up in the room, so the two may not
  // share their service objects.
  expect(other.moServices![0]!.oldQuantity).toBe(0)
})

// The rent was agreed at 2e6 against the room's 3e6, so it stays. The deposit was still the room's
// own 3e6 and follows it to 5e6. In the service the reading of 120 stays, while the charge of 4000
// is taken over.
test('a contract that comes back has its room as that stands today, save what was agreed or read', () => {
  const contract = Contract({ ...termsOf(own), money: 2e6 })
  contract.moServices![0]!.oldQuantity = 120
  const today = room(1, 5e6)
  today.moServices![0]!.serviceCharge = 4000
  const { money, depositMoney, moServices } = termsToday(contract, today)
  expect([money, depositMoney]).toEqual([2e6, 5e6])
  expect(moServices).toMatchObject([{ oldQuantity: 120, serviceCharge: 4000 }])
})

test('a contract that a colleague has moved meanwhile is shown first, with the terms of its new room', async () => {
  // These values and the dates below get the contract past the checks, which would otherwise stop
  // the update before the rooms are compared.
  const rest = { listRenter: [renter(6, { isRepresent: true })], paymentSpace: 1, images: ['/a.jpg'] }
  const days = { rentFrom: DateTime.now(), rentTo: DateTime.now(), payStart: DateTime.now() }
  // The form loads with room 1; the first update then finds room 2, and the second finds room 2
  // again.
  for (const room of [own, other, other])
    vi.mocked(ManageRepository.getContract).mockResolvedValueOnce({
      data: Contract({ id: 9, ...rest, ...days, ...termsOf(room) }),
    } as never)
  const controller = new AddContractController({ close: vi.fn() } as unknown as Route, 9, {})
  await vi.waitFor(() => expect(controller.contract.value).not.toBeNull())
  runInAction(() => Object.assign(controller.contract.value!, { note: 'Trả tiền nhà ngày 5', money: 5e6 }))
  await controller.updateContract.run()
  expect(LumoAlert.showError).toHaveBeenCalledWith('Đã có thay đổi, mời bạn xem lại')
  // Now the form and the stored contract agree on the room, so it is sent. The rent of 5e6 typed
  // for room 1 has given way to the 4e6 of room 2, while the note, which belongs to no room, is
  // kept.
  expect(await controller.updateContract.run()).toBe(true)
  const { record } = vi.mocked(ManageRepository.updateContract).mock.calls[0]![0]
  expect(record).toMatchObject({ motelId: 2, money: 4e6, depositMoney: 4e6, note: 'Trả tiền nhà ngày 5' })
})

test('the deposit that was paid moves along into another room', async () => {
  const { controller, contract, chooses } = await start({ motelRoomInput: own })
  // A status other than zero makes moveTo put the contract's deposit back over that of the new
  // room: the rent becomes 4e6 and the deposit stays 3e6.
  contract.status = 2
  chooses([other])
  await controller.chooseRoom()
  expect([contract.money, contract.depositMoney]).toEqual([4e6, 3e6])
})

test('begun with a room of a building, it offers the other rooms there', async () => {
  const { controller, chooses } = await start({ motelRoomInput: { ...own, towerId: 5 } })
  // No room comes back, as only the parameters of the push matter here. The building is worked out
  // from the towerId of the room.
  chooses(undefined)
  await controller.chooseRoom()
  expect(Navigator.push).toHaveBeenLastCalledWith(0, expect.objectContaining({ towerId: 5, isTower: true }))
})

test('says what is missing, one thing at a time, and sends the services that the meters belong to', async () => {
  const { controller, contract } = await start({})
  const missing: Partial<Contract>[] = [
    { listRenter: [renter(6, { isRepresent: true })] },
    { paymentSpace: 1 },
    { images: ['/a.jpg'] },
    { rentFrom: DateTime.now() },
    { rentTo: DateTime.now() },
    { payStart: DateTime.now() },
    { money: 1 },
    { depositMoney: 0 },
    { motelId: 1, moServices: [Service({ serviceName: 'Điện', typeUnit: 0 })] },
    { moServices: [Service({ serviceName: 'Điện', typeUnit: 0, oldQuantity: 0 })] },
  ]
  // Each round runs the action first and then fills the gap it should have named, so ten entries
  // give ten messages. The one about the rental period comes twice, because rentFrom alone does
  // not satisfy it. A deposit of 0 and a reading of 0 count as given.
  for (const values of missing) {
    await controller.addContract.run()
    Object.assign(contract, values)
  }
  expect(vi.mocked(LumoAlert.showError).mock.calls.flat()).toEqual([
    'Chưa chọn người đại diện',
    'Chưa chọn kỳ hạn thanh toán',
    'Chưa chọn ảnh',
    'Chưa nhập thời hạn',
    'Chưa nhập thời hạn',
    'Chưa nhập ngày bắt đầu tính tiền',
    'Chưa nhập tiền phòng',
    'Chưa nhập tiền cọc',
    'Chưa chọn phòng',
    'Chưa nhập chỉ số Điện hiện tại',
  ])
  expect(await controller.addContract.run()).toBe(true)
  const { record } = vi.mocked(ManageRepository.addContract).mock.calls[0]![0]
  // The controller puts the services into moServicesReq, so the check looks at what Contract.write
  // makes of the record.
  expect((Contract.write(record) as { mo_services: unknown[] }).mo_services).toHaveLength(1)
})
