import { Section } from '~/kit/scaffold/section'
import { LumoLoadingContainer } from './loading_container'
import styles from './record_skeleton.module.css'

/** The shape of a record on its way: of facts, or of the `fields` that edit it. It shows after a moment: a quick reply needs none. */
export const RecordSkeleton = ({ fields }: { fields?: boolean }) => (
  <div className={styles.record} role="status" aria-label="Đang tải">
    {[3, 5].map(lines => (
      <Section key={lines}>
        {Array.from({ length: lines }, (_, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
          <div key={at} className={fields ? styles.field : styles.fact}>
            <LumoLoadingContainer />
            {!fields && <LumoLoadingContainer />}
          </div>
        ))}
      </Section>
    ))}
  </div>
)
