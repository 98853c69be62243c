/*
 * Edits a post about a wanted room, for the renter who writes it and for an administrator who
 * corrects it. The presence of an id decides everything else: where the record comes from, under
 * which key it is kept, what is asked before sending and which call sends it. The fields write
 * straight into the post that the editor holds, and the save button runs the checks over that same
 * post.
 */
import { observer } from 'mobx-react-lite'
import { AddressField } from '~/components/address/address_field'
import { RecordAmenities } from '~/components/amenity/amenity_tiles'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { RoomTypeField } from '~/components/room/room_type_field'
import { roomSex } from '~/const/people'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { ChoiceField } from '~/kit/form/choice_field'
import { editor } from '~/kit/form/editor'
import { highestPrice, PriceRange } from '~/kit/form/price_range'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Card, Section } from '~/kit/scaffold/section'
import { write } from '~/kit/text_field/bound'
import type { Fault } from '~/kit/text_field/faults'
import { ReadOnly } from '~/kit/text_field/form_key'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { PostFindRoom } from '~/model/post_find_room'
import { askToSend, ownNumber, sendLabel } from '../customer_post'

/**
 * Entries whose condition does not hold are false. The address is one fault although it has three
 * parts: a province without a district is told at the wards field, like no address at all. The
 * price range likewise needs both ends.
 */
const faults = ({ title, province, district, wards, moneyFrom, moneyTo, type }: PostFindRoom): Fault[] => [
  title === null && ['Chưa nhập tiêu đề', 'title'],
  (province === null || district === null || wards === null) && ['Bạn chưa chọn địa chỉ', 'wards'],
  (moneyFrom === null || moneyTo === null) && ['Chưa nhập khoảng tiền', 'moneyFrom'],
  type === null && ['Chưa chọn loại phòng', 'type'],
]

interface FindRoomFormProps {
  /** The post to change; a new one without it. */
  idPostFindRoom?: number
  /** Administrators correct the words, not the wish. */
  isAdmin?: boolean
}

/** What room a renter looks for. */
export default function AddCustomerPostFindRoomScreen({ idPostFindRoom: id, isAdmin }: FindRoomFormProps) {
  // Compared with undefined and not by truthiness, so an id of 0 would still mean a stored post.
  const isNew = id === undefined
  // The key holds the id, so what is kept for post 7 is under "FIND_ROOM_FORM 7", apart from a new
  // post and from other posts. A new post starts from a ready value with the writer's own number;
  // a stored one from a function that fetches it.
  const { record, save } = useController(route =>
    editor(route, {
      key: isNew ? 'FIND_ROOM_FORM' : `FIND_ROOM_FORM ${id}`,
      from: isNew ? PostFindRoom({ sex: 0, phoneNumber: ownNumber() }) : () => UserManageRepository.getPostFindRoom({ id }),
      ask: askToSend(isNew),
      checks: faults,
      send: record =>
        isNew ? UserManageRepository.addPostFindRoom({ record }) : UserManageRepository.updatePostFindRoom({ id, record }),
    }),
  )
  // For an administrator all but the title and the note is wrapped as read-only. The phone number
  // is read-only for everybody, as it is set when the post begins.
  return (
    <RecordForm title="Bài đăng tìm phòng" record={record} buttons={[{ text: sendLabel(isNew), press: save }]}>
      {post => (
        <>
          <Section flush>
            <ReadOnly isReadOnly={!!isAdmin}>
              <AddressField labelText="Lựa chọn địa điểm mong muốn" hintText="Chọn địa chỉ" isRequired of={post} />
            </ReadOnly>
            <LumoTextFieldNoBorder
              labelText="Tiêu đề bài đăng"
              hintText="Nhập tiêu đề bài đăng"
              isRequired
              textInputType="text"
              of={post}
              at="title"
            />
          </Section>
          <ReadOnly isReadOnly={!!isAdmin}>
            <Section at="moneyFrom">
              <WantedPrice post={post} isReadOnly={isAdmin} />
            </Section>
            <Section flush>
              <LumoTextFieldNoBorder
                labelText="Số lượng người ở"
                hintText="Nhập số lượng người ở"
                isRequired
                textInputType="number"
                of={post}
                at="capacity"
              />
              <ChoiceField
                labelText="Giới tính: "
                ask={LumoDialogApp.showDialogSex}
                choices={roomSex.editor.all}
                other={roomSex.editor.label(null)}
                of={post}
                at="sex"
              />
              <LumoTextFieldNoBorder labelText="Số điện thoại liên hệ" isRequired readOnly value={post.phoneNumber} />
            </Section>
            <RoomTypeField of={post} />
            <RecordAmenities screen="postForm" of={post} />
          </ReadOnly>
          <Card>
            <LumoTextFieldNoBorder labelText="Ghi chú" hintText="Nhập ghi chú" maxLines={5} of={post} at="note" />
          </Card>
        </>
      )}
    </RecordForm>
  )
}

/** Nothing is wished until a thumb moves. */
const WantedPrice = observer(({ post, isReadOnly }: { post: PostFindRoom; isReadOnly?: boolean }) => (
  <div inert={isReadOnly}>
    <PriceRange
      from={post.moneyFrom ?? 0}
      to={post.moneyTo ?? (post.id === null ? 0 : highestPrice)}
      onChanged={(from, to) => {
        // Both ends are written even when one thumb moved, so a first touch replaces both nulls
        // and the check for the range passes. Until then a new post shows 0 to 0, and a stored one
        // without an upper end shows the highest price, without either being written.
        write(post, 'moneyFrom', from)
        write(post, 'moneyTo', to)
      }}
    />
  </div>
))
