/*
 * Shows the chat view with a made-up conversation that holds each type of content, from both
 * sides, with statuses from seen to failed. The messages are written from the oldest to the newest
 * and turned round once, when the module loads. Loading more and trying again do nothing, and
 * sending only shows an alert, so the list stays as it is.
 */
import { posts } from '~/components/post_item/examples'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Chat } from './chat'
import type { ChatMessage } from './chat_message'

const [me, host] = [{ id: '1' }, { id: '2', firstName: 'Nguyễn Thị Lan' }]
/**
 * Times count back from the moment of loading: 9e7 is 25 hours, 4e6 about 67 minutes.
 */
const now = Date.now()
const messages: ChatMessage[] = [
  { id: 'a', author: host, createdAt: now - 9e7, status: 'seen', type: 'image', uri: '/sandbox/files/drawn/room/bed/306.jpg' },
  {
    id: 'b',
    author: host,
    createdAt: now - 9e7,
    status: 'seen',
    type: 'text',
    text: '*Phòng mới*, 3*4 m, _gần chợ_, giá ~2.5~ `2.3` triệu',
  },
  {
    id: 'c',
    author: me,
    createdAt: now - 5e6,
    status: 'seen',
    type: 'custom',
    listRoom: posts.slice(0, 2),
    text: 'Hai phòng này còn không ạ?',
  },
  { id: 'd', author: host, createdAt: now - 4e6, status: 'seen', type: 'text', text: '👍' },
  { id: 'e', author: host, createdAt: now - 4e6, status: 'seen', type: 'file', name: 'Hợp đồng thuê phòng.pdf', size: 245_000 },
  { id: 'f', author: me, createdAt: now - 6e4, status: 'delivered', type: 'text', text: 'Dạ vâng ạ' },
  { id: 'g', author: me, createdAt: now, status: 'error', type: 'text', text: 'Chiều mai em qua xem được không chị?' },
  { id: 'h', author: me, createdAt: now, status: 'sending', type: 'file', name: 'CCCD.pdf', size: 1_500_000, isLoading: true },
]
/**
 * `reverse` turns the array itself, so `messages` is newest first from here on too.
 */
const list = { rows: messages.reverse(), isLoading: false, hasFailed: false, more() {}, retry() {} }

export default () => (
  <div style={{ height: 900 }}>
    <Chat list={list} userId={me.id} onSendPressed={LumoAlert.showSuccess} onAttachmentPressed={() => {}} />
  </div>
)
