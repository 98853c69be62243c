import { LumoLoadingContainer } from '~/kit/loading/loading_container'
import styles from './list_skeleton.module.css'

/** `cards` hold lines of text, `pictures` a picture before them; `tiles` stand two in a row; `lines` reach from side to side. */
export type Shape = 'cards' | 'pictures' | 'tiles' | 'lines'

/** The shape of rows on their way. It shows after a moment: a quick reply needs none. */
export const ListSkeleton = ({ shape }: { shape: Shape }) => (
  <div className={styles.list} data-shape={shape} role="status" aria-label="Đang tải">
    {[1, 2, 3, 4, 5, 6, 7, 8].map(row => (
      <div key={row} className={styles.row}>
        {shape !== 'cards' && <LumoLoadingContainer />}
        <div className={styles.texts}>
          <LumoLoadingContainer height="1em" width="70%" />
          <LumoLoadingContainer height="1em" width="45%" />
          {shape !== 'lines' && <LumoLoadingContainer height="1em" />}
        </div>
      </div>
    ))}
  </div>
)
