/*
 * Draws a favourite's state as a button; picture and `aria-pressed` both follow `isOn`.
 */
import { observer } from 'mobx-react-lite'
import { forUser } from '~/session/for_user'
import type { Favourite } from './favourite'
import styles from './heart.module.css'

/**
 * `toggle` is handed over without its object, so it must not depend on how it is called.
 */
export const Heart = observer(({ favourite }: { favourite: Favourite }) => (
  <button
    type="button"
    className={styles.heart}
    aria-label="Yêu thích"
    aria-pressed={favourite.isOn}
    onClick={() => forUser(favourite.toggle)}
  >
    <img src={`/assets/${favourite.isOn ? 'icon_user/bai-dang-da-luu' : 'icon_host/luu-tin-chua-luu'}.png`} alt="" />
  </button>
))
