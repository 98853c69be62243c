/*
 * Sends requests through `RestClient` and `send` to a real HTTP server on this machine, and checks
 * what callers, the log and the session make of the replies. A test sets `answer` before it sends
 * anything, and may replace it between requests. The token and the printed lines are shared, so
 * they are reset before each test.
 */
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { text as textOf } from 'node:stream/consumers'
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { int, record, text } from '~/model/record'
import { UserInfo } from '~/utils/user_info'
import { LostReply } from './failure'
import { onSessionEnd, send } from './pipeline'
import { dataOf } from './reply'
import { NetworkLog } from './request_log'
import { keys, RestClient } from './rest_client'

let answer: RequestListener
const server = createServer((request, response) => answer(request, response))
/**
 * Port 0 lets the system choose, so the address is known only once the server listens; that is why
 * it is asked for at each request.
 */
const origin = () => `http://127.0.0.1:${(server.address() as AddressInfo).port}/`
const client = new RestClient('test', request => send(origin(), request))
const getRoom = client.get('room', dataOf(record({ id: int, name: text })))
const login = client.post('login', dataOf(record({ token: text })), keys('phoneNumber otp'))
const upload = client.post('images', dataOf(text), keys('image type'))

/**
 * A string goes out as it stands, which allows broken JSON; anything else is encoded.
 */
const reply =
  (body: unknown, status = 200, type = 'application/json; charset=utf-8'): RequestListener =>
  (_, response) =>
    response.writeHead(status, { 'content-type': type }).end(typeof body === 'string' ? body : JSON.stringify(body))

const printed: string[] = []
beforeAll(() => new Promise<void>(done => void server.listen(0, '127.0.0.1', done)))
beforeEach(() => {
  printed.length = 0
  vi.spyOn(console, 'log').mockImplementation((...words) => void printed.push(words.join(' ')))
  UserInfo.isRelease = false
  UserInfo.token = null
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})
afterAll(() => {
  // Connections kept open for reuse would otherwise hold up the closing.
  server.closeAllConnections()
  server.close()
})

// The last column is true where the server may have done the work: status 500 and above, a good
// status without a JSON object, a cut line, or data that does not decode. The text for 500 and the
// one for a lost connection differ only in the space at the end, so that space matters here.
test.each<[what: string, server: RequestListener, message: string, mayBeDone: boolean]>([
  ['429', reply({ msg: 'X' }, 429), 'Bạn gửi quá nhiều yêu cầu xin thử lại sau 1 phút', false],
  ['500', reply({ msg: 'X' }, 500), 'Lỗi mạng vui lòng thử lại sau', true],
  ['503 with a page of text', reply('<h1>Busy</h1>', 503, 'text/html'), 'Lỗi kết nối vui lòng kiểm tra lại mạng', true],
  ['400 with a reason', reply({ msg: 'Số điện thoại không hợp lệ' }, 400), 'Số điện thoại không hợp lệ', false],
  ['a refusal', reply({ code: 400, success: false, msg: 'Mã OTP sai' }), 'Mã OTP sai', false],
  ['a refusal without a reason', reply({ code: 400, success: false }), 'Đã xảy ra lỗi', false],
  ['no code', reply({ success: true }), 'Đã xảy ra lỗi', false],
  ['text instead of JSON', reply('{"code":200}', 200, 'text/html'), 'Lỗi mạng vui lòng thử lại sau ', true],
  ['half a JSON', reply('{"code":200,"data":{"id"'), 'Lỗi mạng vui lòng thử lại sau ', true],
  ['nothing', reply(''), 'Lỗi mạng vui lòng thử lại sau ', true],
  ['a cut line', request => request.socket.destroy(), 'Lỗi mạng vui lòng thử lại sau ', true],
  ['a field of the wrong kind', reply({ code: 200, data: { id: 'one', name: 'A' } }), 'Có lỗi xảy ra', true],
])('%s reaches the caller as one message', async (_, server, message, mayBeDone) => {
  answer = server
  const error = await getRoom().catch(error => error)
  expect(error.message).toBe(message)
  expect(error instanceof LostReply).toBe(mayBeDone)
})

test('a reply may take long while it keeps coming, and 20 silent seconds end it', async () => {
  // `setImmediate` stays real, so the sockets go on working while the clock is moved by hand.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  // With 15 seconds after each part, the whole reply takes 60 but is never silent for 20. The
  // silent one sends two parts, at 0 and 15 seconds, and should be given up at about 35.
  const parts = ['{"code":200,', '"data":{"id":7,', '"name":"Phòng', ' số 7"}}']
  answer = async (request, response) => {
    response.writeHead(200, { 'content-type': 'application/json' })
    for (const part of request.url === '/room' ? parts : parts.slice(0, 2)) {
      response.write(part)
      await new Promise(resolve => setImmediate(() => setTimeout(resolve, 15_000)))
    }
    if (request.url === '/room') response.end()
  }
  const settled = vi.fn()
  const both = Promise.allSettled([getRoom(), client.get('silent', dataOf(text))()]).then(settled)
  // Small steps with a real turn of the event loop between them let each part arrive before the
  // clock runs on; one big jump would look like silence.
  while (!settled.mock.calls.length) {
    await new Promise(resolve => setImmediate(resolve))
    await vi.advanceTimersByTimeAsync(100)
  }
  await both
  const [[whole, cut]] = settled.mock.calls[0] as [[PromiseFulfilledResult<any>, PromiseRejectedResult]]
  expect(whole.value.data).toEqual({ id: 7, name: 'Phòng số 7' })
  expect(cut.reason.message).toBe('Không thể nhận dữ liệu từ server')
})

test('credentials travel, and are starred out wherever requests are shown', async () => {
  const secrets = ['T0KEN', '246810', 'N3W', '079123', 'R3FRESH']
  UserInfo.token = 'T0KEN'
  let got = ''
  answer = async (request, response) => {
    got = `${request.headers.token} ${await textOf(request)}`
    reply({ code: 200, data: { token: 'N3W', refresh_token: 'R3FRESH', user: { cmnd_number: '079123' } } })(request, response)
  }
  expect((await login({ phoneNumber: '0901234567', otp: '246810' })).data?.token).toBe('N3W')
  expect(got).toBe('T0KEN {"phone_number":"0901234567","otp":"246810"}')

  // As plain text the reply is not parsed, so the log gets the token inside a raw string, where no
  // field can be picked out by its key.
  answer = reply({ code: 200, data: { token: 'N3W' } }, 200, 'text/plain')
  await expect(login({ phoneNumber: '0901234567', otp: '246810' })).rejects.toThrow()

  answer = reply({ msg: 'Không được', otp_code: '246810' }, 400)
  await expect(login({ phoneNumber: '0901234567', otp: '246810' })).rejects.toThrow('Không được')
  await vi.waitFor(() => expect(printed.at(-1)).toMatch(/^On Error.*Không được/))
  const shown = `${printed.join('\n')}${JSON.stringify(NetworkLog)}`
  // Shows that the requests were logged at all; with an empty log the next check would prove
  // nothing.
  expect(shown).toContain('0901234567')
  expect(secrets.filter(secret => shown.includes(secret))).toEqual([])
  // The newest request stands first.
  expect(NetworkLog[0]).toMatchObject({ verb: 'POST', link: `${origin()}login`, error: 'Không được' })
})

test('a file goes as form data', async () => {
  let got = ''
  answer = async (request, response) => {
    got = `${request.headers['content-type']} ${await textOf(request)}`
    reply({ code: 200, data: '/files/1.jpg' })(request, response)
  }
  expect(
    (await upload({ image: new File(['pixels'], 'photo.jpg', { type: 'image/jpeg' }), type: 'BILL_FILES_FOLDER' })).data,
  ).toBe('/files/1.jpg')
  expect(got).toMatch(/^multipart\/form-data; boundary/)
  // The photo's own type is gone because `pack` wraps the file anew as plain bytes.
  expect(got).toMatch(/name="image"; filename="photo.jpg"\r\nContent-Type: application\/octet-stream\r\n\r\npixels/)
  expect(got).toMatch(/name="type"\r\n\r\nBILL_FILES_FOLDER/)
})

test('a session ends once, and only by the token in use', async () => {
  // `endSession` does not wait for `setToken`, so the token has to be null as soon as that is
  // called, before the listeners run.
  const ended = vi.fn(() => expect(UserInfo.token).toBeNull())
  const forget = onSessionEnd(ended)
  // The status is 200 and only the code in the body says 401, which is what `send` looks at to end
  // a session.
  answer = reply({ code: 401, success: false, msg: 'Hết phiên' })
  await expect(getRoom()).rejects.toThrow('Hết phiên')
  expect(ended).not.toHaveBeenCalled()

  UserInfo.token = 'old'
  // All three carry the old token. The first reply clears it, and the other two no longer match
  // the token in use.
  await Promise.allSettled([getRoom(), getRoom(), getRoom()])
  expect(ended).toHaveBeenCalledOnce()

  UserInfo.token = 'old'
  // `send` takes the token when it is called, so this request belongs to the old login although
  // its reply comes after the new one.
  const late = getRoom()
  UserInfo.token = 'new'
  await expect(late).rejects.toThrow('Hết phiên')
  expect(UserInfo.token).toBe('new')
  expect(ended).toHaveBeenCalledOnce()
  // Listeners are kept for the whole module, so this one has to be taken out again.
  forget()
})
