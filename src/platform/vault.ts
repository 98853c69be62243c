import { done, inTime } from './indexed_db'
import type { Secrets } from './secure_store'

const NAME = 'stavira'

/** Most people never log in: no start of theirs waits until a vault is made. */
export async function hasVault() {
  if (!globalThis.indexedDB) return false
  try {
    return (await inTime(indexedDB.databases())).some(({ name }) => name === NAME)
  } catch {
    return true // older browsers don't tell
  }
}

interface Sealed {
  iv: Uint8Array<ArrayBuffer>
  data: ArrayBuffer
}

/** For browsers. Its key never leaves the browser's own store: no script can read it out. */
export class Vault implements Secrets {
  private constructor(
    private readonly database: IDBDatabase,
    private readonly key: CryptoKey,
  ) {}

  static async open(): Promise<Secrets> {
    const request = indexedDB.open(NAME, 1)
    request.onupgradeneeded = () => {
      request.result.createObjectStore('keys')
      request.result.createObjectStore('values')
    }
    const database = await done(request)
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
