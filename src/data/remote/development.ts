import { UserInfo } from '~/utils/user_info'

let answer: boolean | undefined
/** Whether this run uses the development back-ends. The first question settles it: a switched flag counts from the next start. */
export const isDevelopment = () => (answer ??= UserInfo.isRelease !== null)
