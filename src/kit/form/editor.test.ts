/*
 * Checks that a save in a form that stays open neither overwrites what changed elsewhere nor hides
 * what is typed afterwards. A variable plays the back-end: from reads a copy of it, send replaces
 * it, and the record is read again after the save. What is still unsaved shows in life.question,
 * which gives undefined when there is nothing to ask.
 */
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
  // 0903 differs from the 0902 just saved, so there is a question; its promise is truthy even
  // though it resolves to false.
  expect(life.question!()).toBeTruthy()
})

test('what is typed while a save is read back is not taken for saved', async () => {
  let stored = { phone: '0901' }
  let line = Promise.resolve()
  let arrive = () => {}
  const from = () => line.then(() => ({ data: { ...stored } }))
  const send = async (sent: typeof stored) => {
    stored = { ...sent }
    // The read after the save hangs on this promise until arrive is called, which leaves time to
    // type 0903 in between.
    line = new Promise(done => (arrive = done))
  }
  const life = new Lifetime()
  const { record, save } = editor({ life } as Route, { key: '', from, send, stays: true })
  await vi.waitFor(() => expect(record.value).toBeTruthy())
  runInAction(() => (record.value!.phone = '0902'))
  await save.run()
  runInAction(() => (record.value!.phone = '0903'))
  arrive()
  // A timer fires after the waiting promise callbacks, so the late read can finish before the
  // check.
  await new Promise(done => setTimeout(done))
  expect(life.question?.()).toBeTruthy()
})
