import { MdCampaign, MdCheck, MdDelete, MdNotes, MdOutlineChat, MdOutlinePhone, MdPerson, MdPhone } from 'react-icons/md'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { RowButton } from '~/kit/list/row_button'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { CardActions, IconLine, SmallButton } from '~/kit/scaffold/card_parts'
import type { ReservationMotel } from '~/model/reservation_motel'
import { ChatListLockScreen, RoomInformationScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { Call } from '~/utils/call'
import styles from './reservation_card.module.css'

/** Marks a guest as consulted; `done` says so in a toast. */
export const consulting = (done?: string) =>
  new RecordAction({
    send: ({ id }: ReservationMotel) => AdminManageRepository.updateReservationMotel({ id }),
    done,
    after: () => DataAppController.getBadge(),
  })
const remove = new RecordAction({
  ask: 'Bạn có chắc chắn muốn xoá thông tin này chứ ?',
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
  const { name, phoneNumber, note, moPost, user } = reservation
  return (
    <>
      <IconLine icon={<MdPerson />}>{name}</IconLine>
      <IconLine icon={<MdPhone />}>{phoneNumber}</IconLine>
      <IconLine icon={<MdNotes />} lines="none">
        {note ?? '...'}
      </IconLine>
      <IconLine icon={<MdCampaign />}>
        <button type="button" className={styles.post} onClick={() => openPost(reservation)}>
          Từ bài đăng: {moPost?.title ?? '...'}
        </button>
      </IconLine>
      <CardActions>
        <SmallButton text="Gọi" icon={<MdOutlinePhone />} onPressed={() => Call.call(phoneNumber ?? '')} />
        {user && (
          <SmallButton
            text="Chat"
            icon={<MdOutlineChat />}
            onPressed={() => Navigator.push(ChatListLockScreen, { toUser: user })}
          />
        )}
        {consult &&
          (isConsulted ? (
            <RowButton text="Xoá" icon={<MdDelete />} tone="danger" action={remove} about={reservation} reload />
          ) : (
            <RowButton text="Đã tư vấn" icon={<MdCheck />} tone="done" action={consult} about={reservation} reload />
          ))}
      </CardActions>
    </>
  )
}
