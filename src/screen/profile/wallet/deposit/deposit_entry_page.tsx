/*
 * Takes an amount, asks the back-end for a deposit and opens the sheet that says where to pay.
 * AmountPage writes into `request`, and its button runs createDepositRequest with that amount.
 */
import { observable } from 'mobx'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { Navigator, type Route, sheet } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { ImageAssets } from '~/utils/image_assets'
import { AmountPage, leastAmount } from '../amount_page'

const ConfirmDepositBottomSheetDialog = sheet(() => import('./confirm_deposit_sheet'))

class DepositController {
  readonly request = observable({ amount: null as number | null })
  readonly createDepositRequest = new RecordAction({
    // The second item names the field at fault. An amount of 49,999 is refused and 50,000 goes
    // through.
    checks: () => [this.request.amount! < leastAmount && ['Số tiền tối thiểu là 50.000', 'amount']],
    async send(amount: number) {
      const { data } = await WalletRepository.createDepositRequest({ requestAmount: amount })
      // A reply without data counts as a failure, so `after` can rely on having a deposit.
      if (!data) throw new Error('Có lỗi xảy ra')
      return data
    },
    after: deposit => {
      // The user may have left while the request was under way; the sheet must not open over
      // another page then.
      if (!this.route.closed) Navigator.push(ConfirmDepositBottomSheetDialog, { deposit })
    },
  })

  constructor(private readonly route: Route) {}
}

/** Buys coins: the back-end says where to send the money. */
export default function DepositEntryPage() {
  const { request, createDepositRequest } = useController(route => new DepositController(route))
  return (
    <AmountPage
      title="Nạp tiền"
      label="Nhập số tiền nạp"
      of={request}
      next={() => request.amount !== null && createDepositRequest.run(request.amount)}
    >
      1.000 VNĐ = 1.000 <img src={ImageAssets.goldCoin} alt="Xu vàng" />
    </AmountPage>
  )
}
