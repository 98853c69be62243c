/*
 * Checks the offered ranges, the labels of chart points and the order in which charts load. The
 * clock is faked and the time zone fixed, so the results depend neither on the day nor on the
 * machine. The last test drives a real `ReportController` with two mocked loads, through a failure
 * and a second try.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { ranges } from './choose_time/ranges'
import { pointLabel } from './frame/figures'
import { ReportController } from './frame/report_controller'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubEnv('TZ', 'Europe/Berlin') // whose clocks are put forward in the night to 31 March 2024
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllEnvs()
})

const show = ({ from, to }: { from: Date; to: Date }) => `${LumoDateUtils.getDDMMYY(from)} ${LumoDateUtils.getDDMMYY(to)}`

// The last case crosses the change of the clocks. Thirty times 24 hours before midnight on 2 April
// is 23:00 on 2 March, while counting by the calendar gives 3 March as expected here.
test.each([
  [
    '2024-01-01T15:00', // a Monday
    ['01-01-2024 01-01-2024', '25-12-2023 01-01-2024', '25-12-2023 31-12-2023'],
    ['01-01-2024 01-01-2024', '02-12-2023 01-01-2024', '01-12-2023 31-12-2023'],
  ],
  [
    '2024-03-31T01:00', // a Sunday
    ['25-03-2024 31-03-2024', '24-03-2024 31-03-2024', '18-03-2024 24-03-2024'],
    ['01-03-2024 31-03-2024', '01-03-2024 31-03-2024', '01-02-2024 29-02-2024'],
  ],
  [
    '2024-04-02T15:00',
    ['01-04-2024 02-04-2024', '26-03-2024 02-04-2024', '25-03-2024 31-03-2024'],
    ['01-04-2024 02-04-2024', '03-03-2024 02-04-2024', '01-03-2024 31-03-2024'],
  ],
])('the ranges offered on %s', (now, weeks, months) => {
  // Parsed within the test, when the time zone is already set: a text without an offset is read as
  // local time.
  vi.setSystemTime(new Date(now))
  const [, week, month] = ranges()
  expect(week!.options.map(show)).toEqual(weeks)
  expect(month!.options.map(show)).toEqual(months)
})

// Place 12 wraps round to the first month, as 12 % 12 + 1 is 1. The hour stays 9 although it is 11
// in Berlin by then.
test.each([
  ['month', '2024-05-01', 0, 'Tháng 1'],
  ['month', '2024-05-01', 12, 'Tháng 1'],
  ['hour', '2024-05-01T09:00:00Z', 3, '9h'],
  ['hour', null, 3, ''],
  ['day', '2024-05-01T09:00:00', 3, '01/05'],
])('a point of a chart by %s at %s', (type, time, at, label) =>
  expect(pointLabel(type, time ? DateTime.parse(time) : null, at)).toBe(label),
)

test('where charts come in turn, the others wait for the first one and follow it, also when it is tried again', async () => {
  const first = vi.fn(async () => ({ data: {} }))
  const second = vi.fn(async () => ({ data: {} }))
  // Only the first call fails; the next one falls back to the function given above.
  first.mockRejectedValueOnce(new Error('Mất kết nối'))
  const report = new ReportController([first, second], true)
  const [leader, follower] = report.records
  // The constructor has already started the first load, so the follower counts as waiting before
  // it is asked for anything.
  expect(report.isWaitingFor(follower!)).toBe(true)
  await vi.waitFor(() => expect(report.isWaitingFor(follower!)).toBe(false))
  expect(second).not.toHaveBeenCalled()
  expect(report.hasFailed(follower!)).toBe(true)
  // Success gives the leader a value, and that change is what makes the controller load the
  // follower.
  await leader!.load()
  await vi.waitFor(() => expect(follower!.value).toEqual({}))
  expect(second).toHaveBeenCalledTimes(1)
  expect(report.hasFailed(follower!)).toBe(false)
})
