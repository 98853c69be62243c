/*
 * Lists reports about posts under status tabs and lets an administrator open the post, mark the
 * report as handled or delete it. `StatusTabList` loads the rows and tells each card which tab
 * they belong to; the card passes that on to the actions. Both actions are made once for the whole
 * module and get their report when they are used.
 */
import { MdPerson, MdPhone, MdReport } from 'react-icons/md'
import { PostLine } from '~/components/request/post_line'
import { RequestActions } from '~/components/request/request_actions'
import { reportStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { BrandSigns, CardHead, IconLine } from '~/kit/scaffold/card_parts'
import type { ReportPostViolation } from '~/model/report_post_violation'
import { FindRoomPostDetailAdminScreen, PostRoommateAdminDetailScreen, RoomInformationScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** What users say is wrong with the posts of hosts. */
export default function ReportPostViolationScreen() {
  // The second tab, at place 1, holds the handled ones. `rowsTab` is the tab of the rows
  // themselves.
  return (
    <StatusTabList
      title="Báo cáo vi phạm"
      load={AdminManageRepository.getAllReportViolationPost}
      tabs={reportStatus.tabs()}
      search="Tìm kiếm"
      card={(report, { rowsTab }) => <ReportViolation report={report} isHandled={rowsTab === 1} />}
    />
  )
}

const handle = new RecordAction({
  send: ({ id }: ReportPostViolation) => AdminManageRepository.updateReportPostViolation({ id: id! }),
  done: 'Thành công',
  // The menu of administrators shows a count of these reports from the badge, which is therefore
  // asked for again.
  after: () => DataAppController.getBadge(),
})
const remove = new RecordAction({
  askToDelete: 'Bạn có chắc chắn muốn xoá thông tin này chứ ?',
  send: ({ id }: ReportPostViolation) => AdminManageRepository.deleteReportPostViolation({ id: id! }),
  done: 'Thành công',
})

/**
 * A report points to one of three kinds of post. The first id found decides, with the plain room
 * post last; without an id a tap does nothing.
 */
function openPost({ moPostId, moPostFindMotelId, moPostRoommateId }: ReportPostViolation) {
  if (moPostFindMotelId) Navigator.push(FindRoomPostDetailAdminScreen, { id: moPostFindMotelId })
  else if (moPostRoommateId) Navigator.push(PostRoommateAdminDetailScreen, { id: moPostRoommateId })
  else if (moPostId) Navigator.push(RoomInformationScreen, { id: moPostId, hideBottomBar: true })
}

/**
 * The reason heads the card. Without one the user's name takes the lead, and a missing description
 * is shown as three dots.
 */
const ReportViolation = ({ report, isHandled }: { report: ReportPostViolation; isHandled: boolean }) => {
  const { user, reason, description, moPost } = report
  return (
    <BrandSigns>
      {reason && <CardHead title={reason} />}
      {user && (
        <>
          <IconLine icon={<MdPerson />} leads={!reason}>
            {user.name}
          </IconLine>
          <IconLine icon={<MdPhone />}>{user.phoneNumber}</IconLine>
        </>
      )}
      <IconLine icon={<MdReport />} lines="none">
        {description ?? '...'}
      </IconLine>
      <PostLine label="Bài đăng: " post={moPost} onPressed={() => openPost(report)} />
      <RequestActions request={report} isDone={isHandled} label="Đã xử lý" finish={handle} remove={remove} />
    </BrandSigns>
  )
}
