/*
 * Draws the bill form from its controller, which holds the values and does the work. A new bill
 * with a proposal shows its charges inside that proposal's body, with a skeleton to stand in for
 * them; a stored bill, or a contract without a room, shows them directly. Charges reads the
 * controller itself, so lines and sums are tracked there. The contract can be chosen only for a
 * new bill.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdAdd, MdEdit } from 'react-icons/md'
import { RecordForm } from '~/kit/form/record_form'
import { RecordSkeleton } from '~/kit/loading/record_skeleton'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordBody } from '~/kit/record_page/record_body'
import { SmallButton } from '~/kit/scaffold/card_parts'
import { CheckRow, LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { useWaiting } from '~/kit/text_field/form_key'
import { InfoInputTextField, LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Bill } from '~/model/bill'
import type { Contract } from '~/model/contract'
import type { Service } from '~/model/service'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { AddBillController } from './add_bill_controller'
import styles from './add_bill_screen.module.css'
import { BillLine } from './bill_line'

/** Writes the bill of a month: a new one, at once for a contract or for one to be chosen, or one that is still to be paid. */
export default observer(function AddBillScreen({ billInput, contractInput }: { billInput?: Bill; contractInput?: Contract }) {
  const controller = useController(route => new AddBillController(route, billInput, contractInput))
  const { isNew, bill, proposal } = controller
  const roomName = bill.motel?.motelName ?? ''
  // One element for both branches below, whether or not there is a proposal to wait for.
  const fields = <Charges controller={controller} />
  return (
    <RecordForm
      title={isNew ? 'Thêm hóa đơn' : 'Sửa hóa đơn'}
      record={controller.record}
      buttons={[{ text: isNew ? 'Tạo hoá đơn' : 'Sửa hoá đơn', press: controller.save }]}
    >
      <Section title="Thông tin" picture="assets/icon_bill/thong-tin.png" flush>
        <InfoInputTextField
          labelText="Hóa đơn tiền nhà tháng"
          hintText="Tháng"
          of={bill}
          at="content"
          onTap={controller.chooseMonth}
        />
        <LumoTextFieldNoBorder
          labelText="Chọn hợp đồng"
          hintText="chọn hợp đồng"
          value={bill.contractId && `Hợp đồng thuê ${roomName}`}
          at="contractId"
          onTap={controller.chooseContract}
          readOnly={!isNew}
        />
        {!!bill.contractId && (
          <LumoTextFieldNoBorder labelText="Tên phòng" isRequired hintText="tên phòng" value={roomName} readOnly />
        )}
      </Section>
      {proposal ? (
        <RecordBody record={proposal} skeleton={<RecordSkeleton fields />}>
          {() => fields}
        </RecordBody>
      ) : (
        fields
      )}
      {proposal && !proposal.value && <Waiting />}
      <Section>
        <LumoTextFieldNoBorder labelText="Ghi chú" hintText="Nhập ghi chú" of={bill} at="note" />
      </Section>
    </RecordForm>
  )
})

/** Nothing can be sent before the lines are here. */
function Waiting() {
  // A hook can't be called under a condition, so the screen mounts this component under one
  // instead. It goes once the proposal has a value.
  useWaiting(true)
  return null
}

/** Two fees may be alike. Each keeps its own photos, also while they are sent and another one is taken out. */
const places = new WeakMap<Service, number>()
/**
 * Numbers are not handed out twice, so a line added after a removal can't inherit the React key of
 * the removed one.
 */
let place = 0
function placeOf(line: Service) {
  // The key hangs on the object, not on its contents: replacing a line by a copy would remount its
  // row. The test is has() because the first number is 0. Removed lines can be collected, as a
  // WeakMap doesn't hold them.
  if (!places.has(line)) places.set(line, place++)
  return places.get(line)
}

const Charges = observer(({ controller }: { controller: AddBillController }) => {
  // The methods may be taken off the controller because it binds them itself (autoBind). The sums
  // are its getters: rent 3,000,000 and services 130,000 give a total of 3,130,000, and a discount
  // of 130,000 leaves 3,000,000 to pay.
  const { bill, lines, services, total, payable, addFee, removeFee, changeMoney, turnDeposit } = controller
  return (
    <>
      <Section
        title="Phí dịch vụ"
        picture="assets/icon_bill/phi-dich-vu.png"
        action={
          <span>
            <SmallButton text="Thêm phí dịch vụ" icon={<MdAdd />} onPressed={addFee} />
          </span>
        }
      >
        {lines.map(line => (
          <BillLine key={placeOf(line)} line={line} onRemove={() => removeFee(line)} />
        ))}
      </Section>
      <Section title="Hoá đơn tổng" picture="assets/icon_bill/hoa-don-tong.png">
        <Sum label="Tiền phòng(1 tháng)" money={bill.totalMoneyMotel}>
          <Change label="Tiền phòng" onPressed={() => changeMoney('Tiền phòng', 'totalMoneyMotel')} />
        </Sum>
        <Sum label="Dịch vụ" money={services} />
        <Sum label="Tổng" money={total} />
        <Sum label="Giảm giá" money={bill.discount}>
          <Change label="Giảm giá" onPressed={() => changeMoney('Giảm giá', 'discount')} />
        </Sum>
        <Sum label="Tổng thanh toán " money={payable} isResult />
        <CheckRow title="Dùng tiền cọc thanh toán hoá đơn:" isOn={!!bill.hasUseDeposit} onPressed={turnDeposit} />
        {!!bill.hasUseDeposit && <p className={styles.deposit}>Dùng tiền đặt cọc để thanh toán cho hoá đơn này</p>}
      </Section>
    </>
  )
})

const Sum = (props: { label: string; money: number | null; isResult?: boolean; children?: ReactNode }) => {
  // An amount not known yet counts as 0. A result below zero is marked as danger, as when a
  // discount of 3,500,000 meets a total of 3,000,000.
  const money = props.money ?? 0
  return (
    <LabelValue
      label={props.label}
      value={
        <span className={styles.sum}>
          {LumoStringUtils.convertToMoney(money)}
          {props.children}
        </span>
      }
      strong={money < 0 ? 'danger' : undefined}
      leads={props.isResult && 'done'}
    />
  )
}
/**
 * The icon carries no text, so the label names what is edited. With type="button" a press doesn't
 * submit a surrounding form.
 */
const Change = ({ label, onPressed }: { label: string; onPressed: () => void }) => (
  <button type="button" className={styles.change} aria-label={`Sửa ${label}`} onClick={onPressed}>
    <MdEdit />
  </button>
)
