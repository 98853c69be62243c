/*
 * Tests which buttons a post's state brings up, what each one sends and when the page closes.
 * Questions and dialogs are mocked to say yes, so pressing a button goes straight to sending. The
 * mocked repository writes each change into a shared array, which the tests compare with the
 * expected requests, order included.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import type { Route } from '~/kit/navigator/navigator'
import type { ActionButton } from '~/kit/record_action/action_buttons'
import { MotelPost } from '~/model/motel_post'
import { PostDetailsController } from './post_details_controller'

/**
 * Hoisted because vi.mock factories are moved above ordinary constants and could not reach one.
 */
const { sent } = vi.hoisted(() => ({ sent: [] as object[] }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/dialog/questions', () => ({ askToDelete: async () => true, showDialogYesNo: async () => true }))
vi.mock('~/kit/dialogs', () => ({ ConfirmDialog: 'question' }))
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: async () => true } }))
vi.mock('~/screen/screens', () => ({ AddUpdatePostManagementScreen: 'editor' }))
vi.mock('~/data/repository/room_post_repository', () => ({ RoomPostRepository: { getRoomPost: vi.fn(async () => ({})) } }))
vi.mock('~/data/repository/admin_manage_repository', () => {
  // Drops the id, so that the expectations list only what changes.
  const send = async ({ id: _, ...change }: { id: number }) => void sent.push(change)
  return { AdminManageRepository: { approvePost: vi.fn(send), verify: send, deleteMotelPost: vi.fn(send) } }
})

const route = { close: vi.fn() }
const open = () => new PostDetailsController(route as unknown as Route, 7)
// The array and the route mock are shared by all tests, so calls left from one would be counted in
// the next.
beforeEach(() => {
  sent.length = 0
  route.close.mockClear()
})
/**
 * A button carries either a plain function, as the edit button does, or a RecordAction that has to
 * be run.
 */
const press = ({ press }: ActionButton) => (typeof press === 'function' ? press() : press.run())

const [active, hidden, waiting] = [2, 1, 0]
const verified = { adminVerified: true }
test.each<[state: string, post: Partial<MotelPost>, choices: Record<string, object[]>]>([
  [
    'waits',
    { status: waiting },
    { Duyệt: [{ status: active }], 'Xác thực': [verified, { status: active }], Huỷ: [{ status: hidden }] },
  ],
  [
    'waits and is verified',
    { status: waiting, ...verified },
    { Duyệt: [{ status: active }], 'Huỷ xác thực': [{ adminVerified: false }], Huỷ: [{ status: hidden }] },
  ],
  ['is active', { status: active }, { 'Ẩn bài đăng': [{ status: hidden }], 'Xác thực': [verified] }],
  ['is hidden', { status: hidden }, { 'Hiển thị': [{ status: waiting }] }],
])('offers what a post that %s needs, and closes with the decision', async (_, post, choices) => {
  const page = open()
  // The edit button comes first and is set apart: it opens the editor and isn't a decision.
  const [edit, ...decisions] = page.buttons(MotelPost(post)) as ActionButton[]
  expect(edit!.text).toBe(post.status === waiting ? 'Chỉnh sửa' : 'Cập nhật')
  expect(decisions.map(({ text }) => text)).toEqual(Object.keys(choices))
  for (const decision of decisions) {
    // Emptied before each press, so that one button's requests are compared alone. Approving with
    // verification must leave two entries, the verification before the status.
    sent.length = 0
    await press(decision)
    expect(sent, decision.text).toEqual(choices[decision.text])
  }
  // One close per decision. Editing is never pressed here, so it adds none.
  expect(route.close).toHaveBeenCalledTimes(decisions.length)
})

test('a decision that fails leaves the page open; a deletion closes it in any case', async () => {
  const page = open()
  // Rejects only the next call; the mock goes back to recording afterwards.
  vi.mocked(AdminManageRepository.approvePost).mockRejectedValueOnce(new Error('Lỗi mạng'))
  const [, approve] = page.buttons(MotelPost({ status: waiting })) as ActionButton[]
  await press(approve!)
  expect(route.close).not.toHaveBeenCalled()
  vi.mocked(AdminManageRepository.deleteMotelPost).mockRejectedValueOnce(new Error('Lỗi mạng'))
  await page.deleteMotelPost.run()
  // The failed approval didn't close the page, so this single close comes from the failed
  // deletion.
  expect(route.close).toHaveBeenCalledTimes(1)
})
