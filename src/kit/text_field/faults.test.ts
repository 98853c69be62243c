/*
 * Tests how faults follow a form: `checks` reads the observable `room`, `markFaults` hangs them on
 * the page at the top of `Navigator`, and `told` asks that page as a field would.
 */
import { observable, runInAction } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator } from '~/kit/navigator/navigator'
import { type Fault, isRefused, markFaults } from './faults'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))
vi.mock('./show_part', () => ({ showPart: () => {} }))
const page = { faultAt: (_: string): string | undefined => undefined }
// Empty, as vitest lifts `vi.mock` above `page`; `beforeEach` puts the page in.
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: {} }))

const room = observable({ name: '', phone: '' })
/**
 * An empty phone yields the second fault, a short one the third, never both.
 */
const checks = (): Fault[] => [
  !room.name && ['Chưa nhập tên', 'name'],
  !room.phone && ['Chưa nhập số điện thoại', 'phone'],
  !!room.phone && room.phone.length < 10 && ['Số điện thoại không hợp lệ', 'phone'],
]
const type = (values: Partial<typeof room>) => runInAction(() => Object.assign(room, values))
const told = () => [page.faultAt('name'), page.faultAt('phone')]
beforeEach(() => {
  Object.assign(Navigator, { top: page })
  type({ name: '', phone: '' })
})

test('a toast tells the first fault, each field its own until it is right', () => {
  expect(isRefused(checks)).toBe(true)
  expect(LumoAlert.showError).toHaveBeenCalledExactlyOnceWith('Chưa nhập tên')
  expect(told()).toEqual(['Chưa nhập tên', 'Chưa nhập số điện thoại'])
  // No new check is needed: `faultAt` runs `checks` again whenever asked.
  type({ name: 'Lan', phone: '09' })
  expect(told()).toEqual([undefined, 'Số điện thoại không hợp lệ'])
  type({ phone: '0901000001' })
  expect(told()).toEqual([undefined, undefined])
})

test('a form that is emptied once it was sent blames nobody', () => {
  markFaults(checks)
  type({ name: 'Lan', phone: '0901000001' })
  // Success swaps `checks` for an empty list, so the emptied fields below stay quiet.
  expect(isRefused(checks)).toBe(false)
  type({ name: '', phone: '' })
  expect(told()).toEqual([undefined, undefined])
})
