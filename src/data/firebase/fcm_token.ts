/** What the back-end reaches this phone by, as long as someone is to be reached. */
export const FCMToken = { token: null as string | null }
