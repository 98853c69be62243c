/*
 * Shows and edits the term of a contract: first and last day, the day from which money is counted,
 * and the payment period. Values are read straight from the observed contract and changed through
 * `write`, so a change shows without local state. A new start date moves the end to one year
 * later, while the end can also be picked by itself in a dialog.
 */
import { observer } from 'mobx-react-lite'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { paymentTerm } from '~/const/service'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { DateDialog } from '~/kit/dialogs'
import { DateField } from '~/kit/form/date_field'
import { Navigator } from '~/kit/navigator/navigator'
import { write } from '~/kit/text_field/bound'
import { useReadOnly } from '~/kit/text_field/form_key'
import { InfoInputTextField, LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Contract } from '~/model/contract'
import { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './contract.module.css'

/**
 * Both limits are local midnights, and months count from 0: 1 January 2000 to 1 January 2100. The
 * date fields and the end-date dialog share them.
 */
const bounds = { first: new Date(2000, 0, 1), last: new Date(2100, 0, 1) }
/** A day that the month does not have is carried into the next one. */
const later = (date: Date, { years = 0, months = 0 }) =>
  new Date(date.getFullYear() + years, date.getMonth() + months, date.getDate())

/** From when to when the room is let, and when the rent is due. */
export const ContractTerm = observer(({ contract }: { contract: Contract }) => {
  const isReadOnly = useReadOnly()
  // A function, so that each call reads the contract as it is then: the end that follows a changed
  // start is reckoned from `rentFrom` at that moment, or from today if it is null.
  const start = () => contract.rentFrom?.toDate() ?? new Date()
  // A stored contract shows today where it has no date.
  const format = (date: DateTime | null) => LumoDateUtils.getDDMMYY(date ?? (contract.id ? new Date() : null))

  // Without a stored end the dialog opens one month after the start: 31 January 2023 gives 31
  // February, which becomes 3 March.
  const chooseEnd = async () => {
    // A stored contract is prolonged from where it ends.
    const value = (contract.id && contract.rentTo?.toDate()) || later(start(), { months: 1 })
    const day = await Navigator.push(DateDialog, { ...bounds, value })
    if (!day) return
    // Two Date objects are never identical, so their numbers are compared. `later` with no shift
    // drops the time of day: 15 May 09:30 becomes 15 May 00:00. Without `rentFrom` the start is
    // only today's stand-by, so nothing is refused.
    if (contract.rentFrom && +day === +later(start(), {})) LumoAlert.showError('Ngày kết thúc không được trùng ngày bắt đầu')
    else write(contract, 'rentTo', DateTime.of(day))
  }
  const choosePaymentTerm = async () => {
    const months = await LumoDialogApp.showDialogPaymentTerm()
    if (months) write(contract, 'paymentSpace', months)
  }
  return (
    <>
      <p className={styles.caption}>Thời hạn {!isReadOnly && <b aria-hidden>*</b>}</p>
      <div className={isReadOnly ? undefined : styles.term}>
        <DateField
          labelText="Từ ngày"
          hintText="Chọn ngày"
          {...bounds}
          format={format}
          of={contract}
          at="rentFrom"
          onChanged={() => write(contract, 'rentTo', DateTime.of(later(start(), { years: 1 })))}
        />
        <InfoInputTextField
          labelText="Đến ngày"
          hintText="Chọn ngày"
          at="rentTo"
          value={format(contract.rentTo)}
          onTap={chooseEnd}
        />
      </div>
      <DateField
        labelText="Ngày bắt đầu tính tiền"
        isRequired
        hintText="Chọn ngày"
        {...bounds}
        format={format}
        of={contract}
        at="payStart"
      />
      <LumoTextFieldNoBorder
        labelText="Kì thanh toán tiền phòng"
        isRequired
        hintText="Chọn kỳ hạn thanh toán"
        at="paymentSpace"
        value={paymentTerm.includes(contract.paymentSpace!) ? `${contract.paymentSpace} Tháng` : ''}
        onTap={choosePaymentTerm}
      />
    </>
  )
})
