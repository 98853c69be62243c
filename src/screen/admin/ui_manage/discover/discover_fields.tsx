import { SelectAvatarImage } from '~/components/image_picker/record_image'
import { Section } from '~/kit/scaffold/section'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'

/** What the home page shows of an area or of one of its districts. */
export const DiscoverFields = ({ of }: { of: { content: string | null; image: string | null } }) => (
  <Section flush>
    <LumoTextField labelText="Content" hintText="Nhập content" of={of} at="content" />
    <SelectAvatarImage of={of} at="image" />
  </Section>
)
