/*
 * Adds, edits or deletes a banner made of a title, a link and a picture. With an id the record is
 * fetched and updated, and the delete button appears; without one a blank banner is filled in and
 * added. The editor supplies the record and save, to which the controller adds the remove action.
 */
import { RecordImage } from '~/components/image_picker/record_image'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import { Banners } from '~/model/banners'

/** A new banner, or the one of this id. */
export default function AddBannerScreen({ id }: { id?: number }) {
  // The id goes into the form's key, so banner 5 uses "BANNER_FORM 5" and a new banner
  // "BANNER_FORM undefined".
  const { record, save, remove } = useController(route => ({
    ...editor(route, {
      key: `BANNER_FORM ${id}`,
      from: id ? () => AdminManageRepository.getBanner({ id }) : Banners(),
      // Applies to new banners alone: with an id the check gives false even if the picture is
      // empty. The second element names the field that the message belongs to.
      checks: ({ imageUrl }) => [!id && !imageUrl && ['Chưa chọn ảnh', 'imageUrl']],
      // Uses the same truthiness test as "from", so a fetched banner is updated and a blank one
      // added.
      send: record => (id ? AdminManageRepository.updateBanner({ id, record }) : AdminManageRepository.addBanner({ record })),
      stays: !!id,
    }),
    remove: new RecordAction({
      askToDelete: 'Bạn có chắc muốn xoá banner này',
      // Runs from the delete button, which needs an id to be rendered, so the assertion holds.
      send: () => AdminManageRepository.deleteBanner({ id: id! }),
      done: 'Thành công',
      // Follows a successful deletion, when there is no banner left to edit.
      after: () => route.close(),
    }),
  }))
  return (
    <RecordForm
      title={id ? 'Chỉnh sửa banner' : 'Thêm banner'}
      actions={id && <DeleteButton onPressed={remove.run} />}
      record={record}
      buttons={[{ text: id ? 'Cập nhật banner' : 'Thêm banner', press: save }]}
    >
      {banner => (
        <>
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
          </Section>
          <Section>
            {/* as broad and as high as on the home page, but for the margins */}
            <RecordImage of={banner} at="imageUrl" type="ANOTHER_FILES_FOLDER" width="100%" height={230} />
          </Section>
        </>
      )}
    </RecordForm>
  )
}
