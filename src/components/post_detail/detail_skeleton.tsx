import { LumoLoadingContainer } from '~/kit/loading/loading_container'
import { Section } from '~/kit/scaffold/section'
import styles from './detail_skeleton.module.css'

/** The shape of a post on its way, its pictures first. It shows after a moment: a quick reply needs none. */
export const DetailSkeleton = ({ pictures }: { pictures?: boolean }) => (
  <div className={styles.page} role="status" aria-label="Đang tải">
    {pictures && (
      <div className={styles.pictures}>
        <LumoLoadingContainer />
      </div>
    )}
    {[1, 2, 3].map(part => (
      <Section key={part}>
        <div className={styles.lines}>
          <LumoLoadingContainer height="1em" width="40%" />
          <LumoLoadingContainer height="1.3em" width="85%" />
          <LumoLoadingContainer height="1em" width="60%" />
        </div>
      </Section>
    ))}
  </div>
)
