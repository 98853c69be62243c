import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator } from '~/kit/navigator/navigator'
import { RoomInformationScreen } from '~/screen/screens'
import styles from './potential_user.module.css'

/** The title of a post that someone was interested in; leads to it while it is there. */
export const PostLink = ({ title, id }: { title: string | null; id: number | null }) => (
  <button
    type="button"
    className={styles.link}
    onClick={() => (id === null ? LumoAlert.showError('Bài đăng đã bị xoá') : Navigator.push(RoomInformationScreen, { id }))}
  >
    {title ?? 'Chưa có thông tin'}
  </button>
)
