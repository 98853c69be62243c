/*
 * Edits a nullable list of furniture that sits in one field of a record. Adding, changing and
 * removing all end in `put`, which builds a new array and hands it to `rewrite` together with the
 * rows it was built from. The dialog and the question are awaited before that, so a change starts
 * from the rows of the render in which it was tapped. A read-only form shows the same rows without
 * their actions.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { MdAdd, MdClose } from 'react-icons/md'
import { IconButton } from '~/kit/button/icon_button'
import { askToDelete } from '~/kit/dialog/questions'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { type Bound, rewrite } from '~/kit/text_field/bound'
import { useReadOnly } from '~/kit/text_field/form_key'
import { Furniture } from '~/model/furniture'
import { DialogAddService } from './dialog_add_service'

interface RecordFurnitureProps<T> extends Bound<T, Furniture[] | null> {
  title?: string
  picture?: string
  /** Asked before a row goes. */
  askRemoval?: string
}

/** The furniture of a place, piece by piece: a tap on one changes it. */
export const RecordFurniture = observer(<T extends object>(props: RecordFurnitureProps<T>) => {
  const { of, at, title = 'Liệt kê số lượng nội thất trong phòng', askRemoval } = props
  const isReadOnly = useReadOnly()
  const rows = (of[at] ?? []) as Furniture[]
  // Puts the given pieces in the place of one row: one piece changes it, none removes it. At
  // `rows.length` both slices leave the old rows whole, so the piece is appended. With three rows,
  // `put(1)` keeps rows 0 and 2, and `put(3, piece)` gives four.
  const put = (place: number, ...pieces: Furniture[]) =>
    rewrite(of, at, rows, [...rows.slice(0, place), ...pieces, ...rows.slice(place + 1)])

  const end = useRef<HTMLSpanElement>(null)
  const edit = async (place: number) => {
    // When adding, `rows[rows.length]` is undefined; the empty object lets the dialog open with no
    // name or quantity.
    const { name, quantity } = rows[place] ?? {}
    const piece = await DialogAddService.showDialogFurnitureInput({ isFix: place < rows.length, nameService: name, quantity })
    if (!piece) return
    // The old row is spread first, so fields that the dialog does not give back are kept.
    put(place, Furniture({ ...rows[place], ...piece }))
    // A new row may lie below the fold.
    if (place === rows.length) requestAnimationFrame(() => end.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' }))
  }
  const remove = async (place: number) => {
    if (!askRemoval || (await askToDelete(askRemoval))) put(place)
  }
  return (
    <Section
      title={title}
      picture={props.picture}
      action={!isReadOnly && <IconButton icon={<MdAdd />} label="Thêm nội thất" onPressed={() => edit(rows.length)} />}
    >
      {rows.map(({ name, quantity }, place) => (
        <Row
          // biome-ignore lint/suspicious/noArrayIndexKey: two pieces may be alike
          key={place}
          title={name}
          end={quantity}
          onPressed={isReadOnly ? undefined : () => edit(place)}
          action={
            !isReadOnly && (
              <IconButton icon={<MdClose />} label={`Xoá ${name ?? ''}`} tone="danger" onPressed={() => remove(place)} />
            )
          }
        />
      ))}
      <span ref={end} />
    </Section>
  )
}) as <T extends object>(props: RecordFurnitureProps<T>) => ReactNode
