/*
 * Checks, against records in memory, that work is not done twice when its reply is lost. The
 * `line` flags make a reply fail after the work is done, and the tests then try again and look at
 * the ids, the records or the error.
 */
import { expect, test } from 'vitest'
import { Failure, LostReply } from './failure'
import { Added, change } from './once'

interface Room {
  id: number
  name: string
  money?: number
}
/** A host's rooms, looked for by their name. */
function host() {
  const rooms: Room[] = [{ id: 7, name: 'P.101' }]
  const draft = { name: 'P.102' }
  const line = { losesReplies: false, isDown: false }
  // The search answers through this too, so while the line is down a lost record cannot be looked
  // up either.
  const answer = <T>(data: T) => {
    if (line.isDown) throw new LostReply('Mất mạng')
    return { data }
  }
  const added = new Added<Room>(
    async search => answer({ items: rooms.filter(({ name }) => name === search) }),
    () => draft.name,
  )
  const add = async () => {
    // Ids count up from the last room, so 8 is the room of the first try and 9 proves a further
    // one. The spread copies the draft: renaming it later leaves stored rooms alone.
    const room = { id: rooms.at(-1)!.id + 1, ...draft }
    rooms.push(room)
    line.isDown = line.losesReplies
    return answer(room)
  }
  /** Its reply is lost, and nothing can be found out then. */
  const lose = async () => {
    line.losesReplies = true
    await expect(added.once(add)).rejects.toThrow('Mất mạng')
    line.losesReplies = line.isDown = false
  }
  return { rooms, draft, added, add, lose }
}

test('a reply that was lost is found at the next try, and nothing is added twice', async () => {
  const { rooms, added, add, lose } = host()
  await lose()
  expect(await added.once(add)).toMatchObject({ id: 8 })
  expect(rooms).toHaveLength(2)
  // Once found, room 8 is settled: the same name now means a new room.
  expect(await added.once(add)).toMatchObject({ id: 9 })
})

test('what was changed between two tries, its name too, goes into the record that had arrived, and into no other', async () => {
  const { rooms, draft, added, add, lose } = host()
  await lose()
  // Room 7 has this name, so a search by the new name would hit the wrong record.
  draft.name = 'P.101' // as another one is called
  const refuse = () => Promise.reject(new Failure('Tên đã có'))
  // A refused update must not forget room 8, which the next try still has to change.
  await expect(added.once(add, refuse)).rejects.toThrow('Tên đã có')
  const update = async (id: number) => {
    const room = { id, ...draft, money: 5 }
    rooms.splice(
      rooms.findIndex(other => other.id === id),
      1,
      room,
    )
    return { data: room }
  }
  expect(await added.once(add, update)).toEqual({ id: 8, name: 'P.101', money: 5 })
  expect(rooms).toEqual([
    { id: 7, name: 'P.101' },
    { id: 8, name: 'P.101', money: 5 },
  ])
})

test('a refusal is none of it: the next try adds', async () => {
  const { rooms, draft, added, add } = host()
  await expect(added.once(() => Promise.reject(new Failure('Thiếu giá phòng')))).rejects.toThrow('Thiếu giá phòng')
  rooms.push({ id: 8, ...draft }) // by another phone
  expect(await added.once(add)).toMatchObject({ id: 9 })
})

test('a bill that was confirmed without a reply is not refused at the next try; one that somebody else confirmed is', async () => {
  let status = 1
  const line = { isDown: false }
  const answer = () => {
    if (line.isDown) throw new LostReply('Mất mạng')
    return { data: { status } }
  }
  const send = async () => {
    if (status === 2) throw new Failure('Hoá đơn đã được xác nhận')
    status = 2
    return answer()
  }
  const confirm = () =>
    change(
      send,
      async () => answer(),
      bill => bill.status === 2,
    )
  // The lost try is remembered by this one function, so it is called twice; the fresh `confirm()`
  // at the end knows of none and is refused.
  const impatient = confirm()
  line.isDown = true
  await expect(impatient()).rejects.toThrow('Mất mạng')
  line.isDown = false
  await impatient()
  await expect(confirm()()).rejects.toThrow('đã được xác nhận')
})
