import { done } from './indexed_db'
import { SettingsStore } from './settings_store'

interface Sealed {
  iv: Uint8Array<ArrayBuffer>
  data: ArrayBuffer
}

/** Its key never leaves the browser's own store: no script can read it out. */
class Vault {
  private constructor(
    private readonly database: IDBDatabase,
    private readonly key: CryptoKey,
  ) {}

  static async open() {
    const request = indexedDB.open('stavira', 1)
    request.onupgradeneeded = () => {
      request.result.createObjectStore('keys')
      request.result.createObjectStore('values')
    }
    const database = await done(request)
    database.onclose = () => {
      vault = undefined // phones take it away from an app that slept; the next call opens it again
    }
    // Made before the transaction, which would end while it waits; a key that another window stored meanwhile wins.
    const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
    const keys = database.transaction('keys', 'readwrite').objectStore('keys')
    const known: CryptoKey | undefined = await done(keys.get('vault'))
    if (!known) await done(keys.put(fresh, 'vault'))
    return new Vault(database, known ?? fresh)
  }

  private values(mode: IDBTransactionMode) {
    return this.database.transaction('values', mode).objectStore('values')
  }
  async get(name: string) {
    const sealed: Sealed | undefined = await done(this.values('readonly').get(name))
    if (!sealed) return null
    try {
      const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, this.key, sealed.data)
      return new TextDecoder().decode(plain)
    } catch {
      return null // sealed with a key that is gone: it will never open again
    }
  }
  async set(name: string, value: string) {
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, this.key, new TextEncoder().encode(value))
    await done(this.values('readwrite').put({ iv, data } satisfies Sealed, name))
  }
  async delete(name: string) {
    await done(this.values('readwrite').delete(name))
  }
}

const open = (): Promise<Pick<Vault, 'set' | 'get' | 'delete'>> =>
  Vault.open().catch(error => {
    // Browsers withhold encryption from plain http. Secrets are then kept until the app closes, and written nowhere.
    console.warn('Nothing secret can be stored here; logins last until the app is closed.', error)
    const memory = new Map<string, string>()
    return {
      get: async name => memory.get(name) ?? null,
      set: async (name, value) => void memory.set(name, value),
      delete: async name => void memory.delete(name),
    }
  })
let vault: ReturnType<typeof open> | undefined

/** What could not be stored holds for this run. */
const unstored = new Map<string, string | null>()

/** Whether anything was ever stored. Every start would wait for the database, also on the phones of those who never log in. */
const USED = 'VAULT'

/** Secrets that survive a restart, encrypted at rest. */
export const SecureStore = {
  async get(name: string) {
    if (unstored.has(name)) return unstored.get(name)!
    return SettingsStore.get(USED, 'boolean') ? (await (vault ??= open())).get(name) : null
  },
  async set(name: string, value: string | null) {
    SettingsStore.set(USED, true)
    try {
      const store = await (vault ??= open())
      await (value === null ? store.delete(name) : store.set(name, value))
      unstored.delete(name)
    } catch (error) {
      console.error('ERROR:', error)
      unstored.set(name, value)
    }
  },
}
