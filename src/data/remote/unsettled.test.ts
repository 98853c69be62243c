/*
 * Checks when an addition wrapped by `settled` is sent at once and when the user is asked first
 * because an earlier one had no reply. The store, the user, the line and the answer are all faked:
 * tests change `phone` between two calls of `add`, then count the calls of `ask` and `send`. What
 * is remembered lives in `stored`, which is emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Failure, LostReply } from './failure'
import { settled, settleWith } from './unsettled'

/**
 * `vi.mock` is moved above the imports, so its factories can use only what `vi.hoisted` has made
 * by then.
 */
const { stored, phone } = vi.hoisted(() => ({
  stored: new Map<string, unknown>(),
  phone: { hasHeard: true, userId: 1 as number | null, answer: undefined as boolean | undefined },
}))
vi.mock('./pipeline', () => ({ heardLately: () => phone.hasHeard }))
vi.mock('~/platform/secure_store', () => ({
  SecureStore: {
    get: async (key: string) => stored.get(key) ?? null,
    change: async (key: string, change: (value: string | null) => string | null) =>
      stored.set(key, change((stored.get(key) as string) ?? null)),
  },
}))

const ask = vi.fn(async (..._: unknown[]) => phone.answer)
const knock = vi.fn(async () => {})
const send = vi.fn(async (_?: unknown) => {})
const add = settled('main contracts', send)
beforeEach(() => {
  stored.clear()
  vi.clearAllMocks()
  Object.assign(phone, { hasHeard: true, userId: 1, answer: undefined })
  // `userId` is a function, since tests change the user after this has run.
  settleWith({ userId: () => phone.userId, knock, ask })
})
const lose = () => Promise.reject(new LostReply('Mất mạng'))
/**
 * Gives an addition that is not awaited real time to note itself in the store and reach `send`.
 */
const tick = () => new Promise(done => setTimeout(done, 2))

// The open answer is undefined, so whoever is asked sends nothing more: `send` ends at 1 where a
// question came and at 2 where none did.
test.each<[string, () => Promise<void>, Partial<typeof phone>, isAsked: boolean]>([
  ['a good reply', async () => {}, {}, false],
  ['a refusal', () => Promise.reject(new Failure('Thiếu giá phòng')), {}, false],
  ['a lost reply', lose, {}, true],
  ['the end of the app', () => new Promise(() => {}), {}, true],
  ['a lost reply to somebody else', lose, { userId: 2 }, false],
])('after %s, the next addition', async (_, reply, change, isAsked) => {
  send.mockImplementationOnce(reply)
  // Not awaited, because in the row with the end of the app the promise never settles.
  add().catch(() => {})
  await tick()
  Object.assign(phone, change)
  await add().catch(() => {})
  expect(ask).toHaveBeenCalledTimes(isAsked ? 1 : 0)
  expect(send).toHaveBeenCalledTimes(isAsked ? 1 : 2)
})

test.each([
  ['is silent: nothing is sent, and nobody is asked later', lose, 0],
  ['answers, be it with a refusal', () => Promise.reject(new Failure('Hết phiên')), 1],
])('a line that %s', async (_, reply, sent) => {
  phone.hasHeard = false
  knock.mockImplementationOnce(reply)
  // Nothing had gone out when the knock was lost, so the failure must not be a `LostReply`, which
  // would claim that the addition may have arrived. After a refusal the addition succeeds and
  // `failure` is undefined.
  const failure = await add().catch(error => error)
  expect(failure instanceof LostReply).toBe(false)
  expect(send).toHaveBeenCalledTimes(sent)
  phone.hasHeard = true
  await add()
  expect(ask).not.toHaveBeenCalled()
})

test('what another window has sent in the same moment stays in mind', async () => {
  // Only `Date` stands still, so both additions bear the same time while the timer in `tick` goes
  // on. The reply to the first must strike out its own entry and leave the second, lost one, which
  // the third call then asks about.
  vi.useFakeTimers({ toFake: ['Date'] })
  let reply = () => {}
  send.mockImplementationOnce(() => new Promise<void>(done => (reply = done)))
  const first = add()
  await tick()
  phone.answer = true
  send.mockImplementationOnce(lose)
  await add().catch(() => {})
  reply()
  await first
  await add()
  vi.useRealTimers()
  expect(ask).toHaveBeenCalledTimes(2)
})

// Entries noted without a user count for the one who logs in next. His first addition asks and
// gets its reply, which settles the matter for the second.
test('what a guest has sent without a reply is asked about once he has logged in, and then no more', async () => {
  phone.userId = null
  send.mockImplementationOnce(lose)
  await add().catch(() => {})
  Object.assign(phone, { userId: 1, answer: true })
  for (let time = 0; time < 2; time++) await add()
  expect(ask).toHaveBeenCalledTimes(1)
})

test('all that had no reply is told, until one has', async () => {
  // The second argument of `ask` holds the entries without a reply, each with what it was called
  // with.
  const lostOnes = () => (ask.mock.lastCall![1] as { call: unknown }[]).map(({ call }) => call)
  phone.answer = true
  for (const room of ['P.101', 'P.102']) {
    send.mockImplementationOnce(lose)
    await add(room).catch(() => {})
    await tick()
  }
  // P.101 had nothing to ask about; P.102 asked about P.101 and was lost as well. P.103 asks about
  // both and gets a reply, which clears them, so P.104 goes without a question.
  expect(lostOnes()).toEqual(['P.101'])
  await add('P.103')
  expect(lostOnes()).toEqual(['P.101', 'P.102'])
  await add('P.104')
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
  // Yes and no both settle the matter, so the third addition goes unasked. An open answer keeps
  // the entry, and the question comes again.
  expect(ask).toHaveBeenCalledTimes(answer === undefined ? 2 : 1)
})

// Rooms above are asked about whatever their name, but calls whose record has a `moPostId` concern
// each other only when it is the same.
test.each([
  [7, true],
  [8, false],
])('whoever has reserved post 7 without a reply is asked at post %i: %s', async (moPostId, isAsked) => {
  send.mockImplementationOnce(lose)
  const reserve = add as (call: unknown) => Promise<void>
  await reserve({ record: { moPostId: 7 } }).catch(() => {})
  await reserve({ record: { moPostId } }).catch(() => {})
  expect(ask).toHaveBeenCalledTimes(isAsked ? 1 : 0)
})
