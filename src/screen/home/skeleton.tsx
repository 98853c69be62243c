import { LumoLoadingContainer } from '~/kit/loading/loading_container'
import discover from './discover.module.css'
import { Block } from './feed'
import styles from './feed.module.css'

/** The shape of the coming feed, as far down as a phone shows it. */
export const Skeleton = () => (
  <div role="status" aria-label="Đang tải">
    <Block>
      <div className={styles.title}>
        <LumoLoadingContainer height="1.35em" width="8em" />
      </div>
      <div className={styles.row}>
        {[1, 2, 3, 4].map(card => (
          <div key={card} className={discover.card}>
            <LumoLoadingContainer />
          </div>
        ))}
      </div>
    </Block>
    <Block>
      <div className={styles.title}>
        <LumoLoadingContainer height="1.35em" width="11em" />
      </div>
      <div className={styles.column}>
        {[1, 2, 3].map(card => (
          <LumoLoadingContainer key={card} height={128} />
        ))}
      </div>
    </Block>
  </div>
)
