/*
 * Checks how a date text is read, written back and compared, with the process set to Vietnamese
 * time, since texts without a zone depend on it.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { DateTime } from './date_time'

const zone = process.env.TZ
const fields = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes()].join(' ')

describe('a date on a phone in Vietnam', () => {
  beforeAll(() => {
    // Set in a hook and not on loading, so that the old zone can be put back afterwards.
    process.env.TZ = 'Asia/Ho_Chi_Minh'
  })
  afterAll(() => {
    // Assigning undefined to an environment variable would store the text "undefined", hence the
    // delete.
    if (zone === undefined) delete process.env.TZ
    else process.env.TZ = zone
  })

  // In the last row the offset is -210 minutes: midnight there is 03:30 UTC and 10:30 in Vietnam,
  // while `asReceived` gives back 0:00. Microseconds are written only where they are not zero.
  it.each([
    // received                          written back                    local             as received
    ['1990-05-01', '1990-05-01T00:00:00.000', '1990 5 1 0 0', '1990 5 1 0 0'],
    ['2024-03-05 08:30:15', '2024-03-05T08:30:15.000', '2024 3 5 8 30', '2024 3 5 8 30'],
    ['2024-03-05T20:30:00.123456Z', '2024-03-05T20:30:00.123456Z', '2024 3 6 3 30', '2024 3 5 20 30'],
    ['2024-03-05T20:30:00.000000Z', '2024-03-05T20:30:00.000Z', '2024 3 6 3 30', '2024 3 5 20 30'],
    ['2024-03-05T00:00:00+09:00', '2024-03-04T15:00:00.000Z', '2024 3 4 22 0', '2024 3 5 0 0'],
    ['2024-03-05T00:00-0330', '2024-03-05T03:30:00.000Z', '2024 3 5 10 30', '2024 3 5 0 0'],
  ])('%s', (text, written, local, asReceived) => {
    const date = DateTime.parse(text)
    expect(String(date)).toBe(written)
    expect(fields(date.toDate())).toBe(local)
    expect(fields(date.asReceived())).toBe(asReceived)
  })

  // Some fail the pattern, such as "5"; 30 February fits it and is caught by the comparison with
  // the date written back.
  it.each(['01/05/1990', '2024-02-30', '2024-13-01', '2024-03-05T25:00:00', '0000-00-00 00:00:00', '5', ''])(
    'refuses "%s"',
    text => {
      expect(() => DateTime.parse(text)).toThrow(TypeError)
    },
  )

  it('tells the earlier from the later', () => {
    // 08:00 in Vietnam is 01:00 UTC, one minute after the other.
    expect(DateTime.parse('2024-03-05T08:00:00') > DateTime.parse('2024-03-05T00:59:00Z')).toBe(true)
    expect(DateTime.now() >= DateTime.of(new Date(0))).toBe(true)
  })
})
