import { Section } from '~/kit/scaffold/section'
import type { MotelRoom } from '~/model/motel_room'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './post_fields.module.css'

/** The rooms that a building's post offers. */
export const RoomTable = ({ rooms }: { rooms: readonly MotelRoom[] }) => (
  <Section>
    <table className={styles.table}>
      <thead>
        <tr>
          <th>Số/tên phòng</th>
          <th>Tầng</th>
          <th>Diện tích(m2)</th>
          <th>Giá phòng</th>
        </tr>
      </thead>
      <tbody>
        {rooms.map(({ id, motelName, numberFloor, area, money }) => (
          <tr key={id}>
            <td>{motelName}</td>
            <td>{numberFloor}</td>
            <td>{area}</td>
            <td>{LumoStringUtils.convertToUnit(money ?? 0)} VNĐ</td>
          </tr>
        ))}
      </tbody>
    </table>
  </Section>
)
