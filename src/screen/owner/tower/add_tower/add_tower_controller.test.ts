/*
 * Checks what AddTowerController sends when a building is saved, once for a new building and once
 * for a stored one. The repository, session, dialogs, navigator and video are replaced, so
 * save.run() goes through the real checks and record merging and ends in a mocked call that can be
 * inspected.
 */
import { expect, test, vi } from 'vitest'
import { ManageRepository } from '~/data/repository/manage_repository'
import type { Route } from '~/kit/navigator/navigator'
import { Tower } from '~/model/tower'
import { AddTowerController } from './add_tower_controller'

// Vitest hoists these mocks above the imports, so the controller already gets the replacements
// when its module loads.
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: {} }))
vi.mock('~/kit/dialog/questions', () => ({}))
vi.mock('~/components/video_picker/record_video', () => ({
  RecordVideo: class {
    store() {}
  },
}))
// The phone number matters: a new building takes it from here, and without it the save would stop
// at the phone number check.
vi.mock('~/session/data_app_controller/data_app_controller', () => ({
  DataAppController: { user: { id: 4, phoneNumber: '0902000001' } },
}))
vi.mock('~/data/repository/manage_repository', () => ({
  ManageRepository: { addTower: vi.fn(), updateTower: vi.fn(), getTower: vi.fn(), getAllService: async () => ({ data: [] }) },
}))

/**
 * Enough to pass the checks. Zero parking places is a valid answer there, since only null counts
 * as missing.
 */
const typed = { towerName: 'Sao Mai', images: ['/a.jpg'], type: 4, addressDetail: 'Số 8', quantityVehicleParked: 0 }

test('a new building is for everybody, unless its host says otherwise', async () => {
  const { tower, save } = new AddTowerController({ close: vi.fn() } as unknown as Route)
  Object.assign(tower.value!, typed)
  await save.run()
  expect(ManageRepository.addTower).toHaveBeenCalledWith({
    record: expect.objectContaining({ ...typed, sex: 0, towerService: [] }),
  })
})

// Null and 5 both have to come through unchanged, so the number of floors must not become a
// required field or get a default. The last call is compared because both cases share one mock.
test.each([null, 5])('a stored building with %s floors can be saved, and keeps them', async numberFloor => {
  const data = Tower({ id: 8, phoneNumber: '0902000001', ...typed, numberFloor })
  vi.mocked(ManageRepository.getTower).mockResolvedValue({ data } as never)
  const { tower, save } = new AddTowerController({ close: vi.fn() } as unknown as Route, 8)
  await vi.waitFor(() => expect(tower.value).toBeTruthy())
  await save.run()
  expect(ManageRepository.updateTower).toHaveBeenLastCalledWith({ id: 8, record: expect.objectContaining({ numberFloor }) })
})
