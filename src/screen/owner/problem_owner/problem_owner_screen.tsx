/*
 * Lists reported problems in tabs by status, with a choice of time range, and opens the tapped one
 * by its id. Loading, paging and the empty text are left to `StatusTabList`; this screen only
 * supplies the request, tabs and card.
 */
import { ProblemCard } from '~/components/problem/problem_card'
import { problemStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddProblemOwnerScreen } from '~/screen/screens'

/** What renters have reported to their host. */
export default function ProblemOwnerScreen() {
  return (
    <StatusTabList
      title="Báo cáo sự cố"
      load={ManageRepository.getAllProblemOwner}
      tabs={problemStatus.tabs()}
      range="Chọn khoảng thời gian :"
      empty="Không có sự cố"
      card={problem => <ProblemCard {...problem} />}
      open={({ id }) => Navigator.push(AddProblemOwnerScreen, { id: id! })}
    />
  )
}
