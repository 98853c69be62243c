import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { MdDelete } from 'react-icons/md'
import { ProblemStory, ProblemUrgency } from '~/components/problem/problem_fields'
import { storeVideo } from '~/components/video_picker/store_video'
import { VideoPickerSingle } from '~/components/video_picker/video_picker_single'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { RecordForm } from '~/kit/form/record_form'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { Section } from '~/kit/scaffold/section'
import { Problem } from '~/model/problem'
import { ChooseRoomScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

class AddProblemController {
  readonly problem = new RemoteRecord(async () =>
    this.id === undefined ? { data: Problem({ images: [] }) } : UserManageRepository.getProblem({ id: this.id }),
  )
  readonly save
  readonly deleteProblem = new RecordAction({
    ask: 'Bạn có chắc chắn muốn xoá báo cáo này chứ ?',
    send: () => UserManageRepository.deleteProblem({ id: this.id! }),
    done: 'Xoá thành công',
    after: () => this.leave(),
  })
  /** Picked here, and stored only when the report is sent. */
  private video: File | null = null
  private isRoomChosen = false

  constructor(
    private readonly route: Route,
    readonly id: number | undefined,
  ) {
    const isNew = id === undefined
    this.save = new RecordAction({
      checks: () => [isNew && !this.problem.value!.motel?.id && 'Chưa chọn phòng'],
      send: () => (isNew ? this.addProblem() : this.updateProblem(id)),
      done: isNew ? 'Thêm thành công' : 'Lưu thành công',
      after: () => this.leave(),
    })
    this.problem.load()
  }

  private async addProblem() {
    return UserManageRepository.addProblem({ record: await this.withVideo('Đang tạo sự cố') })
  }
  private async updateProblem(id: number) {
    return UserManageRepository.updateProblem({ id, record: await this.withVideo('Đang cập nhật sự cố') })
  }
  private async withVideo(text: string) {
    const problem = this.problem.value!
    const stored = this.video && (await storeVideo(this.video, 'PROBLEM_FILES_FOLDER', text))
    return { ...problem, motelId: problem.motel?.id ?? null, linkVideo: stored ?? problem.linkVideo }
  }
  private leave() {
    this.route.close()
    DataAppController.getBadge()
  }

  chooseRoom = async () => {
    const problem = this.problem.value!
    const listMotelInput = this.isRoomChosen ? [problem.motel!] : []
    const chosen = await Navigator.push(ChooseRoomScreen, { isUser: true, hasContract: true, listMotelInput })
    if (!chosen?.[0]) return
    this.isRoomChosen = true
    runInAction(() => {
      problem.motel = chosen[0]!
    })
  }
  changeVideo = (video: File | null) => {
    this.video = video
    if (!video)
      runInAction(() => {
        this.problem.value!.linkVideo = null
      })
  }
}

/** A renter tells the host what is broken, and may change that until it is solved. */
export default observer(function AddProblemScreen({ problemId }: { problemId?: number }) {
  const controller = useController(route => new AddProblemController(route, problemId))
  const { problem, save, deleteProblem, chooseRoom, changeVideo } = controller
  const isNew = problemId === undefined
  return (
    <RecordForm
      title={isNew ? 'Tạo mới sự cố' : 'Chỉnh sửa sự cố'}
      actions={problem.value?.status === 0 && <AppBarButton label="Xoá" icon={<MdDelete />} onPressed={deleteProblem.run} />}
      record={problem}
      buttons={({ status }) => [
        status !== 2 && { text: isNew ? 'Báo cáo sự cố' : 'Xác nhận', press: save, color: 'var(--danger)' },
      ]}
    >
      {problem => (
        <>
          <ProblemStory problem={problem} chooseRoom={chooseRoom} />
          <Section title="Video">
            <VideoPickerSingle linkVideo={problem.linkVideo} onChange={changeVideo} />
          </Section>
          <ProblemUrgency problem={problem} />
        </>
      )}
    </RecordForm>
  )
})
