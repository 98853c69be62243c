/*
 * Checks that year and months stay in step when a later year change fails after overtaking an
 * earlier one. The repository and the alert are mocked, so only the controller and its record run.
 */
import { expect, test, vi } from 'vitest'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { GraphController } from './graphs'

vi.mock('~/data/repository/admin_manage_repository', () => ({ AdminManageRepository: { getDataForGraph: vi.fn() } }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError() {} } }))

test('after two quick changes on a bad line the months on show stand under their own year', async () => {
  const months = [{ month: 1, value: 5 }]
  const ask = vi.mocked(AdminManageRepository.getDataForGraph).mockResolvedValue({ data: months } as never)
  const graph = new GraphController('deposit')
  const { year } = graph
  await vi.waitFor(() => expect(graph.months.value).toEqual(months))

  ask.mockResolvedValueOnce({ data: [] } as never)
  // Fails after 10 ms, once the empty answer for the first change has come. That overtaken answer
  // must neither replace the months nor count as the year on show.
  ask.mockImplementationOnce(() => new Promise((_, fail) => setTimeout(fail, 10, new Error('Lỗi mạng'))))
  await Promise.all([graph.changeYear(year - 1), graph.changeYear(year - 2)])
  expect(graph.year).toBe(year)
  expect(graph.months.value).toEqual(months)
})
