/*
 * Checks that saving a service merges what was typed with what is stored now, without touching the
 * object passed in. The repository is mocked, so the record handed to `updateService` can be
 * inspected.
 */
import { runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { ManageRepository } from '~/data/repository/manage_repository'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Service } from '~/model/service'
import { AddServiceController } from './add_service_controller'

// The repository and alerts are replaced, so no request is sent and no message shown.
vi.mock('~/data/repository/manage_repository', () => ({
  ManageRepository: { getAllService: vi.fn(), updateService: vi.fn() },
}))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))

test('a note that is added leaves the price that was changed on another phone', async () => {
  const internet = Service({ id: 3, serviceName: 'Internet', serviceCharge: 100_000, serviceIcon: 'wifi.png' })
  // Opened at 100,000 but since stored at 150,000: the two prices tell an old copy from a fresh
  // one.
  const stored = { ...internet, serviceCharge: 150_000 }
  // Another service comes first, so the right one has to be found by its id.
  vi.mocked(ManageRepository.getAllService).mockResolvedValue({ data: [Service({ id: 4 }), stored] } as never)
  const form = new Lifetime().make(() => new AddServiceController({ close: vi.fn() } as never, internet))
  runInAction(() => {
    form.service.note = 'Cáp quang'
  })
  await form.updateService.run()
  const [{ record }] = vi.mocked(ManageRepository.updateService).mock.calls[0]!
  expect(record).toMatchObject({ serviceCharge: 150_000, note: 'Cáp quang' })
  // The form edits a copy, so the caller's service still has no note.
  expect(internet.note).toBeNull()
})
