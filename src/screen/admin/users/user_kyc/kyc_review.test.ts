/*
 * Refuses two accounts at the same time, with dialog and repository mocked, and checks that each
 * id is sent with its own reason.
 */
import { expect, test, vi } from 'vitest'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { UserKyc } from '~/model/user_kyc'
import { rejectKyc } from './kyc_review'

vi.mock('~/components/dialog/lumo_dialog_app', () => ({ LumoDialogApp: { showDialogDropdown: vi.fn() } }))
vi.mock('~/data/repository/admin_manage_repository', () => ({ AdminManageRepository: { rejectKyc: vi.fn() } }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError() {}, showSuccess() {} } }))

test('everybody is told the reason that was chosen for him, also where two are refused at once', async () => {
  const { rejectKyc: send } = vi.mocked(AdminManageRepository)
  send.mockResolvedValue({ code: 200 } as never)
  // The queued answers are used up in call order, so account 1 gets the first reason and account 2
  // the second.
  for (const reason of ['Ảnh mờ', 'Không trùng khớp']) vi.mocked(LumoDialogApp.showDialogDropdown).mockResolvedValueOnce(reason)
  await Promise.all([1, 2].map(id => rejectKyc.run(UserKyc({ id }))))
  // Each call has one argument, so flattening gives the plain list of requests.
  expect(send.mock.calls.flat()).toEqual([
    { id: 1, reason: 'Ảnh mờ' },
    { id: 2, reason: 'Không trùng khớp' },
  ])
})
