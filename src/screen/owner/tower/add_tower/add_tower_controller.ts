/*
 * Holds the state of the building form and saves it. A new building starts from defaults and a
 * stored one is fetched, together with the service catalogue; both go through keptRecord under a
 * key of their own. Saving checks the tower for faults, stores the video, merges the record and
 * then adds or updates, depending on whether there is a towerId. The route closes afterwards.
 */
import { RecordVideo } from '~/components/video_picker/record_video'
import { ManageRepository } from '~/data/repository/manage_repository'
import { keptRecord } from '~/kit/form/kept_record'
import type { Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Fault } from '~/kit/text_field/faults'
import { Tower } from '~/model/tower'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { renewPosts } from '../../post_management/renew_posts'

/** What is still missing, in the order in which it is told. */
const faults = (tower: Tower): Fault[] => [
  !tower.images?.length && ['Chọn tối thiểu 1 ảnh', 'images'],
  tower.type === null && ['Chưa chọn loại phòng, mời bạn chọn lại', 'type'],
  !tower.towerName && ['Chưa đặt tên phòng', 'towerName'],
  !tower.addressDetail && ['Chưa nhập địa chỉ', 'wards'],
  tower.quantityVehicleParked === null && ['Chưa nhập số chỗ để xe', 'quantityVehicleParked'],
  !tower.phoneNumber && ['Chưa nhập số diện thoại', 'phoneNumber'],
]

/**
 * The video and save fields are set up before the constructor body assigns tower, so they reach it
 * through arrow functions that run later. Reading this.tower directly in those initialisers would
 * give undefined.
 */
export class AddTowerController {
  /** What the host can choose services from: on its way together with a stored building. */
  catalogue?: ReturnType<typeof ManageRepository.getAllService>
  readonly tower: RemoteRecord<Tower>
  readonly video = new RecordVideo(() => this.tower.value!, 'videoLink', 'MOTEL_FILES_FOLDER')
  /**
   * The video is stored before merged() is called, so what that step changes on the tower is part
   * of the record sent. On an update renewPosts runs whether the request succeeds or fails, and
   * the save waits for it.
   */
  readonly save = new RecordAction({
    checks: () => faults(this.tower.value!),
    send: async () => {
      await this.video.store('Đang tạo video')
      const record = await this.tower.merged()
      if (!this.towerId) return ManageRepository.addTower({ record: { ...record, towerService: record.towerService ?? [] } })
      return ManageRepository.updateTower({ id: this.towerId, record }).finally(() => renewPosts(record))
    },
    done: 'Thành công',
    after: () => this.route.close(),
  })

  constructor(
    private readonly route: Route,
    private readonly towerId?: number,
  ) {
    // A missing phone number becomes an empty string, which the checks then report. Building 8 is
    // kept under "TOWER_FORM 8", a new one under "TOWER_FORM " with nothing after the space, so
    // their contents don't mix.
    const { phoneNumber } = DataAppController.user
    const start = () => Tower({ sex: 0, phoneNumber: phoneNumber ?? '', images: [], furniture: [] })
    this.tower = keptRecord(`TOWER_FORM ${towerId ?? ''}`, towerId ? () => this.stored(towerId) : start())
  }
  /**
   * Both requests start at once instead of one after the other. The empty catch only prevents an
   * unhandled rejection; whoever awaits the catalogue itself still sees the failure.
   */
  private stored(id: number) {
    this.catalogue = ManageRepository.getAllService()
    this.catalogue.catch(() => {}) // told where the services are shown
    return ManageRepository.getTower({ id })
  }
}
