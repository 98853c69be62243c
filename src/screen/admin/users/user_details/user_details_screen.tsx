/*
 * Shows one account with its profile, rank, bank details and card pictures, and lets rank and
 * administrator status be changed. Both changes go to the loaded record and wait there until the
 * update button has the controller send them. Whether the bank details are unfolded is kept apart
 * from the record, in the component itself.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { MdChat, MdExpandLess, MdExpandMore, MdMilitaryTech, MdTimer } from 'react-icons/md'
import { CardPictures } from '~/components/person/card_pictures'
import { ProfileLines } from '~/components/person/profile_lines'
import { accountRank, hostRank } from '~/const/people'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { Dropdown } from '~/kit/form/dropdown'
import { SwitchField } from '~/kit/form/switch_field'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { LabelValue, Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { write } from '~/kit/text_field/bound'
import type { User } from '~/model/user'
import { ChatDetailScreen } from '~/screen/screens'
import { UserDetailsController } from './user_details_controller'

/**
 * Stands in for a rank name or bank detail that is null or undefined; an empty text would be shown
 * as it is.
 */
const none = 'Chưa có thông tin'

/** One account. `isHost`: it was opened from the list of hosts, and bears a host's rank. */
export default observer(({ userId, isHost }: { userId: number; isHost?: boolean } & Gives<'gone'>) => {
  // This `user` is the remote record, whose value may still be missing; inside the page's children
  // the same name means the loaded account.
  const { user, updateUser, deleteUser } = useController(route => new UserDetailsController(route, userId))
  // The chat button waits for the account because it passes it on whole. ProfileLines gets a copy
  // with kycStatus blanked, while Rank and the switch get the original, since changes to a copy
  // would not be saved.
  return (
    <RecordPage
      title="Thông tin chi tiết"
      actions={
        <>
          {user.value && (
            <AppBarButton
              label="Nhắn tin"
              icon={<MdChat />}
              onPressed={() => Navigator.push(ChatDetailScreen, { user: user.value! })}
            />
          )}
          <DeleteButton onPressed={deleteUser.run} />
        </>
      }
      record={user}
      buttons={[{ text: 'Cập nhật', press: updateUser }]}
    >
      {user => (
        <>
          <ProfileLines user={{ ...user, kycStatus: null }} canCopy>
            {isHost && (
              <Row
                icon={<MdTimer />}
                title="Thời gian trung bình giải quyết sự cố (phút):"
                end={user.avgMinutesResolvedProblem ?? 'Chưa có'}
              />
            )}
            <Rank user={user} isHost={isHost} />
            <SwitchField title="Cài đặt tài khoản này là admin" of={user} at="isAdmin" />
          </ProfileLines>
          <BankAccount user={user} />
          <CardPictures front={user.cmndFrontImageUrl} back={user.cmndBackImageUrl} />
        </>
      )}
    </RecordPage>
  )
})

/**
 * Observes on its own: the rank is read while this component renders, which the observer around
 * the page does not cover.
 */
const Rank = observer(({ user, isHost }: { user: User; isHost?: boolean }) => {
  // Picks choices, property and name as one set so that they cannot be mixed. For a host they are
  // hostRank, 'hostRank' and hostRankName. The const assertion keeps the property name literal,
  // which user[key] and write need for their types.
  const [ranks, key, name] = isHost
    ? ([hostRank, 'hostRank', user.hostRankName] as const)
    : ([accountRank, 'accountRank', user.accountRankName] as const)
  // A missing rank is displayed as 0, but nothing is written until a choice is made. The title
  // shows a separate name property, which the choice does not pass to write.
  return (
    <Row
      icon={<MdMilitaryTech />}
      title={name ?? none}
      end={<Dropdown label="Hạng" choices={ranks.all} value={user[key] ?? 0} onChosen={rank => write(user, key, rank)} />}
    />
  )
})

const BankAccount = ({ user }: { user: User }) => {
  // Folded at first, and again whenever the component is mounted anew. The details are rendered
  // only while unfolded.
  const [isOpen, open] = useState(false)
  return (
    <Section flush>
      <Row
        title="Taì khoản ngân hàng"
        end={isOpen ? <MdExpandLess size={24} /> : <MdExpandMore size={24} />}
        isOn={isOpen}
        onPressed={() => open(!isOpen)}
      />
      {isOpen && (
        <div style={{ padding: '0 var(--space-4) var(--space-3)' }}>
          <LabelValue label="Số tài khoản :" value={user.bankAccountNumber ?? none} />
          <LabelValue label="Tên người thụ hưởng :" value={user.bankAccountName ?? none} />
          <LabelValue label="Tên ngân hàng :" value={user.bankName ?? none} />
        </div>
      )}
    </Section>
  )
}
