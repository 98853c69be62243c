/*
 * Shows the form for a post in which a renter seeks someone to share their room. The state lives
 * in what roommateForm returns: the post that the fields write into, the video, the offered
 * services and the save action. This part only lays out the fields and chooses the words for a new
 * or a stored post.
 */
import { AddressField } from '~/components/address/address_field'
import { RecordAmenities } from '~/components/amenity/amenity_tiles'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { RecordImages } from '~/components/image_picker/record_images'
import { RentFields } from '~/components/room/rent_fields'
import { RoomTypeField } from '~/components/room/room_type_field'
import { RecordServices } from '~/components/service/record_services'
import { VideoField } from '~/components/video_picker/record_video'
import { roomSex } from '~/const/people'
import { ChoiceField } from '~/kit/form/choice_field'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder as TextField } from '~/kit/text_field/lumo_text_field'
import { sendLabel } from '../customer_post'
import { roommateForm } from './roommate_form'

interface RoommateFormProps {
  /** The post to change; a new one without it. */
  idPostRoommate?: number
  /**
   * Locks only the number of people sought; the other fields that can be edited stay open to an
   * administrator.
   */
  isAdmin?: boolean
}

/** A room that its renter wants to share. */
export default function AddCustomerPostRoommateScreen({ idPostRoommate, isAdmin }: RoommateFormProps) {
  // The form is built around the route and the id that the page was opened with. RecordForm draws
  // from form.post, while the video and service fields get their own objects, because each handles
  // more than one plain value of the post.
  const form = useController(route => roommateForm(route, idPostRoommate))
  // The same test as in roommateForm, so that the title and the button label agree with the call
  // that save makes.
  const isNew = idPostRoommate === undefined
  // Most fields name their property through "at" and write it into the post. The phone number is
  // given as a plain value instead: it is shown but cannot be changed here, having been filled in
  // when the post was begun.
  return (
    <RecordForm
      title={isNew ? 'Thêm bài đăng tìm người ở ghép' : 'Sửa thông tin bài đăng'}
      record={form.post}
      buttons={[{ text: sendLabel(isNew), press: form.save }]}
    >
      {post => (
        <>
          <Section flush>
            <TextField
              labelText="Tiêu đề bài đăng"
              hintText="Nhập tiêu đề bài đăng"
              isRequired
              textInputType="text"
              of={post}
              at="title"
            />
            <TextField
              labelText="Số người tìm ghép"
              hintText="Nhập số người tìm ghép"
              isRequired
              textInputType="number"
              readOnly={isAdmin}
              of={post}
              at="numberFindTenant"
            />
          </Section>
          <RoomTypeField of={post} />
          <Section>
            <RecordImages title="Ảnh phòng trọ" type="MO_POST_FILES_FOLDER" of={post} at="images" />
            <VideoField video={form.video} />
          </Section>
          <Section flush>
            <AddressField labelText="Địa chỉ" hintText="Chọn địa chỉ" isRequired of={post} hasDetail />
            <TextField
              labelText="Số người hiện tại"
              hintText="Nhập số người hiện tại"
              isRequired
              textInputType="number"
              of={post}
              at="numberTenantCurrent"
            />
            <TextField
              labelText="Diện tích (m²)"
              hintText="Nhập diện tích"
              isRequired
              textInputType="number"
              of={post}
              at="area"
            />
            <TextField
              labelText="Số chỗ để xe"
              hintText="Nhập số chỗ để xe"
              textInputType="number"
              of={post}
              at="quantityVehicleParked"
            />
            <TextField labelText="Tầng" hintText="Nhập số tầng" isRequired textInputType="number" of={post} at="numberFloor" />
            <TextField labelText="Số điện thoại" hintText="Số điện thoại" isRequired readOnly value={post.phoneNumber} />
            <ChoiceField
              labelText="Giới tính: "
              ask={LumoDialogApp.showDialogSex}
              choices={roomSex.editor.all}
              other={roomSex.editor.label(null)}
              of={post}
              at="sex"
            />
            <RentFields of={post} />
          </Section>
          <RecordServices services={form.services} />
          <RecordAmenities screen="postForm" of={post} />
        </>
      )}
    </RecordForm>
  )
}
