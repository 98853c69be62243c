/*
 * Lists the user's saved accounts, each with a button to edit it, and offers to add another. When
 * a withdrawal is passed in, tapping an account hands it to withdrawal.confirm, which stores it
 * and opens the confirmation sheet.
 */
import { MdEdit } from 'react-icons/md'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { IconButton } from '~/kit/button/icon_button'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddBankAccountPage, AddBankScreen } from '../screens'
import type { WithdrawController } from '../withdraw/withdraw_controller'
import { BankLine } from './bank_line'
import styles from './bank_line.module.css'

/** The accounts that money can go to; with a withdrawal, one of them can be chosen for it. */
export default function ChooseBankPage({ withdrawal }: { withdrawal?: WithdrawController }) {
  // Without a withdrawal `open` is undefined, so the cards have no action of their own and the
  // page just manages accounts. Editing goes through refreshAfter together with the account it
  // concerns, so that the list can catch up with the change.
  return (
    <StatusTabList
      title="Chọn ngân hàng"
      load={WalletRepository.getUserBankList}
      empty="Chưa có tài khoản nào"
      card={(account, { pages }) => (
        <BankLine
          bank={account.dataBank}
          end={
            <IconButton
              icon={<MdEdit />}
              label="Chỉnh sửa"
              onPressed={() => pages.refreshAfter(Navigator.push(AddBankScreen, { id: account.id! }), account)}
            />
          }
        >
          <p>Số tài khoản: {account.bankAccountNumber}</p>
          <p>Chủ tài khoản: {account.bankAccountHolderName}</p>
        </BankLine>
      )}
      open={withdrawal && (account => withdrawal.confirm(account))}
      isKept
      add={() => Navigator.push(AddBankAccountPage)}
      header={() => <p className={styles.saved}>Đã lưu</p>}
    />
  )
}
