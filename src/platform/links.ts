import { Capacitor } from '@capacitor/core'

const domain = import.meta.env.VITE_LINK_DOMAIN
const home = () => (domain ? `https://${domain}` : location.origin)

export interface SharedLink {
  kind: 'post' | 'findroom' | 'roommate'
  /** As it stands in the link: it may be no number. */
  id: string
}

export const linkTo = (kind: SharedLink['kind'], id: number) => `${home()}/${kind}/${id}`

/** Null for any other address. */
export function readLink(address: string): SharedLink | null {
  const [, origin, kind, id] = /^(https?:\/\/[^/]+)\/(post|findroom|roommate)\/([^/?#]+)/.exec(address) ?? []
  if (!id || (origin !== home() && origin !== location.origin)) return null
  return { kind: kind as SharedLink['kind'], id }
}

/** Opens the shared link that started the app, and from then on each one that arrives while it runs. */
export async function followLinks(open: (link: SharedLink) => void) {
  const follow = (address = '') => {
    const link = readLink(address)
    if (link) open(link)
  }
  if (!Capacitor.isNativePlatform()) return follow(location.href) // a later link starts the page anew
  const { App } = await import('@capacitor/app')
  const first = (await App.getLaunchUrl())?.url
  follow(first)
  // Phones hand over the link that started the app a second time, at once.
  let starting = true
  await App.addListener('appUrlOpen', ({ url }) => {
    if (!starting || url !== first) follow(url)
  })
  setTimeout(() => {
    starting = false
  }, 1000)
}
