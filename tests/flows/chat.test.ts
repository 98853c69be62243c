/*
 * Drives phones in a browser against one served app and follows conversations between seekers,
 * hosts and an administrator. `open` gives a page that is logged in, `writeAs` writes through the
 * API without any page, and `messages` turns the visible conversation into plain strings, which
 * the tests compare in order. Since the conversations may already hold messages and the tab a
 * count, the tests start from what is there first or look just at the end. For a lost connection
 * they either set the browser offline or go through `breakableLine`, a small proxy before the app.
 */
import { connect, createServer, type Socket } from 'node:net'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { readCode } from '../../sandbox/engine/codes.ts'
import { ask, newOldPhone, newPhone, openAs, people, sees, tap, until } from '../driver.ts'
import { serveApp } from './serve_app.ts'

const app = serveApp()
/**
 * The default is evaluated at each call, so two calls get two phones. It is a promise, as is what
 * `newOldPhone()` gives, and is awaited here.
 */
const open = async (who: keyof typeof people, phone = newPhone()) => {
  const page = await phone
  page.setDefaultTimeout(20_000)
  await openAs(page, app.url, who, app)
  return page
}
/** A line to the app that can break off, live connections included: a browser that is set offline keeps those. */
async function breakableLine() {
  // Holds both sockets of each connection. Ended ones stay in the set, which does no harm:
  // destroying a socket twice has no further effect.
  const ends = new Set<Socket>()
  const line = { isDown: false, url: '', breakOff: () => ends.forEach(end => void end.destroy()), close: () => server.close() }
  const server = createServer(phone => {
    // While the line is down, a new connection is accepted and dropped at once, so a request fails
    // quickly instead of hanging.
    if (line.isDown) return phone.destroy()
    const far = connect(Number(new URL(app.url).port), 'localhost')
    phone.pipe(far).pipe(phone)
    // Whichever end fails or closes takes the other with it. The handler for 'error' must be
    // there: without one, Node throws the error of a cut socket and the test run breaks.
    const hangUp = () => {
      phone.destroy()
      far.destroy()
    }
    for (const end of [phone, far]) {
      ends.add(end)
      end.on('error', hangUp).on('close', hangUp)
    }
  })
  // Port 0 lets the system pick a free one, which is known only once the server listens; until
  // then `url` is empty.
  await new Promise<void>(done => server.listen(0, done))
  line.url = `http://localhost:${(server.address() as { port: number }).port}/`
  return line
}
/** Logs in beside any phone, and gives what writes to this person. */
async function writeAs(who: keyof typeof people, toId: number) {
  // The HTTP status is not looked at: a refused call shows up only in what is missing from `data`.
  // The first two calls go out before there is a token, hence the empty default.
  const call = async (path: string, body: object, token = '') => {
    const headers = { 'content-type': 'application/json', token }
    const reply = await fetch(`${app.url}sandbox/main/api/user/${path}`, { method: 'POST', headers, body: JSON.stringify(body) })
    return (await reply.json()).data
  }
  // Taken before the code is asked for, so that a code logged earlier for the same number is not
  // read by mistake.
  const before = app.log().length
  await call('send_otp', { phone_number: people[who] })
  const otp = await until(() => readCode(app.log().slice(before), people[who]))
  const { token } = await call('login', { phone_number: people[who], otp, is_otp: true })
  // The text serves as the message's id too, so callers give each message a text of its own.
  return (content: string) => call(`community/person_chat/${toId}/messages`, { id: content, content }, token)
}
const field = (page: Page) => page.getByPlaceholder('Tin nhắn')
/**
 * `fill` replaces whatever stood in the field. The name must match exactly, or any button with
 * these letters in its name would match as well. It does not wait for the message to arrive.
 */
const say = async (page: Page, text: string) => {
  await field(page).fill(text)
  await page.getByRole('button', { name: 'Gửi', exact: true }).tap()
}
/** The conversation on screen, the oldest first. A picture and a room stand for themselves, and "!" for what was not sent. */
const messages = (page: Page) =>
  page
    .locator('[role=log] article')
    .filter({ visible: true })
    .evaluateAll(all =>
      all.map(message => {
        const bubble = message.querySelector('[data-kind]')!
        const { kind } = (bubble as HTMLElement).dataset
        // A text is the last node in the bubble's last element; other kinds give their name, such
        // as "image", or "custom" for a room.
        const text = kind === 'text' ? bubble.lastElementChild!.lastChild!.textContent : kind
        return message.querySelector('[data-status=error]') ? `${text} !` : text
      }),
    )
/** What the tab says. */
const unread = async (page: Page) => Number((await page.locator('nav').getByText('Tin nhắn').innerText()).match(/\d+/) ?? 0)
const photo = {
  name: 'phong.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAQAAAADCAIAAAA7ljmRAAAAEklEQVR4nGP4z8AARwzEcQCukw/x0F8jngAAAABJRU5ErkJggg==',
    'base64',
  ),
}

test('two people talk about a room, and lose nothing while one of them has no connection', async () => {
  const host = await open('otherHost', newOldPhone())
  const guest = await open('seeker')
  // `unread` gives the first run of digits in the tab's label, and 0 if there is none. The count
  // need not start at 0, so later checks compare with this one.
  const before = await unread(host)
  const rooms = await fetch(`${app.url}sandbox/main/api/user/community/mo_posts?page=1&phone_number=${people.otherHost}`)
  const [room] = (await rooms.json()).data.data
  // A failed navigation becomes null instead of an error, so that `until` can try again.
  await until(() => guest.goto(`${app.url}post/${room.id}`).catch(() => null))
  await tap(guest, 'Chat')
  await say(guest, 'Phòng này còn không ạ?')
  await expect.poll(() => unread(host)).toBeGreaterThan(before)

  await tap(host, 'Tin nhắn')
  await tap(host, 'Trần Minh Anh')
  await say(host, 'Còn em')
  await sees(guest, 'Còn em')
  // Cut off with the conversation open: the host writes one message meanwhile, the guest two texts
  // and a picture.
  await host.context().setOffline(true)
  await sees(host, 'Không có kết nối mạng')
  await host.keyboard.press('Escape')
  await say(host, 'Em qua xem nhé')
  await sees(host, 'Thử lại')
  await say(guest, 'Chiều nay em qua')
  await tap(guest, 'Đính kèm')
  // The wait starts before the tap that opens the chooser; the event could otherwise pass
  // unnoticed.
  const chooser = guest.waitForEvent('filechooser')
  await tap(guest, 'Thư viện ảnh')
  await (await chooser).setFiles(photo)
  await say(guest, 'Có chỗ để xe không ạ?')
  await host.context().setOffline(false)
  await sees(host, 'Có chỗ để xe không ạ?')
  const talk = ['custom', 'Phòng này còn không ạ?', 'Còn em', 'Chiều nay em qua', 'image', 'Có chỗ để xe không ạ?']
  // The unsent message stands last, though the host wrote it before the guest's three.
  expect(await messages(host)).toEqual([...talk, 'Em qua xem nhé !'])

  await tap(host, 'Thử lại')
  await sees(guest, 'Em qua xem nhé')
  await tap(host, 'Đính kèm')
  await tap(host, 'Chọn phòng')
  await host.getByRole('checkbox').first().tap()
  await tap(host, 'SEND')
  // Both sides must end with the same list: the message sent again has lost its "!" and comes
  // after what the guest wrote meanwhile, followed by the room.
  for (const page of [host, guest])
    await expect.poll(() => messages(page), { timeout: 5000 }).toEqual([...talk, 'Em qua xem nhé', 'custom'])
  await tap(host, 'Quay lại')
  await expect.poll(() => unread(host), { timeout: 5000 }).toBe(before)
}, 120_000)

test('what was not sent outlives the app; whoever logs out before that is asked', async () => {
  const host = await open('host')
  // Waits for a first message, so that `messages` does not read a conversation that is still
  // empty.
  const talk = async () => {
    await tap(host, 'Tin nhắn')
    await tap(host, 'Trần Minh Anh')
    await host.locator('[role=log] article').first().waitFor()
  }
  await talk()
  await tap(host, 'Đính kèm')
  await tap(host, 'Chọn phòng')
  await host.getByRole('checkbox').first().tap()
  // The room is ticked while there is still a connection; just the sending happens without one.
  await host.context().setOffline(true)
  await sees(host, 'Không có kết nối mạng')
  await host.keyboard.press('Escape')
  await tap(host, 'SEND')
  await sees(host, 'Thử lại')
  await say(host, 'Phòng này em nhé')
  // Goes by the mark that `messages` adds, so none of the texts written here may itself end in
  // "!".
  const unsent = async () => (await messages(host)).filter(text => text!.endsWith('!'))
  await expect.poll(unsent, { timeout: 5000 }).toEqual(['custom !', 'Phòng này em nhé !'])
  // Typed but never sent: it must survive the reload as well.
  await field(host).fill('Chiều nay')

  await host.context().setOffline(false)
  // The reload wipes the page's memory, so what is found afterwards was stored. Being online again
  // must not send it unasked either.
  await host.reload()
  await tap(host, 'Tin nhắn')
  await sees(host, 'Có tin nhắn chưa gửi được')
  await talk()
  await expect.poll(unsent, { timeout: 5000 }).toEqual(['custom !', 'Phòng này em nhé !'])
  expect(await field(host).inputValue()).toBe('Chiều nay')
  await tap(host, 'Quay lại')
  await tap(host, 'Cá nhân')
  await tap(host, 'Đăng xuất')
  // Three are the room, the text and what still stands in the field.
  await sees(host, 'Bạn còn 3 tin nhắn chưa gửi, đăng xuất là mất. Bạn chắc chắn muốn đăng xuất chứ ?')
  await tap(host, 'Hủy')
  await talk()
  // The first button belongs to the older message, the room; the text after it must stay unsent.
  await host.locator('article').getByText('Thử lại').first().tap()
  await expect.poll(unsent, { timeout: 5000 }).toEqual(['Phòng này em nhé !'])
}, 120_000)

test('all that came while the line was down is there, though one writes before it is known to be back', async () => {
  const line = await breakableLine()
  const guest = await newPhone()
  guest.setDefaultTimeout(20_000)
  // Opened through the proxy, while `writeAs` talks to the app directly and so still gets through
  // when the line is down.
  await openAs(guest, line.url, 'seeker', app)
  const write = await writeAs('host', 1)
  await write('Chào em')
  await tap(guest, 'Tin nhắn')
  await tap(guest, 'Nguyễn Thị Lan')
  await guest.locator('article').getByText('Chào em').waitFor()
  // Both are needed: the flag turns away new connections, `breakOff` ends the live ones.
  line.isDown = true
  line.breakOff()
  await say(guest, 'Phòng nào còn ạ?')
  await sees(guest, 'Chưa gửi được')
  // Gives "Phòng 101" to "Phòng 145". They are written one after the other, which fixes their
  // order.
  const rooms = Array.from({ length: 45 }, (_, at) => `Phòng ${at + 101}`)
  for (const room of rooms) await write(room)
  line.isDown = false
  await guest.locator('article').getByText('Thử lại').tap()
  // 47 is the greeting, 45 rooms and the guest's own message, so a gap anywhere among them fails.
  // The guest's message comes last, as it reached the app after the rooms.
  await expect
    .poll(async () => (await messages(guest)).slice(-47), { timeout: 20_000 })
    .toEqual(['Chào em', ...rooms, 'Phòng nào còn ạ?'])
  line.close()
}, 120_000)

test('an administrator reads along with both sides, and can write nothing', async () => {
  const admin = await open('admin')
  const guest = await open('seeker')
  await tap(admin, 'Cá nhân')
  await tap(admin, 'Quản lý tin nhắn')
  await tap(admin, 'Tìm kiếm')
  // Typed into whatever has the focus, so the tap before must have put it into the search field.
  await admin.keyboard.type('Trần Minh Anh')
  await tap(admin, 'Trần Minh Anh')
  await tap(admin, 'Nguyễn Thị Lan')
  await admin.locator('[role=log] article').first().waitFor()
  const [room] = (await ask(guest, app, 'GET', 'user/community/mo_posts?page=1')).data
  await ask(guest, app, 'POST', 'user/community/person_chat/3/messages', { list_mo_post_id: [room.id] })
  await sees(admin, 'Tin phòng đính kèm')
  // Older pages come as the end nears.
  const latest = async (page: Page) => (await messages(page)).slice(-4)
  // Worked out before the guest writes: with a, b, c, d on screen, the new message makes it b, c,
  // d and the new one.
  const after = [...(await latest(admin)), 'Em tới rồi ạ'].slice(-4)
  await tap(guest, 'Tin nhắn')
  await tap(guest, 'Nguyễn Thị Lan')
  await say(guest, 'Em tới rồi ạ')
  await sees(admin, 'Em tới rồi ạ')
  await say(admin, 'Xin chào')
  await sees(admin, 'Bạn không có quyền nhắn tin tại đây')
  // The refused message must not have been added to the list either.
  expect(await latest(admin)).toEqual(after)
  // Rooms are only named to the administrator.
  await expect.poll(() => latest(guest)).toEqual(after.map(shown => (shown === 'Tin phòng đính kèm' ? 'custom' : shown)))
}, 120_000)

test('a reader keeps the place, whatever comes above and below; what one writes is always in view', async () => {
  const guest = await open('seeker')
  const write = await writeAs('host', 1)
  // Enough messages to make the list scroll, each awaited so that number 50 is the latest.
  for (let number = 1; number <= 50; number++) await write(`Phòng số ${number}`)

  await tap(guest, 'Tin nhắn')
  await tap(guest, 'Nguyễn Thị Lan')
  await sees(guest, 'Phòng số 50')
  /** The uppermost message in view, and where it stands; `by` scrolls first. */
  const view = (by = 0) =>
    guest.locator('[role=log]').evaluate(async (log, by) => {
      log.parentElement!.scrollTop += by
      // Leaves time for what the scrolling sets off, such as older messages being put in above.
      await new Promise(later => setTimeout(later, 500))
      const { top } = log.parentElement!.getBoundingClientRect()
      // A message cut off by the upper edge is passed over; the first that starts at or below it
      // counts.
      const first = [...log.querySelectorAll('article')].find(message => message.getBoundingClientRect().top >= top)!
      return [first.textContent, Math.round(first.getBoundingClientRect().top)]
    }, by)
  const count = () => guest.locator('[role=log] article').count()

  const place = await view(-500)
  const known = await count()
  await write('Còn một phòng nữa')
  // The new message has to be in the list before the place is compared, or the comparison would
  // prove nothing.
  await expect.poll(count).toBeGreaterThan(known)
  expect(await view()).toEqual(place)
  await guest.getByRole('heading').getByText('Nguyễn Thị Lan').tap()
  await sees(guest, 'Thông tin chủ trọ')
  await guest.goBack()
  await field(guest).waitFor()
  expect(await view()).toEqual(place)

  // Each try scrolls up another 500 pixels, until the uppermost message in view is this older one,
  // far from the end.
  await until(async () => ((await view(-500))[0] as string).includes('Chào chị, phòng này còn không ạ?'))
  await say(guest, 'Em cảm ơn chị')
  // Written while reading far above, the message must still end up low on the screen, more than
  // 600 pixels from its top.
  await until(async () => (await guest.getByText('Em cảm ơn chị').boundingBox())!.y > 600)
}, 120_000)
