/*
 * Holds the smaller pieces from which the detail views are put together. They take ready model
 * values and turn them into lines, lists and rows, leaving the wording of phone numbers and
 * charges to room_post. Two know more than their props: the phone line reads the session, and the
 * folded text measures itself once it stands in the document.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { MdOutlinePhone } from 'react-icons/md'
import { PersonName } from '~/components/person/person'
import { TextButton } from '~/kit/button/lumo_button'
import { Avatar } from '~/kit/image/avatar'
import { IconLine } from '~/kit/scaffold/card_parts'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import type { MotelRoom } from '~/model/motel_room'
import type { Service } from '~/model/service'
import type { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './parts.module.css'
import { chargeOf, phoneFor } from './room_post'

/**
 * Reading `currentUser` inside the observer ties the line to the session. Without a user,
 * '0912345678' reads '0912345***'.
 */
export const PhoneLine = observer(({ number }: { number: string | null }) => (
  <IconLine icon={<MdOutlinePhone />}>{phoneFor(DataAppController.badge.currentUser !== null, number)}</IconLine>
))

/** What counts about one room, at a glance. */
export const Facts = ({ room }: { room: MotelRoom }) => (
  <dl className={styles.facts} data-five={!!room.quantityVehicleParked}>
    <Fact label="Tầng">{room.numberFloor}</Fact>
    <Fact label="Diện tích">{room.area}m²</Fact>
    <Fact label="Đặt cọc">{LumoStringUtils.convertToMoney(room.deposit ?? 0)} VNĐ</Fact>
    <Fact label="Số người">{room.capacity}</Fact>
    {!!room.quantityVehicleParked && <Fact label="Chỗ để xe">{room.quantityVehicleParked}</Fact>}
  </dl>
)
/**
 * The `div` keeps a term and its value together as one item of the list, which HTML allows inside
 * `dl`.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <div>
    <dt>{label}</dt>
    <dd>{children}</dd>
  </div>
)

/**
 * Null services give an empty list. A charge of 3500 for 'kWh' reads '3.500đ/kWh'.
 */
export const Services = ({ services }: { services: Service[] | null }) => (
  <ul className={styles.services}>
    {services?.map((service, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the services never change places
      <li key={at}>
        {service.serviceIcon && <img src={`/${service.serviceIcon}`} alt="" />}
        <span>
          {service.serviceName}: <b>{chargeOf(service)}</b>
        </span>
      </li>
    ))}
  </ul>
)

/** A long text shows its beginning first. */
export function FoldedText({ children }: { children: string }) {
  // The paragraph is rendered in every state, so the ref is set by the time the effect runs.
  const text = useRef<HTMLParagraphElement>(null)
  const [isLong, setIsLong] = useState(false)
  const [isOpen, setIsOpen] = useState(false)
  // Measures before the browser paints, so the button doesn't appear a moment late. `isOpen` is
  // left out of the dependencies on purpose of the result: opening the text doesn't measure it
  // again, and the button stays to fold it.
  useLayoutEffect(() => {
    const { scrollHeight, clientHeight } = text.current!
    // With a visible height of 100, a text of 110 still counts as short and one of 111 as long.
    setIsLong(scrollHeight > clientHeight + 10) // the letters alone reach a little out of their lines
  }, [children])
  return (
    <>
      <p ref={text} className={styles.text} data-open={isOpen}>
        {children}
      </p>
      {isLong && (
        <span data-beside>
          <TextButton text={isOpen ? 'Thu gọn' : 'Xem thêm'} onPressed={() => setIsOpen(!isOpen)} />
        </span>
      )}
    </>
  )
}

/** Who wrote the post; leads to the other ones. */
export const Author = ({ user, total, onPressed }: { user: User | null; total?: number | null; onPressed: () => void }) => (
  <Section flush>
    <Row
      icon={<Avatar src={user?.avatarImage} />}
      title={<PersonName user={user} />}
      subtitle={
        <span className={styles.total} data-beside>
          {total ?? 0} Bài đăng
        </span>
      }
      onPressed={onPressed}
    />
  </Section>
)
