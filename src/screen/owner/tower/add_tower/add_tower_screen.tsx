/*
 * Shows the building form in two layers. The outer screen creates the controller and gives its
 * tower record to RecordForm, which passes the tower on to Fields. Fields adds the choice of
 * services, which needs an actual tower to write its towerService into, and leaves the place,
 * parking and video inputs to PlaceFields.
 */
import { ServiceOffer } from '~/components/service/service_offer'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import type { Tower } from '~/model/tower'
import { PlaceFields } from '../../place_fields'
import { AddTowerController } from './add_tower_controller'

/** A building, new or to be changed. */
export default function AddTowerScreen({ towerId }: { towerId?: number }) {
  // Without a towerId the form adds a building; with one, the titles change too and the stored
  // building is fetched.
  const controller = useController(route => new AddTowerController(route, towerId))
  const { tower, save } = controller
  return (
    <RecordForm
      title={towerId ? 'Chỉnh sửa toà nhà' : 'Thêm toà nhà'}
      record={tower}
      buttons={[{ text: towerId ? 'Chỉnh sửa' : 'Thêm toà nhà', press: save }]}
    >
      {tower => <Fields tower={tower} form={controller} />}
    </RecordForm>
  )
}

const Fields = ({ tower, form }: { tower: Tower; form: AddTowerController }) => {
  // This lives here and not in the screen because ServiceOffer needs the tower at hand. Only a
  // building without an id starts with the full offer, so a stored one keeps its own selection.
  // The catalogue is the request already under way for a stored building; for a new one it is
  // undefined.
  const services = useController(() => {
    const offer = new ServiceOffer(() => tower, 'towerService')
    offer.load({ startsFull: tower.id === null, catalogue: form.catalogue })
    return offer
  })
  return (
    <>
      <Section flush>
        <LumoTextFieldNoBorder
          labelText="Tên toà nhà"
          isRequired
          hintText="Nhập tên toà nhà"
          textInputType="text"
          of={tower}
          at="towerName"
          validator={notEmpty}
        />
      </Section>
      <PlaceFields
        of={tower}
        services={services}
        video={form.video}
        validator={notEmpty}
        noSex="Nam, nữ"
        parkingHint="Nhập sô chỗ để xe"
      />
    </>
  )
}
