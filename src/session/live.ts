import { Lifetime } from '~/kit/navigator/lifetime'

/** A list that can be asked to load its first page again. */
interface Refreshable {
  refresh(): unknown
}
interface Live {
  notification: Refreshable
  chatList: Refreshable & {
    /** Reloads the pinned contacts first, then the conversations. */
    getChatAdminHelper(): unknown
    /** What was written in the conversation with this person has been read. */
    seen(userId: number): unknown
  }
  /** The conversation that was opened last: its messages need no banner. */
  chat: Refreshable & { userId: number }
  shop: Refreshable
  /** A list of what came into a wallet and went out of it. */
  wallet: Refreshable
}

/** What pushed messages and the shell's tabs ask for something, while its page is there; everyone asks with "?.". */
export const live: Partial<Live> = {}

const all: { [K in keyof Live]?: Live[K][] } = {}
/**
 * For the controller of such a page, while it is being made. It goes with the page, and so with the account; where several
 * are open, the one below answers again.
 */
export function goLive<K extends keyof Live>(name: K, controller: Live[K]) {
  const controllers: Live[K][] = (all[name] ??= [])
  controllers.push(controller)
  live[name] = controller
  Lifetime.current.onEnd(() => {
    controllers.splice(controllers.indexOf(controller), 1)
    live[name] = controllers.at(-1)
  })
}
