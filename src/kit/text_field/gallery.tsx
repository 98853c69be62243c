/*
 * Lays out the text fields of this folder, and the one for a code, in a single form to be tried by
 * hand. What is typed lives in one record of texts: `bound` hands a field its entry and writes
 * each change back, which renders the form again. Fields without `bound` show fixed values or drop
 * what they report. The save button asks the form key to check its fields and shows success only
 * when none has a fault.
 */
import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { Section } from '~/kit/scaffold/section'
import { TextFieldInputOtp } from '~/session/otp/text_field_input_otp'
import { Form, FormKey } from './form_key'
import {
  InfoInputTextField,
  LumoTextField,
  LumoTextFieldColor,
  LumoTextFieldNoBorder,
  OutlinedTextField,
  RiceTextField,
} from './lumo_text_field'
import { LumoTextFieldSearch } from './lumo_text_field_search'

/**
 * Only an empty text fails: "0" and a single space both pass.
 */
const notEmpty = (text: string) => (text ? null : 'Không được để trống')

export default function Gallery() {
  // Made once, in the initializer: a new key on each render would lose the fields that had joined
  // the old one.
  const [formKey] = useState(() => new FormKey())
  const [texts, setTexts] = useState<Record<string, string>>({ money: '1500000' })
  // Two fields given the same key share one text, as the two for "phone" do. A key that was never
  // typed in gives `undefined`, not an empty text.
  const bound = (key: string) => ({
    value: texts[key],
    // Builds on the latest record, not the rendered one, so that two changes before a render both
    // stay.
    onChanged: (text: string) => setTexts(texts => ({ ...texts, [key]: text })),
  })
  const choose = () => LumoAlert.showSuccess('Chọn')
  return (
    <Form formKey={formKey}>
      <LumoTextFieldSearch hintText="Tìm kiếm phòng trọ" onChanged={() => {}} onClose={() => {}} />
      <Section flush>
        <LumoTextFieldNoBorder
          labelText="Tên phòng"
          isRequired
          hintText="Nhập tên phòng"
          textInputType="text"
          validator={notEmpty}
          {...bound('name')}
        />
        <LumoTextFieldNoBorder
          labelText="Tiền phòng"
          isRequired
          hintText="Nhập tiền phòng"
          textInputType="money"
          suffixText="VNĐ/Tháng"
          validator={notEmpty}
          {...bound('money')}
        />
        <LumoTextFieldNoBorder
          labelText="Địa chỉ"
          hintText="Chọn địa chỉ"
          value="Phường Quan Hoa, Quận Cầu Giấy, Thành phố Hà Nội"
          onTap={choose}
        />
        <LumoTextFieldNoBorder labelText="Diện tích" value={25} suffixText="m²" readOnly />
        <LumoTextFieldNoBorder labelText="Mô tả" hintText="Nhập mô tả" maxLines={5} {...bound('about')} />
        <LumoTextField labelText="Nội dung" hintText="Nhập nội dung" {...bound('content')} />
      </Section>
      <Section flush>
        <LumoTextFieldColor
          labelText="Giá thành"
          isRequired
          hintText="Nhập giá"
          textInputType="money"
          maxLines={1}
          suffix={<b style={{ color: 'var(--brand-deep)' }}>VNĐ</b>}
          {...bound('price')}
        />
        <InfoInputTextField hintText="Tháng" value="05/2024" onTap={choose} />
        <InfoInputTextField hintText="Ngày bắt đầu" value="" onTap={choose} />
      </Section>
      <Section>
        <TextFieldInputOtp phone="0900000001" onChanged={() => {}} isNotSend />
      </Section>
      <Section>
        <OutlinedTextField hintText="Số điện thoại" textInputType="phone" validator={notEmpty} {...bound('phone')} />
        <RiceTextField hintText="Nhập số điện thoại" textInputType="phone" {...bound('phone')} />
        <LumoButtonFullParent text="Lưu" onPressed={() => formKey.validate() && LumoAlert.showSuccess('Thành công')} />
      </Section>
    </Form>
  )
}
