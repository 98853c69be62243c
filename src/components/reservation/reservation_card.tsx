import { MdNotes, MdPerson, MdPhone } from 'react-icons/md'
import { PostLine } from '~/components/request/post_line'
import { RequestActions } from '~/components/request/request_actions'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { IconLine } from '~/kit/scaffold/card_parts'
import type { ReservationMotel } from '~/model/reservation_motel'
import { RoomInformationScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** Marks a guest as consulted; `done` says so in a toast. */
export const consulting = (done?: string) =>
  new RecordAction({
    send: ({ id }: ReservationMotel) => AdminManageRepository.updateReservationMotel({ id }),
    done,
    after: () => DataAppController.getBadge(),
  })
const remove = new RecordAction({
  askToDelete: 'Bạn có chắc chắn muốn xoá thông tin này chứ ?',
  send: ({ id }: ReservationMotel) => AdminManageRepository.deleteReservationMotel({ id }),
  done: 'Đã xoá',
})

const openPost = ({ moPost }: ReservationMotel) =>
  moPost?.id
    ? Navigator.push(RoomInformationScreen, { id: moPost.id, hideBottomBar: true })
    : LumoAlert.showError('Bài đăng đã bị xoá')

interface ReservationCardProps {
  reservation: ReservationMotel
  /** It stands among those who have been consulted already. */
  isConsulted: boolean
  /** Made by `consulting`. Without it, the guest is somebody else's to handle. */
  consult?: ReturnType<typeof consulting> | false
}

/** Someone who wants to see a room, and the ways to reach them. */
export const ReservationCard = ({ reservation, isConsulted, consult }: ReservationCardProps) => {
  const { name, phoneNumber, note, moPost } = reservation
  return (
    <>
      <IconLine icon={<MdPerson />} leads>
        {name}
      </IconLine>
      <IconLine icon={<MdPhone />}>{phoneNumber}</IconLine>
      <IconLine icon={<MdNotes />} lines="none">
        {note ?? '...'}
      </IconLine>
      <PostLine label="Từ bài đăng: " post={moPost} onPressed={() => openPost(reservation)} />
      <RequestActions request={reservation} isDone={isConsulted} label="Đã tư vấn" finish={consult} remove={remove} />
    </>
  )
}
