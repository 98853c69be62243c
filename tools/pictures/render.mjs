// Draws every picture of the app anew:  node tools/pictures/render.mjs
// To add one, draw it in the family it belongs to, under its path in public/assets.
import { mkdir, readdir, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import sharp from 'sharp'
import { badges } from './badges.mjs'
import { forms } from './forms.mjs'
import { marks } from './marks.mjs'
import { menu } from './menu.mjs'
import { room } from './room.mjs'
import { scenes } from './scenes.mjs'

const formats = {
  svg: text => text,
  png: text => sharp(Buffer.from(text)).png({ palette: true, quality: 100, effort: 10, dither: 0 }).toBuffer(),
  jpg: text => sharp(Buffer.from(text)).jpeg({ quality: 66, mozjpeg: true }).toBuffer(),
  // The last frame stands still before the animation starts again.
  gif: async texts =>
    sharp(await Promise.all(texts.map(text => sharp(Buffer.from(text)).png().toBuffer())), { join: { animated: true } })
      .gif({ delay: texts.map((_, i) => (i === texts.length - 1 ? 3000 : 50)) })
      .toBuffer(),
}

for (const [path, picture] of Object.entries({ ...room, ...menu, ...badges, ...marks, ...scenes, ...forms })) {
  const file = new URL(`../../public/assets/${path}`, import.meta.url)
  await mkdir(dirname(file.pathname), { recursive: true })
  await writeFile(file, await formats[path.split('.').pop()](picture))
}

// The small signs on tiles: each picture of vector shapes costs a cheap phone as much at the start as a photo.
const signs = new URL('../../src/components/post_item/icons/', import.meta.url)
for (const name of (await readdir(signs)).filter(name => name.endsWith('.svg')))
  await sharp(new URL(name, signs).pathname, { density: 192 })
    .resize(48)
    .png({ palette: true, colours: 8, effort: 10, dither: 0 })
    .toFile(new URL(name.replace('.svg', '.png'), signs).pathname)
