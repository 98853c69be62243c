/*
 * Shows one charged service of a bill as a card, with its price, photos where the basis calls for
 * them, the inputs and the amount due. The basis in typeUnit picks the inputs: a metered line gets
 * Reading, with the old and the new meter value, and others get Count, with a price and a
 * quantity. Both hand the line object itself to their fields, so there is no separate form state
 * to copy back.
 */
import { observer } from 'mobx-react-lite'
import { MdClose } from 'react-icons/md'
import { amountOf } from '~/components/bill/bill_sums'
import { RecordImages } from '~/components/image_picker/record_images'
import { chargedBy, typeUnit } from '~/const/service'
import { IconButton } from '~/kit/button/icon_button'
import { FieldRow } from '~/kit/form/field_row'
import { CardHead } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Service } from '~/model/service'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './bill_line.module.css'

/** One thing that a room is charged for. An extra fee can be taken out again. */
export const BillLine = observer(({ line, onRemove }: { line: Service; onRemove: () => void }) => {
  const { meter, room, extraFee } = chargedBy
  const basis = line.typeUnit === meter ? '' : ` - ${typeUnit.label(line.typeUnit ?? meter)}`
  // A missing unit would leave a space at the end, which trim takes off.
  const price = `${LumoStringUtils.convertToMoney(line.serviceCharge ?? 0)} ${line.serviceUnit ?? ''}`.trim()
  const amount = amountOf(line)
  return (
    <article className={styles.line}>
      <CardHead
        title={`${line.serviceName ?? ''}${basis}  (${price})`}
        end={
          line.typeUnit === extraFee && (
            <IconButton icon={<MdClose />} label={`Xoá ${line.serviceName}`} tone="danger" onPressed={onRemove} />
          )
        }
      />
      {line.typeUnit !== room && (
        <RecordImages of={line} at="images" title={`Ảnh chỉ số ${line.serviceName ?? ''}`} type="BILL_FILES_FOLDER" />
      )}
      <FieldRow>{line.typeUnit === meter ? <Reading line={line} /> : <Count line={line} />}</FieldRow>
      <LabelValue label="Thành tiền :" value={LumoStringUtils.convertToMoney(amount)} strong={amount < 0 ? 'danger' : 'brand'} />
    </article>
  )
})

const Reading = observer(({ line }: { line: Service }) => {
  const last = line.oldQuantity ?? 0
  // Null has to be tested first, because JavaScript compares it as 0: with an old reading of 120,
  // an empty field would get the message for a reading that is too low. A new reading of 120
  // passes and 119 is refused.
  const check = () => (line.quantity === null ? 'không được bỏ trống' : line.quantity < last ? 'Nhập lại ' : null)
  return (
    <>
      <LumoTextFieldNoBorder labelText="Chỉ số cũ" value={last} readOnly />
      <LumoTextFieldNoBorder labelText="Chỉ số mới" textInputType="number" of={line} at="quantity" validator={check} goesOn />
    </>
  )
})

/**
 * A line charged by the room keeps its quantity read-only, so only its price can be changed. The
 * validator refuses null, while 0 passes.
 */
const Count = observer(({ line }: { line: Service }) => (
  <>
    <LumoTextFieldNoBorder labelText="Giá tiền" textInputType="money" of={line} at="serviceCharge" empty={0} />
    <LumoTextFieldNoBorder
      labelText="Số lượng"
      textInputType="number"
      of={line}
      at="quantity"
      validator={() => (line.quantity === null ? 'Không được để trống' : null)}
      readOnly={line.typeUnit === chargedBy.room}
      goesOn
    />
  </>
))
