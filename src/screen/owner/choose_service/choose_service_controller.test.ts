/*
 * Drives the controller through changing, deleting and adding a service, then compares the lists
 * that the route was closed with. The navigator is mocked, and each case supplies the answer that
 * the service form would have given.
 */
import { expect, test, vi } from 'vitest'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { Service } from '~/model/service'
import { ChooseServiceController } from './choose_service_controller'

vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() }, screen: () => 'screen' }))

/**
 * The chosen service shares its name with the first offered one but is another object with another
 * price. That lets the results show which list a change reached: 7 is the chosen one, 1 the
 * offered one.
 */
const [power, water, bin] = ['Điện', 'Nước', 'Rác'].map(serviceName => Service({ serviceName, serviceCharge: 1 }))
const own = Service({ serviceName: 'Điện', serviceCharge: 7 }) // the room's own price
const show = (services: readonly Service[]) => services.map(at => `${at.serviceName} ${at.serviceCharge}`).join(', ')

test.each<[string, unknown, (services: ChooseServiceController) => unknown, string, string]>([
  [
    'another name and price',
    Service({ serviceName: 'Điện 3 pha', serviceCharge: 9 }),
    it => it.change(power!),
    'Điện 3 pha 9',
    'Điện 3 pha 9, Nước 1',
  ],
  [
    'one that is not chosen',
    Service({ serviceName: 'Nước', serviceCharge: 9 }),
    it => it.change(water!),
    'Điện 7',
    'Điện 1, Nước 9',
  ],
  ['a form that is left', undefined, it => it.change(power!), 'Điện 7', 'Điện 1, Nước 1'],
  ['a deleted one', 'deleted', it => it.change(power!), '', 'Nước 1'],
  ['a new one', bin, it => it.add(), 'Điện 7, Rác 1', 'Điện 1, Nước 1, Rác 1'],
  [
    'a new one by a known name',
    Service({ serviceName: 'Điện', serviceCharge: 2 }),
    it => it.add(),
    'Điện 7, Điện 2',
    'Điện 1, Nước 1, Điện 2',
  ],
])('%s', async (_, given, act, chosen, offered) => {
  vi.mocked(Navigator.push).mockResolvedValueOnce(given as never)
  const route = { close: vi.fn() }
  const services = new ChooseServiceController(route as unknown as Route, [own], [power!, water!])
  await act(services)
  services.confirm()
  // In the cases that add, the route is closed twice, by add itself and by the confirm above, so
  // the last call is the one read.
  const [result] = route.close.mock.lastCall!
  expect([show(result.chosen), show(result.offered)]).toEqual([chosen, offered])
})
