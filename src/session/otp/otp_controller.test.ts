/*
 * Drives the code countdown with fake timers and a mocked repository, so that no time passes and
 * no code is sent. The tests cover the wait between two requests, and the two clocks that measure
 * it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AccountRepository } from '~/data/repository/account_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { OtpController } from './otp_controller'

// Vitest lifts these mocks above the imports, so the controller gets them too. A bare vi.fn()
// returns undefined, which counts as a request that succeeded.
vi.mock('~/data/repository/account_repository', () => ({ AccountRepository: { sendOtp: vi.fn(), sendOtpWithdraw: vi.fn() } }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
const { sendOtp, sendOtpWithdraw } = vi.mocked(AccountRepository)

beforeEach(() => vi.useFakeTimers())
// Forgets the calls of the test before, since the counts below start from zero.
afterEach(() => void vi.clearAllMocks())

test('a new code may be asked for 30 seconds after the last one, and each asking starts the wait anew', async () => {
  // The wait begins before the request is answered, so even a refused one counts down from 30.
  sendOtp.mockRejectedValueOnce(new Error('Số điện thoại bị khoá'))
  const otp = new OtpController('0900000001', false)
  await otp.send()
  expect(LumoAlert.showError).toHaveBeenCalledWith('Số điện thoại bị khoá')
  expect(otp.hasFailed).toBe(true) // and nothing says that a code was sent
  const seen = [otp.countdown]
  for (let second = 0; second < 29; second++) {
    vi.advanceTimersByTime(1000)
    seen.push(otp.countdown)
  }
  expect(seen).toEqual(Array.from({ length: 30 }, (_, at) => 30 - at))
  // One second is still left, so this asks for nothing.
  otp.resend()
  expect(sendOtp).toHaveBeenCalledTimes(1)

  vi.advanceTimersByTime(1000)
  otp.resend()
  expect([otp.countdown, sendOtp.mock.calls.length]).toEqual([30, 2])
  vi.advanceTimersByTime(1000)
  expect(otp.countdown).toBe(29)
})

test('the wait goes on while the app sleeps and when the clock is set back; without a request there is none', () => {
  const asleep = new OtpController('', true)
  asleep.send()
  asleep.stop()
  // Moves only the date, not performance.now(): 25 seconds have passed by the larger of the two,
  // which leaves 5.
  vi.setSystemTime(Date.now() + 25_000)
  asleep.run()
  expect([asleep.countdown, sendOtpWithdraw.mock.calls.length]).toEqual([5, 1])

  const setBack = new OtpController('', true)
  setBack.send()
  // By the date, the time passed is now negative, so the other clock's 29 seconds count.
  vi.setSystemTime(Date.now() - 3_600_000)
  vi.advanceTimersByTime(29_000)
  expect(setBack.countdown).toBe(1)

  const silent = new OtpController('', false)
  // Without a request there is no start time, so no timer starts and the countdown stays at 30,
  // which also blocks resend.
  silent.run()
  vi.advanceTimersByTime(60_000)
  silent.resend()
  expect([silent.countdown, sendOtp.mock.calls.length]).toEqual([30, 0])
})
