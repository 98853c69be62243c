/*
 * Tells that a deposit is being processed, with the amount and code of the request on the shared
 * ResultPage. The time is that of the last update, or now if there is none. Leaving replaces the
 * whole stack, so there is no way back into the payment steps.
 */
import { Navigator } from '~/kit/navigator/navigator'
import type { Deposit } from '~/model/deposit'
import { NavigatorApp } from '~/screen/screens'
import { ImageAssets } from '~/utils/image_assets'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { ResultPage } from '../result_page'

/** The coins come once the transfer has arrived. */
export default function DepositProcessingPage({ deposit }: { deposit: Deposit }) {
  return (
    <ResultPage
      picture={ImageAssets.paymentProcessing}
      title="Giao dịch đang được xử lý!"
      service="Nạp tiền"
      amount={deposit.requestAmount}
      time={LumoDateUtils.getDDMMYY3(deposit.updatedAt ?? new Date(), 'as received')}
      code={deposit.paymentId}
      button="Quay lại trang chủ"
      onDone={() => Navigator.replaceAll(NavigatorApp)}
    />
  )
}
