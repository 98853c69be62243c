/*
 * The first bytes alone decide: neither the address nor the content type, image/png in every case,
 * changes the name or the refusal.
 */
import { expect, test, vi } from 'vitest'
import { fetchPicture } from './picture'

test.each([
  ['/anh.apk', '\xFF\xD8\xFF\xE0', 'stavira.jpg'],
  ['/anh', 'RIFF\0\n\r\0WEBPVP8 ', 'stavira.webp'],
  ['/anh.jpg', 'PK\x03\x04AndroidManifest.xml', 'Lỗi ảnh'],
  ['/anh.svg', '<svg onload="alert()"/>', 'Lỗi ảnh'],
])('%s', async (address, content, outcome) => {
  const bytes = Uint8Array.from(content, letter => letter.charCodeAt(0))
  vi.stubGlobal('fetch', async () => new Response(bytes, { headers: { 'content-type': 'image/png' } }))
  // `String` turns a refusal into text, so names and errors are compared alike.
  expect(await fetchPicture(address).then(({ name }) => name, String)).toContain(outcome)
})
