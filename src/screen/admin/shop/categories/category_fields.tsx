/*
 * Supplies the inputs for a category's name and picture, and the check that tells which of the two
 * is unset. The inputs bind to the category object passed in.
 */
import { RecordImage } from '~/components/image_picker/record_image'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldColor } from '~/kit/text_field/lumo_text_field'
import type { Category } from '~/model/category'

/**
 * Yields one slot per check, a message or false: a null name with an image set gives ['Bạn chưa
 * nhập tên', false]. Just null counts as unset, so an empty string passes.
 */
export const faultsOf = ({ name, image }: Category) => [
  name === null && ('Bạn chưa nhập tên' as const),
  image === null && ('Bạn chọn ảnh' as const),
]

export const CategoryFields = ({ category }: { category: Category }) => (
  <>
    <Section flush>
      <LumoTextFieldColor labelText="Tên dịch vụ bán" hintText="Nhập tên dịch vụ bán" of={category} at="name" />
    </Section>
    <Section title="Icon dịch vụ:">
      <RecordImage of={category} at="image" type="ANOTHER_FILES_FOLDER" width={128} height={128} />
    </Section>
  </>
)
