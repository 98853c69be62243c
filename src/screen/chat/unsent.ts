import { FileStore } from '~/platform/file_store'
import { SettingsStore } from '~/platform/settings_store'
import { UserInfo } from '~/utils/user_info'

/** What was written to one person and is not sent: the text in the field, and those that wait or have failed, the newest first. */
interface Unsent {
  draft: string
  /** Null for a photo, which lies in a file under this id. */
  texts: [id: string, text: string | null][]
}

const KEY = 'UNSENT_MESSAGES'
const read = () => JSON.parse(SettingsStore.get(KEY, 'string') ?? '{}') as Record<string, Unsent | undefined>

/** It outlives the app, which a phone may end at any time, but no logout. */
export const UnsentStore = {
  get: (conversation: string): Unsent => read()[conversation] ?? { draft: '', texts: [] },
  set(conversation: string, unsent: Unsent) {
    const isEmpty = !unsent.draft && !unsent.texts.length
    SettingsStore.set(KEY, JSON.stringify({ ...read(), [conversation]: isEmpty ? undefined : unsent }))
  },
}
UserInfo.onLogout(() => {
  SettingsStore.set(KEY, null)
  return FileStore.clear()
})
