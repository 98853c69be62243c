import { SecureStore } from './secure_store'

const KEY = 'DRAFTS'
const unpack = (stored: string | null): Record<string, string> => JSON.parse(stored ?? '{}')

let drafts: Record<string, string> = {}
let userId: () => number | null = () => null
const prefix = () => `${userId()} `

/**
 * What a user has typed and not sent. It is there at once, encrypted at rest, and outlives the app and the end of a session,
 * but no logout. Nobody sees what another one has typed.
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
  /** Of everybody whose drafts a logout would clear. */
  all: () => Object.entries(drafts).map(([name, text]) => ({ name: name.slice(name.indexOf(' ') + 1), text })),
  get: (name: string) => drafts[prefix() + name] ?? null,
  async set(name: string, text: string | null) {
    if (text === this.get(name)) return
    const key = prefix() + name
    const put = ({ [key]: _, ...others }: typeof drafts) => (text === null ? others : { ...others, [key]: text })
    drafts = put(drafts)
    // Another window may have stored others meanwhile.
    return SecureStore.change(KEY, stored => JSON.stringify(put(unpack(stored))))
  },
  clear() {
    drafts = {}
    return SecureStore.set(KEY, null)
  },
}
