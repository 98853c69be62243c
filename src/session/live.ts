/** A list that can be asked to load its first page again. */
interface Refreshable {
  refresh(): unknown
}

/**
 * Controllers that live for the rest of the run, but only once their screen was first built. That screen puts them here;
 * everyone else asks with "?.".
 */
export const live: {
  notification?: Refreshable
  /** `getChatAdminHelper` reloads the pinned contacts first, then the conversations. */
  chatList?: Refreshable & { getChatAdminHelper(): unknown }
  shop?: Refreshable
} = {}
