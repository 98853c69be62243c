/** What files begin with. */
const kinds: Record<string, RegExp> = {
  jpeg: /^\xFF\xD8\xFF/,
  png: /^\x89PNG\r\n/,
  gif: /^GIF8/,
  webp: /^RIFF.{4}WEBP/s,
  avif: /^.{4}ftypavi[fs]/s,
  heic: /^.{4}ftyp(?:hei[cx]|hev[cx]|mif1|msf1)/s,
}

/** Whoever has sent a picture may have given it any name, and any content: what is none is refused. */
export async function fetchPicture(address: string) {
  const reply = await fetch(address)
  if (!reply.ok) throw new Error(reply.statusText)
  const content = await reply.blob()
  const start = String.fromCharCode(...new Uint8Array(await content.slice(0, 12).arrayBuffer()))
  const kind = Object.keys(kinds).find(kind => kinds[kind]!.test(start))
  if (!kind) throw new Error('Lỗi ảnh')
  return new File([content], `stavira.${kind === 'jpeg' ? 'jpg' : kind}`, { type: `image/${kind}` })
}
