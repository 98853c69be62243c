/*
 * Lists leads in status tabs, each card carrying the steps that `nextSteps` allows. Consulting,
 * refusing and deleting run shared actions that get their lead through `about`, while renting
 * opens the renter form and refreshes the list afterwards. The middle of a card shows the home of
 * a rented lead, and the latest interaction of the others. Tapping a card opens the detail page,
 * which follows the same rules.
 */
import { MdCheck, MdClose, MdDeleteOutline } from 'react-icons/md'
import { PersonSummary } from '~/components/person/person'
import { leadStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { RowButton } from '~/kit/list/row_button'
import type { StatusList } from '~/kit/list/status_list'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { CardActions, SmallButton } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import type { PotentialUser } from '~/model/potential_user'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { deletingLead, nextSteps, rentTo, settingStatus } from './lead_steps'
import { PostLink } from './post_link'
import styles from './potential_user.module.css'
import { PotentialDetailScreen } from './screens'

/**
 * One action for all cards, as the lead is given only when it is run. No `after` is passed here,
 * unlike on the detail page, since there is no page to close; the buttons are marked `leaves`
 * instead.
 */
const consult = settingStatus(leadStatus.consulting)
const refuse = settingStatus(leadStatus.refused)
const remove = deletingLead('Bạn có đồng ý xoá hay không?')

/** Those who showed interest in a host's posts, to be won as renters. */
export default function PotentialUserScreen() {
  // `list` lets a card reach the pages it stands in. Renting needs that: the promise of the pushed
  // form goes to `refreshAfter` together with the lead, whereas the other steps are RecordActions
  // and go through RowButton.
  const card = (lead: PotentialUser, list: StatusList<PotentialUser>) => {
    // Two buttons result for each known status: new gives consult and refuse, consulting gives
    // 'Đồng ý' and refuse, refused gives 'Đồng ý' and delete, rented gives 'Thuê lại' and delete.
    const { canConsult, rent, canRefuse, canDelete } = nextSteps(lead)
    return (
      <>
        <PersonSummary person={lead.userGuest} contact={lead.userGuest} />
        {lead.status === leadStatus.rented ? <Home lead={lead} /> : <Interest lead={lead} />}
        <CardActions>
          {canConsult && <RowButton text="Đang tư vấn" icon={<MdCheck />} tone="done" action={consult} about={lead} leaves />}
          {rent && (
            <SmallButton
              text={rent}
              icon={<MdCheck />}
              tone="done"
              onPressed={() => list.pages.refreshAfter(rentTo(lead), lead)}
            />
          )}
          {canRefuse && <RowButton text="Từ chối" icon={<MdClose />} tone="danger" action={refuse} about={lead} leaves />}
          {canDelete && <RowButton text="Xoá" icon={<MdDeleteOutline />} tone="danger" action={remove} about={lead} leaves />}
        </CardActions>
      </>
    )
  }
  // `open` passes the status along with the ids, because the detail page needs it for its title
  // before its own load is done.
  return (
    <StatusTabList
      title="Khách hàng tiềm năng"
      load={UserManageRepository.getAllPotentialUser}
      tabs={leadStatus.tabs()}
      searchInBar
      empty="Không có khách nào"
      card={card}
      open={({ id, status, userGuestId }) =>
        Navigator.push(PotentialDetailScreen, { id: id ?? 0, status, userGuestId: userGuestId ?? 0 })
      }
    />
  )
}

/**
 * Title and reference both describe the latest interaction and may be null. PostLink covers that:
 * a missing title gets a placeholder, and a missing id answers the click with an error message
 * instead of opening a post.
 */
const Interest = ({ lead: { title, valueReference, timeInteract } }: { lead: PotentialUser }) => (
  <>
    <p className={styles.interest}>
      Bài đăng tương tác gần nhất: <PostLink title={title} id={valueReference} />
    </p>
    <LabelValue label="Ngày tương tác gần nhất: " value={LumoDateUtils.getDDMMYY(timeInteract ?? new Date())} />
  </>
)
/**
 * Takes the first contract only, as the detail page does. A missing contract, motel or tower
 * leaves the value undefined rather than throwing.
 */
const Home = ({ lead: { contract } }: { lead: PotentialUser }) => (
  <>
    <LabelValue label="Số/tên phòng: " value={contract?.[0]?.motel?.motelName} />
    <LabelValue label="Tên toà nhà: " value={contract?.[0]?.tower?.towerName} />
  </>
)
