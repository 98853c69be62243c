import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import type { ImageData } from './select_image_controller'
import { SelectImages } from './select_images'

interface RecordImagesProps<K extends string> {
  title: string
  /** The folder type that the pictures are stored under. */
  type: string
  record: { [N in K]: string[] | null }
  /** Where the record holds their addresses. */
  field: K
}

/** The photos of a record that is edited. It takes over their addresses once all of them are stored. */
export const RecordImages = observer(<K extends string>({ title, type, record, field }: RecordImagesProps<K>) => {
  const addresses = record[field]
  const strip = useRef({ key: 0, addresses })
  if (strip.current.addresses !== addresses) strip.current = { key: strip.current.key + 1, addresses } // changed elsewhere

  const take = (images: ImageData[]) => {
    if (images.some(image => image.isUploading)) return // told again when they are over
    const stored = images.flatMap(image => image.linkImage ?? [])
    if (stored.length < images.length) return LumoAlert.showError('Lỗi ảnh')
    runInAction(() => {
      record[field] = stored
    })
    strip.current.addresses = record[field]
  }
  return (
    <SelectImages
      key={strip.current.key}
      title={title}
      type={type}
      images={(addresses ?? []).map(linkImage => ({ linkImage }))}
      doneUpload={take}
    />
  )
}) as <K extends string>(props: RecordImagesProps<K>) => ReactNode
