/*
 * Pins down the texts that users read: amounts, ages, addresses, dates, report ranges and faults
 * in phone numbers, and the brightness of colours. Most cases are tables of input and expected
 * text, with rows on both sides of a limit. The clock is faked around each test, so that ages and
 * ranges are reckoned from a moment that stands still.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { DateTime } from './date_time'
import { luminance } from './lumo_color_utils'
import { LumoDateUtils } from './lumo_date_utils'
import { LumoStringUtils } from './lumo_string_utils'
import { PhoneNumberValid } from './phone_number_valid'

beforeEach(() => {
  // This freezes `Date` as well: the test and the code under it read the same "now", without which
  // an age of exactly one hour could not be checked.
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

describe('money', () => {
  // Rounding comes before the sign: 999.5 gains a group, and -0.2 becomes 0 without a minus.
  it.each([
    [0, '0', '0'],
    [999.5, '1.000', '1,000'],
    ['1500000', '1.500.000', '1,500,000'],
    ['3500000.0', '3.500.000', '3,500,000'],
    [-2500, '-2.500', '-2,500'],
    [-0.2, '0', '0'],
  ])('%s', (value, money, unit) => {
    expect(LumoStringUtils.convertToMoney(value)).toBe(money)
    expect(LumoStringUtils.convertToUnit(value)).toBe(unit)
    // `Math.round(-0.2)` is -0, which `toBe` tells apart from 0; `|| 0` evens that out.
    expect(Number(LumoStringUtils.convertFormatText(unit))).toBe(Math.round(Number(value)) || 0)
  })
  // `Number` would read the two blank texts as 0, so they are refused on their own. A grouped
  // amount must go through `convertFormatText` first.
  it.each(['', ' ', 'ba triệu', '1,500'])('refuses "%s"', text => {
    expect(() => LumoStringUtils.convertToMoney(text)).toThrow()
  })
  it.each([
    [20, '20'],
    [20.5, '20.5'],
    [20.25, '20.3'],
  ])('%s without needless decimals', (value, text) => expect(LumoStringUtils.removeDecimalZeroFormat(value)).toBe(text))
})

describe('ages', () => {
  const minute = 60_000
  const hour = 60 * minute
  // Each unit starts exactly at its length. A month is 720 hours and a year 8760, so 8700 hours
  // still count as 12 months. A negative age is a moment ahead of this clock.
  it.each([
    [-hour, 'Đang hoạt động'],
    [40_000, 'Đang hoạt động'],
    [59 * minute, '59 phút trước'],
    [hour, '1 giờ trước'],
    [24 * hour - 1, '23 giờ trước'],
    [24 * hour, '1 ngày trước'],
    [167 * hour, '6 ngày trước'],
    [168 * hour, '1 tuần trước'],
    [719 * hour, '4 tuần trước'],
    [720 * hour, '1 tháng trước'],
    [8700 * hour, '12 tháng trước'],
    [2 * 8760 * hour, '2 năm trước'],
  ])('%s ms: %s', (age, text) => {
    expect(LumoStringUtils.displayTimeAgoFromTime(new Date(Date.now() - age))).toBe(text)
  })
  it('are right on a phone in Japan, too', () => {
    vi.stubEnv('TZ', 'Asia/Tokyo')
    vi.setSystemTime('2024-03-05T15:30:00+07:00')
    // Both are 08:00 UTC, half an hour ago, as a text without a zone is taken for Vietnamese time.
    // Read as Tokyo time, the first would be two and a half hours old.
    const received = ['2024-03-05T15:00:00', '2024-03-05T08:00:00Z'].map(DateTime.parse)
    expect(received.map(time => LumoStringUtils.displayTimeAgoFromTime(time))).toEqual(['30 phút trước', '30 phút trước'])
    vi.unstubAllEnvs()
  })
})

it('shortens addresses and names banks', () => {
  // Only the words go, while the spaces around them stay. Lower-case "quận" is not matched.
  expect(LumoStringUtils.convertAddress('Quận 1, Thành phố Hồ Chí Minh')).toBe(' 1,  Hồ Chí Minh')
  expect(LumoStringUtils.convertAddress('Phường Bến Nghé, quận 1')).toBe('Phường Bến Nghé, quận 1')
  expect(LumoStringUtils.convertBankName('MB')).toBe('Ngân hàng TMCP Quân Đội(MBBank)')
  // "toString" is found on every plain object, so the lookup must accept own keys only.
  expect([LumoStringUtils.convertBankName('mb'), LumoStringUtils.convertBankName('toString')]).toEqual(['', ''])
})

it('shows dates in local time or as they came', () => {
  const { getDDMMYY, getDDMMYY3, getDDMMYY4, getDDMM, getHHMM, getHHMMSS, getYYMMDD } = LumoDateUtils
  // Months count from 0 here: 2 is March.
  const date = new Date(2024, 2, 5, 7, 8, 9)
  expect([getYYMMDD, getDDMMYY, getDDMMYY4, getDDMMYY3, getDDMM, getHHMM, getHHMMSS].map(show => show(date))).toEqual([
    '2024-03-05',
    '05-03-2024',
    '05/03/2024',
    '05-03-2024 07:08',
    '05/03',
    '07:08',
    '07:08:09',
  ])
  const received = DateTime.parse('2024-03-05T23:30:00Z')
  expect(getDDMMYY3(received, 'as received')).toBe('05-03-2024 23:30')
  expect(getDDMMYY3(received)).toBe(getDDMMYY3(received.toDate()))
  expect(getDDMMYY(null)).toBe('')
})

describe('bounds of time ranges', () => {
  // The order matters: it matches the columns below, and the last three must be those of the
  // years, which `slice(7)` picks out.
  const names = [
    'getYesterdayDATETIME',
    'getFirstDayOfWeekDATETIME',
    'getFirstDayOfLastWeekDATETIME',
    'getEndDayOfLastWeekDATETIME',
    'getFirstDayOfMonthDATETIME',
    'getFirstDayOfLastMonthDATETIME',
    'getEndDayOfLastMonthDATETIME',
    'getFirstDayOfThisYearDATETIME',
    'getFirstDayOfLastYearDATETIME',
    'getEndDayOfLastYearDATETIME',
  ] as const
  // 1 January 2025 is a Wednesday, weekday 3: the week starts on day 1 - 3 + 1 = -1, which `Date`
  // turns into 30 December. Sunday counts as 7, so 10 March still belongs to the week of the 4th.
  it.each([
    // A Monday, a Sunday, and the first day of a year.
    [[2024, 3, 4], '03/03 04/03 26/02 03/03 01/03 01/02 29/02 01/01 01/01 31/12'],
    [[2024, 3, 10], '09/03 04/03 26/02 03/03 01/03 01/02 29/02 01/01 01/01 31/12'],
    [[2025, 1, 1], '31/12 30/12 23/12 29/12 01/01 01/12 31/12 01/01 01/01 31/12'],
  ])('%s', ([year, month, day], bounds) => {
    // Set to the afternoon, so that a bound which kept the time of day would fail the check for
    // midnight.
    vi.setSystemTime(new Date(year!, month! - 1, day, 15, 30))
    const dates = names.map(name => LumoDateUtils[name]())
    expect(dates.map(date => LumoDateUtils.getDDMM(date)).join(' ')).toBe(bounds)
    expect(dates.map(date => LumoDateUtils.getHHMMSS(date))).toEqual(names.map(() => '00:00:00'))
    expect(dates.slice(7).map(date => date.getFullYear())).toEqual([year, year! - 1, year! - 1])
  })
})

// Without a prefix 10 to 12 digits pass, so 13 fail. A leading "+9" or "09" may come on top, which
// lets the last two through with 12 more.
it.each([
  ['', 'Hãy nhập số điện thoại'],
  ['090123456', 'Số điện thoại không hợp lệ'],
  ['0901 234567', 'Số điện thoại không hợp lệ'],
  ['1234567890123', 'Số điện thoại không hợp lệ'],
  ['0901234567', null],
  ['+9123456789012', null],
  ['09123456789012', null],
])('phone number "%s": %s', (text, fault) => expect(PhoneNumberValid.validateMobile(text)).toBe(fault))

it('knows bright colours from dark ones', () => {
  expect(['#000000', '#ffffff'].map(luminance)).toEqual([0, 1])
  // Red adds 0.2126, green about 0.068 and blue about 0.001.
  expect(luminance('#ff5722')).toBeCloseTo(0.282, 3)
})
