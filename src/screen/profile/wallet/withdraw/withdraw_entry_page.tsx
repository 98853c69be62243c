/*
 * Asks for the amount to withdraw. `AmountPage` edits it in one `WithdrawController`, and the
 * button for the whole amount and the step on to the choice of a bank act on that same controller,
 * so they work with what was typed.
 */
import { observer } from 'mobx-react-lite'
import { TextButton } from '~/kit/button/lumo_button'
import { useController } from '~/kit/navigator/navigator_view'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { AmountPage } from '../amount_page'
import { WithdrawController } from './withdraw_controller'

/** Turns coins back into money. */
export default observer(function WithdrawEntryPage() {
  const withdrawal = useController(() => new WithdrawController())
  // The balance line stands in for a missing `goldenCoin` with 0, so it has a number to format.
  return (
    <AmountPage
      title="Rút tiền"
      label="Nhập số tiền cần rút"
      action={<TextButton text="Tất cả" onPressed={withdrawal.takeAll} />}
      of={withdrawal}
      next={withdrawal.chooseBank.run}
    >
      Số dư khả dụng <b>{LumoStringUtils.convertToMoney(DataAppController.user.goldenCoin ?? 0)}</b>
    </AmountPage>
  )
})
