/*
 * Lists reported problems in status tabs, with a choice of period and an account filter. Tapping a
 * card opens AddProblemOwnerScreen for that problem's id, while adding opens AddProblemScreen
 * without arguments. Each problem is spread into its card, so the field names of the model must
 * match the props of ProblemCard.
 */
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { ProblemCard } from '~/components/problem/problem_card'
import { problemStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddProblemOwnerScreen, AddProblemScreen } from '~/screen/screens'

/** What renters have reported, to whichever host. */
export default function ProblemAdminScreen() {
  // Title, toolbar button and query all come from this one filter, which keeps the heading in step
  // with the account whose problems are asked for.
  const filter = useAccountFilter()
  return (
    <StatusTabList
      title={filter.title('Báo cáo sự cố')}
      actions={filter.button}
      load={AdminManageRepository.getAllProblemAdmin}
      query={{ userId: filter.userId }}
      tabs={problemStatus.tabs()}
      range="Chọn khoảng thời gian"
      empty="Không có sự cố"
      card={problem => <ProblemCard {...problem} />}
      open={({ id }) => Navigator.push(AddProblemOwnerScreen, { id: id! })}
      add={() => Navigator.push(AddProblemScreen)}
    />
  )
}
