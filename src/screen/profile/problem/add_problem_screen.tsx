/*
 * Lets a renter write a new problem report or change an existing one, with photos, a video, a room
 * and an urgency. The controller holds one kept record that the fields edit in place. Saving
 * uploads the video, merges the record and then adds or updates it, while deleting goes straight
 * to the repository; both end by closing the screen and refreshing the badge. A solved problem is
 * shown as a report without inputs.
 */
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { ProblemPhotos, ProblemStory, ProblemUrgency } from '~/components/problem/problem_fields'
import { ProblemReport } from '~/components/problem/problem_report'
import { RecordVideo, VideoField } from '~/components/video_picker/record_video'
import { problemStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { keptRecord } from '~/kit/form/kept_record'
import { RecordForm } from '~/kit/form/record_form'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import type { RemoteRecord } from '~/kit/record_page/remote_record'
import { MotelRoom } from '~/model/motel_room'
import { Problem } from '~/model/problem'
import { ChooseRoomScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/**
 * Whether the id is undefined decides everything that differs between a new problem and an
 * existing one: where the record comes from, which check applies, and which call is sent.
 */
class AddProblemController {
  readonly problem: RemoteRecord<Problem>
  /**
   * The problem is reached through a function because the constructor assigns it only after this
   * field has been set up.
   */
  readonly video = new RecordVideo<Problem>(() => this.problem.value!, 'linkVideo', 'PROBLEM_FILES_FOLDER')
  readonly save
  readonly deleteProblem = new RecordAction({
    askToDelete: 'Bạn có chắc chắn muốn xoá báo cáo này chứ ?',
    // The button for this shows only for an open problem, which is expected to have an id already.
    send: () => UserManageRepository.deleteProblem({ id: this.id! }),
    done: 'Xoá thành công',
    after: () => this.leave(),
  })

  constructor(
    private readonly route: Route,
    private readonly id: number | undefined,
  ) {
    const isNew = id === undefined
    // A new problem starts from an empty value and an existing one from a loader. The id is part
    // of the second key, so drafts of different problems do not overwrite each other.
    this.problem = isNew
      ? keptRecord('PROBLEM_FORM', Problem({ images: [] }))
      : keptRecord(`PROBLEM_FORM ${id}`, () => UserManageRepository.getProblem({ id }))
    this.save = new RecordAction({
      // The room is demanded only of a new problem; for an existing one the entry is false and
      // saving goes on.
      checks: () => [isNew && !this.problem.value!.motel?.id && ['Chưa chọn phòng', 'motel']],
      send: () => this.send(),
      done: isNew ? 'Thêm thành công' : 'Lưu thành công',
      after: () => this.leave(),
    })
  }

  /**
   * The order matters: the video is stored first so that its link is in the problem by the time
   * the record is merged. Should storing fail, the rejection ends the method before anything is
   * added or updated.
   */
  private async send() {
    const { id } = this
    await this.video.store(id === undefined ? 'Đang tạo sự cố' : 'Đang cập nhật sự cố')
    const problem = await this.problem.merged()
    // The room is edited as a nested object but is also sent as a plain id, which has to be
    // derived here so that the two agree. Without a room it is null.
    const record = { ...problem, motelId: problem.motel?.id ?? null }
    return id === undefined ? UserManageRepository.addProblem({ record }) : UserManageRepository.updateProblem({ id, record })
  }
  /**
   * Shared by saving and deleting, as either can change the counts shown in the menus.
   */
  private leave() {
    this.route.close()
    DataAppController.getBadge()
  }

  chooseRoom = async () => {
    const { motel } = this.problem.value!
    // The current room is passed along as the one already chosen. Leaving the chooser without a
    // result gives an empty array, so `room` is undefined and nothing changes.
    const [room] = (await Navigator.push(ChooseRoomScreen, { isUser: true, hasContract: true, listMotelInput: [motel] })) ?? []
    // Choosing the same room again is ignored. With room 5 set, picking 5 does nothing, while
    // picking 8 stores a new room that carries only id 8 and its name. runInAction is needed
    // because the code after an await no longer runs inside a MobX action.
    if (room && room.id !== motel?.id)
      runInAction(() => (this.problem.value!.motel = MotelRoom({ id: room.id, motelName: room.motelName })))
  }
}

/** A renter tells the host what is broken, and may change that until it is solved. */
export default observer(function AddProblemScreen({ problemId }: { problemId?: number }) {
  const { problem, video, save, deleteProblem, chooseRoom } = useController(route => new AddProblemController(route, problemId))
  const isNew = problemId === undefined
  // False while the record is loading, since there is no status yet to compare.
  const isSolved = problem.value?.status === problemStatus.solved
  // Deleting is tied to the open status, saving to any status but solved, so a problem that is
  // neither can still be changed but not removed. The button list reads the status from the record
  // it is given, and the body swaps the inputs for the report under the same condition.
  return (
    <RecordForm
      title={isNew ? 'Tạo mới sự cố' : 'Chỉnh sửa sự cố'}
      actions={problem.value?.status === problemStatus.open && <DeleteButton onPressed={deleteProblem.run} />}
      record={problem}
      isReadOnly={isSolved}
      buttons={({ status }) => [
        status !== problemStatus.solved && { text: isNew ? 'Báo cáo sự cố' : 'Xác nhận', press: save, color: 'var(--danger)' },
      ]}
    >
      {problem =>
        isSolved ? (
          <ProblemReport problem={problem} />
        ) : (
          <>
            <ProblemStory problem={problem} chooseRoom={chooseRoom} />
            <ProblemPhotos problem={problem}>
              <VideoField video={video} />
            </ProblemPhotos>
            <ProblemUrgency problem={problem} />
          </>
        )
      }
    </RecordForm>
  )
})
