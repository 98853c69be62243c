import { reaction } from 'mobx'
import { type AllBoxChatRes, ChatPersonData } from '~/data/remote/response_request/chat'
import { SocketUser } from '~/data/socket/socket_user'
import { StatusList } from '~/kit/list/status_list'
import { Lifetime } from '~/kit/navigator/lifetime'
import { RecordAction } from '~/kit/record_action/record_action'
import type { BoxChat } from '~/model/box_chat'
import type { Of } from '~/model/record'
import { LumoNotificationAlert } from '~/session/notifications/lumo_notification_alert'
import { hear } from './hear'

interface Source {
  /** Whose conversations they are. */
  userId: number | null
  load: (call: { page: number; search?: string }) => Promise<Of<typeof AllBoxChatRes>>
  /** Clears away the conversation with this person. */
  deleteBoxUSer: (userId: number | null) => Promise<unknown>
  /** The newest rows as they are to stand. */
  arrange?: (rows: BoxChat[]) => BoxChat[]
  /** Its news are read where they arrive: they need no banner. */
  isOpen: (box: BoxChat) => boolean
}

/** The conversations of one account, kept current for as long as their page is there. */
export class BoxList {
  readonly list: StatusList<BoxChat>
  readonly remove: RecordAction<[BoxChat]>

  constructor(private readonly source: Source) {
    this.list = new StatusList(() => this)
    this.remove = new RecordAction({
      askToDelete: 'Bạn có chắc chắn muốn xoá tin nhắn này chứ?',
      send: ({ vsUserId }: BoxChat) => source.deleteBoxUSer(vsUserId),
      done: 'Đã xoá',
      after: (_, box) => {
        this.list.pages.remove(box)
        this.list.refresh() // a pinned one is there again, empty
      },
    })
    const receive = hear(ChatPersonData, page => this.receive(page))
    let silence = () => {}
    // An app that was opened without a connection learns only later who it is for.
    const follow = reaction(
      () => source.userId,
      userId => {
        silence()
        silence = SocketUser.chatListPerson(userId!, receive)
      },
      { fireImmediately: true },
    )
    const ends = [follow, () => silence(), SocketUser.onConnected(() => this.renew())]
    Lifetime.current.onEnd(() => {
      for (const end of ends) end()
    })
  }

  /** Brings the newest conversations to the top. */
  renew() {
    return this.list.pages.renew()
  }

  readonly load = async (call: { page: number; search?: string }) => {
    const reply = await this.source.load(call)
    return call.page === 1 ? { data: this.arranged(reply.data!) } : reply
  }
  private arranged(page: Of<typeof ChatPersonData>) {
    const { arrange, isOpen } = this.source
    const items = arrange?.(page.items!) ?? page.items!
    return { ...page, items: items.map(box => (isOpen(box) ? { ...box, seen: true } : box)) }
  }
  private receive(page: Of<typeof ChatPersonData>) {
    if (this.list.search || this.list.pages.isFirst) this.renew()
    else this.list.pages.receive(this.arranged(page))
    const [first] = page.items!
    if (!first || first.isMyLastMessage === 1 || this.source.isOpen(first)) return
    LumoNotificationAlert.alertNotification(first.toUser?.name ?? '', first.lastMess ?? '')
  }
}
