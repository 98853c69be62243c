import { compareStructural } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef, useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { keyOf } from '~/kit/list/key_of'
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
  const latest = useRef({ key: 0, addresses })
  if (latest.current.addresses !== addresses) latest.current = { key: latest.current.key + 1, addresses } // changed elsewhere
  const strip = latest.current

  // The record is not saved without a picture that its user sees in the strip.
  const [failed, setFailed] = useState<typeof strip>()
  const hasFailed = failed === strip
  const tell = () => LumoAlert.showError('Lỗi ảnh')
  useChecked({ check: () => !hasFailed, focus: tell })

  const take = (images: ImageData[]) => {
    if (images.some(image => image.isUploading)) return // told again when they are over
    // Nobody else changes a record that is not stored yet: it is about another room now, and these photos are not.
    if (keyOf(of) == null && of[at] !== strip.addresses) return
    const stored = images.flatMap(image => image.linkImage ?? [])
    const isFailing = stored.length < images.length
    setFailed(isFailing ? strip : undefined)
    if (isFailing) return tell()
    rewrite(of, at, addresses ?? [], stored)
    if (compareStructural(of[at], stored)) strip.addresses = of[at] as string[]
  }
  return (
    <Part at={String(at)} fault={hasFailed && 'Có ảnh chưa tải lên được: nhấn vào ảnh để thử lại, hoặc xoá ảnh đó'}>
      <SelectImages
        key={strip.key}
        title={title}
        type={type}
        images={(addresses ?? []).map(linkImage => ({ linkImage }))}
        doneUpload={take}
      />
    </Part>
  )
}) as <T extends object>(props: RecordImagesProps<T>) => ReactNode
