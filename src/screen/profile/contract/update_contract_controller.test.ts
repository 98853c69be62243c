/*
 * Checks that a request whose sending failed goes out again under the same message id, while a
 * later request with the same words gets a new one. The repositories and alerts are replaced by
 * mocks, so the real controller runs against a fixed contract.
 */
import { expect, test, vi } from 'vitest'
import { ChatRepository } from '~/data/repository/chat_repository'
import { UpdateContractController } from './update_contract_controller'

vi.mock('~/data/repository/user_manage_repository', () => ({
  UserManageRepository: { getContractUser: async () => ({ data: { host: { id: 3 }, motel: { motelName: 'P201' } } }) },
}))
vi.mock('~/data/repository/chat_repository', () => ({ ChatRepository: { chatPerson: vi.fn() } }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError() {}, showSuccess() {} } }))

test('a request that is sent again after a lost reply is the same message; the next one is another', async () => {
  const sent = vi.mocked(ChatRepository.chatPerson).mockRejectedValueOnce(new Error('Lỗi mạng'))
  const { contract, wish, askForChange } = new UpdateContractController(1)
  // The constructor starts loading without waiting; sending needs the host and the room of the
  // loaded contract.
  await vi.waitFor(() => expect(contract.value).not.toBeNull())
  // Only the first round meets the rejection. The text is set in each round because a successful
  // one empties it.
  for (const isDone of [false, true, true]) {
    wish.text = 'Đổi ngày'
    expect(await askForChange.run()).toBe(isDone)
  }
  const [first, again, next] = sent.mock.calls.map(([{ id }]) => id)
  expect(again).toBe(first)
  expect(next).not.toBe(first)
})
