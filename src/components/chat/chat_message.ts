import type { MotelPost } from '~/model/motel_post'

export interface ChatUser {
  id: string
  firstName?: string | null
  lastName?: string | null
  imageUrl?: string | null
}

interface Common {
  id: string
  author: ChatUser
  /** Milliseconds since the epoch. */
  createdAt?: number
  status?: 'delivered' | 'error' | 'seen' | 'sending' | 'sent'
  /** Taken back by its author: on its way out. */
  isLeaving?: boolean
}
export interface TextContent {
  type: 'text'
  text: string
}
export interface ImageContent {
  type: 'image'
  uri: string
  /** Known of a picture of this phone. */
  name?: string
  size?: number
  width?: number
  height?: number
  /** Written under it. */
  text?: string
}
export interface FileContent {
  type: 'file'
  name: string
  size: number
  isLoading?: boolean
}
/** Rooms to talk about. */
export interface RoomContent {
  type: 'custom'
  listRoom: MotelPost[]
  text?: string
}
export type Content = TextContent | ImageContent | FileContent | RoomContent

/** One message as the chat view shows it. It never changes: a newer copy takes its place. */
export type ChatMessage = Common & Content
