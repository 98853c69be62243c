/*
 * Shows the directory of banks in a sheet and closes with the one that was tapped. That bank is
 * what the awaited push in AddBankAccountPage receives.
 */
import { firstPage } from '~/data/remote/reply'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import type { Gives } from '~/kit/navigator/navigator'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { RecordBody } from '~/kit/record_page/record_body'
import { loadedRecord } from '~/kit/record_page/remote_record'
import { Card } from '~/kit/scaffold/section'
import type { BankDataInfo } from '~/model/bank_data_info'
import { BankLine } from './bank_line'

/**
 * This is the directory of banks to choose from, not the accounts the user has saved. It asks for
 * page 1 alone.
 */
const getDirectory = () => WalletRepository.getListBankData({ page: 1 }).then(firstPage)

/** The bank of a new account. */
export default function ChooseBankBottomSheetDialog(_: Gives<BankDataInfo>) {
  const route = useRoute()
  const banks = useController(() => loadedRecord(getDirectory))
  // Inside the callback `banks` is the loaded list and hides the outer record of the same name.
  return (
    <DialogFrame title="Chọn ngân hàng" centred>
      <RecordBody record={banks}>
        {banks =>
          banks.map(bank => (
            <Card key={bank.id} line onPressed={() => route.close(bank)}>
              <BankLine bank={bank} />
            </Card>
          ))
        }
      </RecordBody>
    </DialogFrame>
  )
}
