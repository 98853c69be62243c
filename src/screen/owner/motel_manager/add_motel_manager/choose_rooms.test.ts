/*
 * Checks that chooseRooms merges the picker's answers into the manager it is given. One manager
 * goes through six answers in a row, so each expected entry rests on the one before.
 */
import { expect, test, vi } from 'vitest'
import { Navigator } from '~/kit/navigator/navigator'
import { MotelRoom } from '~/model/motel_room'
import { SupportManageTower } from '~/model/support_manage_tower'
import { Tower } from '~/model/tower'
import { chooseRooms } from './choose_rooms'

// Replaces the navigation, so that each call of push returns the answer queued just before it.
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() } }))
vi.mock('../screens', () => ({ ChooseTowerManagerScreen: 'picker' }))

const tower = (id: number, ...rooms: number[]) => Tower({ id, motel: rooms.map(id => MotelRoom({ id })) })

test('the rooms chosen in a building replace those chosen there before; a building without any goes', async () => {
  const manager = SupportManageTower()
  const rooms: Record<number, number[]>[] = []
  // In turn: a first building, an unknown one without rooms, a second one, the first with fewer
  // rooms, a picker closed without a choice, and the second one emptied.
  for (const chosen of [tower(1, 11, 12), tower(2), tower(3, 31), tower(1, 12), undefined, tower(3)]) {
    vi.mocked(Navigator.push).mockResolvedValueOnce(chosen as never)
    await chooseRooms(manager)
    rooms.push(Object.fromEntries(manager.towers!.map(({ id, motel }) => [id, motel!.map(room => room.id!)])))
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
