/*
 * Checks the post texts on plain records, with nothing rendered. A table puts a room and several
 * buildings through the same three functions, and a separate case covers addresses with gaps.
 */
import { expect, test } from 'vitest'
import { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import { fullAddress, postArea, postCapacity, postPrice, shortAddress } from './post_text'

/**
 * The cheapest room is also the largest, so each bound has to be found by its own key: 1.500.000
 * comes from the second room, 18 m2 from the first.
 */
const rooms = [
  MotelRoom({ money: 3_000_000, area: 18, capacity: 2 }),
  MotelRoom({ money: 1_500_000, area: 30, capacity: 4 }),
  MotelRoom({ area: 25, capacity: 3 }), // its price is not known: it sets no bound
]

// Once `towerId` is set, the building's own 9s must not show: its rooms decide. Capacity is their
// upper bound alone, 4 rather than "2 - 4".
test.each([
  ['a room', { money: 2_500_000, area: 25, capacity: 2 }, '2.500.000 VNĐ/phòng', '25 m2', 2],
  ['a room that says nothing', {}, '0 VNĐ/phòng', '0 m2', 0],
  ['a building', { towerId: 1, money: 9, area: 9, capacity: 9, motel: rooms }, '1.500.000 - 3.000.000 VNĐ', '18 - 30 m2', 4],
  ['a building without rooms', { towerId: 1, motel: [] }, '0 - 0 VNĐ', '0 - 0 m2', 0],
  ['a building of equal rooms', { towerId: 1, motel: [rooms[0]!, rooms[0]!] }, '3.000.000 - 3.000.000 VNĐ', '18 - 18 m2', 2],
])('%s', (_, values, price, area, capacity) => {
  const post = MotelPost(values)
  expect([postPrice(post), postArea(post), postCapacity(post)]).toEqual([price, area, capacity])
})

// Each part brings its own comma and the province ends the line, so the missing ward leaves no
// gap.
test('an address leaves out what is missing', () => {
  const place = { addressDetail: 'Số 1', wardsName: null, districtName: 'Quận 7', provinceName: 'Hồ Chí Minh' }
  expect(fullAddress(place)).toBe('Số 1, Quận 7, Hồ Chí Minh')
  expect(shortAddress(place)).toBe('Quận 7, Hồ Chí Minh')
  expect(fullAddress({ addressDetail: 'Số 1' })).toBe('Số 1, ')
})
