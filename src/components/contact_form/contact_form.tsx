import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { RecordForm } from '~/kit/form/record_form'
import type { RecordAction } from '~/kit/record_action/record_action'
import { Card, Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty, tenLong } from '~/kit/text_field/validators'
import styles from './contact_form.module.css'

interface ContactFormProps {
  title: string
  intro: string
  record: { name: string | null; phoneNumber: string | null; note: string | null }
  /** Made by `leaveWord`. */
  save: RecordAction<[], void>
  noteLabel?: string
  /** What is asked between the phone number and the note. */
  children?: ReactNode
}

/** A page on which someone leaves a name and a number to be called back; nobody must be logged in for it. */
export const ContactForm = observer(({ title, intro, record, save, noteLabel = 'Ghi chú', children }: ContactFormProps) => (
  <RecordForm title={title} buttons={[{ text: 'Gửi thông tin', press: save }]}>
    <p className={styles.intro}>{intro}</p>
    <Section flush>
      <LumoTextFieldNoBorder
        labelText="Họ và tên"
        isRequired
        hintText="Nhập họ và tên"
        textInputType="name"
        of={record}
        at="name"
        validator={notEmpty}
      />
      <LumoTextFieldNoBorder
        labelText="Số điện thoại"
        isRequired
        hintText="Nhập số điện thoại"
        textInputType="phone"
        of={record}
        at="phoneNumber"
        validator={tenLong}
      />
    </Section>
    {children}
    <Card>
      <LumoTextFieldNoBorder labelText={noteLabel} hintText="Nhập ghi chú" maxLines={5} of={record} at="note" />
    </Card>
  </RecordForm>
))
