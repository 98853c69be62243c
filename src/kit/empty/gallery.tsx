/*
 * Shows the empty placeholders together: two pictures at fixed sizes, and a view with a text and a
 * button whose press does nothing.
 */
import { TextButton } from '~/kit/button/lumo_button'
import { Section } from '~/kit/scaffold/section'
import { EmptyView } from './empty_view'
import { LumoEmptyAvata } from './lumo_empty_avatar'
import { LumoEmptyImage } from './lumo_empty_image'

export default () => (
  <Section>
    <div style={{ display: 'flex', gap: 8 }}>
      <LumoEmptyImage height={96} width={96} />
      <LumoEmptyAvata height={56} width={56} />
    </div>
    <EmptyView text="Không có phòng trọ nào">
      <TextButton text="Thêm phòng" onPressed={() => {}} />
    </EmptyView>
  </Section>
)
