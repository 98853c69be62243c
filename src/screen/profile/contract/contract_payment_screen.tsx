import { walletPayment } from '~/components/payment/wallet_payment'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { ActionButtons } from '~/kit/record_action/action_buttons'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { Contract } from '~/model/contract'
import { LumoStringUtils } from '~/utils/lumo_string_utils'

class ContractDepositPaymentController {
  readonly confirmContract

  constructor(route: Route, { id, depositMoney }: Contract) {
    this.confirmContract = walletPayment({
      route,
      amount: depositMoney,
      charged: async () => (await UserManageRepository.getContractUser({ id })).data?.depositMoney,
      send: () => UserManageRepository.payContractUser({ id }),
    })
  }
}

export default function ContractPaymentScreen({ contract }: { contract: Contract }) {
  const { confirmContract } = useController(route => new ContractDepositPaymentController(route, contract))
  const amount = `${LumoStringUtils.convertToMoney(contract.depositMoney ?? 0)} VNĐ`
  return (
    <Scaffold title="Thanh toán tiền cọc" bottom={<ActionButtons buttons={[{ text: 'Thanh toán', press: confirmContract }]} />}>
      <Card flush>
        <LumoTextFieldNoBorder labelText="Chủ nhà" value={contract.host?.name} readOnly />
        <LumoTextFieldNoBorder labelText="Số tiền" value={amount} readOnly />
        <LumoTextFieldNoBorder labelText="Số tiền phải thanh toán" value={amount} readOnly />
      </Card>
    </Scaffold>
  )
}
