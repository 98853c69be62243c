/*
 * Checks the room form's controller without its views: what is sent on saving, when the page
 * closes, and what a building or the catalogue of services may change. The repository, the
 * navigator and the dialogs are mocked, while drafts, records and the offer of services are the
 * real ones. Helpers build a form inside a page lifetime, type into it and go back; the catalogue
 * is held open until a test answers it, so that its lateness can be played through.
 */
import { runInAction } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { ServiceOffer } from '~/components/service/service_offer'
import { ManageRepository } from '~/data/repository/manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { showDialogYesNo } from '~/kit/dialog/questions'
import { begin, draftOf } from '~/kit/form/draft'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { showPart } from '~/kit/text_field/show_part'
import { MotelRoom } from '~/model/motel_room'
import { Service } from '~/model/service'
import { Tower } from '~/model/tower'
import { AddMotelRoomController } from './add_motel_room_controller'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/text_field/show_part', () => ({ showPart: vi.fn() }))
vi.mock('~/kit/dialog/questions', () => ({ showDialogYesNo: vi.fn() }))
// Without a prepared answer a push gives undefined, like a screen that was left without a choice.
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() } }))
vi.mock('~/components/dialog/lumo_dialog_app', () => ({ LumoDialogApp: {} }))
vi.mock('~/components/video_picker/record_video', () => ({
  RecordVideo: class {
    /**
     * Sending awaits this call, so giving nothing lets it go on at once.
     */
    store() {}
  },
}))
// Plain strings are enough here: a test can tell by them which screen was pushed.
vi.mock('~/screen/screens', () => ({
  AddContractScreen: 'contract',
  AddUpdatePostManagementScreen: 'post',
  ChooseServiceScreen: 'services',
  ChooseTowerScreen: 'towers',
}))
// The controller reads this user at once in its constructor, for the phone number of a new room.
vi.mock('~/session/data_app_controller/data_app_controller', () => ({
  DataAppController: { user: { id: 4, phoneNumber: '0902000001' } },
}))
// Nothing is found in the store and nothing stays in it, so no test picks up the edits of another.
vi.mock('~/platform/settings_store', () => ({ SettingsStore: { get: () => null, set: () => {} } }))
vi.mock('~/data/repository/manage_repository', () => ({
  ManageRepository: {
    addMotelRoom: vi.fn(),
    updateMotelRoom: vi.fn(),
    getAllService: vi.fn(),
    getMotelRoom: vi.fn(),
    getAllMotelRoom: async () => ({ data: { items: [] } }),
  },
}))

const service = (serviceName: string, serviceCharge = 1000) => Service({ serviceName, serviceCharge })
const names = (services: Service[] | null) => services?.map(({ serviceName }) => serviceName).join(' ')
const route = { close: vi.fn() } as unknown as Route
/**
 * Passes the checks of a new room as well as those of an existing one; a test that needs a gap
 * begins with an empty form instead.
 */
const whole = {
  motelName: 'P.1',
  images: ['/a.jpg'],
  type: 0,
  numberFloor: 1,
  area: 20,
  capacity: 2,
  money: 3e6,
  deposit: 3e6,
  phoneNumber: '0902000001',
  addressDetail: 'Số 1',
  province: 1,
  district: 2,
  wards: 3,
  moServicesReq: [service('Điện')],
}
/**
 * Differs from the whole room in type, address and services, so that it shows which side a value
 * came from. Its deposit of 1 must not reach the room, whose own is 3e6.
 */
const tower = Tower({
  id: 8,
  towerName: 'Sao Mai',
  description: 'Gần hồ',
  type: 4,
  province: 9,
  district: 8,
  wards: 7,
  addressDetail: 'Số 8',
  hasWc: true,
  towerService: [service('Rác')],
  deposit: 1,
})
/**
 * A timer fires after the promises that are already in line, so saves which nobody awaits have run
 * through by then.
 */
const settled = () => new Promise(done => setTimeout(done))
/**
 * Answers one push only; the next one needs its own call.
 */
const chooses = (chosen: Tower) => vi.mocked(Navigator.push).mockResolvedValueOnce(chosen as never)
const answers = (answer?: boolean) => vi.mocked(showDialogYesNo).mockResolvedValueOnce(answer)

/**
 * Answers the request for the services. Until a test calls it, the catalogue is still on its way.
 */
let catalogue = (_: Service[]) => {}
beforeEach(() => {
  vi.clearAllMocks()
  vi.mocked(ManageRepository.getAllService).mockReturnValue(
    new Promise(resolve => {
      // The executor runs at once, so the function is in place before the test begins.
      catalogue = data => resolve({ data } as never)
    }),
  )
  // Both saves give back the record that they were sent, as the server would.
  for (const call of [ManageRepository.addMotelRoom, ManageRepository.updateMotelRoom])
    vi.mocked(call as (call: { record: MotelRoom }) => unknown).mockImplementation(async ({ record }) => ({ data: record }))
})
let page: Lifetime
/** `there`: what a colleague has changed since the list came. */
const form = (values?: Partial<MotelRoom>, there?: Partial<MotelRoom>) => {
  // The controller has to be made within a lifetime, since the page's question on leaving is read
  // from there.
  page = new Lifetime()
  const room = MotelRoom({ id: 5, ...whole, ...values })
  // The server's answer must be set before the controller is made, because its constructor already
  // asks for the room.
  vi.mocked(ManageRepository.getMotelRoom).mockResolvedValue({ data: { ...room, ...there } } as never)
  return page.make(() => new AddMotelRoomController(route, values && room))
}
/**
 * Without a question on the page this gives undefined, as if it could be left freely.
 */
const goBack = () => page.question?.()
/**
 * All the fields change in one action, so observers see them together.
 */
const type = (form: AddMotelRoomController, values: Partial<MotelRoom>) => runInAction(() => Object.assign(form.room, values))
const sent = () => {
  const [added] = vi.mocked(ManageRepository.addMotelRoom).mock.calls[0] ?? []
  const [updated] = vi.mocked(ManageRepository.updateMotelRoom).mock.calls[0] ?? []
  // An added room comes without an id and is told as "new"; when neither call was made there is no
  // record, and the result is undefined.
  const { record, id } = { id: undefined, ...added, ...updated }
  return record && `${id ?? 'new'} ${record.status}`
}

// The expected text is the id and the status: "5 0" is room 5 updated with status 0, "new 3" is
// one added as a draft.
test.each<[string, Partial<MotelRoom> | undefined, (form: AddMotelRoomController) => unknown, string | undefined]>([
  ['a new room', undefined, form => form.addMotelRoom.run(), 'new null'],
  ['a new one left as a draft', undefined, goBack, 'new 3'],
  ['a draft that is whole now', { status: 3 }, form => form.updateMotelRoom.run(), '5 0'],
  [
    'a draft left once more',
    { status: 3 },
    form => {
      type(form, { area: 21 })
      return goBack()
    },
    '5 3',
  ],
  ['a room', { status: 0 }, form => form.updateMotelRoom.run(), '5 0'],
  ['a room that is only looked at', { status: 0 }, goBack, undefined],
])('%s: the state that is sent', async (_, input, save, expected) => {
  // Agrees to whichever question comes first: keeping a draft when going back, or making a post
  // after a new room.
  answers(true)
  const controller = form(input)
  // A copy taken before anything is typed, so the server holds the room as it was and the typed
  // values count as changes.
  vi.mocked(ManageRepository.getMotelRoom).mockResolvedValue({ data: { ...controller.room } } as never)
  if (!input) type(controller, whole)
  await save(controller)
  await settled()
  expect(sent()).toBe(expected)
})

// The draft is opened with status 3 while the server already has 0. Sending takes the status from
// the merged record, so the colleague's 0 is not turned back.
test('a draft that a colleague has finished stays a room, whoever puts it aside', async () => {
  answers(true)
  const controller = form({ status: 3 })
  vi.mocked(ManageRepository.getMotelRoom).mockResolvedValue({ data: { ...controller.room, status: 0 } } as never)
  type(controller, { area: 21 })
  await goBack()
  await settled()
  expect(sent()).toBe('5 0')
})

test('a draft that could not be saved is offered again, and the form stays', async () => {
  // An empty new form: a name is the one thing that a draft can't do without, so the first attempt
  // stops there.
  const controller = form()
  type(controller, { area: 21 })
  answers(true)
  await goBack()
  // Going back ends with the answer to the question; the save that it started is still running.
  await settled()
  expect(LumoAlert.showError).toHaveBeenLastCalledWith('Mời bạn nhập tên phòng')
  expect(showPart).toHaveBeenLastCalledWith('motelName')
  type(controller, { motelName: 'P.1' })
  // The second attempt passes the check and fails at the server, which must not close the page.
  vi.mocked(ManageRepository.addMotelRoom).mockRejectedValueOnce(new Error('Mất mạng'))
  answers(true)
  await goBack()
  await settled()
  expect(route.close).not.toHaveBeenCalled()
  answers(true)
  await goBack()
  await settled()
  // Three attempts, three questions: neither the refusal nor the failed save uses up the offer.
  expect(showDialogYesNo).toHaveBeenCalledTimes(3)
  expect(route.close).toHaveBeenCalledTimes(1)
})

// With nothing typed the page closes once. With the price changed from 3e6 to 4e6 it stays open.
test.each<[string, Partial<MotelRoom>, number]>([
  ['is left once it has its post', {}, 1],
  ['stays open for what was typed meanwhile', { money: 4e6 }, 0],
])('a room %s', async (_, typed, closed) => {
  const controller = form({ status: 0 })
  vi.mocked(ManageRepository.getMotelRoom).mockResolvedValue({ data: { ...controller.room, hasPost: true } } as never)
  type(controller, typed)
  vi.mocked(Navigator.push).mockResolvedValueOnce('saved' as never)
  await controller.addPost()
  await settled()
  expect(route.close).toHaveBeenCalledTimes(closed)
  // hasPost tells whether the record was fetched again: it is still null where the page simply
  // closed, and true where it stayed, next to the typed price.
  expect(controller.room).toMatchObject({ ...typed, hasPost: closed ? null : true })
})

// Three prices are told apart: 3e6 from the list, 4e6 from the server and 5e6 typed. The post gets
// 4e6.
test('a post is made from the room as it stands there, not from an older list, nor from what is only typed', async () => {
  const controller = form({ status: 0 }, { money: 4e6 })
  await settled()
  expect(controller.room.money).toBe(4e6)
  type(controller, { money: 5e6 })
  await controller.addPost()
  expect(Navigator.push).toHaveBeenLastCalledWith('post', { motelRoomInput: expect.objectContaining({ money: 4e6 }) })
})

test('a building brings what its rooms share; what is the room’s own stays', async () => {
  // None of these may change when the building does, though the status and the hidden flag sit in
  // the same object as the shared facts.
  const own = { title: 'T', videoLink: '/v.mp4', isRoomHidden: true, electricMoney: 3500, status: 0, hourClose: 23 }
  const controller = form(own)
  chooses(tower)
  await controller.chooseTower()
  const shared = { towerId: 8, towerName: 'Sao Mai', description: 'Gần hồ', type: 4, wards: 7, hasWc: true }
  expect(controller.room).toMatchObject({ id: 5, ...own, money: 3e6, deposit: 3e6, images: ['/a.jpg'], ...shared })
  expect(names(controller.room.moServicesReq)).toBe('Rác')

  // The building is the same this time, so its "Rác" must not replace the service that was chosen
  // for this room.
  type(controller, { moServicesReq: [service('Điện')] })
  chooses(tower)
  await controller.chooseTower()
  expect(names(controller.room.moServicesReq)).toBe('Điện') // it has not moved

  // A building without an id stands for none. The room was stored without one too, so its first
  // address, type and services come back.
  chooses(Tower())
  await controller.chooseTower()
  expect(controller.room).toMatchObject({ ...whole, ...own, towerId: null, towerName: 'Chưa có thông tin' }) // as it was stored
})

// A new room starts with 0, which stays where the building says nothing; a building's 1 replaces
// it.
test.each([
  [null, 0],
  [1, 1],
])('a new room in a building for %s is for %s', async (sex, expected) => {
  const controller = form()
  chooses({ ...tower, sex })
  await controller.chooseTower()
  expect(controller.room.sex).toBe(expected)
})

// The services are settled before the catalogue arrives. It may fill the room only where nothing
// has been put in by then.
test.each<[string, (controller: AddMotelRoomController) => unknown, string]>([
  ['is chosen whole for a new room', () => {}, 'Điện Nước'],
  [
    'leaves alone what a building has brought',
    controller => {
      chooses(tower)
      return controller.chooseTower()
    },
    'Rác',
  ],
  ['leaves alone what was chosen', controller => type(controller, { moServicesReq: [service('Nước', 9)] }), 'Nước'],
])('a slow catalogue %s', async (_, before, expected) => {
  const controller = form()
  await before(controller)
  catalogue([service('Điện'), service('Nước')])
  await settled()
  expect(names(controller.room.moServicesReq)).toBe(expected)
})

// An empty list in a room that has been worked on is a choice, not a gap, so even startsFull must
// not fill it.
test('a new room that comes back after the app was ended has no services where its user had left none', async () => {
  const room = draftOf(MotelRoom({ moServicesReq: [] }))
  begin(room)
  runInAction(() => (room.motelName = 'P.9'))
  const catalogue = Promise.resolve({ data: [service('Điện')] }) as never
  await new ServiceOffer(() => room, 'moServicesReq').load({ startsFull: true, catalogue })
  expect(room.moServicesReq).toEqual([])
})

// The service is matched by its name: the room's 3600 stands before the catalogue's 3800, while
// "Nước", which the room lacks, shows 28,000.
test('the picker of services shows the prices of the room, and those of the catalogue for the rest', async () => {
  const controller = form({ moServicesReq: [service('Điện', 3600)] })
  catalogue([service('Điện', 3800), service('Nước', 28_000)])
  await settled()
  await controller.services.openPicker()
  const { listService } = vi.mocked(Navigator.push).mock.lastCall![1] as unknown as { listService: Service[] }
  expect(listService.map(({ serviceCharge }) => serviceCharge)).toEqual([3600, 28_000])
  type(controller, { moServicesReq: [service('Điện', 4000)] }) // corrected in the form
  await controller.services.openPicker()
  // The second service only has to be there; its price was checked above.
  expect(vi.mocked(Navigator.push).mock.lastCall![1]).toMatchObject({ listService: [{ serviceCharge: 4000 }, {}] })
})
