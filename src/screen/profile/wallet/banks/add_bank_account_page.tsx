/*
 * Leads through the two steps of adding an account: a sheet gives the bank, then a form takes the
 * rest.
 */
import { Navigator, sheet } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import { AddBankScreen } from '../screens'

const ChooseBankBottomSheetDialog = sheet(() => import('./choose_bank_sheet'))

/** A new account begins with its bank, which can't be changed later. */
export default function AddBankAccountPage() {
  const route = useRoute()
  const choose = async () => {
    const bank = await Navigator.push(ChooseBankBottomSheetDialog)
    // A sheet left without a bank stops here, before the form opens. A form left unsaved gives
    // nothing true, so this page stays and another bank can be chosen.
    if (bank && (await Navigator.push(AddBankScreen, { bank }))) route.close()
  }
  return (
    <Scaffold title="Thêm tài khoản ngân hàng">
      <Section title="Ngân hàng" flush>
        <Row title="Chọn ngân hàng" onPressed={choose} />
      </Section>
    </Scaffold>
  )
}
