import { Capacitor } from '@capacitor/core'
import { SettingsStore } from './settings_store'
import { Vault } from './vault'

export interface Secrets {
  get(name: string): Promise<string | null>
  set(name: string, value: string): Promise<void>
  delete(name: string): Promise<void>
}

let secrets: Promise<Secrets> | undefined
const load = async () =>
  Capacitor.isNativePlatform()
    ? (await import('./key_store')).openKeyStore()
    : Vault.open(() => {
        secrets = undefined
      })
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

/** What could not be stored holds for this run. */
const unstored = new Map<string, string | null>()

/** Whether anything was ever stored. Every start would wait for the database, also on the phones of those who never log in. */
const USED = 'VAULT'
const isUsed = () => Capacitor.isNativePlatform() || SettingsStore.get(USED, 'boolean')

/** Secrets that survive a restart, encrypted at rest. */
export const SecureStore = {
  async get(name: string) {
    if (unstored.has(name)) return unstored.get(name)!
    return isUsed() ? (await open()).get(name) : null
  },
  async set(name: string, value: string | null) {
    SettingsStore.set(USED, true)
    try {
      const store = await open()
      await (value === null ? store.delete(name) : store.set(name, value))
      unstored.delete(name)
    } catch (error) {
      console.error('ERROR:', error)
      unstored.set(name, value)
    }
  },
}
