/*
 * Supplies the inputs for a help category's title, description and picture, and the check that a
 * picture is set.
 */
import { SelectAvatarImage } from '~/components/image_picker/record_image'
import { Section } from '~/kit/scaffold/section'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import type { CategoryHelpPost } from '~/model/category_help_post'

/**
 * Reads nothing but imageUrl, so it fits other records with that field. A null or empty value
 * gives the message, a set one gives [false].
 */
export const hasPicture = ({ imageUrl }: { imageUrl: string | null }) => [!imageUrl && ('Chưa chọn ảnh' as const)]

export const CategoryFields = ({ category, hint }: { category: CategoryHelpPost; hint: string }) => (
  <Section flush>
    <LumoTextField
      labelText="Danh mục bài đăng hỗ trợ"
      hintText={hint}
      isRequired
      of={category}
      at="title"
      validator={notEmpty}
    />
    <LumoTextField labelText="Mô tả" hintText="Nhập mô tả" isRequired of={category} at="description" validator={notEmpty} />
    <SelectAvatarImage of={category} at="imageUrl" />
  </Section>
)
