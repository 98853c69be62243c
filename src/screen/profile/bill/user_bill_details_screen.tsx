/*
 * Loads one bill by its id and shows its amounts and services to the renter. While the bill is
 * unpaid, a button leads to the payment screen, which receives the loaded bill itself. Coming back
 * goes through refreshAfter, so the status and with it the button can change.
 */
import { BillFacts } from '~/components/bill/bill_facts'
import { BillServices, renterWords } from '~/components/bill/bill_services'
import { billStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { loadedRecord } from '~/kit/record_page/remote_record'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { UserPaymentScreen } from './screens'

/** One bill, for the renter who has to pay it. */
export default function UserBillDetailsScreen({ id }: { id: number }) {
  // The request is wrapped in a function because the record may run it again, each time for the
  // same id.
  const bill = useController(() => loadedRecord(() => UserManageRepository.getUserBill({ id })))
  return (
    <RecordPage
      title="Chi tiết hóa đơn"
      record={bill}
      buttons={value => [
        value.status === billStatus.unpaid && {
          text: 'Thanh toán',
          // This uses the value given to the buttons, which is the loaded bill, while bill is the
          // record around it that does the refreshing.
          press: () => bill.refreshAfter(Navigator.push(UserPaymentScreen, { bill: value })),
        },
      ]}
    >
      {bill => (
        <>
          <BillFacts bill={bill} title={`Mã hóa đơn:${bill.id}`} note={`Ghi chú : ${bill.note ?? ''}`} hasMonth>
            <MoneyLine label="Tiền phòng :" money={bill.totalMoneyMotel} />
            <MoneyLine label="Tiền dịch vụ :" money={bill.totalMoneyService} />
            <MoneyLine label="Thanh toán bởi tiền đặt cọc :" money={bill.totalMoneyHasPaidByDeposit} />
            <MoneyLine label="Giảm giá :" money={bill.discount} />
            <MoneyLine label="Tổng cộng :" money={bill.totalFinal} total />
          </BillFacts>
          <BillServices bill={bill} words={renterWords} />
        </>
      )}
    </RecordPage>
  )
}
