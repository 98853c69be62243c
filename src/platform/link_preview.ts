/** What a page says about itself. */
export interface PreviewData {
  title: string | null
  description: string | null
  link: string
  image: { url: string; width?: number; height?: number } | null
}

const known = new Map<string, Promise<PreviewData | null>>()

async function read(link: string): Promise<PreviewData | null> {
  const address = new URL(import.meta.env.VITE_LINK_PREVIEW, location.href)
  address.searchParams.set('url', link)
  const reply = await fetch(address)
  return reply.ok ? reply.json() : null
}

/** Browsers may not read foreign pages: a server does it, where one is set. Null where there is nothing to show. */
export function readLinkPreview(link: string) {
  if (!import.meta.env.VITE_LINK_PREVIEW) return Promise.resolve(null)
  let preview = known.get(link)
  if (!preview) {
    preview = read(link).catch(() => {
      known.delete(link) // without a connection; the next time it may come
      return null
    })
    known.set(link, preview)
  }
  return preview
}
