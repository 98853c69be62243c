import { MdOutlineEmail, MdOutlinePerson, MdOutlinePhone } from 'react-icons/md'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { RiceTextField } from '~/kit/text_field/lumo_text_field'
import type { Renter } from '~/model/renter'

/** Who a renter is, and how to reach them. */
export const ContactFields = ({ renter }: { renter: Renter }) => (
  <Section flush>
    <Row
      icon={<MdOutlinePerson />}
      title={<RiceTextField hintText="Nhập tên người thuê" textInputType="text" of={renter} at="name" />}
    />
    <Row
      icon={<MdOutlinePhone />}
      title={<RiceTextField hintText="Nhập số điện thoại" textInputType="phone" of={renter} at="phoneNumber" />}
    />
    <Row icon={<MdOutlineEmail />} title={<RiceTextField hintText="Nhập email" textInputType="email" of={renter} at="email" />} />
  </Section>
)
