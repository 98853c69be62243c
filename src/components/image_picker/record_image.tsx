import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { storedIn } from '~/kit/form/draft'
import { type Bound, write } from '~/kit/text_field/bound'
import { Part } from '~/kit/text_field/told'
import styles from './image_picker.module.css'
import { ImagePickerSingle } from './image_picker_single'

interface RecordImageProps<T> extends Bound<T, string | null> {
  /** The folder type that the picture is stored under. */
  type: string
  height: number | string
  width: number | string
  /** Taking a new picture away leaves the record without any; else with the stored one. */
  canClear?: boolean
}

/** One picture of a record that is edited. What is shown is what will be saved. */
export const RecordImage = observer(<T extends object>({ of, at, canClear, ...size }: RecordImageProps<T>) => {
  const address = of[at] as string | null
  const field = useRef({ key: 0, address })
  if (field.current.address !== address) field.current = { key: field.current.key + 1, address } // changed elsewhere

  const take = (picked: string | null) => {
    field.current.address = picked ?? (canClear ? null : (storedIn(of, at as keyof T & string) as string | null))
    write(of, at, field.current.address)
  }
  return (
    <Part at={String(at)}>
      <ImagePickerSingle key={field.current.key} {...size} imageUrl={address} onChange={take} />
    </Part>
  )
}) as <T extends object>(props: RecordImageProps<T>) => ReactNode

/** A small one in the middle of its row: an avatar, or the picture of a category. */
export const SelectAvatarImage = <T extends object>(bound: Bound<T, string | null>) => (
  <div className={styles.avatar}>
    <RecordImage {...bound} type="ANOTHER_FILES_FOLDER" height={100} width={100} />
  </div>
)
