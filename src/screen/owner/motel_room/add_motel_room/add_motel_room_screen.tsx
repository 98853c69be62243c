/*
 * Shows the form of a host's room and chooses its buttons by whether there is a room to change.
 * The outer component first makes sure that the building is known in full, and only then mounts
 * the inner one, whose controller owns the room. The fields write straight into that room, while
 * saving, deleting and choosing a building go through the controller. The two parts must stay
 * separate, because the controller takes the building's facts over in its constructor.
 */
import { observer } from 'mobx-react-lite'
import { RentFields } from '~/components/room/rent_fields'
import { ManageRepository } from '~/data/repository/manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { FieldRow } from '~/kit/form/field_row'
import { RecordForm } from '~/kit/form/record_form'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordBody } from '~/kit/record_page/record_body'
import { loadedRecord } from '~/kit/record_page/remote_record'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder as TextField } from '~/kit/text_field/lumo_text_field'
import type { MotelRoom } from '~/model/motel_room'
import type { Tower } from '~/model/tower'
import { PlaceFields } from '../../place_fields'
import { AddMotelRoomController } from './add_motel_room_controller'
import { usesOf } from './uses_of_room'

interface AddMotelRoomProps extends Gives<MotelRoom | 'deleted' | null> {
  /** The room to change; a new one without it. */
  motelRoomInput?: MotelRoom
  /** The building of a new room. */
  towerInput?: Tower | null
  /** The room is being chosen for something: it is offered for nothing else. */
  isFromChooseRoom?: boolean
}

/** A host's room, new or to be changed. Gives it as it was saved, or says that it is gone. */
export default observer((props: AddMotelRoomProps) => {
  // A null userId marks a building that is known in part, and it is fetched by its id. With no
  // building at all the comparison sees undefined, so nothing is loaded and the form opens
  // directly.
  const { towerInput } = props
  // A renter or a contract may know its building by name alone: what the room takes over from it is still to come.
  const tower = useController(() =>
    towerInput?.userId === null ? loadedRecord(() => ManageRepository.getTower({ id: towerInput.id })) : null,
  )
  // Until the building is there, the page has only its title and the state of the loading.
  // Mounting the form already would fill the room from a building that lacks its address and
  // services.
  if (tower && !tower.value)
    return (
      <Scaffold title="Thêm Phòng trọ">
        <RecordBody record={tower}>{() => null}</RecordBody>
      </Scaffold>
    )
  // The fetched building goes before the given one; where none had to be fetched, the given one is
  // used as it is.
  return <RoomForm {...props} towerInput={tower?.value ?? towerInput} />
})

/**
 * An existing room can be updated, and offers its further uses unless it is just being picked for
 * something. A new one can only be added, since a post or a contract needs a stored room.
 */
const RoomForm = observer(({ motelRoomInput, towerInput, isFromChooseRoom }: AddMotelRoomProps) => {
  // The controller is built with the page's route, through which it closes the page and gives back
  // the saved room.
  const form = useController(route => new AddMotelRoomController(route, motelRoomInput, towerInput))
  // isSaving covers adding, updating and keeping a draft alike, so the button shows as busy also
  // while a draft is being saved on the way out.
  const { room, isSaving } = form
  return (
    <RecordForm
      title={motelRoomInput ? 'Sửa thông tin' : 'Thêm Phòng trọ'}
      actions={motelRoomInput && <DeleteButton onPressed={form.deleteMotelRoom.run} />}
      formKey={form.formKey}
      record={form.record}
      buttons={
        motelRoomInput
          ? [
              { text: 'Chỉnh sửa', press: { run: form.updateMotelRoom.run, isRunning: isSaving } },
              ...(isFromChooseRoom ? [] : usesOf(motelRoomInput, form)),
            ]
          : [{ text: 'Thêm phòng trọ', press: { run: form.addMotelRoom.run, isRunning: isSaving } }]
      }
    >
      <Section flush>
        <TextField
          labelText="Số/Tên phòng"
          isRequired
          hintText="Nhập số/tên phòng"
          textInputType="text"
          of={room}
          at="motelName"
        />
        <FieldRow>
          <TextField labelText="Tầng" isRequired hintText="Nhập tầng" textInputType="number" of={room} at="numberFloor" />
          <TextField labelText="Diện tích (m²)" isRequired hintText="Nhập diện tích" textInputType="number" of={room} at="area" />
        </FieldRow>
        <TextField
          labelText="Sức chứa (Người/Phòng)"
          isRequired
          hintText="Nhập số Người/Phòng"
          textInputType="number"
          of={room}
          at="capacity"
        />
        <FieldRow>
          <RentFields of={room} />
        </FieldRow>
        <TextField labelText="Tên toà nhà" hintText="Chọn toà nhà" value={room.towerName} onTap={() => form.chooseTower()} />
      </Section>
      <PlaceFields of={room} services={form.services} video={form.video} noSex="Nữ" parkingHint="Nhập số chỗ để xe" />
    </RecordForm>
  )
})
