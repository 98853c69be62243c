/*
 * Shows the receipt of a withdrawal and ends the flow. The button and the way back share one exit,
 * which puts the wallet page in place of the whole stack.
 */
import { Navigator } from '~/kit/navigator/navigator'
import { useBack } from '~/kit/navigator/navigator_view'
import type { Transactions } from '~/model/transactions'
import { DepositWithdrawPage } from '~/screen/screens'
import { ImageAssets } from '~/utils/image_assets'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { ResultPage } from '../result_page'

/**
 * Taken off their object, so both are called without a `this` and must not come to rely on one.
 */
const { getYYMMDD, getHHMMSS } = LumoDateUtils
const leave = () => Navigator.replaceAll(DepositWithdrawPage)

export default function WithdrawSuccessPage({ transaction }: { transaction: Transactions }) {
  // Without `createdAt` the receipt shows the moment of rendering, and a later render would show a
  // later time.
  const time = transaction.createdAt ?? new Date()
  useBack(leave) // the pages below would send the same withdrawal again
  return (
    <ResultPage
      picture={ImageAssets.tickCircle}
      title="Lệnh rút tiền thành công"
      service="Rút tiền"
      amount={transaction.amount}
      time={`${getYYMMDD(time)} ${getHHMMSS(time)}`}
      code={transaction.tradingCode}
      note={`Tiền sẽ được chuyển cho bạn muộn nhất sau 48h
 Nếu chưa nhận được tiền vui lòng liên hệ tổng đài
 Stavira để được xử lý.`}
      button="Hoàn thành"
      onDone={leave}
    />
  )
}
