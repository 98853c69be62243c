/*
 * Draws the form for a quick room request on top of FindNowController. Text fields write straight
 * into the request, while the chips, amenity tiles and area chooser go through edit. As both ways
 * end in the same object, a pressed chip also fills the field above it.
 */
import { observer } from 'mobx-react-lite'
import { AmenityTiles } from '~/components/amenity/amenity_tiles'
import { ContactForm } from '~/components/contact_form/contact_form'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { Chip, Chips } from '~/kit/scaffold/chip'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { FindNowController } from './find_now_controller'
import styles from './find_now_screen.module.css'

/**
 * Suggestions only, as the field takes other amounts too. Pressing the first chip sets price to
 * 2500000, and convertToUnit merely shortens the label.
 */
const prices = [2_500_000, 3_000_000, 3_500_000, 4_000_000, 4_500_000]
/**
 * Works like the prices: a press on 3 sets capacity to 3.
 */
const occupants = [2, 3, 4, 5]

/** Leaves word of the room that is wanted, for a consultant to call back. */
export default observer(function FindNowScreen() {
  const route = useRoute()
  // The controller gets a way to close this route, so it needs to know nothing of navigation.
  const controller = useController(() => new FindNowController(() => route.close()))
  // The area is computed from the request and read while rendering, so the address field follows a
  // new choice.
  const { request, area, chooseArea, sending, edit } = controller
  return (
    <ContactForm
      title="Tìm phòng nhanh"
      intro={'Vui lòng để lại thông tin tìm phòng\ntư vấn viên sẽ liên hệ lại cho bạn sớm nhất có thể'}
      record={request}
      save={sending}
      noteLabel="Ghi chú thêm"
    >
      <Section flush>
        <LumoTextFieldNoBorder
          labelText="Địa chỉ nơi cần tìm"
          hintText="Chọn địa chỉ nơi cần tìm"
          value={area}
          onTap={chooseArea}
        />
        <LumoTextFieldNoBorder
          labelText="Mức giá phòng cần tìm"
          hintText="Nhập mức giá"
          textInputType="money"
          of={request}
          at="price"
        />
        <div className={styles.chips}>
          <Chips>
            {prices.map(price => (
              <Chip key={price} onPressed={() => edit({ price })}>
                {LumoStringUtils.convertToUnit(price)}
              </Chip>
            ))}
          </Chips>
        </div>
        <LumoTextFieldNoBorder
          labelText="Số lượng người ở"
          hintText="Nhập số lượng người ở"
          textInputType="money"
          of={request}
          at="capacity"
        />
        <div className={styles.chips}>
          <Chips>
            {occupants.map(capacity => (
              <Chip key={capacity} onPressed={() => edit({ capacity })}>
                {capacity}
              </Chip>
            ))}
          </Chips>
        </div>
      </Section>
      <Section>
        <AmenityTiles screen="roomForm" record={request} onChanged={(flag, isOn) => edit({ [flag]: isOn })} />
      </Section>
    </ContactForm>
  )
})
