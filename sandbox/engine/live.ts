import type { Server as HttpServer } from 'node:http'
import { Server } from 'socket.io'
import { accountStatus } from '~/const/status'
import { withHost } from './addresses'
import { mayHandle, userOf } from './session'
import { type Row, store, type Table } from './store'

let sockets: Server | undefined

/**
 * Live events. An app connects with its login token and gets only what is sent to its user; on "/push" it connects
 * with its device token and gets, as "message", what a push service would deliver.
 */
export function attachSockets(server: HttpServer) {
  // The development server answers the upgrades of its own socket.
  sockets = new Server(server, { destroyUpgrade: false, serveClient: false })
  sockets.use((socket, next) => {
    const { token } = socket.handshake.auth
    const user = userOf(token)
    if (token && !user) return next(new Error('Phiên đăng nhập không hợp lệ'))
    if (user) socket.join(`user ${user.id}`)
    next()
  })
  sockets.of('/push').use((socket, next) => {
    const device = socket.handshake.auth.device_token
    if (typeof device !== 'string' || !device) return next(new Error('Thiếu mã thiết bị'))
    socket.join(device)
    next()
  })
  return sockets
}

/** The data is put together only where somebody listens. */
export function emitTo(userId: number, event: string, data: () => unknown) {
  const room = sockets?.of('/')
  for (const id of room?.adapter.rooms.get(`user ${userId}`) ?? []) {
    const socket = room!.sockets.get(id)!
    const { secure, headers } = socket.handshake
    socket.emit(event, JSON.parse(withHost(JSON.stringify(data()), secure, headers.host)))
  }
}

export interface Note {
  type: string | null
  title: string
  content: string
  /** The record that the notification opens, always as text. */
  value?: string | number
}

/** Tells users of something: an entry in their notification list, the unread counter, and a push to their open apps. */
export function notify(users: number | Row | Row[], { type, title, content, value = '' }: Note) {
  for (const user of [users].flat()) {
    const user_id = typeof user === 'number' ? user : user.id
    store.notifications.add({ user_id, type, title, content, references_value: String(value), unread: true })
    push(user_id, { type, title, content, value })
  }
}

/** Only the push, for what has its own list: chat messages. */
export function push(userId: number, { type, title, content, value = '' }: Note) {
  for (const { device_token } of store.deviceTokens.all(row => row.user_id === userId)) {
    sockets
      ?.of('/push')
      .to(device_token)
      .emit('message', { title, body: content, data: { type, references_value: String(value) } })
  }
}

/** The administrators who handle a kind of record. */
export const admins = (table: Table) => store.users.all(user => user.status !== accountStatus.locked && mayHandle(user, table))
