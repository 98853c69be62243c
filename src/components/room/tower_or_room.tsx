import styles from './tower_or_room.module.css'

/** Two big pictures to choose between: a whole building, or a room by itself. */
export const TowerOrRoom = ({ onTower, onRoom }: { onTower: () => void; onRoom: () => void }) => (
  <>
    <Tile name="TOÀ NHÀ" picture="tower" onPressed={onTower} />
    <Tile name="PHÒNG ĐƠN" picture="room" onPressed={onRoom} />
  </>
)

const Tile = ({ name, picture, onPressed }: { name: string; picture: string; onPressed: () => void }) => (
  <button type="button" className={styles.tile} onClick={onPressed}>
    <img src={`/assets/images/${picture}.png`} alt="" />
    <img className={styles.blur} src="/assets/images/blur.png" alt="" />
    <b>{name}</b>
  </button>
)
