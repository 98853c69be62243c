/*
 * Lays the loading placeholders out together: the wave in its default and a larger size, boxes
 * with and without a width, the full-screen form, and both kinds of record skeleton.
 */
import { Section } from '~/kit/scaffold/section'
import { LumoLoadingContainer } from './loading_container'
import { LumoLoadingFullScreen } from './loading_full_screen'
import { LumoLoadingWidget } from './loading_widget'
import { RecordSkeleton } from './record_skeleton'

export default () => (
  <Section>
    <div style={{ display: 'flex', alignItems: 'center', gap: 16 }}>
      <LumoLoadingWidget />
      <LumoLoadingWidget size={56} />
      <LumoLoadingContainer height={40} width={32} />
      <LumoLoadingContainer height={96} />
    </div>
    <LumoLoadingFullScreen />
    <RecordSkeleton />
    <RecordSkeleton fields />
  </Section>
)
