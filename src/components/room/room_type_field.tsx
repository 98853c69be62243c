/*
 * Offers the entries of `roomType` as chips and writes the code of the pressed one to `type`. As
 * an observer it redraws when an observable `type` changes, which moves the selection.
 */
import { observer } from 'mobx-react-lite'
import { roomType } from '~/const/room'
import { Chip, Chips } from '~/kit/scaffold/chip'
import { Section } from '~/kit/scaffold/section'
import { write } from '~/kit/text_field/bound'
import { useReadOnly } from '~/kit/text_field/form_key'

/** What kind of place a room, a building or a post is. */
export const RoomTypeField = observer(({ of }: { of: { type: number | null } }) => {
  const isReadOnly = useReadOnly()
  // A read-only form shows just the matching label, or nothing where `type` is null or matches no
  // code.
  return (
    <Section title="Loại phòng" picture="assets/icon_host/loai-phong.png" at="type">
      {isReadOnly ? (
        roomType.all.find(({ code }) => code === of.type)?.label
      ) : (
        <Chips>
          {roomType.all.map(({ code, label }) => (
            <Chip key={code} selected={of.type === code} onPressed={() => write(of, 'type', code)}>
              {label}
            </Chip>
          ))}
        </Chips>
      )}
    </Section>
  )
})
