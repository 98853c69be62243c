import { expect, test, vi } from 'vitest'
import { ManageRepository } from '~/data/repository/manage_repository'
import { begin } from '~/kit/form/draft'
import { Navigator } from '~/kit/navigator/navigator'
import { Service } from '~/model/service'
import { ServiceOffer } from './service_offer'

// `push` gives undefined, so `openPicker` stops after calling it and the record keeps its
// services.
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() } }))
vi.mock('~/components/dialog/lumo_dialog_app', () => ({}))
vi.mock('~/data/repository/manage_repository', () => ({ ManageRepository: { getAllService: vi.fn() } }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))
// The retry runs at once, without the delay that `load` asks for.
vi.mock('~/platform/online', () => ({ tryAgain: (run: () => void) => run(), untilDone: (_: string, step: () => void) => step() }))
vi.mock('~/screen/screens', () => ({ ChooseServiceScreen: 'picker' }))

test('what a room charges for already can still be deleted from the catalogue', async () => {
  const room = { services: [Service({ serviceName: 'Điện', serviceCharge: 4000 })] }
  const offer = new ServiceOffer(() => room, 'services')
  const catalogue = ['Điện', 'Rác'].map((serviceName, at) => Service({ id: at + 7, serviceName, serviceCharge: 3500 }))
  await offer.load({ catalogue: Promise.resolve({ data: catalogue }) as never })
  await offer.openPicker()
  // The room's entry comes first and sets the price of 4000; its missing id is taken from the
  // catalogue's entry of the same name, here 7.
  expect(vi.mocked(Navigator.push)).toHaveBeenCalledWith('picker', {
    listServiceChoose: room.services,
    listService: [{ ...catalogue[0], serviceCharge: 4000 }, catalogue[1]],
  })
})

test('a room is offered what its building charges, also once that was taken out, then the rest of the catalogue', async () => {
  const fee = (serviceName: string, serviceCharge: number) => Service({ serviceName, serviceCharge })
  const room = { services: [fee('Nước', 25)] }
  const offer = new ServiceOffer(() => room, 'services')
  const catalogue = [fee('Điện', 3), fee('Nước', 28)]
  await offer.load({ catalogue: Promise.resolve({ data: catalogue }) as never })
  offer.building = [fee('Nước', 25)]
  // Removing stores everything offered so far as the building's list: Nước at 25, then Điện at 3.
  // The room's own list is empty afterwards.
  offer.remove(0)
  await offer.openPicker()
  // The mock keeps its calls from earlier tests, so only the last one is read.
  const { listService } = vi.mocked(Navigator.push).mock.lastCall![1] as unknown as { listService: Service[] }
  expect(listService.map(({ serviceCharge }) => serviceCharge)).toEqual([25, 3])
})

test('a new building has its fees also where the catalogue was lost on the way at first', async () => {
  // The field must be null, not an empty list, or `startsFull` would leave it alone.
  const building = { services: null as Service[] | null }
  begin(building)
  vi.mocked(ManageRepository.getAllService)
    .mockRejectedValueOnce(new Error('Lỗi mạng'))
    .mockResolvedValueOnce({ data: [Service({ id: 7, serviceName: 'Điện' })] } as never)
  // `load` does not await the retry that it starts, so the result is polled for.
  await new ServiceOffer(() => building, 'services').load({ startsFull: true })
  await vi.waitFor(() => expect(building.services?.map(({ serviceName }) => serviceName)).toEqual(['Điện']))
})
