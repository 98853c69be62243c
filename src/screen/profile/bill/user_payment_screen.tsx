/*
 * Lets the renter pay a bill from the wallet. The screen shows the bill it was given, while
 * walletPayment gets the displayed amount, a way to ask what is due now and a way to send the
 * payment. The payment goes out as a copy of the bill with a new date and the unconfirmed status,
 * so the bill on screen is not altered.
 */
import { BillFacts } from '~/components/bill/bill_facts'
import { walletPayment } from '~/components/payment/wallet_payment'
import { billStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { useController } from '~/kit/navigator/navigator_view'
import { ActionButtons } from '~/kit/record_action/action_buttons'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { Scaffold } from '~/kit/scaffold/scaffold'
import type { Bill } from '~/model/bill'
import { DateTime } from '~/utils/date_time'

/** The state that it will have goes out on a copy: until the money has gone, the bill stays as it is. */
const pay = (bill: Bill) =>
  UserManageRepository.putUserPayment({
    id: bill.id,
    record: { ...bill, datePayment: DateTime.now(), status: billStatus.unconfirmed, motelId: bill.motel?.id ?? bill.motelId },
  })

/** What is about to be paid out of the wallet. */
export default function UserPaymentScreen({ bill }: { bill: Bill }) {
  const payment = useController(route =>
    walletPayment({
      route,
      amount: bill.totalFinal,
      // Asks the server again, since the bill may have been paid or changed since it was opened.
      // Any truthy status gives 'paid'; otherwise the current total is returned, which may differ
      // from the amount on screen. Without data the result is undefined.
      due: async () => {
        const { data } = await UserManageRepository.getUserBill({ id: bill.id })
        return data?.status ? 'paid' : data?.totalFinal
      },
      // The copy takes motelId from the nested motel if that has an id, and from the bill's own
      // field otherwise.
      send: () => pay(bill),
    }),
  )
  // The deposit line is left out when nothing was paid from the deposit, be it zero or null.
  return (
    <Scaffold title="Thanh toán" bottom={<ActionButtons buttons={[{ text: 'Thanh toán', press: payment }]} />}>
      <BillFacts bill={bill} title={bill.id} note={`Ghi chú : ${bill.note ?? ''}`}>
        <MoneyLine label="Tiền phòng :" money={bill.totalMoneyMotel} />
        <MoneyLine label="Tiền dịch vụ :" money={bill.totalMoneyService} />
        {!!bill.totalMoneyHasPaidByDeposit && (
          <MoneyLine label="Thanh toán bởi tiền đặt cọc :" money={bill.totalMoneyHasPaidByDeposit} />
        )}
        <MoneyLine label="Giảm giá :" money={bill.discount} />
        <MoneyLine label="Tổng cộng :" money={bill.totalFinal} total />
      </BillFacts>
    </Scaffold>
  )
}
