/*
 * Shows one change to a wallet: its title and day, the amount, the balance after it, the people of
 * the referral and a description.
 */
import { CardHead, MoneyLine } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import type { WalletHistory } from '~/model/wallet_history'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'

/** What went into a collaborator's wallet, or out of it. */
export function WalletHistoryCard({ history }: { history: WalletHistory }) {
  const { title, createdAt, takeOutMoney, moneyChange, accountBalanceChanged, userReferral, userReferred, description } = history
  // Type 0 labels the person as the one who was referred, any other value as the one who referred.
  // Both name lines below share this label.
  const person = history.typeMoneyFrom === 0 ? 'Tên người được giới thiệu :' : 'Tên người giới thiệu'
  // Sign and colour come from `takeOutMoney`, not from the amount: 50000 with the flag set starts
  // with "- ". A missing amount counts as 0.
  return (
    <>
      <CardHead title={title} end={<small>{LumoDateUtils.getDDMMYY(createdAt)}</small>} />
      <LabelValue
        label="Số tiền thay đổi :"
        value={`${takeOutMoney ? '- ' : '+ '}${LumoStringUtils.convertToMoney(moneyChange ?? 0)} đ`}
        leads={takeOutMoney ? 'danger' : 'done'}
      />
      <MoneyLine label="Tổng tiền sau cùng :" money={accountBalanceChanged} />
      {userReferral && <LabelValue label={person} value={userReferral.name} />}
      {userReferred && <LabelValue label={person} value={userReferred.name} />}
      <p>{description}</p>
    </>
  )
}
