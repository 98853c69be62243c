/*
 * Shows the wallet of a collaborator: the balance, the buttons to withdraw and to see past
 * withdrawals, and the transactions page by page. The balance comes from the session and not from
 * the list, so loading the first page asks for it again to keep the two together. A live
 * subscription under "wallet" renews the list.
 */
import { observer } from 'mobx-react-lite'
import { WalletHistoryCard } from '~/components/wallet_history/wallet_history_card'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { PagedList } from '~/kit/list/paged_list'
import { PagedListView } from '~/kit/list/paged_list_view'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'
import { WithdrawalHistoriesScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { goLive } from '~/session/live'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { askForAmount, eWalletBalance } from './amount'
import styles from './wallet_history_screen.module.css'

class EWalletHistoriesController {
  readonly histories = new PagedList(page => {
    // Only for the first page: scrolling on to page 2 or 3 does not ask again. It is not awaited,
    // so the list does not wait for the balance.
    if (page === 1) DataAppController.getBadge() // the balance over the changes that made it
    return UserManageRepository.getAllWalletHistories({ page })
  })
  /**
   * Carries the entered amount from ask to send, since ask itself answers only whether to go on.
   */
  private amount?: number
  readonly requestWithdrawal = new RecordAction({
    settle: UserManageRepository.requestWithdrawal.settle, // it has taken its amount
    // Compared with undefined, which stands for a dialog that was left; the action then does not
    // go on to send.
    ask: async () => {
      this.amount = await askForAmount()
      return this.amount !== undefined
    },
    // Set by now, because ask must have answered true first.
    send: () => UserManageRepository.requestWithdrawal({ amountMoney: this.amount! }),
    done: 'Thành công',
  })

  constructor() {
    this.histories.refresh()
    // The function looks up the list when it is called, and renews the same PagedList that the
    // page already shows.
    goLive('wallet', { refresh: () => this.histories.renew() })
  }
}

/** A collaborator's commissions: what there is, how it came, and the way to have it paid out. */
export default observer(function WalletHistoryScreen() {
  // The header is built while this component renders, so isRunning is read here, and the component
  // has to be an observer for the button to show its busy state.
  const { histories, requestWithdrawal } = useController(() => new EWalletHistoriesController())
  return (
    <Scaffold title="Ví cộng tác viên">
      <PagedListView
        list={histories}
        empty="Không có giao dịch nào"
        header={
          <>
            <Balance />
            <div className={styles.ways}>
              <Way label="Yêu cầu rút tiền" isBusy={requestWithdrawal.isRunning} onPressed={() => requestWithdrawal.run()} />
              <Way label="Lịch sử rút tiền" onPressed={() => Navigator.push(WithdrawalHistoriesScreen)} />
            </div>
            <h2 className={styles.title}>Lịch sử giao dịch</h2>
          </>
        }
        row={history => (
          <Card>
            <WalletHistoryCard history={history} />
          </Card>
        )}
      />
    </Scaffold>
  )
})

/**
 * An observer of its own, so that what the balance is read from is tracked here and not by the
 * whole page.
 */
const Balance = observer(() => (
  <p className={styles.balance}>
    Tiền trong ví
    <b>$ {LumoStringUtils.convertToMoney(eWalletBalance())} đ</b>
  </p>
))

/**
 * While busy the button is disabled and shows a spinner of the same size as its picture, so a
 * second press cannot start the request again and the layout does not jump.
 */
const Way = ({ label, isBusy, onPressed }: { label: string; isBusy?: boolean; onPressed: () => void }) => (
  <button type="button" disabled={isBusy} onClick={onPressed}>
    {isBusy ? <LumoLoadingWidget size={44} /> : <img src="/assets/cash-withdrawal.svg" width={44} height={44} alt="" />}
    {label}
  </button>
)
