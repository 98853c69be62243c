/*
 * Draws the photos of a `SelectImageController` as a row of cells, with a button to add more and a
 * hint while there are none. The controller owns the list: props reach it after a render, and its
 * changes go back through `doneUpload`. Each cell observes its own picture.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { MdError, MdOutlinePhotoCamera } from 'react-icons/md'
import { AskToLeave } from '~/kit/form/ask_to_leave'
import { useFileAddress } from '~/kit/image/file_address'
import { NetworkImage } from '~/kit/image/network_image'
import { ShowImage } from '~/kit/image/show_image'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { useReadOnly, useWaiting } from '~/kit/text_field/form_key'
import styles from './image_picker.module.css'
import { RemoveBadge } from './remove_badge'
import { type ImageData, type ImageSetOwner, SelectImageController } from './select_image_controller'

/** Each keeps its cell when another one is taken out. */
const keyOf = (file?: File) => file && `${file.name} ${file.size} ${file.lastModified}`

/** The strip of photos in a form: each is sent as soon as it is picked. */
export const SelectImages = observer(({ title, images, ...owner }: { title: string; images: ImageData[] } & ImageSetOwner) => {
  const [controller] = useState(() => new SelectImageController(images, owner))
  // Has no dependency list on purpose: `owner` is a new object on every render, and an upload that
  // ends later must reach the latest `doneUpload`. Repeating `follow` does no harm, as it returns
  // early when every address is known, such as one this strip has just stored.
  useEffect(() => {
    controller.owner = owner
    controller.follow(images)
  })
  // Counts picks, not pictures. It rises before the files are compared and falls after the owner
  // has been told, so the time between choosing and sending is covered too.
  useWaiting(controller.pending > 0)
  const isReadOnly = useReadOnly()
  const isEmpty = !controller.images.length
  return (
    <div className={styles.strip}>
      {controller.pending > 0 && <AskToLeave />}
      {controller.images.map((image, at) => (
        <Cell key={keyOf(image.file) ?? at} image={image} controller={controller} />
      ))}
      {!controller.isFull && !isReadOnly && (
        <button type="button" className={styles.add} aria-label={`Thêm ${title}`} onClick={() => controller.loadAssets()}>
          <MdOutlinePhotoCamera />
        </button>
      )}
      {isEmpty && (
        <p className={styles.hint}>
          {title}
          {!isReadOnly && <em>Tối đa 10 hình</em>}
        </p>
      )}
    </div>
  )
})

const Cell = observer(({ image, controller }: { image: ImageData; controller: SelectImageController }) => {
  const isReadOnly = useReadOnly()
  // The file on the phone is preferred even after it is stored; the small copy is asked for only
  // when there is no local address.
  const local = useFileAddress(image.file)
  // Decides what a tap does. With an address the picture opens; without one, a failed picture is
  // sent again by `updateListImage([])`, which takes along all others in the set that have no
  // address.
  const stored = image.linkImage
  return (
    <div className={styles.cell}>
      <button
        type="button"
        className={styles.open}
        disabled={!stored && !image.isErrorUpload}
        aria-label={stored ? 'Xem ảnh' : 'Tải ảnh lên lại'}
        onClick={() => (stored ? ShowImage.seeImage(0, [stored]) : controller.updateListImage([]))}
      >
        <NetworkImage src={local ?? stored} reduce={!local} radius={5} empty={<MdError className={styles.broken} />} />
      </button>
      {image.isUploading && (
        <span className={styles.busy}>
          <LumoLoadingWidget size={50} />
        </span>
      )}
      {image.isErrorUpload && !image.isUploading && <MdError className={styles.failed} />}
      {!isReadOnly && <RemoveBadge size={20} inset={-5} onPressed={() => controller.deleteImage(image)} />}
    </div>
  )
})
