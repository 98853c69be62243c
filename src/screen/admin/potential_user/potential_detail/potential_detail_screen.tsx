/*
 * Shows one lead: contact data first, then the tenancy if the loaded status is rented, or else the
 * interest shown so far. The controller loads the lead and the history separately, and `nextSteps`
 * turns the lead's status into buttons that run the controller's actions or push the renter form.
 * The tenancy reads contracts and bills from the lead itself, while the interest part also draws
 * on the paged history.
 */
import { observer } from 'mobx-react-lite'
import { MdCheckCircle, MdDeleteOutline, MdExpandMore, MdOutlineEmail, MdOutlinePerson, MdOutlinePhone } from 'react-icons/md'
import { PostStrip } from '~/components/post_detail/similar_posts'
import { PersonHead } from '~/components/renter/person_head'
import { RentalPapers } from '~/components/renter/rental_papers'
import { kycStatus, leadOrigin, leadStatus } from '~/const/status'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { TextButton } from '~/kit/button/lumo_button'
import type { PagedList } from '~/kit/list/paged_list'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import type { ActionButtonList } from '~/kit/record_action/action_buttons'
import { RecordPage } from '~/kit/record_page/record_page'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import type { HistoryUserPotential } from '~/model/history_user_potential'
import type { PotentialUser } from '~/model/potential_user'
import type { User } from '~/model/user'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { nextSteps, rentTo } from '../lead_steps'
import { PostLink } from '../post_link'
import styles from '../potential_user.module.css'
import { PotentialDetailController } from './potential_detail_controller'

interface PotentialDetailScreenProps {
  id: number
  /** As the list knew it. */
  status: number | null
  /**
   * The history is kept by guest, not by lead, so the page needs this second id from its opener.
   */
  userGuestId: number
}

/** Someone who may become a renter, or has been one: what they looked at, what they rented. */
export default observer(({ id, status, userGuestId }: PotentialDetailScreenProps & Gives<'gone'>) => {
  const controller = useController(route => new PotentialDetailController(route, id, userGuestId))
  // `lead` is the record here, empty until loaded. That is why the title goes by the `status` the
  // opener passed, while the toolbar, the buttons and the body go by the status that was loaded.
  const { lead, history, consult, refuse, remove } = controller
  // The parameter hides the outer `lead`: in here it is the loaded lead, not the record around it.
  const buttons = (lead: PotentialUser): ActionButtonList => {
    const { canConsult, rent, canRefuse, canDelete } = nextSteps(lead)
    // Steps that are not allowed leave false in their place. A new lead gives consult, false,
    // refuse, false; a refused one gives false, 'Đồng ý', false, delete. `rent` is compared with
    // null because it carries the button's text, not a yes or no.
    return [
      canConsult && { text: 'Đang tư vấn', press: () => consult.run(lead), color: 'var(--done)' },
      rent !== null && { text: rent, press: () => rentTo(lead), color: 'var(--done)' },
      canRefuse && { text: 'Từ chối', press: () => refuse.run(lead), color: 'var(--danger)' },
      canDelete && { text: 'Xoá', press: () => remove.run(lead), color: 'var(--danger)' },
    ]
  }
  // The delete icon needs a loaded lead with the rented status, so `lead.value!` has a value
  // whenever the icon is drawn. Until then the expression is false and the toolbar stays empty.
  return (
    <RecordPage
      title={status === leadStatus.rented ? 'Khách đã từng thuê' : 'Khách hàng tiềm năng'}
      actions={
        lead.value?.status === leadStatus.rented && (
          <AppBarButton label="Xoá" icon={<MdDeleteOutline />} onPressed={() => remove.run(lead.value!)} />
        )
      }
      record={lead}
      buttons={buttons}
    >
      {lead => (
        <>
          <PersonHead person={lead.userGuest} contact={lead.userGuest} />
          <Contact user={lead.userGuest} />
          {lead.status === leadStatus.rented ? <Tenancy lead={lead} /> : <Interest lead={lead} history={history} />}
        </>
      )}
    </RecordPage>
  )
})

/**
 * A null user gives three placeholder rows and no check mark. `??` replaces null and undefined
 * only, so an empty string is shown as it is.
 */
const Contact = ({ user }: { user: User | null }) => (
  <Section flush>
    <Row icon={<MdOutlinePerson />} title={<b>{user?.name ?? 'Chưa có thông tin'}</b>} />
    <Row
      icon={<MdOutlinePhone />}
      title={user?.phoneNumber ?? 'Chưa có thông tin'}
      end={
        user?.kycStatus === kycStatus.verified && (
          <MdCheckCircle size={20} color="var(--done)" role="img" aria-label="Đã xác thực" />
        )
      }
    />
    <Row icon={<MdOutlineEmail />} title={user?.email ?? 'Chưa có thông tin'} />
  </Section>
)

/**
 * The building and the room are those of the first contract, while RentalPapers gets the whole
 * list. With no contract, or one without a tower or motel, the optional chain leaves the field
 * without a value.
 */
const Tenancy = ({ lead: { contract, bill } }: { lead: PotentialUser }) => (
  <>
    <Section flush>
      <LumoTextFieldNoBorder labelText="Tên toà nhà" value={contract?.[0]?.tower?.towerName} readOnly />
      <LumoTextFieldNoBorder labelText="Số/tên phòng" value={contract?.[0]?.motel?.motelName} readOnly />
    </Section>
    <RentalPapers bills={bill} contracts={contract} />
  </>
)

/**
 * An observer of its own, because it is here that `history` is read; the page around it would not
 * notice new rows. Favourites without a post are dropped by `flatMap`: three of them, one with a
 * null `moPost`, give a strip of two. Below the rows, the text for an empty history waits until
 * `isFirst` is false. The button appears when nothing is loading and the last attempt failed or
 * more is to come; both cases call `retry`, and only the label differs.
 */
const Interest = observer(({ lead, history }: { lead: PotentialUser; history: PagedList<HistoryUserPotential> }) => (
  <>
    {!!lead.listPostFavorite?.length && (
      <Section title="Bài đăng quan tâm">
        <PostStrip posts={lead.listPostFavorite.flatMap(({ moPost }) => moPost ?? [])} />
      </Section>
    )}
    <Section isBeside>
      <details open className={styles.history}>
        <summary>
          Lịch sử tương tác
          <MdExpandMore />
        </summary>
        {history.rows.map(({ id, createdAt, typeFrom, title, valueReference }) => (
          <p key={id}>
            <time>{LumoDateUtils.getDDMMYY(createdAt ?? new Date())}</time> {leadOrigin.label(typeFrom)}
            <PostLink title={title} id={valueReference} />
          </p>
        ))}
        {history.isLoading && <LumoLoadingWidget />}
        {!history.isFirst && !history.rows.length && 'Chưa có lịch sử'}
        {!history.isLoading && (history.hasFailed || !history.isEnd) && (
          <TextButton text={history.hasFailed ? 'Thử lại' : 'Xem thêm'} onPressed={() => history.retry()} />
        )}
      </details>
    </Section>
  </>
))
