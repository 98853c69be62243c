import { runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { Lifetime } from '~/kit/navigator/lifetime'
import type { Route } from '~/kit/navigator/navigator'
import { editor } from './editor'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: {} }))
vi.mock('~/kit/dialog/questions', () => ({ askToDelete: async () => false }))
vi.mock('~/platform/draft_store', () => ({ DraftStore: { get: () => null, set: () => {} } }))

test('a save leaves what a colleague has changed since the form was opened, and nothing to ask about', async () => {
  let stored = { phone: '0901', account: 'old' }
  const from = async () => ({ data: { ...stored } })
  const life = new Lifetime()
  const { record, save } = editor({ life } as Route, { key: '', from, send: async sent => (stored = sent), stays: true })
  await vi.waitFor(() => expect(record.value).toBeTruthy())
  stored = { ...stored, account: 'new' }
  runInAction(() => (record.value!.phone = '0902'))
  expect(await save.run()).toBe(true)
  expect(stored).toEqual({ phone: '0902', account: 'new' })
  await vi.waitFor(() => expect(life.question).toBeTruthy())
  expect(life.question!()).toBeUndefined()
  runInAction(() => (record.value!.phone = '0903'))
  expect(life.question!()).toBeTruthy()
})
