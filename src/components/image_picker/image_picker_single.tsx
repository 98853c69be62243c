/*
 * Draws a field for one picture over a shared `ImageField`; the two exported components differ in
 * the controller they create, by its folder type and the source of its file. A tap runs
 * `getImage`, which sets `file` and `isUploading` on the controller. The observer redraws from
 * these, and `onChange` hears the address once the picture is stored.
 */
import { observer } from 'mobx-react-lite'
import { type CSSProperties, useState } from 'react'
import { MdOutlinePhotoCamera } from 'react-icons/md'
import { CameraScreen } from '~/kit/dialogs'
import { AskToLeave } from '~/kit/form/ask_to_leave'
import { useFileAddress } from '~/kit/image/file_address'
import { NetworkImage } from '~/kit/image/network_image'
import { ShowImage } from '~/kit/image/show_image'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { Navigator } from '~/kit/navigator/navigator'
import { useReadOnly, useWaiting } from '~/kit/text_field/form_key'
import styles from './image_picker.module.css'
import { ImagePickerSingleController } from './image_picker_single_controller'
import { RemoveBadge } from './remove_badge'

interface FieldProps {
  height: CSSProperties['height']
  width: CSSProperties['width']
  /** The picture that the record has. */
  imageUrl?: string | null
  /** The stored address, or null when the user removed the picture. A failed upload is not reported. */
  onChange: (address: string | null) => void
}

/** One picture from the gallery. */
export const ImagePickerSingle = ({ type, ...props }: FieldProps & { type: string }) => {
  // Made once per mount, so a later `type` is not taken up. An owner that wants the picked file
  // forgotten gives the field a new `key`, as `RecordImage` does.
  const [controller] = useState(() => new ImagePickerSingleController(type))
  return <ImageField controller={controller} {...props} />
}

/** One picture from the camera: the face photo of the identity check. */
export const TakePicture = (props: FieldProps) => {
  // The pushed screen takes the place of the gallery: its promise has to give a file, or nothing,
  // on which `getImage` returns without a change.
  const [controller] = useState(() => new ImagePickerSingleController('RENTER_FILES_FOLDER', () => Navigator.push(CameraScreen)))
  return <ImageField controller={controller} {...props} />
}

/** What both show. */
const ImageField = observer(
  ({ controller, height, width, imageUrl, onChange }: FieldProps & { controller: ImagePickerSingleController }) => {
    useWaiting(controller.isUploading)
    const isReadOnly = useReadOnly()
    const local = useFileAddress(controller.file)
    // The picked file goes before the owner's address, during the upload and after it. If the
    // upload fails, the controller puts back the file it had before; where there was none,
    // `imageUrl` shows again.
    const shown = local ?? imageUrl
    return (
      <div className={styles.single} style={{ height, width }}>
        <button
          type="button"
          className={styles.open}
          aria-label={isReadOnly ? 'Xem ảnh' : shown ? 'Đổi ảnh' : 'Chọn ảnh'}
          disabled={controller.isUploading || (isReadOnly && !imageUrl)}
          onClick={() => (isReadOnly ? ShowImage.seeImage(0, [imageUrl!]) : controller.getImage(onChange))}
        >
          {shown ? <NetworkImage src={shown} radius={7} /> : <MdOutlinePhotoCamera />}
        </button>
        {controller.isUploading && (
          <span className={styles.busy}>
            <AskToLeave />
            <LumoLoadingWidget />
          </span>
        )}
        {controller.file && !controller.isUploading && (
          <RemoveBadge
            dark
            size={17}
            inset={4}
            onPressed={() => {
              // Without its file the field falls back to `imageUrl`, so the owner decides by its
              // answer to null what is seen next.
              controller.removeImage()
              onChange(null)
            }}
          />
        )}
      </div>
    )
  },
)
