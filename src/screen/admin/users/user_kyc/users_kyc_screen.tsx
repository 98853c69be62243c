/*
 * Lists the sent identity cards under one tab for each entry of kycStatus.tabs(). A waiting card
 * can be approved or rejected right in its row by the same actions that the detail screen uses;
 * other cards have no buttons.
 */
import { MdCheck, MdClose } from 'react-icons/md'
import { AccountSummary } from '~/components/person/account_summary'
import { kycStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RowButton } from '~/kit/list/row_button'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { CardActions } from '~/kit/scaffold/card_parts'
import { UserKycDetailScreen } from '../screens'
import { approveKyc, rejectKyc } from './kyc_review'

/** The identity cards that users have sent, and those that were found right. */
export default function UsersKycScreen() {
  // The detail screen gets the list's own pages along with the row, because it renews its record
  // through them; a copied list would not do the row's work here.
  return (
    <StatusTabList
      title="Xác thực danh tính"
      load={AdminManageRepository.getListUsersKyc}
      tabs={kycStatus.tabs()}
      count={() => 'Số lượng: '}
      searchInBar
      card={user => (
        <>
          <AccountSummary user={user}>
            <p>CMMD/CCCD : {user.cmndNumber}</p>
          </AccountSummary>
          {user.kycStatus === kycStatus.waiting && (
            <CardActions>
              <RowButton text="Phê duyệt" icon={<MdCheck />} tone="done" action={approveKyc} about={user} leaves />
              <RowButton text="Từ chối" icon={<MdClose />} tone="danger" action={rejectKyc} about={user} leaves />
            </CardActions>
          )}
        </>
      )}
      open={(userKyc, { pages }) => Navigator.push(UserKycDetailScreen, { userKyc, list: pages })}
    />
  )
}
