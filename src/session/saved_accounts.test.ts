/*
 * Breaks one stored account by writing past the store, then checks what the list shows and which
 * entry an index reaches. A stored text that is no JSON gives an empty list.
 */
import { expect, test } from 'vitest'
import { UserLogin } from '~/model/user_login'
import { SecureStore } from '~/platform/secure_store'
import { SavedAccounts } from './saved_accounts'

test('an entry that can no longer be read hides no other one, and moves none', async () => {
  for (const name of ['Lan', 'Nam', 'An']) await SavedAccounts.add(UserLogin({ name }))
  const box = JSON.parse((await SecureStore.get('USER_LOGIN'))!)
  box.entries[1][1] = [1, 2, 3]
  await SecureStore.set('USER_LOGIN', JSON.stringify(box))
  const names = async () => (await SavedAccounts.list()).map(({ name }) => name)
  expect(await names()).toEqual(['Lan', 'An'])
  // Index 1 counts among the names shown: An is replaced, not the unreadable entry that lies at 1
  // in the box.
  await SavedAccounts.replaceAt(1, UserLogin({ name: 'Ánh' }))
  expect(await names()).toEqual(['Lan', 'Ánh'])
  await SecureStore.set('USER_LOGIN', 'no box')
  expect(await names()).toEqual([])
})
