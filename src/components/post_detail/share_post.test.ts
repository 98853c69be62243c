/*
 * Checks that SharePost shares the pictures it could fetch and fails when none arrived, with
 * network, clipboard and alerts replaced.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { share } from '~/platform/share'
import { SharePost } from './share_post'

// Answering true keeps `shareFiles` from falling back to downloads.
vi.mock('~/platform/share', () => ({ share: vi.fn(async () => true) }))
vi.mock('~/platform/clipboard', () => ({ copyText: async () => {} }))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showSuccess: () => {} } }))

beforeEach(() => {
  // The address decides the reply: 'gone' gives a 404, anything else a body with a GIF's
  // signature.
  vi.stubGlobal('fetch', async (address: string) => new Response('GIF89a', { status: address.includes('gone') ? 404 : 200 }))
})

test('pictures that are gone keep the others from nobody; without any there is a failure', async () => {
  await new SharePost(['/1/room.jpg', '/2/gone.jpg', '/3/room.jpg']).sharePostImage('Phòng đẹp')
  const [{ files }] = vi.mocked(share).mock.calls[0] as [{ files: File[] }]
  expect(files.map(({ name }) => name)).toEqual(['stavira.gif', 'stavira.gif'])
  await expect(new SharePost(['/gone.jpg']).sharePostImage('Phòng đẹp')).rejects.toThrow('Có lỗi xảy ra, vui lòng thử lại sau')
})
