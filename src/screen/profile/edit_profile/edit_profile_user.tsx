/*
 * Draws the account form: picture, name, phone, email, birth date and sex, followed by the
 * identity part when the controller says that it is shown. The inputs are bound to the
 * controller's editedUser by object and field name, so there is no state of its own here. The one
 * button runs the controller's save, which checks, sends and closes the route.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdCake, MdEmail, MdPerson, MdPhone, MdWc } from 'react-icons/md'
import { TakePicture } from '~/components/image_picker/image_picker_single'
import { RecordImage, SelectAvatarImage } from '~/components/image_picker/record_image'
import { userSex } from '~/const/people'
import { ChoiceField } from '~/kit/form/choice_field'
import { DateField } from '~/kit/form/date_field'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { write } from '~/kit/text_field/bound'
import { ReadOnly } from '~/kit/text_field/form_key'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { Part } from '~/kit/text_field/told'
import type { User } from '~/model/user'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { EditProfileController } from './edit_profile_controller'
import styles from './edit_profile_user.module.css'

/**
 * Returns null when the text is acceptable and the message otherwise, so an empty string is
 * refused. It serves both the display name above and the legal name in the identity part, which
 * are separate fields.
 */
const named = (text: string) => (text ? null : 'Chưa nhập Họ và tên')

/** The user's own account. `isKyc`: opened to have their identity checked, which opens the wallet. */
export default function EditProfileUser({ profileUser, isKyc }: { profileUser: User; isKyc?: boolean }) {
  // The factory gets the route of this screen, because the controller closes it after a successful
  // save.
  const form = useController(route => new EditProfileController(route, profileUser, isKyc))
  const { editedUser: user, save } = form
  // The phone number is plain text and cannot be edited here. Birth dates run from 1 January 1900
  // to 1 January 2021, as months count from 0 in a Date. The identity part depends on isShown and
  // not on isKyc alone: a user whose status is no longer new sees it in the ordinary edit form
  // too.
  return (
    <RecordForm
      title={isKyc ? 'Xác minh tài khoản' : 'Chỉnh sửa tài khoản'}
      record={form.profile}
      buttons={[{ text: 'Cập nhật', press: save }]}
    >
      <Section flush>
        <SelectAvatarImage of={user} at="avatarImage" />
        <Line icon={<MdPerson />}>
          <LumoTextFieldNoBorder hintText="Mời nhập họ và tên" textInputType="text" of={user} at="name" validator={named} />
        </Line>
        <Line icon={<MdPhone />}>
          <p className={styles.fact}>{user.phoneNumber ?? 'Chưa có số điện thoại'}</p>
        </Line>
        <Line icon={<MdEmail />}>
          <LumoTextFieldNoBorder hintText="Mời nhập email" textInputType="email" of={user} at="email" />
        </Line>
        <Line icon={<MdCake />}>
          <DateField
            hintText="Ngày sinh"
            of={user}
            at="dateOfBirth"
            first={new Date(1900, 0, 1)}
            last={new Date(2021, 0, 1)}
            format={date => LumoDateUtils.getDDMMYY(date ?? new Date())}
          />
        </Line>
        <Line icon={<MdWc />}>
          <ChoiceField hintText="Giới tính" title="Giới tính" choices={userSex.all} of={user} at="sex" />
        </Line>
      </Section>
      {form.isShown && <Identity form={form} />}
    </RecordForm>
  )
}

/**
 * Lays out one icon beside one input. The icon is passed as an element, so a line can take
 * whatever it needs without knowing the icon set.
 */
const Line = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <div className={styles.line}>
    {icon}
    {children}
  </div>
)

/** Can be changed until it is sent, and again once it was refused. */
const Identity = observer(({ form }: { form: EditProfileController }) => {
  // Being an observer of its own, this part follows changes to the fields it reads, such as the
  // permanent address written by the chooser, without relying on the parent to draw again.
  const { editedUser: user, isOpen } = form
  // One ReadOnly wraps the fields and the pictures together, so they are locked or opened as a
  // whole. The address is given as a value with onTap instead of being bound, because its text is
  // composed by chooseAddress and not typed. The portrait writes its own address through onChange,
  // and the Part around it carries the field name that the other inputs pass as `at`; that name
  // must stay equal to the one in the controller's faults.
  return (
    <ReadOnly isReadOnly={!isOpen}>
      <Section title="Thông tin KYC" flush>
        <LumoTextFieldNoBorder
          labelText="Họ và tên"
          hintText="Nhập Họ và tên"
          isRequired
          textInputType="text"
          of={user}
          at="userName"
          validator={named}
        />
        <LumoTextFieldNoBorder
          labelText="Địa chỉ thường trú"
          hintText="Chọn địa chỉ"
          isRequired
          value={user.permanentAddress}
          at="permanentAddress"
          onTap={form.chooseAddress}
        />
        <LumoTextFieldNoBorder
          labelText="Số CMMD/CCCD"
          hintText="Nhập số CMMD/CCCD"
          isRequired
          textInputType="digits"
          of={user}
          at="cmndNumber"
        />
      </Section>
      <Section>
        <Picture label="Ảnh chân dung">
          <Part at="faceImage">
            <TakePicture
              width={110}
              height={146}
              imageUrl={user.faceImage}
              onChange={address => write(user, 'faceImage', address)}
            />
          </Part>
        </Picture>
        <div className={styles.sides}>
          <Picture label="CMND/CCCD mặt trước">
            <RecordImage of={user} at="cmndFrontImageUrl" type="RENTER_FILES_FOLDER" width="100%" height={100} canClear />
          </Picture>
          <Picture label="CMND/CCCD mặt sau">
            <RecordImage of={user} at="cmndBackImageUrl" type="RENTER_FILES_FOLDER" width="100%" height={100} canClear />
          </Picture>
        </div>
      </Section>
    </ReadOnly>
  )
})

/**
 * The star is drawn for every picture, which fits the three uses above, since each of those is
 * demanded when the identity is sent. It is hidden from screen readers, and the non-breaking space
 * keeps it on the line of the label's last word.
 */
const Picture = ({ label, children }: { label: string; children: ReactNode }) => (
  <div className={styles.picture}>
    <span>
      {label}&nbsp;<b aria-hidden>*</b>
    </span>
    {children}
  </div>
)
