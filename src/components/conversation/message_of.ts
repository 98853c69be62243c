/*
 * Turns a stored message into what the chat view renders, choosing one kind of content for it.
 */
import type { ChatMessage, Content } from '~/components/chat/chat_message'
import type { Mess } from '~/model/mess'
import type { User } from '~/model/user'

const contentOf = ({ moPosts, images, content }: Mess): Content => {
  const text = content ?? ''
  // Posts come before images: two posts and one image give 'custom', and the image is left out.
  if (moPosts?.length) return { type: 'custom', listRoom: moPosts, text }
  if (images?.length) return { type: 'image', uri: images[0]!, text }
  return { type: 'text', text }
}

/** A stored message as the chat view shows it. */
export const messageOf = (mess: Mess, { id, name, avatarImage }: Pick<User, 'id' | 'name' | 'avatarImage'>): ChatMessage => ({
  ...contentOf(mess),
  id: mess.id!,
  author: { id: String(id), firstName: name, imageUrl: avatarImage },
  createdAt: (mess.createdAt ?? new Date()).valueOf(),
  status: 'seen',
})
