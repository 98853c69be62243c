import { runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import type { Route } from '~/kit/navigator/navigator'
import { editor } from './editor'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: {} }))
vi.mock('~/kit/dialog/questions', () => ({}))

test('a save leaves what a colleague has changed since the form was opened', async () => {
  let stored = { phone: '0901', account: 'old' }
  const from = async () => ({ data: { ...stored } })
  const { record, save } = editor({} as Route, { from, send: async sent => (stored = sent), stays: true })
  await vi.waitFor(() => expect(record.value).toBeTruthy())
  stored = { ...stored, account: 'new' }
  runInAction(() => (record.value!.phone = '0902'))
  expect(await save.run()).toBe(true)
  expect(stored).toEqual({ phone: '0902', account: 'new' })
})
