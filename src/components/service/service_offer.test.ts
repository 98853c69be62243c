import { expect, test, vi } from 'vitest'
import { Navigator } from '~/kit/navigator/navigator'
import { Service } from '~/model/service'
import { ServiceOffer } from './service_offer'

vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() } }))
vi.mock('~/components/dialog/lumo_dialog_app', () => ({}))
vi.mock('~/data/repository/manage_repository', () => ({}))
vi.mock('~/screen/screens', () => ({ ChooseServiceScreen: 'picker' }))

test('what a room charges for already can still be deleted from the catalogue', async () => {
  const room = { services: [Service({ serviceName: 'Điện', serviceCharge: 4000 })] }
  const offer = new ServiceOffer(() => room, 'services')
  const catalogue = ['Điện', 'Rác'].map((serviceName, at) => Service({ id: at + 7, serviceName, serviceCharge: 3500 }))
  offer.offer(catalogue)
  await offer.openPicker()
  expect(vi.mocked(Navigator.push)).toHaveBeenCalledWith('picker', {
    listServiceChoose: room.services,
    listService: [{ ...catalogue[0], serviceCharge: 4000 }, catalogue[1]],
  })
})
