/*
 * Lists the services of a bill, one block each: name, pictures, readings or count, unit price and
 * total. How a service is charged picks a row of words from the table the caller passes, so hosts
 * and renters get the same layout in different wording and colour. Amounts are printed as the bill
 * holds them; the one figure worked out here is what a meter has run. A bill without a closed list
 * of services leaves just the titled section.
 */
import { ServiceIcon } from '~/components/service/service_tiles'
import { chargedBy } from '~/const/service'
import { ImageRow } from '~/kit/image/image_row'
import { CardHead, MoneyLine } from '~/kit/scaffold/card_parts'
import type { Tone } from '~/kit/scaffold/chip'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import type { Bill } from '~/model/bill'
import type { Service } from '~/model/service'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './bill.module.css'

/** The words for a line: behind its name, then before its count, its price and its total. */
type Words = [basis: string, count: string, price: string, total: string, tone: Tone]
/** By the code of how it is charged; a code that is not among them reads like 4, the extra fee. */
type WordsByCode = Record<number, Words> & { 4: Words }

/**
 * Has no row for code 2, so a host sees such a line in the words of row 4, which also name the
 * room as the basis.
 */
export const hostWords: WordsByCode = {
  0: ['', 'Số lượng tiêu thụ:', 'Đơn giá:', 'Thành tiền :', 'brand'],
  1: [' ( Người/Số lượng )', 'Số người/Số lượng:', 'Đơn giá:', 'Thành tiền:', 'brand'],
  3: [' ( Số lần )', 'Số lần dử dụng:', 'Đơn giá:', 'Thành tiền:', 'brand'],
  4: [' ( Phòng )', 'Số lượng :', 'Đơn giá :', 'Thành tiền :', 'brand'],
}
/**
 * Rows 0 to 3 carry the tone `done`; row 4, which also serves unknown codes, keeps `brand`.
 */
export const renterWords: WordsByCode = {
  0: ['', 'Số lượng tiêu thụ:', 'Đơn giá:', 'Thành tiền:', 'done'],
  1: [' (Người)', 'Số người :', 'Đơn giá :', 'Thành tiền :', 'done'],
  2: [' (Phòng)', 'Số lượng:', 'Đơn giá :', 'Thành tiền :', 'done'],
  3: [' ( Số lần )', 'Số lần dử dụng:', 'Đơn giá:', 'Thành tiền:', 'done'],
  4: [' ( Phòng )', 'Số lượng :', 'Đơn giá :', 'Thành tiền :', 'brand'],
}

/** What was used, line by line, as it was read and charged. */
export const BillServices = ({ bill, words }: { bill: Bill; words: WordsByCode }) => (
  <Section title="Dịch vụ" brand="band">
    {bill.serviceClose?.serviceCloseItems?.map((line, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change places
      <ServiceLine key={at} line={line} words={words[line.typeUnit ?? 4] ?? words[4]} />
    ))}
  </Section>
)

/**
 * A meter puts its unit behind the name in place of `basis`, and shows both readings before the
 * difference. Read at 120 and then at 1503 in kWh, it gives 1383 kWh as its count. Other kinds
 * show `quantity` alone, without a unit.
 */
function ServiceLine({ line, words: [basis, count, price, total, tone] }: { line: Service; words: Words }) {
  const { serviceName, serviceUnit, serviceCharge, images } = line
  // Missing readings become 0 and a missing unit an empty text, so neither `null` nor `NaN` gets
  // into the lines below.
  const [unit, quantity, oldQuantity] = [serviceUnit ?? '', line.quantity ?? 0, line.oldQuantity ?? 0]
  const isMeter = line.typeUnit === chargedBy.meter
  return (
    <article className={styles.line}>
      <CardHead
        icon={line.serviceIcon && <ServiceIcon service={line} size={20} />}
        title={`${serviceName ?? ''}${isMeter ? ` ( ${unit} )` : basis}`}
      />
      <ImageRow images={images} areSingle />
      {isMeter && <LabelValue label="Chỉ số cũ:" value={`${oldQuantity} ${unit}`} />}
      {isMeter && <LabelValue label="Chỉ số mới:" value={`${quantity} ${unit}`} />}
      <LabelValue label={count} value={isMeter ? `${quantity - oldQuantity} ${unit}` : quantity} />
      <MoneyLine label={price} money={serviceCharge} />
      <LabelValue
        label={
          <span className={styles.total} data-tone={tone}>
            {total}
          </span>
        }
        value={`${LumoStringUtils.convertToMoney(line.total ?? 0)} đ`}
        strong={tone}
      />
    </article>
  )
}
