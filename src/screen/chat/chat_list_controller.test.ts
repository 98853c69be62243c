/*
 * Checks how ChatListController joins paged rows, pinned rows and live news. The repository is
 * mocked: conversations 1 and 2 are pinned, 3 to 7 come in three pages, and news are fed in
 * through SocketUser.tell. Every test starts from a fresh list whose first page has arrived, made
 * within a Lifetime that the next test ends. Most checks compare rows(), where each row is its
 * last message followed by its group label.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { ChatRepository } from '~/data/repository/chat_repository'
import { SocketUser } from '~/data/socket/socket_user'
import { Lifetime } from '~/kit/navigator/lifetime'
import { BoxChat } from '~/model/box_chat'
import { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { goLive } from '~/session/live'
import { LumoNotificationAlert } from '~/session/notifications/lumo_notification_alert'
import { ChatListController } from './chat_list_controller'
import { threadWith } from './thread'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
// The question before a deletion is answered with yes, so remove.run goes through without a
// dialog.
vi.mock('~/kit/dialog/questions', () => ({ askToDelete: async () => true }))
vi.mock('~/session/notifications/lumo_notification_alert', () => ({ LumoNotificationAlert: { alertNotification: vi.fn() } }))
vi.mock('~/data/repository/chat_repository', () => ({
  ChatRepository: { getAllBoxChat: vi.fn(), getChatAdminHelper: vi.fn(), getBoxChat: vi.fn(), deleteBoxUSer: vi.fn() },
}))

/** Conversation 12 is the one with person 112. */
const box = (id: number, lastMess = `${id}`) =>
  BoxChat({ id, vsUserId: id + 100, lastMess, seen: true, toUser: User({ id: id + 100, name: `Người ${id}` }) })
const envelope = { code: 200, success: true, msgCode: null, msg: null }
/**
 * News travel in the back-end's own shape, so each box is written with BoxChat.write first and
 * must be read back on arrival.
 */
const wire = (...boxes: BoxChat[]) => ({ data: boxes.map(BoxChat.write), next_page_url: 'next' })
/**
 * A timer fires only after the waiting promise callbacks have run, so the mocked replies have been
 * worked in by then.
 */
const settle = () => new Promise(done => setTimeout(done))

let life: Lifetime
let list: ChatListController
beforeEach(async () => {
  // Ends the list of the test before, which would otherwise go on hearing the news and add to the
  // counted notifications.
  life?.end()
  life = new Lifetime()
  vi.clearAllMocks()
  vi.spyOn(DataAppController, 'getBadge').mockResolvedValue(true)
  DataAppController.user = User({ id: 7 })
  // Page 1 holds 3 and 4, page 2 holds 5 and 6, page 3 holds 7 and is the last. The total of 5
  // leaves out the two pinned ones.
  const pages = [[box(3), box(4)], [box(5), box(6)], [box(7)]]
  vi.mocked(ChatRepository.getAllBoxChat).mockImplementation(async call => ({
    ...envelope,
    data: { currentPage: 1, items: pages[Number(call!.page) - 1]!, nextPageUrl: call!.page === 3 ? null : 'next', total: 5 },
  }))
  vi.mocked(ChatRepository.getChatAdminHelper).mockResolvedValue({
    ...envelope,
    data: { adminHelper: [box(1)], myHost: [box(2)] },
  })
  // Only a conversation asked for by itself gets the text 'đã đọc', so that text in a row proves
  // that seen has replaced it.
  vi.mocked(ChatRepository.getBoxChat).mockImplementation(async ({ id }) => ({ ...envelope, data: box(Number(id), 'đã đọc') }))
  list = life.make(() => new ChatListController())
  await settle()
})
const rows = () => list.boxes.list.pages.rows.map(row => `${row.lastMess}${list.groupOf(row).label}`)
/**
 * The channel ends in 7, the id of the user set in beforeEach.
 */
const hear = (...boxes: BoxChat[]) => SocketUser.tell('chat:message_list_person:7', wire(...boxes))

test('a live update leaves the pinned ones on top and everybody in their place', async () => {
  await list.boxes.list.pages.more()
  expect(rows()).toEqual(['1(Admin)', '2(Chủ nhà)', '3', '4', '5', '6'])
  hear(box(6, 'mới'), box(3))
  // The news name 6 and then 3, so these lead below the pinned ones, and 4 and 5 follow in their
  // old order.
  expect(rows()).toEqual(['1(Admin)', '2(Chủ nhà)', 'mới', '3', '4', '5'])
  hear(box(2, 'tiền phòng'), box(6, 'mới'))
  // Conversation 2 is pinned: its text changes, but it stays second and does not appear again
  // among the others.
  expect(rows()).toEqual(['1(Admin)', 'tiền phòng(Chủ nhà)', 'mới', '3', '4', '5'])
  await list.boxes.list.pages.more()
  await list.boxes.list.pages.more()
  expect(rows().at(-1)).toBe('7')
  // Seven different texts, two pinned and five paged: no conversation was lost while the news
  // moved rows between pages.
  expect(new Set(rows()).size).toBe(7)
})

test('the pinned ones are there, though news come before the first page; a cleared one begins anew', async () => {
  list = life.make(() => new ChatListController())
  // No settle comes before this, so the news arrive while the first page is still on its way.
  hear(box(4, 'Chào bạn'), box(3))
  await settle()
  expect(rows()).toEqual(['1(Admin)', '2(Chủ nhà)', '3', '4'])

  const fresh = { adminHelper: [box(1)], myHost: [box(9, '')] }
  vi.mocked(ChatRepository.getChatAdminHelper).mockResolvedValue({ ...envelope, data: fresh })
  // The second row is the pinned conversation 2. Its deletion drops the remembered request, so the
  // pinned ones are asked for anew and 9 comes in its place, with an empty text before its label.
  await list.boxes.remove.run(list.boxes.list.pages.rows[1]!)
  await settle()
  expect(rows()).toEqual(['1(Admin)', '(Chủ nhà)', '3', '4'])
})

test('the pinned ones are asked for once, though the list is renewed twice in a row', async () => {
  vi.mocked(ChatRepository.getChatAdminHelper).mockClear()
  // The first call forgets the earlier request and starts a new one; refresh has the same search
  // text and shares it, which makes one request and not two.
  list.getChatAdminHelper()
  list.refresh()
  await settle()
  expect(ChatRepository.getChatAdminHelper).toHaveBeenCalledTimes(1)
})

test('a list that was made before its user was known hears of news all the same', async () => {
  // The user has no id while the list is made; the list reads the id through a getter, so the one
  // set later still counts.
  DataAppController.user = User()
  list = life.make(() => new ChatListController())
  await settle()
  DataAppController.user = User({ id: 7 })
  hear(box(6, 'mới'))
  expect(rows()[2]).toBe('mới')
})

test('news are told, but those of the open conversation count as read', async () => {
  hear(box(4, 'Chào bạn'))
  expect(LumoNotificationAlert.alertNotification).toHaveBeenCalledWith('Người 4', 'Chào bạn')
  // Person 103 belongs to conversation 3, which now counts as the open one.
  life.make(() => goLive('chat', { userId: 103, refresh() {} }))
  hear({ ...box(3, 'Còn phòng'), seen: false })
  // Still the one call for conversation 4: the news of 3 raised no notification, and its row is
  // seen although it was sent as unseen.
  expect(LumoNotificationAlert.alertNotification).toHaveBeenCalledTimes(1)
  expect(list.boxes.list.pages.rows[2]).toMatchObject({ lastMess: 'Còn phòng', seen: true })
  expect(ChatRepository.getBoxChat).not.toHaveBeenCalled()
  await list.seen(103)
  expect(rows()[2]).toBe('đã đọc')
  life.end()
  // The lifetime is over, so the list no longer listens and the count stays at one.
  hear(box(5, 'Có ai không'))
  expect(LumoNotificationAlert.alertNotification).toHaveBeenCalledTimes(1)
})

test('whom a message has not reached is in the list once, whether or not the back-end has a row for him', async () => {
  for (const userId of [103, 999]) threadWith(userId).write({ type: 'text', text: 'Phòng còn không ạ?' })
  await settle()
  // Person 103 has row 3, which is marked as failed; 999 has no row and so appears in unlisted
  // alone.
  expect(list.boxes.list.pages.rows.filter(row => list.hasFailed(row))).toMatchObject([{ vsUserId: 103 }])
  expect(list.unlisted).toMatchObject([{ id: 999 }])
})
