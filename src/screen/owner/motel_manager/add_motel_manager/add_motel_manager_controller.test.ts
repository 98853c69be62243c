/*
 * Runs chooseRooms six times on one form, with a prepared answer of the picker each time, and
 * compares the rooms per building after each run. The steps build on one another, so their order
 * is part of the test.
 */
import { expect, test, vi } from 'vitest'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { MotelRoom } from '~/model/motel_room'
import { Tower } from '~/model/tower'
import { AddMotelManagerController } from './add_motel_manager_controller'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: {} }))
vi.mock('~/kit/dialog/questions', () => ({}))
// With push replaced, no screen opens and each run gets the answer queued for it.
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() } }))
vi.mock('~/data/repository/manage_repository', () => ({ ManageRepository: {} }))
vi.mock('../screens', () => ({ ChooseTowerManagerScreen: 'picker' }))

const tower = (id: number, ...rooms: number[]) => Tower({ id, motel: rooms.map(id => MotelRoom({ id })) })

test('the rooms chosen in a building replace those chosen there before; a building without any goes', async () => {
  // Without an id the form starts with an empty list and loads nothing, so an empty route and an
  // empty repository will do.
  const form = new AddMotelManagerController({} as Route)
  const rooms: Record<number, number[]>[] = []
  for (const chosen of [tower(1, 11, 12), tower(2), tower(3, 31), tower(1, 12), undefined, tower(3)]) {
    vi.mocked(Navigator.push).mockResolvedValueOnce(chosen as never)
    await form.chooseRooms()
    rooms.push(Object.fromEntries(form.manager.value!.towers!.map(({ id, motel }) => [id, motel!.map(room => room.id!)])))
  }
  expect(rooms).toEqual([
    { 1: [11, 12] },
    { 1: [11, 12] },
    { 1: [11, 12], 3: [31] },
    { 1: [12], 3: [31] },
    { 1: [12], 3: [31] },
    { 1: [12] },
  ])
})
