/*
 * Edits the receiver of an order in two ways at once. The address field works directly on the
 * `info` passed in, so its choice stays even if the page is left without confirming. Name, phone
 * number, email and note go into a separate draft, which reaches `info` only through `confirm`.
 */
import { AddressField } from '~/components/address/address_field'
import type { InfoOrderReq } from '~/data/remote/response_request/shop'
import { draftOf } from '~/kit/form/draft'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { PhoneNumberValid } from '~/utils/phone_number_valid'

/** Who gets an order: the address is taken over once it is chosen, the rest with "Xác nhận". */
export default function ChooseInfoOrderScreen({ info }: { info: InfoOrderReq }) {
  // The draft is made in the controller's factory; made in the component's body, it would start
  // afresh with each render and lose what was typed.
  const { receiver, confirm } = useController(route => {
    // Only a null phone number brings in the user's own data. Once `info` holds a number, even an
    // empty one, reopening the form starts from what `info` holds.
    const { name, phoneNumber, email, note } = info.phoneNumber === null ? { ...DataAppController.user, note: null } : info
    // Text fields need strings, so null becomes an empty string, and an email left blank is later
    // written back as one.
    const receiver = draftOf({ name: name ?? '', phoneNumber: phoneNumber ?? '', email: email ?? '', note: note ?? '' })
    const confirm = () => {
      // Overwrites just the four fields of the draft; the address in `info` is left as chosen.
      Object.assign(info, receiver)
      route.close()
    }
    return { receiver, confirm }
  })
  return (
    <RecordForm title="Thông tin nhận hàng" buttons={[{ text: 'Xác nhận', press: confirm, isFree: true }]}>
      <Section flush>
        <LumoTextFieldNoBorder
          labelText="Họ và tên"
          hintText="Nhập tên người nhận"
          isRequired
          live
          validator={notEmpty}
          maxLines={1}
          of={receiver}
          at="name"
        />
        <LumoTextFieldNoBorder
          labelText="Số điện thoại"
          hintText="Nhập SĐT người nhận"
          isRequired
          live
          validator={PhoneNumberValid.validateMobile}
          textInputType="phone"
          of={receiver}
          at="phoneNumber"
        />
        <AddressField labelText="Địa chỉ" hintText="Chọn địa chỉ" isRequired of={info} hasDetail />
        <LumoTextFieldNoBorder labelText="Email" hintText="Nhập email" textInputType="email" of={receiver} at="email" />
        <LumoTextFieldNoBorder labelText="Lưu ý" hintText="Nhập lưu ý" of={receiver} at="note" />
      </Section>
    </RecordForm>
  )
}
