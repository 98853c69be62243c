/*
 * Shows one withdrawal request and, while it is waiting, lets its owner change the amount or
 * cancel it. Both go through the same update call, one with a new amount and the other with a new
 * status. Either one closes the page when it is done.
 */
import { AccountSummary } from '~/components/person/account_summary'
import { WithdrawalDays } from '~/components/withdrawal/withdrawal_card'
import { withdrawalStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { Section } from '~/kit/scaffold/section'
import { askForAmount } from './amount'

class UserWithdrawalDetailController {
  readonly request = new RemoteRecord(() => UserManageRepository.getWithdrawalUser({ id: this.id }))
  /**
   * Sends no status, only the amount that askForAnother passes to run.
   */
  readonly changeAmount = new RecordAction<[number]>({
    send: (amountMoney: number) => UserManageRepository.updateWithdrawal({ id: this.id, amountMoney }),
    after: () => this.route.close(),
  })
  readonly cancel = new RecordAction({
    isDecision: true,
    send: () => {
      // Cancelling sends the amount as it stands along with the status, so the request must have
      // been loaded.
      const { amountMoney } = this.request.value!
      return UserManageRepository.updateWithdrawal({ id: this.id, amountMoney, status: withdrawalStatus.cancelled })
    },
    after: () => this.route.close(),
  })

  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    // Must come after the id is set, because the loading function reads it.
    this.request.load()
  }
  /**
   * An arrow function, because the page takes it out of the controller and uses it without its
   * object.
   */
  askForAnother = async () => {
    const amount = await askForAmount(this.request.value!.amountMoney)
    // Undefined means that the dialog was left, and then nothing is sent.
    if (amount !== undefined) await this.changeAmount.run(amount)
  }
}

/** As long as nobody has dealt with it, it can be changed or taken back. */
export default function UserWithdrawalDetailScreen({ id }: { id: number }) {
  const { request, askForAnother, cancel } = useController(route => new UserWithdrawalDetailController(route, id))
  return (
    <RecordPage
      title="Chi tiết yêu cầu rút tiền"
      record={request}
      buttons={({ status }) =>
        status === withdrawalStatus.waiting
          ? [
              { text: 'Sửa số tiền muốn rút', press: askForAnother },
              { text: 'Huỷ yêu cầu rút tiền', press: cancel },
            ]
          : []
      }
    >
      {request => (
        <Section>
          <AccountSummary user={request.user} isHead />
          <MoneyLine label="Số tiền yêu cầu thanh toán :" money={request.amountMoney} total />
          <WithdrawalDays request={request} />
        </Section>
      )}
    </RecordPage>
  )
}
