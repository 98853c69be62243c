/*
 * Checks that `compressVideo` drops the recording place when it merely copies a film. It builds an
 * MP4 with a place tag from a sample WebM, sends it through, and compares text, name, type and
 * length.
 */
import { readFileSync } from 'node:fs'
import { BlobSource, BufferTarget, Conversion, Input, MP4, Mp4OutputFormat, Output, WEBM } from 'mediabunny'
import { expect, test } from 'vitest'
import { compressVideo } from './compression'

test('a browser without an encoder keeps the film, and not the place where it was taken', async () => {
  const open = (file: Blob) => new Input({ source: new BlobSource(file), formats: [WEBM, MP4] })
  const room = new Blob([readFileSync(new URL('../../sandbox/pictures/room.webm', import.meta.url))])
  const output = new Output({ format: new Mp4OutputFormat({ metadataFormat: 'udta' }), target: new BufferTarget() })
  const place = '+21.0278+105.8342/'
  await (await Conversion.init({ input: open(room), output, tags: { raw: { '©xyz': place } } })).execute()
  const film = new File([output.target.buffer!], 'phong.mov')
  // Proves that the tag got into the film; without this the check after compression would pass for
  // nothing.
  expect(await film.text()).toContain(place)

  const sent = await compressVideo(film, () => {})
  expect(await sent.text()).not.toContain(place)
  expect([sent.name, sent.type]).toEqual(['phong.mp4', 'video/mp4'])
  // Close means within 0.005 seconds, the default of two decimals.
  expect(await open(sent).computeDuration()).toBeCloseTo(await open(room).computeDuration())
})
