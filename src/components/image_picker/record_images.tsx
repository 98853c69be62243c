import { compareStructural } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef, useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { type Bound, rewrite } from '~/kit/text_field/bound'
import { useChecked } from '~/kit/text_field/form_key'
import { Part } from '~/kit/text_field/told'
import type { ImageData } from './select_image_controller'
import { SelectImages } from './select_images'

interface RecordImagesProps<T> extends Bound<T, string[] | null> {
  title: string
  /** The folder type that the pictures are stored under. */
  type: string
}

/** The photos of a record that is edited. It takes over their addresses once all of them are stored. */
export const RecordImages = observer(<T extends object>({ of, at, title, type }: RecordImagesProps<T>) => {
  const addresses = of[at] as string[] | null
  const strip = useRef({ key: 0, addresses })
  if (strip.current.addresses !== addresses) strip.current = { key: strip.current.key + 1, addresses } // changed elsewhere

  // The record is not saved without a picture that its user sees in the strip.
  const [hasFailed, setHasFailed] = useState(false)
  const tell = () => LumoAlert.showError('Lỗi ảnh')
  useChecked({ check: () => !hasFailed, focus: tell })

  const take = (images: ImageData[]) => {
    if (images.some(image => image.isUploading)) return // told again when they are over
    const stored = images.flatMap(image => image.linkImage ?? [])
    const isFailing = stored.length < images.length
    setHasFailed(isFailing)
    if (isFailing) return tell()
    rewrite(of, at, addresses ?? [], stored)
    if (compareStructural(of[at], stored)) strip.current.addresses = of[at] as string[]
  }
  return (
    <Part at={String(at)} fault={hasFailed && 'Có ảnh chưa tải lên được: nhấn vào ảnh để thử lại, hoặc xoá ảnh đó'}>
      <SelectImages
        key={strip.current.key}
        title={title}
        type={type}
        images={(addresses ?? []).map(linkImage => ({ linkImage }))}
        doneUpload={take}
      />
    </Part>
  )
}) as <T extends object>(props: RecordImagesProps<T>) => ReactNode
