/*
 * Shows one reported problem read-only, with a single button that depends on its status. The
 * controller loads the problem as soon as it is made; the screen then offers to mark it solved or,
 * once it is solved, to delete it. Either action closes the screen when it succeeds.
 */
import { ProblemReport } from '~/components/problem/problem_report'
import { problemStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { RecordForm } from '~/kit/form/record_form'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

class AddProblemOwnerController {
  /**
   * `id` is read when the request is made, not when the field is set up, so the constructor may
   * assign it in between.
   */
  readonly problem = new RemoteRecord(() => ManageRepository.getProblemOwner({ id: this.id }))
  readonly updateProblemOwner = new RecordAction({
    isDecision: true,
    send: () => ManageRepository.updateProblemOwner({ id: this.id }),
    done: 'Lưu thành công',
    after: () => {
      // The badge is fetched anew because a solved problem may change its count; the screen closes
      // first and doesn't wait for that.
      this.route.close()
      DataAppController.getBadge()
    },
  })
  readonly deleteProblemOwner = new RecordAction({
    askToDelete: 'Bạn có chắc muốn xoá sự cố này',
    send: () => ManageRepository.deleteProblemOwner({ id: this.id }),
    done: 'Thành công',
    after: () => this.route.close(),
  })
  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    // Has to stay in the constructor's body, where `id` has been assigned and `problem` exists.
    this.problem.load()
  }
}

/** A problem as the host reads it; all that a host can do is to solve it, and then to clear it away. */
export default function AddProblemOwnerScreen({ id }: { id: number }) {
  const { problem, updateProblemOwner, deleteProblemOwner } = useController(route => new AddProblemOwnerController(route, id))
  return (
    <RecordForm
      title="Xem sự cố"
      isReadOnly
      record={problem}
      buttons={({ status }) => [
        status === problemStatus.solved
          ? { text: 'Xoá sự cố này', press: deleteProblemOwner, color: 'var(--danger)', isFree: true }
          : { text: 'Đã giải quyết', press: updateProblemOwner, color: 'var(--done)', isFree: true },
      ]}
    >
      {problem => <ProblemReport problem={problem} />}
    </RecordForm>
  )
}
