import { runInAction } from 'mobx'
import { RecordVideo } from '~/components/video_picker/record_video'
import { postStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { fillIn, takeIn } from '~/kit/form/draft'
import { keepEdits } from '~/kit/form/keep_while_open'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import { Tower } from '~/model/tower'
import { AddMotelRoomScreen, ListMotelRoomScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { ChooseTowerOrRoomScreen } from '../../screens'
import { factsToday, inTurn, renewPost, withShares } from '../renew_posts'
import { faultsOf } from './faults_of_post'
import { factsOf, offeredRooms, postOfRoom, postOfTower } from './post_of_place'

/** The shares of the rent, in per cent, that a host can offer for a renter; those of the highest rank begin with 30. */
export const leastPercent = () => (DataAppController.user.hostRank === 2 ? 30 : 0)

export class AddUpdatePostManagementController {
  private readonly stored = async () => {
    const { data: stored } = await ManageRepository.getPostManagement({ id: this.id! })
    const data = stored && { ...stored, ...(await factsToday(stored)) }
    return { data: data && { ...data, sex: data.sex ?? 0, percentCommission: data.percentCommission ?? leastPercent() } }
  }
  readonly record = new RemoteRecord<MotelPost>(this.stored)
  readonly video = new RecordVideo(() => this.post, 'linkVideo', 'MO_POST_FILES_FOLDER')

  constructor(
    private readonly route: Route,
    private readonly id: number | undefined,
    motelRoomInput: MotelRoom | undefined,
  ) {
    if (id === undefined) {
      this.record.value = MotelPost({ images: [], moServicesReq: [], percentCommission: leastPercent() })
      if (motelRoomInput) this.begin(postOfRoom(motelRoomInput))
    } else this.record.load()
    keepEdits(`POST_FORM ${id ?? ''} ${motelRoomInput?.id ?? ''}`, this.record)
    if (id === undefined && this.record.hasTyped) this.followPlace().catch(() => {}) // a draft may have lain for days
  }

  get post() {
    return this.record.value!
  }
  get isChosen() {
    return this.post.motelId !== null || this.post.towerId !== null
  }
  /** As a stored post does by itself. */
  private async followPlace() {
    const { post } = this
    const { motelId, towerId } = post
    const facts = this.isChosen && (await factsToday(post))
    if (facts && motelId === post.motelId && towerId === post.towerId) fillIn(post, facts)
  }
  /** Of what was written, only the title is about no particular place. */
  private begin(place: Partial<MotelPost>) {
    const { id, userId, status, title } = this.post
    this.video.beginAnew()
    runInAction(() =>
      Object.assign(this.post, MotelPost({ id, userId, status, title, percentCommission: leastPercent(), ...place })),
    )
  }

  /** What the post is about is chosen once; after that the room or the building itself can be changed from here. */
  async choosePlace() {
    const { userId, motelId, motelName, towerId, towerName } = this.post
    if (this.id && userId !== DataAppController.user.id) return LumoAlert.showError('Bạn không phải chủ phòng')
    if (this.id && towerId) return this.changeRooms.run(towerId)
    if (this.id && motelId) return this.changeRoom.run(motelId)
    const place = await Navigator.push(ChooseTowerOrRoomScreen, {
      tower: Tower({ id: towerId, towerName }),
      room: MotelRoom({ id: motelId, motelName }),
    })
    if (!place) return
    if (place.tower && place.tower.id !== towerId) return this.begin(postOfTower(place.tower))
    if (place.room && place.room.id !== motelId) return this.begin(postOfRoom(place.room))
    // What was written about the same one stays; the rooms themselves may have been changed there.
    if (towerId) this.renewRooms.run(towerId)
    else this.followPlace().catch(() => {})
  }
  private readonly changeRoom = new RecordAction({
    send: (id: number) => ManageRepository.getMotelRoom({ id }),
    after: async ({ data }) => {
      if (!data) return
      takeIn(this.post, factsOf(data))
      const saved = await Navigator.push(AddMotelRoomScreen, { motelRoomInput: data })
      if (saved && saved !== 'deleted') this.renewFacts.run()
    },
  })
  /**
   * All posts of a changed room follow it; this one is waited for, because the pages below show it next. What was typed in it waits
   * for its own button.
   */
  private readonly renewFacts = new RecordAction({
    send: () => renewPost(this.id!),
    after: () => (this.record.hasTyped ? this.record.renew() : this.route.close('done')),
  })
  private readonly changeRooms = new RecordAction({
    send: (id: number) => ManageRepository.getTower({ id }),
    after: async ({ data: tower }, towerId) => {
      await Navigator.push(ListMotelRoomScreen, { isTower: true, towerId, tower })
      this.renewRooms.run(towerId)
    },
  })
  private readonly renewRooms = new RecordAction({
    send: (id: number) => ManageRepository.getTower({ id }),
    after: ({ data }) => data && this.offer(offeredRooms(data)),
  })

  /** Only other rooms are a change of the post: what a room is like, its readers see anyway. */
  private offer(motel: MotelRoom[]) {
    const idsOf = (rooms: MotelRoom[] | null) => String(rooms?.map(({ id }) => id).toSorted())
    if (idsOf(motel) === idsOf(this.post.motel)) fillIn(this.post, { motel })
    else runInAction(() => Object.assign(this.post, { motel }))
  }

  private async written(wait: string) {
    await this.video.store(wait)
    if (this.id === undefined) await this.followPlace()
    const post = withShares(await this.record.merged())
    return this.id === undefined ? { ...post, provinceName: null, districtName: null, wardsName: null } : post // said by their ids
  }
  get isSaving() {
    return this.updatePostManagement.isRunning || this.renewFacts.isRunning
  }
  readonly addPostManagement = new RecordAction({
    checks: () => faultsOf(this.post, true),
    send: async () => ManageRepository.addPostManagement({ record: await this.written('Đang tạo bài đăng') }),
    done: 'Thêm thành công',
    after: () => {
      this.route.close('saved')
      DataAppController.getBadge()
    },
  })
  readonly updatePostManagement = new RecordAction({
    ask: 'Bạn có chắc muốn cập nhật bài đăng này',
    checks: () => faultsOf(this.post, false),
    send: () =>
      inTurn(async () =>
        ManageRepository.updatePostManagement({ id: this.id!, record: await this.written('Đang cập nhật bài đăng') }),
      ),
    done: 'Lưu thành công',
    after: () => this.route.close('saved'),
  })
  /** A post that is shown again waits for approval. */
  readonly changePostStatus = new RecordAction({
    ask: () =>
      this.post.status === postStatus.hidden ? 'Bạn có chắc muốn hiện lại bài đăng này' : 'Bạn có chắc muốn ẩn bài đăng này',
    isDecision: true,
    send: () =>
      ManageRepository.changePostStatus({
        id: this.id!,
        status: this.post.status === postStatus.hidden ? postStatus.waiting : postStatus.hidden,
      }),
    done: 'Thành công',
    // What was typed meanwhile waits for its own button.
    after: () => (this.record.hasTyped ? this.record.refresh() : this.route.close('saved')),
  })
  readonly deletePostManagement = new RecordAction({
    askToDelete: 'Bạn có chắc chắn muốn xoá bài đăng này chứ ?',
    send: () => ManageRepository.deletePostManagement({ id: this.id! }),
    done: 'Đã xoá bài đăng',
    after: () => this.route.close('deleted'),
  })
}
