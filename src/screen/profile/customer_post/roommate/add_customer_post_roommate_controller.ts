/*
 * Joins the general post controller to the calls, checks, video and services of a roommate post.
 * The base class holds the post and the save action; this class adds the two helpers, which read
 * the post through functions because it may not be loaded when they are made.
 */
import { ServiceOffer } from '~/components/service/service_offer'
import { RecordVideo } from '~/components/video_picker/record_video'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import type { Route } from '~/kit/navigator/navigator'
import type { Fault } from '~/kit/text_field/faults'
import { PostRoommate } from '~/model/post_roommate'
import { CustomerPostController, ownNumber } from '../customer_post_controller'

/**
 * A missing title gives only the first fault, as the length is checked only when there is text. 50
 * characters pass, 51 do not.
 */
const faults = ({ title, type, images, area, numberFloor, money, deposit }: PostRoommate): Fault[] => [
  !title && ['Chưa nhập tiêu đề bài đăng', 'title'],
  !!title && title.length > 50 && ['Tiêu đề bài đăng không được vượt quá 50 ký tự', 'title'],
  type === null && ['Bạn chưa chọn loại phòng', 'type'],
  !images?.length && ['Bài đăng chưa có ảnh', 'images'],
  area === null && ['Chưa nhập diện tích', 'area'],
  numberFloor === null && ['Chưa nhập số tầng', 'numberFloor'],
  money === null && ['Chưa nhập giá phòng', 'money'],
  deposit === null && ['Chưa nhập tiền đặt cọc', 'deposit'],
]

export class AddCustomerPostRoommateController extends CustomerPostController<PostRoommate> {
  readonly video = new RecordVideo(() => this.post.value!, 'linkVideo', 'MO_POST_FILES_FOLDER', '')
  /** A new post begins with all of the writer's own services; a stored one offers only what is added while choosing. */
  readonly services = new ServiceOffer(() => this.post.value, 'moServices')

  constructor(route: Route, id: number | undefined) {
    // The functions given here may use this.video although it does not exist yet: fields are set
    // after super returns, and the functions run only on loading or saving.
    super(route, 'ROOMMATE_FORM', id, PostRoommate({ sex: 0, phoneNumber: ownNumber() }), {
      get: id => UserManageRepository.getPostRoommate({ id }),
      add: record => UserManageRepository.addPostRoommate({ record }),
      update: (id, record) => UserManageRepository.updatePostRoommate({ id, record }),
      faults,
      // The base class awaits this before it merges the post for sending.
      prepare: () => this.video.send('Đang tạo video'),
    })
    if (id === undefined) this.services.load({ startsFull: true })
  }
}
