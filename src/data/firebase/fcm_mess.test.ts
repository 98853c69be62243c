/*
 * Drives the one `FCMMess` against a stubbed push service and a stubbed `fetch`, and checks which
 * requests go out and in what order. In the first test the replies are held back and released by
 * hand; in the second, requests fail and the callbacks kept in `waiting` set off the next try.
 */
import { expect, test, vi } from 'vitest'
import { UserInfo } from '~/utils/user_info'
import { FCMMess } from './fcm_mess'
import { FCMToken } from './fcm_token'

vi.mock('~/platform/push_messages', () => ({
  pushService: async () => ({
    listen: () => {},
    getToken: async () => 'this phone',
    // With a refusal here `initToken` does not register a second time, so one login gives one
    // POST.
    askPermission: async () => false,
    deleteToken: async () => {},
    clearTray: async () => {},
  }),
}))
/** What the next connection sets off. */
const waiting: (() => void)[] = []
vi.stubGlobal('addEventListener', (_: string, run: () => void) => waiting.push(run))
vi.stubGlobal('removeEventListener', () => {})

test('a slow registration does not give the phone back to the account that was left', async () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {})
  const sent: string[] = []
  const answers: (() => void)[] = []
  vi.stubGlobal('fetch', (_: string, { method, headers }: { method: string; headers: { token?: string } }) => {
    sent.push(`${method} ${headers.token}`)
    return new Promise(answer => answers.push(() => answer(Response.json({ code: 200, success: true }))))
  })
  // The timer fires after the promise callbacks that are ready, so a request that is free to go
  // has gone by then.
  const settled = () => new Promise(done => setTimeout(done))

  UserInfo.token = 'lan'
  FCMMess.initToken()
  await settled()
  const left = FCMMess.deleteToken(7)
  await settled()
  // The DELETE is queued in `tell` behind the POST, which has no answer yet.
  expect(sent).toEqual(['POST lan'])
  answers[0]!()
  await settled()
  answers[1]!()
  await left
  UserInfo.token = 'nam'
  FCMMess.initToken()
  await settled()
  expect(sent).toEqual(['POST lan', 'DELETE undefined', 'POST nam'])
  answers[2]!()
  log.mockRestore()
})

test('the pushes of who has logged out without a connection end with the next one or at the next start, unless someone is logged in again', async () => {
  const logs = (['log', 'error'] as const).map(name => vi.spyOn(console, name).mockImplementation(() => {}))
  const fetched = vi.fn(async (_: string, _request: RequestInit) => Promise.reject(new TypeError('no connection')))
  vi.stubGlobal('fetch', fetched)
  FCMToken.token = 'this phone'
  // `endLeft` sends only while this is exactly null.
  UserInfo.token = null
  FCMMess.leave(7)
  await vi.waitFor(() => expect(waiting).toHaveLength(1))
  waiting.pop()!()
  await vi.waitFor(() => expect(waiting).toHaveLength(1))
  waiting.pop() // the app is closed, and opened again
  FCMMess.handleFirebaseMess()
  await vi.waitFor(() => expect(waiting).toHaveLength(1))
  // The body comes from the stored entry: `leave` has already set `FCMToken.token` to null.
  expect(fetched.mock.calls.map(([, { body }]) => body)).toEqual(Array(3).fill('{"user_id":7,"device_token":"this phone"}'))
  UserInfo.token = 'lan'
  waiting.pop()!()
  await new Promise(done => setTimeout(done))
  expect(fetched).toHaveBeenCalledTimes(3)
  for (const log of logs) log.mockRestore()
})
