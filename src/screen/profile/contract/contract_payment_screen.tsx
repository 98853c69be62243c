/*
 * Lets the renter pay the deposit of a contract from the wallet. The controller fetches the
 * contract again to learn what is due and compares its terms with those on screen, so that nobody
 * pays for conditions they haven't seen. The payment itself sends only the contract's id.
 */
import { compareStructural } from 'mobx'
import { walletPayment } from '~/components/payment/wallet_payment'
import { contractStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { ActionButtons } from '~/kit/record_action/action_buttons'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'
import type { Contract } from '~/model/contract'

/** What the renter agrees to by paying. */
const termsOf = ({ motelId, money, paymentSpace, rentFrom, rentTo, payStart, moServices }: Contract) => [
  [motelId, money, paymentSpace, rentFrom, rentTo, payStart],
  moServices,
]

class ContractDepositPaymentController {
  readonly confirmContract

  constructor(route: Route, contract: Contract) {
    const { id, depositMoney } = contract
    this.confirmContract = walletPayment({
      route,
      amount: depositMoney,
      // Paid is tested first, so a contract whose deposit has gone through reports that even if
      // its terms differ too. The comparison is by content, because freshly fetched services are
      // never the same objects. The deposit is not among the terms: if it alone went from
      // 2,000,000 to 2,500,000, the answer is 2,500,000 and not 'changed'. Without data the result
      // is undefined.
      due: async () => {
        const { data } = await UserManageRepository.getContractUser({ id })
        const isPaid = data?.status === contractStatus.depositPaid || data?.status === contractStatus.inForce
        if (isPaid) return 'paid'
        return data && !compareStructural(termsOf(data), termsOf(contract)) ? 'changed' : data?.depositMoney
      },
      send: () => UserManageRepository.payContractUser({ id }),
    })
  }
}

export default function ContractPaymentScreen({ contract }: { contract: Contract }) {
  // The controller keeps the contract as it was opened, which is the version the renter's terms
  // are compared against.
  const { confirmContract } = useController(route => new ContractDepositPaymentController(route, contract))
  const { host, depositMoney } = contract
  return (
    <Scaffold title="Thanh toán tiền cọc" bottom={<ActionButtons buttons={[{ text: 'Thanh toán', press: confirmContract }]} />}>
      <Card>
        <LabelValue label="Chủ nhà" value={host?.name} />
        <MoneyLine label="Số tiền" money={depositMoney} unit=" VNĐ" />
        <MoneyLine label="Số tiền phải thanh toán" money={depositMoney} unit=" VNĐ" total />
      </Card>
    </Scaffold>
  )
}
