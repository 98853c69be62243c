import { MdCheck } from 'react-icons/md'
import type { MotelRoom } from '~/model/motel_room'
import styles from './tower_rooms.module.css'

interface TowerRoomsProps {
  rooms: MotelRoom[] | null
  chosen: MotelRoom | null
  onChosen: (room: MotelRoom) => void
}

/** The rooms of a building, of which one at a time is on show. Hidden ones can't be chosen. */
export const TowerRooms = ({ rooms, chosen, onChosen }: TowerRoomsProps) => (
  <div className={styles.rooms}>
    {rooms?.map(room => (
      <button
        key={room.id}
        type="button"
        aria-pressed={room.id === chosen?.id}
        disabled={room.isRoomHidden === true}
        onClick={() => onChosen(room)}
      >
        {room.id === chosen?.id && <MdCheck />}
        {room.motelName ?? '.'}
      </button>
    ))}
  </div>
)
