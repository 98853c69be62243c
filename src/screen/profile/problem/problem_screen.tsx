/*
 * Lists the reported problems, with tabs by status and a choice of period, and leads to the form
 * for adding or changing one.
 */
import { ProblemCard } from '~/components/problem/problem_card'
import { problemStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddProblemScreen } from '~/screen/screens'

/** What a renter has reported. */
export default function ProblemScreen() {
  // Both ways lead to the same screen: a tapped card passes its id and so edits, while adding
  // passes none, which the form takes as a new problem.
  return (
    <StatusTabList
      title="Báo cáo sự cố"
      load={UserManageRepository.getAllProblem}
      tabs={problemStatus.tabs()}
      range="Chọn khoảng thời gian"
      empty="Không có sự cố"
      card={problem => <ProblemCard {...problem} />}
      open={({ id }) => Navigator.push(AddProblemScreen, { problemId: id! })}
      add={() => Navigator.push(AddProblemScreen)}
    />
  )
}
