import { BoxList } from '~/components/conversation/box_list'
import { ChatAdminHelper } from '~/data/remote/response_request/chat'
import { ChatRepository } from '~/data/repository/chat_repository'
import { SocketUser } from '~/data/socket/socket_user'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'
import type { BoxChat } from '~/model/box_chat'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { goLive, live } from '~/session/live'
import { UnsentMessages } from '~/session/unsent_messages'
import { threadWith, unreached } from './thread'

/** One's own conversations; those with the service's helpers and with one's hosts stand above all others. */
export class ChatListController {
  readonly boxes: BoxList
  private pinned = ChatAdminHelper({ adminHelper: [], myHost: [] })
  /** The last request for the pinned ones; null where they must be asked for anew. */
  private pinning: { search: string; isDone: Promise<void> } | null = null

  constructor() {
    this.boxes = new BoxList({
      get userId() {
        return DataAppController.user.id
      },
      load: call => this.getAllBoxChat(call),
      deleteBoxUSer: userId => this.deleteBoxUSer(userId),
      arrange: rows => this.arrange(rows),
      isOpen: ({ vsUserId }) => vsUserId === live.chat?.userId,
    })
    for (const conversation of UnsentMessages.conversations()) threadWith(Number(conversation)) // with what failed in an earlier run
    goLive('chatList', this)
    Lifetime.current.onEnd(SocketUser.onConnected(() => DataAppController.getBadge())) // no push told of what came meanwhile
  }

  getChatAdminHelper() {
    this.pinning = null
    return this.boxes.renew()
  }
  refresh() {
    return this.boxes.renew()
  }
  /** The back-end takes a conversation as read when it is asked for it. */
  async seen(userId: number | null) {
    const { pages } = this.boxes.list
    const box = pages.rows.find(({ vsUserId }) => vsUserId === userId)
    try {
      const reply = box && (await ChatRepository.getBoxChat({ id: box.id }))
      if (reply?.data) pages.replace(this.keep(reply.data))
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
    DataAppController.getBadge()
  }

  hasFailed({ vsUserId }: BoxChat) {
    return unreached().some(({ id }) => id === vsUserId)
  }
  /** Who would stand nowhere: the back-end has no row for them before a first message has arrived. */
  get unlisted() {
    const { search, pages } = this.boxes.list
    return search || pages.isFirst ? [] : unreached().filter(({ id }) => !pages.rows.some(box => box.vsUserId === id))
  }

  groupOf({ id, isMyRenter }: BoxChat) {
    const isIn = (boxes: BoxChat[] | null) => boxes!.some(box => box.id === id)
    if (isIn(this.pinned.adminHelper)) return { label: '(Admin)', tint: '#ffedef' }
    if (isIn(this.pinned.myHost)) return { label: '(Chủ nhà)', tint: '#fff8ee' }
    return { label: isMyRenter ? '(Khách thuê)' : '' }
  }

  private async deleteBoxUSer(userId: number | null) {
    await ChatRepository.deleteBoxUSer({ userId })
    threadWith(userId).clear()
    this.pinning = null // a pinned one stays, but begins anew
    DataAppController.getBadge()
  }

  private async getAllBoxChat(call: { page: number; search?: string }) {
    const search = call.search ?? ''
    if (call.page === 1 && search !== this.pinning?.search) this.pinning = { search, isDone: this.getPinned(call.search) }
    const [reply] = await Promise.all([ChatRepository.getAllBoxChat(call), this.pinning?.isDone])
    return reply
  }
  private async getPinned(search?: string) {
    try {
      const { data } = await ChatRepository.getChatAdminHelper({ search })
      if (data) this.pinned = data
    } catch (error) {
      this.pinning = null
      throw error
    }
  }
  private arrange(rows: BoxChat[]) {
    for (const row of rows) this.keep(row)
    const { adminHelper, myHost } = this.pinned
    const top = [...adminHelper!, ...myHost!]
    const ids = new Set(top.map(({ id }) => id))
    return [...top, ...rows.filter(({ id }) => !ids.has(id))]
  }
  /** The newest copy of a pinned one. */
  private keep(row: BoxChat) {
    for (const boxes of [this.pinned.adminHelper!, this.pinned.myHost!]) {
      const at = boxes.findIndex(({ id }) => id === row.id)
      if (at >= 0) boxes[at] = row
    }
    return row
  }
}
