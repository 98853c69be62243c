/*
 * Pins the exact texts that room_post makes of prices, phone numbers and service charges, from
 * tables of cases.
 */
import { expect, it } from 'vitest'
import { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import { chargeOf, monthlyPrice, phoneFor, roomOf } from './room_post'

/**
 * Rooms that differ in nothing but their price, null included.
 */
const rooms = (...prices: (number | null)[]) => prices.map(money => MotelRoom({ money }))

// The order of the rooms doesn't matter, and one without a price is left out of the range, not
// counted as 0.
it.each([
  ['one room', { motelId: 7, money: 2_500_000 }, '2.500.000 VNĐ/Tháng'],
  ['one room without a price', { motelId: 7 }, '0 VNĐ/Tháng'],
  ['a building', { towerId: 3, motel: rooms(2_500_000, 1_800_000, 3_000_000) }, '1.800.000 - 3.000.000VNĐ/Tháng'],
  ['a building with a room without a price', { towerId: 3, motel: rooms(null, 1_800_000) }, '1.800.000 - 1.800.000VNĐ/Tháng'],
  ['a building without rooms', { towerId: 3, motel: [] }, '0 - 0VNĐ/Tháng'],
  ['a room chosen in a building', { towerId: 3, motelId: 7, money: 3e6, motel: rooms(1e6, 3e6) }, '3.000.000 VNĐ/Tháng'],
])('says the price of %s', (_, values, price) => {
  const post = MotelPost(values)
  // Without a `motelId` no room is passed, just as RoomPostDetail does before a choice.
  expect(monthlyPrice(post, post.motelId === null ? null : roomOf(post))).toBe(price)
})

// Seven characters are kept at most, so '0912' stays whole before the stars.
it.each([
  ['0912345678', true, '0912345678'],
  ['0912345678', false, '0912345***'],
  ['0912', false, '0912***'],
  [null, false, '***'],
  [null, true, ''],
])('shows the number %s to a known user: %s', (number, isKnown, shown) => {
  expect(phoneFor(isKnown, number)).toBe(shown)
})

// One long unit is shortened; a null unit leaves the slash.
it.each([
  [100_000, 'Người hoặc số lượng', '100.000đ/Người'],
  [3500, 'kWh', '3.500đ/kWh'],
  [null, null, '0đ/'],
])('charges %s for each %s', (serviceCharge, serviceUnit, charge) => {
  expect(chargeOf({ serviceCharge, serviceUnit })).toBe(charge)
})
