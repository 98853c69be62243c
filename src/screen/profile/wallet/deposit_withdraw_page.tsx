/*
 * Shows the user's gold and silver coins, the ways to deposit and withdraw, and the history of
 * transactions in two tabs. The balance comes from DataAppController and the history from a
 * StatusList, which loads through getListTransactions with the type of the chosen tab. Both ways
 * out go through refreshAfter, so that the history can catch up on return, and a live 'wallet'
 * event renews it as well.
 */
import { observer } from 'mobx-react-lite'
import { MdArrowBackIosNew } from 'react-icons/md'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { PagedListView } from '~/kit/list/paged_list_view'
import { StatusList } from '~/kit/list/status_list'
import { TabBar } from '~/kit/list/tab_bar'
import { Navigator } from '~/kit/navigator/navigator'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'
import { NavigatorApp } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { goLive } from '~/session/live'
import { ImageAssets } from '~/utils/image_assets'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './deposit_withdraw_page.module.css'
import { DepositEntryPage, WithdrawEntryPage } from './screens'
import { TransactionsCard } from './transactions_card'

/**
 * A balance that is not known yet reads as 0.
 */
const money = (coins: number | null) => LumoStringUtils.convertToMoney(coins ?? 0)

/**
 * `send` goes along with the request of its tab, 1 for money received and 2 for money sent. The
 * list is read-only, hence the copies made with [...tabs] below.
 */
const tabs = [
  { label: 'Nhận tiền', tone: 'done', send: { type: 1 } },
  { label: 'Chuyển tiền', tone: 'danger', send: { type: 2 } },
] as const

/** Each one bears the type that it was asked for with: it came in, or went out. The balance over them comes along. */
const getListTransactions: typeof WalletRepository.getListTransactions = async call => {
  // The first page means the list starts afresh, so the balance is asked for too. It is not
  // awaited: a slow balance doesn't hold up the history, and later pages don't ask again.
  if (call?.page === 1) DataAppController.getBadge()
  const reply = await WalletRepository.getListTransactions(call)
  // The type is taken from the request, since that is what sets the two tabs apart.
  const type = Number(call?.type)
  // Each transaction is copied with its type added, and the reply's own items stay as they were.
  // Missing items become null rather than undefined.
  const items = reply.data?.items?.map(transaction => ({ ...transaction, type })) ?? null
  // A reply without data passes through as it is; otherwise everything but the items is kept.
  return { ...reply, data: reply.data && { ...reply.data, items } }
}

/** The user's coins: how many there are, what came and went, and the ways to get and to sell them. */
export default observer(function DepositWithdrawPage({ tab }: { tab?: number }) {
  const route = useRoute()
  const transactions = useController(() => {
    // `tab` is the tab to start on, if the caller names one.
    const list = new StatusList(() => ({ load: getListTransactions, tabs: [...tabs] }), tab)
    // Registered along with the list it renews, so both belong to the same page.
    goLive('wallet', { refresh: () => list.pages.renew() })
    return list
  })
  const { goldenCoin, silverCoin } = DataAppController.user
  // After a withdrawal it stands alone: there is no page below it to go back to.
  const leave = () => (Navigator.isFirst(route) ? Navigator.replaceAll(NavigatorApp) : route.back())
  return (
    <Scaffold
      bar={
        <header className={styles.head}>
          <img className={styles.robot} src={ImageAssets.imgRobot1} alt="" />
          <img className={styles.robot} src={ImageAssets.imgRobot2} alt="" />
          <div className={styles.back}>
            <AppBarButton label="Quay lại" icon={<MdArrowBackIosNew />} onPressed={leave} />
          </div>
          <div className={styles.card}>
            <span>Tổng tài sản</span>
            <b>
              <img src={ImageAssets.goldCoin} alt="" /> {money(goldenCoin)} Xu vàng
            </b>
            <b className={styles.silver}>
              <img src={ImageAssets.silverCoin} alt="" /> {money(silverCoin)} Xu bạc
            </b>
          </div>
        </header>
      }
      top={
        <>
          <div className={styles.ways}>
            <Way
              picture={ImageAssets.imgDeposit}
              label="Nạp tiền"
              onPressed={() => transactions.pages.refreshAfter(Navigator.push(DepositEntryPage))}
            />
            <Way
              picture={ImageAssets.imgWithdraw}
              label="Rút tiền"
              onPressed={() => transactions.pages.refreshAfter(Navigator.push(WithdrawEntryPage))}
            />
          </div>
          <h2 className={styles.title}>Lịch sử dòng tiền</h2>
          <TabBar tabs={[...tabs]} at={transactions.tab} onTap={tab => transactions.chooseTab(tab)} />
        </>
      }
    >
      <PagedListView
        list={transactions.pages}
        empty="Không có giao dịch nào"
        row={transaction => (
          <Card>
            <TransactionsCard transaction={transaction} />
          </Card>
        )}
      />
    </Scaffold>
  )
})

/**
 * The label beside the picture names the button, so the picture's alt text stays empty.
 */
const Way = ({ picture, label, onPressed }: { picture: string; label: string; onPressed: () => void }) => (
  <button type="button" onClick={onPressed}>
    <img src={picture} alt="" />
    {label}
  </button>
)
