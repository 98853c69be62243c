/*
 * Lays out the inputs of a banner: title, link and picture. Each input is handed the banner object
 * itself and the name of one of its properties, so what is entered belongs to the record of the
 * surrounding form.
 */
import { SelectAvatarImage } from '~/components/image_picker/record_image'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import type { Banners } from '~/model/banners'

export const BannerFields = ({ banner }: { banner: Banners }) => (
  <Section flush>
    <LumoTextFieldNoBorder
      labelText="Tên banner"
      hintText="Nhập tên banner"
      isRequired
      of={banner}
      at="title"
      validator={notEmpty}
    />
    <LumoTextFieldNoBorder
      labelText="Link banner"
      hintText="Nhập link banner"
      isRequired
      of={banner}
      at="actionLink"
      validator={notEmpty}
    />
    <SelectAvatarImage of={banner} at="imageUrl" />
  </Section>
)
