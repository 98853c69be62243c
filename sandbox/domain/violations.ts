/*
 * Files users' reports on posts and puts together what is shown of a report. Both routes hand
 * their body to file, which finds the post, stores the report and tells the administrators; they
 * differ in the keys they blank first and in the shape of the reply. The stored report keeps the
 * post's number under the same key, by which reportedPost finds it again.
 */
import { reportStatus } from '~/const/status'
import { accept, fields, need } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main } from '../engine/router'
import { member } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { withUser } from './people'
import { showPost, visible } from './posts'

/** Reports on posts of every kind. The key that holds the post's number names the kind. */
const kinds = {
  mo_post_id: store.posts,
  mo_post_find_motel_id: store.findRoomPosts,
  mo_post_roommate_id: store.roommatePosts,
}
type Key = keyof typeof kinds
/**
 * With several keys set, the first in the order of kinds wins. Null and undefined both count as
 * not set.
 */
const keyOf = (row: Values) => (Object.keys(kinds) as Key[]).find(key => row[key] != null)

/** The post that a record names, unless it is deleted. */
export function reportedPost(row: Row) {
  const key = keyOf(row)
  return key && kinds[key].get(row[key])
}
/** As administrators see it. Posts of renters open elsewhere and give only their title. */
export function showViolation(row: Row): Values {
  const post = reportedPost(row)
  return { ...withUser(row), mo_post: post ? (row.mo_post_id ? showPost(post, null) : { title: post.title }) : null }
}

const report = fields({ text: 'reason description' })
function file(user: Row, body: Values) {
  // The checks all come before the record is added, so a refused report leaves neither an entry
  // nor a notification.
  const key = keyOf(body) ?? refuse('Bài đăng không tồn tại hoặc đã bị xoá', 404)
  const post = visible(kinds[key].find(body[key]), user)
  const values = accept(body, report)
  need(values, { reason: 'Chưa nhập lý do' })
  const made = store.violations.add({ ...values, [key]: post.id, user_id: user.id, status: reportStatus.open })
  const content = `${user.name} báo cáo "${post.title}"`
  notify(admins(store.violations), { type: 'NEW_REPORT_VIOLATION', title: 'Báo cáo vi phạm mới', content, value: made.id })
  return { made, post }
}
// With the other two keys blanked, keyOf can only settle on mo_post_id, or file refuses with 404.
main.post('user/community/report_post_violations', member, ({ user, body }) =>
  showViolation(file(user, { ...body, mo_post_find_motel_id: null, mo_post_roommate_id: null }).made),
)
main.post('user/community/report_post_find_motel_violations', member, ({ user, body }) => {
  // Leaves two kinds open, posts of mo_post_find_motel_id and of mo_post_roommate_id; the former
  // wins if both are sent.
  const { made, post } = file(user, { ...body, mo_post_id: null })
  return { ...withUser(made), mo_post_find_motel: withUser(post) }
})
