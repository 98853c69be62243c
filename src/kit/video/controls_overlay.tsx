import { MdPlayArrow } from 'react-icons/md'
import styles from './video.module.css'

/** Lies over a video: a tap anywhere plays or pauses it. */
export const ControlsOverlay = ({ playing, onTap }: { playing: boolean; onTap: () => void }) => (
  <button
    type="button"
    className={`${styles.cover} ${styles.controls}`}
    data-playing={playing}
    aria-label="Play"
    aria-pressed={playing}
    onClick={onTap}
  >
    <MdPlayArrow />
  </button>
)
