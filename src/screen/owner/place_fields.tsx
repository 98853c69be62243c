/*
 * Lays out the inputs that a building and a room have in common. Most inputs get the record and
 * the name of one of its properties, so no values or change handlers pass through here. Services
 * and video come as objects of their own that the caller has made, and the caller also supplies
 * the few words and the phone check that differ between the two.
 */
import { observer } from 'mobx-react-lite'
import { AddressField } from '~/components/address/address_field'
import { RecordAmenities } from '~/components/amenity/amenity_tiles'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { RecordImages } from '~/components/image_picker/record_images'
import { RoomTypeField } from '~/components/room/room_type_field'
import { RecordFurniture } from '~/components/service/record_furniture'
import { RecordServices } from '~/components/service/record_services'
import type { ServiceOffer } from '~/components/service/service_offer'
import { type RecordVideo, VideoField } from '~/components/video_picker/record_video'
import { roomSex } from '~/const/people'
import { ChoiceField } from '~/kit/form/choice_field'
import { Section } from '~/kit/scaffold/section'
import type { Validator } from '~/kit/text_field/form_key'
import { LumoTextFieldNoBorder as TextField } from '~/kit/text_field/lumo_text_field'
import type { MotelRoom } from '~/model/motel_room'
import type { Tower } from '~/model/tower'

interface PlaceFieldsProps {
  /**
   * Both kinds go through the same inputs, so a property named in an `at` below has to exist on a
   * room and on a building alike.
   */
  of: MotelRoom | Tower
  /**
   * The type argument stays open because this component just hands the offer on to RecordServices.
   */
  services: ServiceOffer<any>
  video: RecordVideo<any>
  /** Of the phone number. */
  validator?: Validator
  /** What a missing sex is shown as. */
  noSex: string
  /**
   * The parking count carries no required mark here, unlike the address and the phone number.
   */
  parkingHint: string
}

/** What a host says of a building just as of a room. */
export const PlaceFields = observer(({ of, services, video, validator, noSex, parkingHint }: PlaceFieldsProps) => (
  <>
    <RoomTypeField of={of} />
    <Section>
      <RecordImages title="Ảnh phòng trọ" type="MOTEL_FILES_FOLDER" of={of} at="images" />
      <VideoField video={video} />
    </Section>
    <Section flush>
      <AddressField labelText="Địa chỉ" isRequired hintText="Chọn địa chỉ" of={of} hasDetail keepsArea />
      <TextField labelText="Mô tả" hintText="Nhập mô tả" of={of} at="description" />
      <TextField labelText="Số chỗ để xe" hintText={parkingHint} textInputType="number" of={of} at="quantityVehicleParked" />
      <TextField
        labelText="Số điện thoại"
        isRequired
        hintText="Nhập số điện thoại"
        textInputType="phone"
        of={of}
        at="phoneNumber"
        validator={validator}
      />
      <ChoiceField
        labelText="Giới tính"
        ask={LumoDialogApp.showDialogSex}
        choices={roomSex.editor.all}
        other={noSex}
        of={of}
        at="sex"
      />
    </Section>
    <RecordServices services={services} />
    <RecordAmenities screen="roomForm" of={of} />
    <RecordFurniture of={of} at="furniture" />
  </>
))
