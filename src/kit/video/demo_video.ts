/*
 * Films a short clip in the browser and hands its address to components. The first one to mount
 * starts the filming, and later ones wait for the same promise, so it is encoded once per page
 * load.
 */
import { useEffect, useState } from 'react'

async function film() {
  const { Output, Mp4OutputFormat, BufferTarget, CanvasSource, getFirstEncodableVideoCodec, Quality } = await import('mediabunny')
  const format = new Mp4OutputFormat()
  const codec = (await getFirstEncodableVideoCodec(format.getSupportedVideoCodecs()))!
  const output = new Output({ format, target: new BufferTarget() })
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 })
  const source = new CanvasSource(canvas, { codec, quality: new Quality('medium') })
  output.addVideoTrack(source)
  await output.start()
  const context = canvas.getContext('2d')!
  // 90 frames at 30 a second make three seconds; the last square starts at 534 and still fits in
  // the width of 640.
  for (let frame = 0; frame < 90; frame++) {
    context.fillStyle = `hsl(${frame * 4} 60% 55%)`
    context.fillRect(0, 0, 640, 360)
    context.fillStyle = '#fff'
    context.fillRect(frame * 6, 160, 40, 40)
    await source.add(frame / 30, 1 / 30)
  }
  // The buffer is filled only by this, so it must come before the read below.
  await output.finalize()
  return new Blob([output.target.buffer!], { type: 'video/mp4' })
}

let demo: Promise<string> | undefined

/** Three seconds of moving colour, for the gallery. */
export function useDemoVideo() {
  const [address, setAddress] = useState<string>()
  useEffect(() => {
    demo ??= film().then(URL.createObjectURL)
    demo.then(setAddress)
  }, [])
  return address
}
