/*
 * Checks that `readLink` takes back what `linkTo` makes, and gives null for incomplete or foreign
 * addresses.
 */
import { expect, it, vi } from 'vitest'

it('takes only addresses of posts, on its own domain', async () => {
  vi.stubGlobal('location', { origin: 'https://localhost' })
  vi.stubEnv('VITE_LINK_DOMAIN', 'stavira.example')
  // Imported only after the stubs: the module reads VITE_LINK_DOMAIN once, while it loads.
  const { linkTo, readLink } = await import('./links')
  expect(linkTo('post', 57)).toBe('https://stavira.example/post/57')
  expect(readLink(linkTo('roommate', 44))).toEqual({ kind: 'roommate', id: '44' })
  expect(readLink('https://localhost/findroom/abc?utm=1')).toEqual({ kind: 'findroom', id: 'abc' })
  const others = ['/', '/post', '/post/', '/bill/5'].map(path => `https://stavira.example${path}`)
  // The longer host fails because the whole origin is compared, not its beginning.
  for (const address of [...others, 'https://stavira.example.evil.example/post/57', '']) expect(readLink(address)).toBeNull()
  vi.unstubAllGlobals()
  vi.unstubAllEnvs()
})
