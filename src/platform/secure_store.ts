import { Capacitor } from '@capacitor/core'
import { hasVault, Vault } from './vault'

export interface Secrets {
  get(name: string): Promise<string | null>
  set(name: string, value: string): Promise<void>
  delete(name: string): Promise<void>
}

let secrets: Promise<Secrets> | undefined
const load = async () => (Capacitor.isNativePlatform() ? (await import('./key_store')).openKeyStore() : Vault.open())
const inMemory = (): Secrets => {
  const memory = new Map<string, string>()
  return {
    get: async name => memory.get(name) ?? null,
    set: async (name, value) => void memory.set(name, value),
    delete: async name => void memory.delete(name),
  }
}
const open = () =>
  (secrets ??= load().catch(error => {
    // Browsers withhold encryption from plain http. Secrets are then kept until the app closes, and written nowhere.
    console.warn('Nothing secret can be stored here; logins last until the app is closed.', error)
    return inMemory()
  }))

/** Phones take the database away from an app that slept: it is then opened anew. */
async function use<T>(act: (store: Secrets) => Promise<T>) {
  try {
    return await act(await open())
  } catch {
    secrets = undefined
    return act(await open())
  }
}

/** What could not be stored holds for this run. */
const unstored = new Map<string, string | null>()

async function read(name: string) {
  if (unstored.has(name)) return unstored.get(name)!
  if (!secrets && !Capacitor.isNativePlatform() && !(await hasVault())) return null
  return use(store => store.get(name))
}
async function write(name: string, value: string | null) {
  try {
    await use(store => (value === null ? store.delete(name) : store.set(name, value)))
    unstored.delete(name)
  } catch (error) {
    console.error('ERROR:', error)
    unstored.set(name, value)
  }
}

let last: Promise<unknown> = Promise.resolve()
/** One after the other, so that none writes over another one's change. */
function inTurn<T>(step: () => Promise<T>) {
  const turn = last.then(step)
  last = turn.catch(() => {})
  return turn
}

/** Secrets that survive a restart, encrypted at rest. They are on the disk at once: plain settings get there up to a minute later. */
export const SecureStore = {
  get: (name: string) => inTurn(() => read(name)),
  set: (name: string, value: string | null) => inTurn(() => write(name, value)),
  /** `change` is given what is stored now, maybe by another window, and gives what shall be. */
  change: (name: string, change: (stored: string | null) => string | null) =>
    inTurn(async () => {
      const stored = await read(name)
      const value = change(stored)
      if (value !== stored) await write(name, value)
    }),
}
