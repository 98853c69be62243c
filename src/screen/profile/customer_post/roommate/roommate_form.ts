/*
 * Builds the state behind the roommate form: the edited post, its save action, the video and the
 * services on offer. The editor comes first, as the video and the services read the post it
 * returns, while its prepare step reaches back to the video when saving.
 */
import { ServiceOffer } from '~/components/service/service_offer'
import { RecordVideo } from '~/components/video_picker/record_video'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { editor } from '~/kit/form/editor'
import type { Route } from '~/kit/navigator/navigator'
import type { Fault } from '~/kit/text_field/faults'
import { PostRoommate } from '~/model/post_roommate'
import { askToSend, ownNumber } from '../customer_post'

/**
 * An empty title is told as missing and never as too long. A title of 50 characters passes, one of
 * 51 does not.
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

export function roommateForm(route: Route, id: number | undefined) {
  const isNew = id === undefined
  // Each stored post has a key of its own, such as "ROOMMATE_FORM 7", so what is kept for it does
  // not mix with a new post.
  const { record: post, save } = editor(route, {
    key: isNew ? 'ROOMMATE_FORM' : `ROOMMATE_FORM ${id}`,
    from: isNew ? PostRoommate({ sex: 0, phoneNumber: ownNumber() }) : () => UserManageRepository.getPostRoommate({ id }),
    ask: askToSend(isNew),
    checks: faults,
    // The video is declared further down, so this must stay a function that runs later. The
    // written return type spares TypeScript from inferring it through the video, which itself
    // depends on this call's result.
    prepare: (): Promise<unknown> => video.send('Đang tạo video'),
    send: record =>
      isNew ? UserManageRepository.addPostRoommate({ record }) : UserManageRepository.updatePostRoommate({ id, record }),
  })
  const video = new RecordVideo(() => post.value!, 'linkVideo', 'MO_POST_FILES_FOLDER', '')
  /** A new post begins with all of the writer's own services; a stored one offers only what is added while choosing. */
  const services = new ServiceOffer(() => post.value, 'moServices')
  if (isNew) services.load({ startsFull: true })
  return { post, save, video, services }
}
