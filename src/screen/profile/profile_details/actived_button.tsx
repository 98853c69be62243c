import { ImageAssets } from '~/utils/image_assets'
import styles from './profile_details.module.css'

/** Leads to the identity check that activates the wallet. */
export const ActivedButton = ({ onTap }: { onTap: () => void }) => (
  <button
    type="button"
    className={styles.activate}
    style={{ backgroundImage: `url(${ImageAssets.curvedButton})` }}
    onClick={onTap}
  >
    Kích hoạt Ví
  </button>
)
