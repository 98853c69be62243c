/*
 * Checks how the session store treats counters that arrive late, out of order or without a user,
 * and what can be asked before the user is known. Fetch is replaced by a queue of open requests,
 * so each test decides when and in which order answers come. The store and the queue are shared by
 * all tests: whatever a test asks for it must also answer, since a later one expects the queue to
 * be empty.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Badge } from '~/model/badge'
import { UserLogin } from '~/model/user_login'
import { ownNumber } from '~/screen/profile/customer_post/customer_post'
import { forUser } from '~/session/for_user'
import { UserInfo } from '~/utils/user_info'
import { DataAppController } from './data_app_controller'

const replies: ((data: object) => void)[] = []
/**
 * Taking a request out moves the later ones up. With none waiting, the call on undefined throws.
 */
const reply = (data: object, at = 0) => replies.splice(at, 1)[0]!(data)
beforeEach(() => {
  vi.stubGlobal(
    'fetch',
    () => new Promise(answer => replies.push(data => answer(Response.json({ code: 200, success: true, data })))),
  )
  UserInfo.token = 'lan'
})

test('counters that were asked for before a change of the account are dropped', async () => {
  const asked = DataAppController.getBadge()
  UserInfo.token = 'nam'
  const askedAgain = DataAppController.getBadge()
  reply({ chat_unread: 3, current_user: { name: 'Lan' } })
  reply({ chat_unread: 5, current_user: { name: 'Nam' } })
  // The first call noted the token "lan" and finds "nam" when its answer comes, so it gives false
  // and leaves the store alone.
  expect(await Promise.all([asked, askedAgain])).toEqual([false, true])
  expect(DataAppController.user.name).toBe('Nam')
  expect(DataAppController.badge.chatUnread).toBe(5)
})

test('counters that were overtaken by newer ones do not come back', async () => {
  const asked = [DataAppController.getBadge(), DataAppController.getBadge()]
  reply({ chat_unread: 0, current_user: { name: 'Lan' } }, 1)
  await asked[1]
  reply({ chat_unread: 1, current_user: { name: 'Lan' } })
  // True although its 1 was dropped: turn 1 is behind turn 2, and newer counters are there
  // already.
  expect(await asked[0]).toBe(true)
  expect(DataAppController.badge.chatUnread).toBe(0)
})

test('counters that come without a user leave the known one', async () => {
  for (const counters of [{ current_user: { name: 'Lan' } }, { total_reservation_motel_not_consult: 2 }]) {
    const asked = DataAppController.getBadge()
    reply(counters)
    await asked
  }
  expect(DataAppController.user.name).toBe('Lan')
  expect(DataAppController.badge.currentUser?.name).toBe('Lan')
  // The second answer brings 2 and no count of reported posts, which adds 0.
  expect(DataAppController.sumBadge).toBe(2)
})

test('a page that ends with the session asks for no counters', async () => {
  UserInfo.token = null
  expect(await DataAppController.getBadge()).toBe(false)
  expect(replies).toEqual([])
})

test('while it is being found out who is here, a second tap opens nothing more', async () => {
  Object.assign(DataAppController, { isLogin: true, badge: Badge() })
  const open = vi.fn()
  const taps = [forUser(() => open()), forUser(() => open())]
  // The request goes out some time after the taps; until then reply throws, and waitFor tries
  // again.
  await vi.waitFor(() => reply({ current_user: { name: 'Lan' } }))
  await Promise.all(taps)
  expect(open).toHaveBeenCalledOnce()
})

test('a post that is begun before it is known who is here has a phone number all the same', () => {
  // The saved token equals the one set before each test; that is how the store's account getter
  // finds this entry while the badge has no user.
  Object.assign(DataAppController, { badge: Badge(), listUserLogin: [UserLogin({ token: 'lan', phoneNumber: '0901000001' })] })
  expect(ownNumber()).toBe('0901000001')
})
