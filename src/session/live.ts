import { Lifetime } from '~/kit/navigator/lifetime'

/** A list that can be asked to load its first page again. */
interface Refreshable {
  refresh(): unknown
}
interface Live {
  notification: Refreshable
  /** `getChatAdminHelper` reloads the pinned contacts first, then the conversations. */
  chatList: Refreshable & { getChatAdminHelper(): unknown }
  shop: Refreshable
}

/** What pushed messages and the shell's tabs reload, while its page is there; everyone asks with "?.". */
export const live: Partial<Live> = {}

/** For the controller of such a page, while it is being made. It goes with the page, and so with the account. */
export function goLive<K extends keyof Live>(name: K, list: Live[K]) {
  live[name] = list
  Lifetime.current.onEnd(() => {
    if (live[name] === list) delete live[name]
  })
}
