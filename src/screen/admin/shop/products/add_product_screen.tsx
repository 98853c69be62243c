/*
 * Adds or edits a product with one form, the presence of an id deciding between the two. That
 * choice sets the starting record, the request sent on save and the wording of the title and
 * button. The category id matters for a new product, where it is put into the blank record.
 */
import { RecordImages } from '~/components/image_picker/record_images'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { editor } from '~/kit/form/editor'
import { FieldRow } from '~/kit/form/field_row'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldColor } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import { ServiceSell } from '~/model/service_sell'

/** A new product of this category, or the one of this id. */
export default function AddProductScreen({ id, categoryId }: { id?: number; categoryId?: number }) {
  // The key keeps forms apart by product and category: a new product in category 7 gives
  // "PRODUCT_FORM undefined 7", while editing product 12 gives "PRODUCT_FORM 12 undefined".
  const { record, save } = useController(route =>
    editor(route, {
      key: `PRODUCT_FORM ${id} ${categoryId}`,
      from: id ? () => AdminManageRepository.getServiceSell({ id }) : ServiceSell({ categoryServiceSellId: categoryId }),
      // Must branch on the same test as "from", or a fetched product would be added again. The
      // test is truthiness, so an id of 0 counts as a new product.
      send: record =>
        id ? AdminManageRepository.updateServiceSell({ id, record }) : AdminManageRepository.addServiceSell({ record }),
    }),
  )
  // The inputs write to the product that the form hands to its child function, which is the record
  // that save sends.
  return (
    <RecordForm
      title={id ? 'Sửa sản phẩm' : 'Thêm sản phẩm'}
      record={record}
      buttons={[{ text: id ? 'Cập nhật' : 'Thêm sản phẩm', press: save }]}
    >
      {product => (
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
      )}
    </RecordForm>
  )
}
