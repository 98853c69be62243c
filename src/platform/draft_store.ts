import { FileStore } from './file_store'
import { SecureStore } from './secure_store'

const KEY = 'DRAFTS'
const unpack = (stored: string | null): Record<string, string> => JSON.parse(stored ?? '{}')

let drafts: Record<string, string> = {}
let userId: () => number | null = () => null
const prefix = (id = userId()) => `${id} `

/**
 * What a user has typed and not sent. It is there at once, encrypted at rest, and outlives the app and the end of a session,
 * but not the user's logout. Nobody sees or loses what another one has typed.
 */
export const DraftStore = {
  /** `id` tells who is here. */
  belongTo(id: typeof userId) {
    userId = id
  },
  /** Once, when the app starts. */
  async load() {
    drafts = unpack(await SecureStore.get(KEY))
  },
  names: () => Object.keys(drafts).flatMap(key => (key.startsWith(prefix()) ? key.slice(prefix().length) : [])),
  get: (name: string) => drafts[prefix() + name] ?? null,
  async set(name: string, text: string | null) {
    if (text === this.get(name)) return
    const key = prefix() + name
    const put = ({ [key]: _, ...others }: typeof drafts) => (text === null ? others : { ...others, [key]: text })
    drafts = put(drafts)
    // Another window may have stored others meanwhile.
    return SecureStore.change(KEY, stored => JSON.stringify(put(unpack(stored))))
  },
  /** The photos among it; files are not encrypted. */
  getFile: (name: string) => FileStore.get(prefix() + name),
  setFile: (name: string, file: File | null) => (file ? FileStore.set(prefix() + name, file) : FileStore.delete(prefix() + name)),
  /** All of one user's; without an `id`, of the one who is here. */
  clear(id?: number | null) {
    const start = prefix(id)
    const leave = (all: typeof drafts) => Object.fromEntries(Object.entries(all).filter(([key]) => !key.startsWith(start)))
    drafts = leave(drafts)
    return Promise.all([SecureStore.change(KEY, stored => JSON.stringify(leave(unpack(stored)))), FileStore.clear(start)])
  },
}
