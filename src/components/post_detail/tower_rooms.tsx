import { MdCheck } from 'react-icons/md'
import type { MotelRoom } from '~/model/motel_room'
import styles from './tower_rooms.module.css'

interface TowerRoomsProps {
  rooms: MotelRoom[] | null
  chosen: MotelRoom | null
  /** Hidden ones can't be chosen. */
  isHidden: (room: MotelRoom) => boolean
  onChosen: (room: MotelRoom) => void
}

/** The rooms of a building, of which one at a time is on show. */
export const TowerRooms = ({ rooms, chosen, isHidden, onChosen }: TowerRoomsProps) => (
  <div className={styles.rooms}>
    {rooms?.map(room => (
      <button
        key={room.id}
        type="button"
        aria-pressed={room.id === chosen?.id}
        disabled={isHidden(room)}
        onClick={() => onChosen(room)}
      >
        {room.id === chosen?.id && <MdCheck />}
        {room.motelName ?? '.'}
      </button>
    ))}
  </div>
)
