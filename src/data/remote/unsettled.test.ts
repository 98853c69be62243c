import { beforeEach, expect, test, vi } from 'vitest'
import { Failure, LostReply } from './failure'
import { settled, settleWith } from './unsettled'

const { stored, phone } = vi.hoisted(() => ({
  stored: new Map<string, unknown>(),
  phone: { isOnline: true, userId: 1, answer: undefined as boolean | undefined },
}))
vi.mock('~/platform/online', () => ({ isOnline: () => phone.isOnline }))
vi.mock('~/platform/secure_store', () => ({
  SecureStore: {
    get: async (key: string) => stored.get(key) ?? null,
    set: async (key: string, value: string | null) => stored.set(key, value),
  },
}))

const ask = vi.fn(async () => phone.answer)
const send = vi.fn(async () => {})
const add = settled('main contracts', send)
beforeEach(() => {
  stored.clear()
  vi.clearAllMocks()
  Object.assign(phone, { isOnline: true, userId: 1, answer: undefined })
  settleWith({ userId: () => phone.userId, ask })
})
const lose = () => Promise.reject(new LostReply('Mất mạng'))

test.each<[string, () => Promise<void>, Partial<typeof phone>, isAsked: boolean]>([
  ['a good reply', async () => {}, {}, false],
  ['a refusal', () => Promise.reject(new Failure('Thiếu giá phòng')), {}, false],
  ['a lost reply', lose, {}, true],
  ['the end of the app', () => new Promise(() => {}), {}, true],
  ['a lost reply to somebody else', lose, { userId: 2 }, false],
  ['an attempt without a connection', lose, { isOnline: false }, false],
])('after %s, the next addition', async (_, reply, change, isAsked) => {
  if (change.isOnline === false) phone.isOnline = false
  send.mockImplementationOnce(reply)
  add().catch(() => {})
  await new Promise(done => setTimeout(done))
  Object.assign(phone, change, { isOnline: true })
  await add().catch(() => {})
  expect(ask).toHaveBeenCalledTimes(isAsked ? 1 : 0)
  expect(send).toHaveBeenCalledTimes(isAsked ? 1 : 2)
})

test('what another window has sent since stays in mind', async () => {
  let reply = () => {}
  send.mockImplementationOnce(() => new Promise<void>(done => (reply = done)))
  const first = add()
  await new Promise(done => setTimeout(done, 5))
  phone.answer = true
  send.mockImplementationOnce(lose)
  await add().catch(() => {})
  reply()
  await first
  await add()
  expect(ask).toHaveBeenCalledTimes(2)
})

test.each([
  ['wants it all the same', true, 2],
  ['has looked for himself', false, 1],
  ['leaves it open', undefined, 1],
])('whoever %s', async (_, answer, sent) => {
  phone.answer = answer
  send.mockImplementationOnce(lose)
  await add().catch(() => {})
  await add().catch(() => {})
  expect(send).toHaveBeenCalledTimes(sent)
  await add().catch(() => {})
  expect(ask).toHaveBeenCalledTimes(answer === undefined ? 2 : 1)
})
