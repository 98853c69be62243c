/*
 * Shows one withdrawal request with the collaborator's bank account, and lets an administrator
 * mark it paid, cancel it or delete it. The controller loads the request when it is made and holds
 * one action per choice. An action that succeeds closes the page with 'gone', which tells the
 * opener that the request was dealt with.
 */
import { AccountSummary } from '~/components/person/account_summary'
import { WithdrawalDays } from '~/components/withdrawal/withdrawal_card'
import { withdrawalStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { askToDelete } from '~/kit/dialog/questions'
import type { Gives, Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'

const none = 'Chưa có thông tin'

class WithdrawalDetailsController {
  readonly request = new RemoteRecord(() => AdminManageRepository.getWithdrawalAdmin({ id: this.id }))
  /**
   * The initialisers can call verifyWithdrawal because methods sit on the prototype. Route and id
   * are read only when an action runs, by which time the constructor has set them.
   */
  readonly pay = this.verifyWithdrawal(withdrawalStatus.paid)
  readonly cancel = this.verifyWithdrawal(withdrawalStatus.cancelled)
  readonly deleteWithdrawal = new RecordAction({
    // Whoever says no leaves the request too.
    askToDelete: async () => {
      const answer = await askToDelete('Bạn có chắc muốn xoá ')
      // Only an explicit no closes the page, and without 'gone', since the request still exists.
      // An answer that is neither yes nor no leaves the page open.
      if (answer === false) this.route.close()
      return answer
    },
    send: () => AdminManageRepository.deleteWithdrawal({ id: this.id }),
    done: 'Thành công',
    after: () => this.route.close('gone'),
  })

  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    this.request.load()
  }
  /**
   * Builds both decisions, which differ only in the status they send.
   */
  private verifyWithdrawal(status: number) {
    return new RecordAction({
      isDecision: true,
      send: () => AdminManageRepository.verifyWithdrawal({ id: this.id, status }),
      done: 'Thành công',
      after: () => this.route.close('gone'),
    })
  }
}

/** Where to send the money of a collaborator, and whether it was sent. */
export default function WithdrawalDetailsScreen({ id }: { id: number } & Gives<'gone'>) {
  const { request, pay, cancel, deleteWithdrawal } = useController(route => new WithdrawalDetailsController(route, id))
  // Pay and cancel are offered only while the request waits; in other states the list of buttons
  // is empty, though deleting stays possible. The user is taken out of the request for the account
  // lines and put back for WithdrawalDays, which gets the whole request.
  return (
    <RecordPage
      title="Chi tiết yêu cầu rút tiền"
      actions={<DeleteButton onPressed={deleteWithdrawal.run} />}
      record={request}
      buttons={({ status }) =>
        status === withdrawalStatus.waiting
          ? [
              { text: 'Xác nhận đã thanh toán', press: pay },
              { text: 'Huỷ yêu cầu thanh toán', press: cancel },
            ]
          : []
      }
    >
      {({ user, ...request }) => (
        <Section>
          <AccountSummary user={user} isHead />
          <MoneyLine label="Số tiền yêu cầu thanh toán :" money={request.amountMoney} total />
          <LabelValue label="Số tài khoản ngân hàng:" value={user?.bankAccountNumber ?? none} />
          <LabelValue label="Tên ngân hàng :" value={user?.bankName ?? none} />
          <LabelValue label="Tên chủ tài khoản :" value={user?.bankAccountName ?? none} />
          <WithdrawalDays request={{ ...request, user }} />
        </Section>
      )}
    </RecordPage>
  )
}
