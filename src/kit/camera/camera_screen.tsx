/*
 * Shows the live picture of a device camera and closes its route with the photo. An effect opens
 * the camera for the chosen side and hands its stream to the video element; flipping changes
 * `facing`, which closes the old camera and opens another. Zoom, flash and shutter work on the
 * `camera` state, so they wait until it is set. If opening fails, a plain screen offers
 * `takeImage` instead.
 */
import { useEffect, useRef, useState } from 'react'
import { MdClose, MdFlashAuto, MdFlashlightOn, MdFlashOff, MdFlashOn, MdOutlineFlipCameraAndroid } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { type Camera, type Facing, type Flash, openCamera } from '~/platform/camera'
import { takeImage } from '~/platform/gallery'
import styles from './camera_screen.module.css'

const flashes = {
  off: { icon: <MdFlashOff />, label: 'Đèn flash: tắt' },
  auto: { icon: <MdFlashAuto />, label: 'Đèn flash: tự động' },
  flash: { icon: <MdFlashOn />, label: 'Đèn flash: bật' },
  torch: { icon: <MdFlashlightOn />, label: 'Đèn pin: bật' },
}

/** The device's camera; closes with the photo as soon as it is taken. */
export default function CameraScreen({ facing: first = 'user' }: { facing?: Facing } & Gives<File>) {
  const route = useRoute()
  const view = useRef<HTMLVideoElement>(null)
  const [facing, setFacing] = useState(first)
  // Undefined while a camera is opening, 'none' once opening has failed.
  const [camera, setCamera] = useState<Camera | 'none'>()
  const [flash, setFlash] = useState<Flash>('off')
  const [busy, setBusy] = useState(false)

  useEffect(() => {
    let left = false
    // The promise is kept so that the cleanup can close the camera even if it finishes opening
    // after a flip or after the screen was left.
    const opening = openCamera(facing)
    opening.then(
      camera => {
        // A camera that opens late must not replace the one chosen since.
        if (left) return
        view.current!.srcObject = camera.stream
        // The state outlives a flip, so without this the button would go on showing the mode set
        // on the previous camera.
        setFlash('off')
        setCamera(camera)
      },
      () => left || setCamera('none'),
    )
    return () => {
      left = true
      setCamera(undefined)
      // The catch only quiets a failed opening, which has no camera to close and is already
      // handled above.
      opening.then(camera => camera.close()).catch(() => {})
    }
  }, [facing])

  const shoot = async () => {
    if (!camera || camera === 'none' || busy) return
    setBusy(true)
    try {
      route.close(await camera.takePhoto(view.current!))
    } catch {
      LumoAlert.showError('Lỗi ảnh')
      // Only a failure frees the shutter again; after a photo the route closes, and `busy` keeps a
      // second tap from taking another.
      setBusy(false)
    }
  }
  const shootElsewhere = async () => {
    const photo = await takeImage(facing)
    // Without a photo the screen stays open, so the user can try again or close it.
    if (photo) route.close(photo)
  }

  const close = (
    <button type="button" className={styles.close} aria-label="Đóng" onClick={() => route.close()}>
      <MdClose />
    </button>
  )
  if (camera === 'none')
    return (
      <div className={styles.screen}>
        {close}
        <p>Không mở được máy ảnh</p>
        <LumoButtonSizeChild text="Chụp ảnh" onPressed={shootElsewhere} />
      </div>
    )
  return (
    <div className={styles.screen}>
      <video ref={view} className={styles.view} data-mirrored={facing === 'user'} autoPlay muted playsInline />
      {!camera && <LumoLoadingWidget />}
      {close}
      <div className={styles.controls}>
        {camera?.zoom && (
          <input
            type="range"
            aria-label="Thu phóng"
            min={camera.zoom.min}
            max={camera.zoom.max}
            step={camera.zoom.step}
            defaultValue={camera.zoom.min}
            onChange={event => camera.setZoom(event.currentTarget.valueAsNumber)}
          />
        )}
        {camera && camera.flashes.length > 1 ? (
          <button
            type="button"
            aria-label={flashes[flash].label}
            onClick={() => {
              // Steps through the modes this camera offers and wraps around: with three of them,
              // the last has index 2, and (2 + 1) % 3 leads back to 0.
              const next = camera.flashes[(camera.flashes.indexOf(flash) + 1) % camera.flashes.length]!
              camera.setFlash(next)
              setFlash(next)
            }}
          >
            {flashes[flash].icon}
          </button>
        ) : (
          <span />
        )}
        <button type="button" className={styles.shutter} aria-label="Chụp ảnh" disabled={!camera || busy} onClick={shoot} />
        <button type="button" aria-label="Đổi máy ảnh" onClick={() => setFacing(facing === 'user' ? 'environment' : 'user')}>
          <MdOutlineFlipCameraAndroid />
        </button>
      </div>
    </div>
  )
}
