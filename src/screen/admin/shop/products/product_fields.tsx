/*
 * Supplies the inputs for a product's pictures, name, price and description, bound to the product
 * passed in.
 */
import { RecordImages } from '~/components/image_picker/record_images'
import { FieldRow } from '~/kit/form/field_row'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldColor } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import type { ServiceSell } from '~/model/service_sell'

/**
 * The name, price and description carry the notEmpty validator, while the pictures have no check
 * here. A property name in "at" must match a field of the product, as that is where the input
 * reads and writes. Fetching and saving are left to the screen around it.
 */
export const ProductFields = ({ product }: { product: ServiceSell }) => (
  <Section flush>
    <RecordImages title="Ảnh sản phẩm" type="ANOTHER_FILES_FOLDER" of={product} at="images" />
    <FieldRow>
      <LumoTextFieldColor
        labelText="Tên sản phẩm"
        hintText="Nhập tên sản phẩm"
        maxLines={1}
        validator={notEmpty}
        of={product}
        at="name"
      />
      <LumoTextFieldColor
        labelText="Giá thành"
        hintText="Nhập giá"
        suffixText="VNĐ"
        textInputType="money"
        validator={notEmpty}
        of={product}
        at="price"
      />
    </FieldRow>
    <LumoTextFieldColor
      labelText="Mô tả sản phẩm"
      hintText="Nhập mô tả sản phẩm"
      validator={notEmpty}
      of={product}
      at="description"
    />
  </Section>
)
