/*
 * Draws the top of the profile page from the shared DataAppController: buttons for switching
 * account and for help, then the avatar, the name and the wallet. Identity facts come from
 * badge.currentUser, while coins and host rank come from user. The callers choose through isHost
 * and hasWallet what may appear, and the verified status then chooses between the balance and the
 * button that activates the wallet.
 */
import { observer } from 'mobx-react-lite'
import { MdCheckCircle, MdHeadsetMic } from 'react-icons/md'
import { kycStatus } from '~/const/status'
import { Avatar } from '~/kit/image/avatar'
import { Navigator } from '~/kit/navigator/navigator'
import { ConfigUserScreen, DepositWithdrawPage, HelpScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { activateWallet, editProfile } from './account_actions'
import styles from './header.module.css'
import { ActivedButton, SummaryTile } from './wallet_entry'

/** Who is logged in, and what is in their wallet. Administrators have none. */
export const Header = observer(({ isHost, hasWallet }: { isHost?: boolean; hasWallet?: boolean }) => {
  // Both are read while drawing, so the observer redraws the header when the controller replaces
  // them.
  const { badge, user } = DataAppController
  // False as well while the current user is still missing, so on its own it does not tell
  // unverified from unknown.
  const isVerified = badge.currentUser?.kycStatus === kycStatus.verified
  // With hasWallet there are three cases: no current user draws nothing, a verified one gets the
  // balance, and another status gets the activation button. Missing coins count as 0. The VIP mark
  // needs both isHost and rank 2, so a host's rank stays hidden where the header is drawn for
  // another role. editProfile is wrapped so that the click event does not reach it as an argument.
  return (
    <header className={styles.header}>
      <div className={styles.top}>
        <button type="button" className={styles.change} onClick={() => Navigator.push(ConfigUserScreen)}>
          <span>
            Chuyển tài khoản
            <i />
          </span>
        </button>
        <button type="button" className={styles.help} onClick={() => Navigator.push(HelpScreen)}>
          <MdHeadsetMic />
          Trợ giúp
        </button>
      </div>
      <div className={styles.person}>
        <button type="button" className={styles.avatar} aria-label="Chỉnh sửa thông tin" onClick={() => editProfile()}>
          <Avatar src={badge.currentUser?.avatarImage} size={72} />
          {isHost && user.hostRank === 2 && <img src="/assets/vip.png" alt="VIP" />}
        </button>
        <div className={styles.about}>
          Xin chào
          <h1>
            {badge.currentUser?.name}
            {hasWallet && isVerified && <MdCheckCircle aria-label="Đã xác thực" />}
          </h1>
          {hasWallet &&
            badge.currentUser && // else nobody knows yet whether it is active
            (isVerified ? (
              <SummaryTile
                silverAmount={user.silverCoin ?? 0}
                goldAmount={user.goldenCoin ?? 0}
                onTap={() => Navigator.push(DepositWithdrawPage)}
              />
            ) : (
              <ActivedButton onTap={activateWallet} />
            ))}
        </div>
      </div>
    </header>
  )
})
