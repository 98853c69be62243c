import { expect, test, vi } from 'vitest'
import { UserInfo } from '~/utils/user_info'
import { FCMMess } from './fcm_mess'

vi.mock('~/platform/push_messages', () => ({
  pushService: async () => ({ getToken: async () => 'this phone', askPermission: async () => false }),
}))

test('a slow registration does not give the phone back to the account that was left', async () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {})
  const sent: string[] = []
  const answers: (() => void)[] = []
  vi.stubGlobal('fetch', (_: string, { method, headers }: { method: string; headers: { token?: string } }) => {
    sent.push(`${method} ${headers.token}`)
    return new Promise(answer => answers.push(() => answer(Response.json({ code: 200, success: true }))))
  })
  const settled = () => new Promise(done => setTimeout(done))

  UserInfo.token = 'lan'
  FCMMess.initToken()
  await settled()
  const left = FCMMess.deleteToken(7)
  await settled()
  expect(sent).toEqual(['POST lan'])
  answers[0]!()
  await settled()
  answers[1]!()
  await left
  UserInfo.token = 'nam'
  FCMMess.initToken()
  await settled()
  expect(sent).toEqual(['POST lan', 'DELETE undefined', 'POST nam'])
  log.mockRestore()
})
