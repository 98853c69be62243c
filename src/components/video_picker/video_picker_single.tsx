/*
 * Picks, previews and removes one video, drawing one of four states: being prepared, just picked,
 * already on the record, or empty. The controller does the picking and compressing and holds the
 * progress. The owner gets the compressed file through `onChange`, while the preview plays the
 * file as it was picked.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { MdOutlineVideocam } from 'react-icons/md'
import { RemoveBadge } from '~/components/image_picker/remove_badge'
import { AskToLeave } from '~/kit/form/ask_to_leave'
import { useFileAddress } from '~/kit/image/file_address'
import { useWaiting } from '~/kit/text_field/form_key'
import { AspectRatioVideo } from '~/kit/video/aspect_ratio_video'
import styles from '~/kit/video/video.module.css'
import { VideoPickerSingleController } from './video_picker_single_controller'

interface VideoPickerSingleProps {
  /** The video made ready for the owner to store, or null when the user removed the one that was there. */
  onChange: (file: File | null) => void
  /** The video that the record has. */
  linkVideo?: string | null
  /** The record's video may be watched, not removed. */
  hideRemoveButton?: boolean
}

/** One video from the gallery, of a minute at most. */
export const VideoPickerSingle = observer(({ onChange, linkVideo, hideRemoveButton }: VideoPickerSingleProps) => {
  // Made once for each mounted picker; a parent that changes the `key` gets a fresh one with no
  // file.
  const [controller] = useState(() => new VideoPickerSingleController())
  // The hooks stand above the returns below, as React needs them called in the same order on every
  // render.
  useWaiting(controller.isBusy)
  const local = useFileAddress(controller.file)
  // Clears the local preview and tells the owner. If the owner still passes `linkVideo`
  // afterwards, that video shows again.
  const remove = () => {
    controller.removeVideo()
    onChange(null)
  }

  // The controller holds progress between 1 and 99 while it compresses, so a report of 0 or 100
  // does not end this state early. The ring's path counts as 100 long: at 40, the dash covers 40
  // of it.
  if (controller.isBusy)
    return (
      <div
        className={`${styles.tile} ${styles.busy}`}
        role="progressbar"
        aria-label="Đang chuẩn bị video"
        aria-valuenow={Math.round(controller.progress)}
      >
        <svg viewBox="0 0 40 40" className={styles.ring} aria-hidden>
          <circle cx="20" cy="20" r="17" />
          <circle cx="20" cy="20" r="17" pathLength="100" strokeDasharray={`${controller.progress} 100`} />
        </svg>
        Đang chuẩn bị video
        <AskToLeave />
      </div>
    )
  // Comes before `linkVideo`, so a fresh pick hides the record's video.
  if (local)
    return (
      <div className={styles.film}>
        <AskToLeave />
        <AspectRatioVideo src={local} autoPlay />
        <RemoveBadge label="Xoá video" size={25} inset={-10} onPressed={remove} />
      </div>
    )
  if (linkVideo)
    return (
      <div className={styles.film}>
        <AspectRatioVideo src={linkVideo} controls seekBar />
        {!hideRemoveButton && <RemoveBadge label="Xoá video" size={30} inset={-10} onPressed={remove} />}
      </div>
    )
  return (
    <button type="button" className={styles.tile} onClick={() => controller.getVideo(onChange)}>
      <MdOutlineVideocam size={50} />
      Video
    </button>
  )
})
