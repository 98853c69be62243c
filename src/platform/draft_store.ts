import { SecureStore } from './secure_store'

const KEY = 'DRAFTS'
const unpack = (stored: string | null): Record<string, string> => JSON.parse(stored ?? '{}')

let drafts: Record<string, string> = {}

/** What was typed and has not been sent. It is there at once, encrypted at rest, and outlives the app, but no logout. */
export const DraftStore = {
  /** Once, when the app starts. */
  async load() {
    drafts = unpack(await SecureStore.get(KEY))
  },
  names: () => Object.keys(drafts),
  get: (name: string) => drafts[name] ?? null,
  async set(name: string, text: string | null) {
    if (text === this.get(name)) return
    const put = ({ [name]: _, ...others }: typeof drafts) => (text === null ? others : { ...others, [name]: text })
    drafts = put(drafts)
    // Another window may have stored others meanwhile.
    return SecureStore.change(KEY, stored => JSON.stringify(put(unpack(stored))))
  },
  clear() {
    drafts = {}
    return SecureStore.set(KEY, null)
  },
}
