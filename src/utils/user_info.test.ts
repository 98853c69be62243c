/*
 * Plays several windows of the app in one process, to check what a login or logout in one does to
 * the others and to drafts. The stores and the channel between windows are replaced by maps and
 * arrays that outlive a module reset, while each window loads its own copy of the session code.
 * Messages are only recorded; a test delivers them by hand.
 */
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

const files = new Map<string, File>()
vi.mock('~/platform/file_store', () => ({
  FileStore: {
    get: async (name: string) => files.get(name),
    set: async (name: string, file: File) => files.set(name, file),
    // Goes by the start of the name, as one user's files are cleared together. A Map allows
    // deleting while its keys are walked.
    clear: async (start: string) => {
      for (const name of files.keys()) if (name.startsWith(start)) files.delete(name)
    },
  },
}))

const told: string[] = []
/**
 * Listeners in the order in which they were registered, so the last one belongs to the window
 * opened last.
 */
const windows: ((message: string) => unknown)[] = []
vi.mock('~/platform/other_windows', () => ({
  tellOtherWindows: (message: string) => told.push(message),
  onOtherWindow: (listen: (message: string) => unknown) => windows.push(listen),
}))

/** Another window of the app: it shares what is stored, and nothing else. */
async function openWindow() {
  // Without this the import would return the module already loaded, and both windows would share
  // one token in memory.
  vi.resetModules()
  const { UserInfo } = await import('./user_info')
  await UserInfo.loadDataUserSaved()
  return UserInfo
}
// Only this map is emptied. Files, messages and listeners pile up from test to test, so tests look
// at the last entry, not the first.
beforeEach(() => stored.clear())

test('the end of a session in one window leaves the newer login of another one', async () => {
  const one = await openWindow()
  await one.setToken('lan')
  const other = await openWindow()
  expect(other.token).toBe('lan')
  await other.setToken('nam')
  // This window still holds "lan" while the store holds "nam", which its logout must not remove.
  await one.logout()
  expect((await openWindow()).token).toBe('nam')
  await other.logout()
  expect((await openWindow()).token).toBe(null)
})

test.each([
  ['ends', false],
  ['stays where the saved account has come in again while that window slept', true],
])('the same login in another window %s', async (_, isBack) => {
  const one = await openWindow()
  await one.setToken('lan')
  const other = await openWindow()
  await one.logout()
  if (isBack) await one.setToken('lan')
  // Delivered only now, after all that `one` did, as to a window that slept. Awaited, so that the
  // listener has finished before the token is read.
  await windows.at(-1)!(told.at(-1)!)
  expect(other.token).toBe(isBack ? 'lan' : null)
  expect((await openWindow()).token).toBe(isBack ? 'lan' : null)
})

test('who is logged in is known at the next start, before the back-end has told', async () => {
  await (await openWindow()).setToken('lan', 7)
  expect((await openWindow()).userId).toBe(7)
})

test('a logout takes along what its user has typed, and nothing of another one', async () => {
  const phone = await openWindow()
  // Imported after `openWindow` has reset the modules, to get the same instance that the logout
  // works on.
  const { DraftStore } = await import('~/platform/draft_store')
  let userId = 7
  // The owner is asked for through a function, so changing `userId` is enough to change whose
  // drafts are meant.
  DraftStore.belongTo(() => userId)
  const photo = new File([], 'phòng.jpg')
  const write = () => Promise.all([DraftStore.set('chat', 'Chị ơi'), DraftStore.setFile('photo', photo)])
  const read = async () => [DraftStore.get('chat'), await DraftStore.getFile('photo')]

  await write()
  userId = 77
  await write()
  await phone.logout()
  expect(await read()).toEqual([null, undefined])
  userId = 7
  expect(await read()).toEqual(['Chị ơi', photo])
  await DraftStore.load()
  expect(await read()).toEqual(['Chị ơi', photo])
})
