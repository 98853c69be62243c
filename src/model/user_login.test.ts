/*
 * Pins down the byte format of saved accounts: one exact sample in both directions, a round trip
 * with awkward values, entries that must still be read, and entries that must be refused with a
 * given message.
 */
import { describe, expect, it } from 'vitest'
import { UserLogin, UserLoginAdapter } from './user_login'

/**
 * An empty text has no match, so `?? []` makes it an entry of no bytes.
 */
const bytes = (hex: string) => Uint8Array.from(hex.match(/\w\w/g)?.map(pair => Number.parseInt(pair, 16)) ?? [])
/**
 * Tag 0x21, 8 fields, then index, kind and value for each: `00 04 02 00 00 00 41 6E` is field 0, a
 * text of 2 bytes, "An"; `01 00` is field 1, absent.
 */
const stored = '21 08 00 04 02 00 00 00 41 6E 01 00 02 00 03 00 04 00 05 01 00 00 00 00 00 00 1C 40 06 03 01 07 00'

describe('a saved account in its box', () => {
  it('keeps its exact bytes', () => {
    const account = UserLogin({ name: 'An', id: 7, isHost: true })
    expect(UserLoginAdapter.write(account)).toEqual(bytes(stored))
    expect(UserLoginAdapter.read(bytes(stored))).toEqual(account)
  })

  it('keeps Vietnamese names', () => {
    // 300 letters need a second length byte (2C 01), 2 ** 40 does not fit 32 bits, and `false`
    // must not come back as null.
    const account = UserLogin({ name: 'Nguyễn Thị Ánh', token: 'a'.repeat(300), id: 2 ** 40, isAdmin: false })
    expect(UserLoginAdapter.read(UserLoginAdapter.write(account))).toEqual(account)
  })

  it.each([
    ['no field at all', '21 00', {}],
    ['a field of a later version', '21 02 05 01 00 00 00 00 00 00 1C 40 09 03 01', { id: 7 }],
    ['a field twice', '21 02 06 03 00 06 03 05', { isHost: true }],
  ])('reads an entry with %s', (_, hex, account) => {
    // Index 9 has no name and is dropped; of a repeated field the last value wins.
    expect(UserLoginAdapter.read(bytes(hex))).toEqual(UserLogin(account))
  })

  it.each([
    ['nothing', '', 'Not enough bytes available.'],
    ['a text cut short', '21 01 00 04 09 00 00 00 41 6E', 'Not enough bytes available.'],
    ['a missing field', '21 02 06 03 01', 'Not enough bytes available.'],
    ['a text for the id', '21 01 05 04 01 00 00 00 37', 'id: expected an integer'],
    ['an unknown kind of value', '21 01 05 02 00 00 00 00 00 00 1C 40', 'no value of kind 2'],
    ['another record', '22 00', 'not a saved account'],
  ])('refuses %s', (_, hex, message) => {
    expect(() => UserLoginAdapter.read(bytes(hex))).toThrow(message)
  })
})
