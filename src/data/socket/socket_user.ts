import { reaction } from 'mobx'
import type { Socket } from 'socket.io-client'
import { isDevelopment } from '~/data/remote/development'
import { UserInfo } from '~/utils/user_info'

type Handler = (payload: any) => void

/** Chat messages as they arrive. The app only listens; it sends over the main back-end. */
class SocketUserClient {
  socket: Socket | null = null
  /** Kept here, so that one can listen before the connection stands, and leave without silencing the others. */
  private readonly handlers = new Map<string, Set<Handler>>()

  /** Once per start of the app, with the development flag that was stored then. */
  async connect() {
    try {
      const { io } = await import('socket.io-client')
      const { VITE_SOCKET, VITE_SOCKET_DEV } = import.meta.env
      const socket = io(isDevelopment() ? VITE_SOCKET_DEV : VITE_SOCKET, {
        transports: ['websocket'],
        autoConnect: false,
        auth: answer => answer({ token: UserInfo.token }),
      })
      socket.on('connect_error', error => console.log('>>>>>1==================Error :', error))
      socket.on('connect', () => {
        console.log('on conected >>>>>>>>>>>>>>>>>>>>>>>>>>')
        this.tell('connect')
      })
      socket.onAny((event, payload) => this.tell(event, payload))
      // The server hands out events by login: after each login and logout it must hear who is there now.
      reaction(
        () => UserInfo.token,
        () => socket.disconnect().connect(),
      )
      this.socket = socket.connect()
    } catch (error) {
      console.log('==============>>>>>>>Error', error)
      throw error // the start tries again
    }
  }

  /** The user's conversation list, whenever it changes. Returns what ends this subscription. */
  chatListPerson(myId: number, handler: Handler) {
    return this.listen(`chat:message_list_person:${myId}`, handler)
  }
  /** Each message of the other user. Returns what ends this subscription. */
  listenUserWithId(myId: number, otherId: number, handler: Handler) {
    return this.listen(`chat:message_from_user_to_user:${otherId}:${myId}`, handler)
  }
  /** Whenever the connection stands, also for the first time: what came before that was not heard. */
  onConnected(handler: () => void) {
    return this.listen('connect', handler)
  }
  /** Silences everyone; the connection stays. */
  clearListen() {
    this.handlers.clear()
  }

  tell(event: string, payload?: unknown) {
    for (const handler of [...(this.handlers.get(event) ?? [])]) handler(payload)
  }
  private listen(event: string, handler: Handler) {
    const handlers = this.handlers.get(event) ?? new Set()
    this.handlers.set(event, handlers.add(handler))
    return () => {
      handlers.delete(handler)
    }
  }
}
export const SocketUser = new SocketUserClient()
