/*
 * Turns a link into a title, a description and a measured picture. `linkPreview` fetches the
 * address, `describe` reads the tags of an HTML page, and `plain` cleans each text. Other content
 * gives null, except an image, which is its own preview.
 */
import sharp from 'sharp'
import { readWeb } from '../engine/open_web'

/** What a chat shows of a linked page. */

const marks: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: ' ' }
const plain = (text: string | undefined, length: number) =>
  text
    ?.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|(\w+));/gi, (all, number, hex, name) => {
      // `&#233;` becomes é. Zero and codes above 0x10ffff, on which `fromCodePoint` would throw,
      // leave the text as it stood, as do unknown names.
      const code = number ? Number(number) : hex ? Number.parseInt(hex, 16) : 0
      return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : (marks[name] ?? all)
    })
    .replace(/\s+/g, ' ')
    .trim()
    .slice(0, length) || null

/** What a page says about itself in its head. */
function describe(html: string) {
  const said = new Map<string, string>()
  for (const [tag] of html.matchAll(/<meta\s(?:"[^"]*"|'[^']*'|[^'">])*>/gi)) {
    const parts = tag.matchAll(/([\w:-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/g)
    const values = Object.fromEntries(
      [...parts].map(([, key, ...texts]) => [key!.toLowerCase(), texts.find(text => text !== undefined)]),
    )
    const name = (values.property ?? values.name)?.toLowerCase()
    // The first tag of a name wins, and later repeats are ignored.
    if (name && values.content && !said.has(name)) said.set(name, values.content)
  }
  return {
    title: plain(said.get('og:title') ?? /<title[^>]*>([^<]*)/i.exec(html)?.[1], 200),
    description: plain(said.get('og:description') ?? said.get('description'), 400),
    picture: plain(said.get('og:image') ?? said.get('twitter:image'), 2000),
  }
}

async function measure(url: string, bytes: Buffer) {
  const { width, height } = await sharp(bytes, { failOn: 'none' }).metadata()
  return { url, width, height }
}

export async function linkPreview(link: string) {
  try {
    const { url, type, bytes } = await readWeb(/^\w+:/.test(link) ? link : `https://${link}`)
    if (type.startsWith('image/')) return { title: null, description: null, link, image: await measure(url.href, bytes) }
    if (!type.startsWith('text/html')) return null
    // The content type comes first in the searched text, so its charset beats one in the page.
    // Latin-1 turns each byte into one character, which lets the head be searched before its
    // encoding is known.
    const charset = /charset=["']?([\w-]+)/i.exec(`${type} ${bytes.toString('latin1', 0, 2000)}`)?.[1] ?? 'utf-8'
    const { title, description, picture } = describe(new TextDecoder(charset).decode(bytes))
    if (!title && !description) return null
    const found = picture ? await readWeb(new URL(picture, url).href).catch(() => null) : null
    // A picture that cannot be fetched or measured leaves `image` null, and the texts are still
    // shown.
    const image = found && (await measure(found.url.href, found.bytes).catch(() => null))
    return { title, description, link, image }
  } catch {
    return null
  }
}
