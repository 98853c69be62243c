import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'

/** What a room costs a month, and what is left with its host as a security. */
export const RentFields = ({ of }: { of: { money: number | null; deposit: number | null } }) => (
  <>
    <LumoTextFieldNoBorder
      labelText="Giá phòng"
      isRequired
      hintText="Nhập giá phòng"
      textInputType="money"
      suffixText="VNĐ"
      of={of}
      at="money"
    />
    <LumoTextFieldNoBorder
      labelText="Tiền đặt cọc"
      isRequired
      hintText="Nhập tiền đặt cọc"
      textInputType="money"
      suffixText="VNĐ"
      of={of}
      at="deposit"
    />
  </>
)
