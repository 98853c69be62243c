/*
 * Runs the real post controller and faultsOf against a mocked repository, navigator, session and
 * alerts. What Navigator.push resolves to plays the part of the screen that was opened, and
 * storedPost plays the back-end, keeping what is saved. The controller starts some of its work
 * without awaiting it, so those results are read inside vi.waitFor.
 */
import { runInAction } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { ManageRepository } from '~/data/repository/manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import { Tower } from '~/model/tower'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { AddUpdatePostManagementController } from './add_update_post_management_controller'
import { faultsOf } from './faults_of_post'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
// Questions are answered with yes, so an action with an `ask` goes on to send; a question about
// deleting is answered with no.
vi.mock('~/kit/dialog/questions', () => ({ showDialogYesNo: async () => true, askToDelete: async () => false }))
// A push that no test has prepared gives undefined, which choosePlace takes as leaving the choice.
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() }, screen: () => 'screen' }))
// begin calls beginAnew and written awaits store, so both have to exist although no test looks at
// a video.
vi.mock('~/components/video_picker/record_video', () => ({
  RecordVideo: class {
    beginAnew() {}
    store() {}
  },
}))
vi.mock('~/screen/screens', () => ({ AddMotelRoomScreen: 'room', ListMotelRoomScreen: 'rooms' }))
// Id 4 is also the userId in storedPost; with another one choosePlace would stop at its owner
// check. Rank 0 makes leastPercent 0.
vi.mock('~/session/data_app_controller/data_app_controller', () => ({
  DataAppController: { user: { id: 4, hostRank: 0 }, getBadge: vi.fn() },
}))
// Reads give null and writes are dropped, so no setting passes from one test to the next.
vi.mock('~/platform/settings_store', () => ({ SettingsStore: { get: () => null, set: () => {} } }))
vi.mock('~/data/repository/manage_repository', () => ({
  ManageRepository: {
    addPostManagement: vi.fn(async () => ({ data: {} })),
    getAllPostManagement: async () => ({ data: { items: [] } }),
    getPostManagement: vi.fn(),
    updatePostManagement: vi.fn(),
    changePostStatus: vi.fn(async () => ({})),
    getMotelRoom: vi.fn(async () => ({})),
    getTower: vi.fn(async () => ({})),
  },
}))
// Clearing forgets the calls but keeps implementations: a rejecting updatePostManagement lasts
// until storedPost sets it anew. The rank is put back because the user object is shared and the
// first test raises it.
beforeEach(() => {
  vi.clearAllMocks()
  DataAppController.user.hostRank = 0
})

const room = MotelRoom({
  id: 7,
  motelName: 'P.7',
  money: 3e6,
  deposit: 1,
  area: 20,
  capacity: 2,
  numberFloor: 1,
  type: 0,
  phoneNumber: '0',
})
/**
 * The room's values as a post carries them. The null id has to follow the spread, or the post
 * would take the room's 7 for its own id.
 */
const facts = { ...(room as object), id: null, motelId: 7 }
/**
 * Of these rooms just the first can be offered: the second differs in its status, the third in
 * isSupportManageMotel.
 */
const tower = Tower({
  id: 8,
  towerName: 'Sao Mai',
  motel: [
    MotelRoom({ id: 1, status: 0, isSupportManageMotel: true }),
    MotelRoom({ id: 2, status: 3, isSupportManageMotel: true }),
    MotelRoom({ id: 3, status: 0, isSupportManageMotel: false }),
  ],
})
const route = { close: vi.fn() } as unknown as Route
const type = (form: AddUpdatePostManagementController, values: Partial<MotelPost>) =>
  runInAction(() => Object.assign(form.post, values))
const choose = (form: AddUpdatePostManagementController, place: unknown) => {
  // Has to be set before choosePlace runs, and holds for a single push.
  vi.mocked(Navigator.push).mockResolvedValueOnce(place as never)
  return form.choosePlace()
}

test('another place replaces all but the title; leaving the choice, or choosing the same one, changes nothing', async () => {
  DataAppController.user.hostRank = 2
  const form = new AddUpdatePostManagementController(route, undefined, room)
  type(form, { title: 'Đẹp', percentCommission: 50, percentCommissionCollaborator: 10, images: ['/a.jpg'] })
  // undefined ends at the missing place; room 7 equals the post's motelId, so begin is not reached
  // and the typed 50 stays.
  for (const same of [undefined, { room: MotelRoom({ id: 7 }) }]) await choose(form, same)
  expect(form.post).toMatchObject({ motelId: 7, percentCommission: 50, images: ['/a.jpg'] })
  await choose(form, { tower })
  // Building 8 differs from the null towerId, so begin builds the post anew: 30 is leastPercent at
  // rank 2, and the typed 10 and the picture go.
  expect(form.post).toMatchObject({
    ...{ title: 'Đẹp', percentCommission: 30, percentCommissionCollaborator: null, images: [] },
    ...{ motelId: null, motelName: null, towerId: 8 },
  })
  expect(form.post.motel?.map(({ id }) => id)).toEqual([1])
})

test('the shares are counted from the rent of today, in whole dong', async () => {
  const form = new AddUpdatePostManagementController(route, undefined, room)
  type(form, { title: 'Đẹp', images: ['/a.jpg'], percentCommission: 30, percentCommissionCollaborator: 10 })
  vi.mocked(ManageRepository.getMotelRoom).mockResolvedValueOnce({ data: { ...room, money: 2_999_999 } } as never)
  await form.addPostManagement.run()
  expect(LumoAlert.showError).not.toHaveBeenCalled()
  const { record } = vi.mocked(ManageRepository.addPostManagement).mock.lastCall![0]
  // 30% of 2,999,999 is 899,999.7 and 10% is 299,999.9, so both are rounded up here. The room
  // names no parking count, yet the record has 0.
  expect(record).toMatchObject({ moneyCommissionAdmin: 900_000, moneyCommissionUser: 300_000, quantityVehicleParked: 0 })
})

/** The post as the back-end has it; what is saved stands there from then on. */
const storedPost = (values: Partial<MotelPost> = {}) => {
  let data = MotelPost({ ...facts, id: 1, userId: 4, title: 'Đẹp', description: 'Của bài', ...values })
  // Hands out a copy, so what is typed in a form does not reach the stored post before it is
  // saved.
  vi.mocked(ManageRepository.getPostManagement).mockImplementation(async () => ({ data: { ...data } }) as never)
  vi.mocked(ManageRepository.updatePostManagement).mockImplementation(async ({ record }) => ({ data: (data = record) }) as never)
  // A function and not the value, because a save puts another object into data.
  return () => data
}
const openStored = async () => {
  const form = new AddUpdatePostManagementController(route, 1, undefined)
  // The constructor starts loading without awaiting it, so post is empty at first.
  await vi.waitFor(() => expect(form.post).toBeTruthy())
  return form
}

// Just null is filled in: a share becomes leastPercent, 0 at this rank, and a sex becomes 0, while
// 15 and 2 stay.
test.each<[string, Partial<MotelPost>, Partial<MotelPost>]>([
  ['without a share', { percentCommission: null }, { percentCommission: 0 }],
  ['with a share of its own', { percentCommission: 15 }, { percentCommission: 15 }],
  ['for nobody in particular', { sex: null }, { sex: 0 }],
  ['for women', { sex: 2 }, { sex: 2 }],
])('a stored post %s', async (_, stored, shown) => {
  storedPost(stored)
  expect((await openStored()).post).toMatchObject(shown)
})

test.each([
  ['a room', () => ({ room: { ...room, sex: null } })],
  ['a building', () => ({ tower })],
])('%s for everybody is offered to everybody', async (_, place) => {
  const form = new AddUpdatePostManagementController(route, undefined, undefined)
  await choose(form, place())
  expect(form.post.sex).toBe(0)
})

// A new price of 4,000,000 at 30% gives a share of 1,200,000. With nothing typed the form closes;
// a typed title keeps it open and unsaved, with the new price beside it. Without a line the stored
// price stays 3,000,000.
test.each<[string, Partial<MotelPost>, isOnLine: boolean, stored: Partial<MotelPost>, shown: Partial<MotelPost> | 'closed']>([
  ['nothing else', {}, true, { money: 4e6, moneyCommissionAdmin: 1_200_000, description: 'Của bài' }, 'closed'],
  ['a title', { title: 'Rẻ' }, true, { money: 4e6, title: 'Đẹp' }, { money: 4e6, title: 'Rẻ' }],
  ['nothing, and no line', {}, false, { money: 3e6 }, { title: 'Đẹp' }],
])('a new price from the room reaches the post; typed in its own form was %s', async (_, typed, isOnLine, stored, shown) => {
  const post = storedPost({ percentCommission: 30 })
  const there = (data: MotelRoom) => vi.mocked(ManageRepository.getMotelRoom).mockResolvedValue({ data } as never)
  // Opening a stored post already asks for the facts of today, so the room has to answer before
  // that.
  there(room)
  const form = await openStored()
  type(form, typed)
  // Has to follow storedPost, which gives updatePostManagement an answer that succeeds.
  if (!isOnLine) vi.mocked(ManageRepository.updatePostManagement).mockRejectedValue(new Error('Mất mạng'))
  // The room changes while its screen is open: choosePlace has read the old price by then, and
  // renewFacts reads the new one.
  vi.mocked(Navigator.push).mockImplementationOnce((async () => {
    const changed = { ...room, money: 4e6, description: 'Của phòng' }
    there(changed)
    return changed
  }) as never)
  await form.choosePlace()
  await vi.waitFor(() => expect(LumoAlert.showError).toHaveBeenCalledTimes(isOnLine ? 0 : 1))
  if (shown === 'closed') await vi.waitFor(() => expect(route.close).toHaveBeenCalledWith('done'))
  else {
    await vi.waitFor(() => expect(form.post).toMatchObject(shown))
    expect(route.close).not.toHaveBeenCalled()
  }
  // The description stays the post's own although the room's was changed too.
  expect(post()).toMatchObject(stored)
})

// Equal room ids are filled in without counting as an edit, even at a new price; id 5 in place of
// 1 changes the post itself, so leaving asks.
test.each([
  ['are as they were', 1, false],
  ['are others now', 5, true],
])(
  'whoever has looked at the rooms of a building that %s is asked on his way back only for what he has changed',
  async (_, id, isAsked) => {
    storedPost({ motelId: null, towerId: 8, motel: [MotelRoom({ id: 1, money: 3e6 })] })
    const page = new Lifetime()
    const form = await page.make(openStored)
    const motel = [MotelRoom({ id, money: 4e6, status: 0, isSupportManageMotel: true })]
    vi.mocked(ManageRepository.getTower).mockResolvedValue({ data: { ...tower, motel } } as never)
    await choose(form, undefined)
    // The rooms are fetched again after the push without being awaited.
    await vi.waitFor(() => expect(form.post.motel).toMatchObject([{ id, money: 4e6 }]))
    expect(page.question?.() !== undefined).toBe(isAsked)
  },
)

test.each([
  ['is left', {}, 1],
  ['stays open for what was typed in it', { title: 'Rẻ' }, 0],
])('a post that was hidden %s', async (_, typed, closed) => {
  storedPost()
  const form = await openStored()
  type(form, typed)
  // Changes the back-end after the form has opened, so status 1 can reach the form just by reading
  // the post again.
  storedPost({ status: 1 })
  await form.changePostStatus.run()
  // A form that closes reads nothing again and keeps its null status; one with a typed title
  // refreshes, takes status 1 and keeps the title.
  await vi.waitFor(() => expect(form.post.status).toBe(closed ? null : 1))
  expect(form.post).toMatchObject(typed)
  expect(route.close).toHaveBeenCalledTimes(closed)
})

const whole = MotelPost({ ...facts, title: 'Đẹp', images: ['/a.jpg'], quantityVehicleParked: 0 })
// Without a fourth value, a stored post is expected to have the same first fault as a new one.
test.each<[string, Partial<MotelPost>, string | undefined, string?]>([
  ['nothing', { motelId: null }, 'Bạn chưa chọn toà nhà/phòng'],
  ['a whole one', {}, undefined],
  ['a title of 50 letters', { title: 'ơ'.repeat(50) }, undefined],
  ['a title of 51', { title: 'ơ'.repeat(51) }, 'Tiêu đề bài đăng không được vượt quá 50 ký tự'],
  ['neither type nor capacity', { type: null, capacity: null }, 'Chưa nhập loại phòng', 'Chưa nhập sức chứa'],
  ['a building without rooms', { motelId: null, towerId: 8, motel: [] }, 'Toà nhà này chưa có phòng nào'],
  ['a building without anything', { motelId: null, towerId: 8, title: '', images: [] }, 'Chưa nhập tiêu đề bài đăng'],
])('%s: the first fault', (_, values, isNew, isChanged = isNew) => {
  // Skips the false entries and takes the message of the first fault; a post without faults gives
  // undefined.
  const first = (isNew: boolean) => [faultsOf({ ...whole, ...values }, isNew).find(Boolean) || undefined].flat()[0]
  expect([first(true), first(false)]).toEqual([isNew, isChanged])
})
