/*
 * Checks whose drafts go when a saved account is forgotten, with the question answered by yes.
 */
import { expect, test, vi } from 'vitest'
import { User } from '~/model/user'
import { UserLogin } from '~/model/user_login'
import { DraftStore } from '~/platform/draft_store'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { forgetAccount } from './forget_account'

vi.mock('~/kit/dialog/questions', () => ({ askToDelete: async () => true }))
vi.mock('~/platform/file_store', () => ({ FileStore: { clear: async () => {} } }))

test('an account takes along what its user has typed, but not while he is the one who is here', async () => {
  const here = (id: number) => {
    DataAppController.user = User({ id })
  }
  // Drafts are kept per user id, so changing the user changes which "chat" is read.
  DraftStore.belongTo(() => DataAppController.user.id)
  const account = UserLogin({ id: 7 })
  here(7)
  await DraftStore.set('chat', 'Chị ơi')
  await forgetAccount(account)
  expect(DraftStore.get('chat')).toBe('Chị ơi')
  here(77)
  await DraftStore.set('chat', 'Anh ơi')
  await forgetAccount(account)
  expect(DraftStore.get('chat')).toBe('Anh ơi')
  // User 7 was away during the second call, so his draft is gone, while that of 77 stayed.
  here(7)
  expect(DraftStore.get('chat')).toBe(null)
})
