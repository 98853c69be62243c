import { drawJpeg } from './compression'

export type Facing = 'user' | 'environment'
/** 'flash' goes off with every photo, 'torch' shines all the time. */
export type Flash = 'off' | 'auto' | 'flash' | 'torch'

// What phones offer beyond the standard's own list.
interface Lens extends MediaTrackCapabilities {
  zoom?: { min: number; max: number; step: number }
  torch?: boolean
}

/** The device's camera as a live picture. Rejects where there is none, or where the user keeps it to themselves. */
export async function openCamera(facing: Facing) {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: facing, width: { ideal: 3840 }, height: { ideal: 2160 }, aspectRatio: { ideal: 16 / 9 } },
  })
  const track = stream.getVideoTracks()[0]!
  const lens: Lens = track.getCapabilities?.() ?? {}
  const still = 'ImageCapture' in globalThis ? new ImageCapture(track) : undefined
  const lights = (await still?.getPhotoCapabilities().catch(() => null))?.fillLightMode ?? []
  const set = (wish: object) => track.applyConstraints({ advanced: [wish] }).catch(() => {})

  const flashes: Flash[] = ['off', ...(['auto', 'flash'] as const).filter(mode => lights.includes(mode))]
  if (lens.torch) flashes.push('torch')
  let flash: Flash = 'off'

  return {
    stream,
    /** The modes to choose from; 'off' alone where there is no lamp. */
    flashes,
    zoom: lens.zoom && lens.zoom.max > lens.zoom.min ? lens.zoom : undefined,
    setZoom: (zoom: number) => set({ zoom }),
    setFlash(mode: Flash) {
      flash = mode
      if (lens.torch) set({ torch: mode === 'torch' })
    },
    /** What `view` shows, unless it has to be lit up: that takes the slower still camera. */
    async takePhoto(view: HTMLVideoElement) {
      const lit = flash === 'auto' || flash === 'flash'
      const photo =
        (lit && (await still!.takePhoto({ fillLightMode: flash as FillLightMode }).catch(() => null))) || (await grab(view))
      return new File([photo], `photo_${Date.now()}.jpg`, { type: photo.type })
    },
    close() {
      for (const open of stream.getTracks()) open.stop()
    },
  }
}
export type Camera = Awaited<ReturnType<typeof openCamera>>

async function grab(view: HTMLVideoElement) {
  // On slow phones the first picture comes a while after the camera has opened.
  if (view.readyState < view.HAVE_CURRENT_DATA)
    await new Promise(ready => view.addEventListener('loadeddata', ready, { once: true }))
  return drawJpeg(view, view.videoWidth, view.videoHeight, 0.95)
}
