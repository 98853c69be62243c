import { beforeEach, expect, test, vi } from 'vitest'

const stored = new Map<string, string | null>()
vi.mock('~/platform/secure_store', () => ({
  SecureStore: {
    get: async (name: string) => stored.get(name) ?? null,
    set: async (name: string, value: string | null) => stored.set(name, value),
    change: async (name: string, change: (stored: string | null) => string | null) =>
      stored.set(name, change(stored.get(name) ?? null)),
  },
}))

vi.mock('~/platform/file_store', () => ({ FileStore: { clear: async () => {} } }))

/** Another window of the app: it shares what is stored, and nothing else. */
async function openWindow() {
  vi.resetModules()
  const { UserInfo } = await import('./user_info')
  await UserInfo.loadDataUserSaved()
  return UserInfo
}
beforeEach(() => stored.clear())

test('the end of a session in one window leaves the newer login of another one', async () => {
  const one = await openWindow()
  await one.setToken('lan')
  const other = await openWindow()
  expect(other.token).toBe('lan')
  await other.setToken('nam')
  await one.logout()
  expect((await openWindow()).token).toBe('nam')
  await other.logout()
  expect((await openWindow()).token).toBe(null)
})

test('who is logged in is known at the next start, before the back-end has told', async () => {
  await (await openWindow()).setToken('lan', 7)
  expect((await openWindow()).userId).toBe(7)
})
