import { MdOutlineEmail, MdOutlinePerson, MdOutlinePhone } from 'react-icons/md'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Renter } from '~/model/renter'

/** Who a renter is, and how to reach them. */
export const ContactFields = ({ renter }: { renter: Renter }) => (
  <Section flush>
    <LumoTextFieldNoBorder
      hintText="Nhập tên người thuê"
      textInputType="text"
      suffix={<MdOutlinePerson size={20} />}
      of={renter}
      at="name"
    />
    <LumoTextFieldNoBorder
      hintText="Nhập số điện thoại"
      textInputType="phone"
      suffix={<MdOutlinePhone size={20} />}
      of={renter}
      at="phoneNumber"
    />
    <LumoTextFieldNoBorder
      hintText="Nhập email"
      textInputType="email"
      suffix={<MdOutlineEmail size={20} />}
      of={renter}
      at="email"
    />
  </Section>
)
