/*
 * Draws the inputs of a post and ties them to the controller. Title, share, pictures, video and
 * description are open to the writer, while the address, the other facts, the services and the
 * amenities stand inside ReadOnly. Until a place is chosen the details are inert and a button lies
 * beside them, whose press raises a fault at towerId, the field where the place is chosen. Once
 * form.choosePlace has filled the post, the observers draw the new values.
 */
import { observer } from 'mobx-react-lite'
import { MdEdit } from 'react-icons/md'
import { addressLine } from '~/components/address/address_field'
import { RecordAmenities } from '~/components/amenity/amenity_tiles'
import { RecordImages } from '~/components/image_picker/record_images'
import { RentFields } from '~/components/room/rent_fields'
import { RoomTypeField } from '~/components/room/room_type_field'
import { ServiceTiles } from '~/components/service/service_tiles'
import { VideoField } from '~/components/video_picker/record_video'
import { roomSex } from '~/const/people'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { ChoiceField } from '~/kit/form/choice_field'
import { Section } from '~/kit/scaffold/section'
import { isRefused } from '~/kit/text_field/faults'
import { ReadOnly } from '~/kit/text_field/form_key'
import { LumoTextFieldNoBorder as TextField } from '~/kit/text_field/lumo_text_field'
import type { MotelPost } from '~/model/motel_post'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { type AddUpdatePostManagementController, leastPercent } from './add_update_post_management_controller'
import styles from './post_fields.module.css'
import { RoomTable } from './room_table'

interface PostFieldsProps {
  /**
   * Gives isChosen, choosePlace and the video; the values shown come from post.
   */
  form: AddUpdatePostManagementController
  /**
   * Has to be the post that form holds, because isChosen and choosePlace look at form.post and not
   * at this prop.
   */
  post: MotelPost
  isNew: boolean
}

/** The host writes what sells the place; its facts come from the room or the building. */
export const PostFields = observer(({ form, post, isNew }: PostFieldsProps) => {
  // The place field goes by badge.currentUser, and stays away while that is missing; the share
  // fields go by user.isAdmin.
  const { user, badge } = DataAppController
  // A building's post has no motelId, so capacity, area, floor and rent drop out. RoomTable asks
  // for towerId and not for the reverse of isRoom, because with nothing chosen both ids are null.
  const isRoom = post.motelId !== null
  // An admin misses the share choice on a new post and on his own: with user id 4 he sees it on a
  // stored post of userId 9, but not on one of userId 4. Others see it on all posts. The choices
  // start at leastPercent and keep the current share: with hostRank 2 and a share of 15 they are
  // 15, 30, 40 and so on up to 100.
  return (
    <>
      <Section flush>
        {badge.currentUser?.isHost && (
          <TextField
            labelText="Chọn toà nhà/phòng"
            isRequired
            hintText="Chọn toà nhà/phòng"
            value={post.motelName || post.towerName}
            at="towerId"
            onTap={() => form.choosePlace()}
            icon={!isNew && <EditSign />}
          />
        )}
        <TextField
          labelText="Tiêu đề bài đăng"
          isRequired
          hintText="Nhập tiêu đề bài đăng"
          textInputType="text"
          of={post}
          at="title"
          onChanged={title => title.length > 50 && LumoAlert.showError('Không được vượt quá 50 ký tự')}
        />
        {!(user.isAdmin && (isNew || post.userId === user.id)) && (
          <ChoiceField
            labelText="Chọn mức hoa hồng :"
            choices={percents(post.percentCommission)}
            of={post}
            at="percentCommission"
          />
        )}
        {user.isAdmin && (
          <TextField
            labelText="Phần trăm hoa hồng cho CTV"
            hintText="Nhập % hoa hồng cho CTV"
            textInputType="number"
            suffixText="%"
            of={post}
            at="percentCommissionCollaborator"
            empty="before"
          />
        )}
      </Section>
      <div className={styles.details}>
        <div inert={!form.isChosen}>
          <RoomTypeField of={post} />
          <Section>
            <RecordImages title="Ảnh phòng trọ" type="MO_POST_FILES_FOLDER" of={post} at="images" />
            <VideoField video={form.video} />
          </Section>
          {post.towerId !== null && <RoomTable rooms={post.motel ?? []} />}
          <Section flush>
            <ReadOnly>
              <TextField labelText="Địa chỉ" value={addressLine(post)} />
            </ReadOnly>
            <TextField labelText="Mô tả" hintText="Nhập mô tả" of={post} at="description" />
            {isRoom && (
              <TextField
                labelText="Sức chứa (Người/Phòng)"
                isRequired
                hintText="Nhập số Người/Phòng"
                textInputType="number"
                of={post}
                at="capacity"
                empty="before"
              />
            )}
            <ReadOnly>
              <Facts post={post} isRoom={isRoom} />
            </ReadOnly>
          </Section>
          <ReadOnly>
            <Section title="Phí dịch vụ" picture="assets/icon_host/phi-dich-vu.png">
              <ServiceTiles services={post.moServicesReq} />
            </Section>
            <RecordAmenities screen="postForm" of={post} />
          </ReadOnly>
        </div>
        {!form.isChosen && (
          <button
            type="button"
            aria-label="Bạn hãy chọn phòng trước"
            onClick={() => isRefused(() => [!form.isChosen && ['Bạn hãy chọn phòng trước', 'towerId']])}
          />
        )}
      </div>
    </>
  )
})

/**
 * Marks the place field of a stored post, where a tap leads its owner to the room or the building
 * itself instead of to another choice.
 */
const EditSign = () => (
  <span className={styles.edit}>
    <MdEdit />
    Sửa
  </span>
)

/** Also a share that was agreed on otherwise stays on offer. */
const percents = (current: number | null) =>
  [...new Set([current ?? leastPercent(), ...[0, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100].filter(at => at >= leastPercent())])]
    .sort((a, b) => a - b)
    .map(code => ({ code, label: `${code}%` }))

/**
 * The parking count goes in as a value, so that 0 is shown as an empty field; its `at` stays,
 * because faultsOf names that field when the count is null.
 */
const Facts = observer(({ post, isRoom }: { post: MotelPost; isRoom: boolean }) => (
  <>
    {isRoom && <TextField labelText="Diện tích (m²)" of={post} at="area" />}
    <TextField labelText="Số chỗ để xe" value={post.quantityVehicleParked || ''} at="quantityVehicleParked" />
    {isRoom && <TextField labelText="Tầng" of={post} at="numberFloor" />}
    <TextField labelText="Số điện thoại" of={post} at="phoneNumber" />
    <TextField labelText="Giới tính" value={roomSex.editor.label(post.sex)} />
    {isRoom && <RentFields of={post} />}
  </>
))
