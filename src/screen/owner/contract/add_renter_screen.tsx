/*
 * Edits one renter and gives the result back by closing the route with it; the caller decides what
 * becomes of it. On the way out the phone number is brought into one spelling: non-digits go, and
 * a leading 84 followed by exactly nine digits turns into 0, so "+84 912 345 678" leaves as
 * "0912345678".
 */
import { IdentityPhotos } from '~/components/renter/identity_photos'
import { draftOf } from '~/kit/form/draft'
import { keepWhileOpen } from '~/kit/form/keep_while_open'
import { RecordForm } from '~/kit/form/record_form'
import type { Gives } from '~/kit/navigator/navigator'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import { Renter } from '~/model/renter'

interface AddRenterProps {
  /**
   * If given, it is edited and the button speaks of changing; if not, the form starts from an
   * empty renter and the button speaks of adding.
   */
  renterInput?: Renter
  /** Under this name, what is typed outlives the app. */
  draft: string
}

/** In the spelling of accounts: by it a renter is known, here and when he logs in. */
const spelled = (phone: string) => phone.replace(/\D/g, '').replace(/^84(?=\d{9}$)/, '0')

/** One of the renters of a contract. Nothing is sent: the contract takes them along. */
export default function AddRenterScreen({ renterInput, draft }: AddRenterProps & Gives<Renter>) {
  const route = useRoute()
  const renter = useController(() => {
    const renter = draftOf(renterInput ?? Renter())
    // It must get the same object that is returned to the fields, since what is typed is written
    // into that one.
    keepWhileOpen(draft, renter)
    return renter
  })
  return (
    <RecordForm
      title="Người thuê"
      buttons={[
        {
          text: renterInput ? 'Sửa thông tin' : 'Thêm người thuê',
          // The number is respelled only in the copy that is handed over, so the field keeps what
          // was typed. A missing number becomes an empty string.
          press: () => route.close({ ...renter, phoneNumber: spelled(renter.phoneNumber ?? '') }),
        },
      ]}
    >
      <Section flush>
        <LumoTextFieldNoBorder
          labelText="Họ và tên"
          isRequired
          hintText="Nhập họ và tên"
          textInputType="text"
          validator={notEmpty}
          toast="Chưa nhập họ tên"
          of={renter}
          at="name"
        />
        <LumoTextFieldNoBorder
          labelText="Số điện thoại"
          isRequired
          hintText="Nhập số điện thoại"
          textInputType="phone"
          validator={notEmpty}
          toast="Chưa nhập số điện thoại"
          of={renter}
          at="phoneNumber"
        />
        <LumoTextFieldNoBorder labelText="Email" hintText="Nhập email" textInputType="email" of={renter} at="email" />
        <LumoTextFieldNoBorder
          labelText="Số CMND/CCCD"
          isRequired
          hintText="Nhập CMND/CCCD"
          textInputType="digits"
          of={renter}
          at="cmndNumber"
        />
        <IdentityPhotos of={renter} card="CMND/CCCD" />
      </Section>
    </RecordForm>
  )
}
