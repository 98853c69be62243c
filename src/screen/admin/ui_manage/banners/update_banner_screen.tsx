/*
 * Edits or deletes one stored banner. The id given to the screen runs through everything: it
 * fetches the record, addresses the update and names the banner to delete once the question is
 * answered.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { storedRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { BannerFields } from './banner_fields'

export default function UpdateBannerScreen({ id }: { id: number }) {
  const { record, save, remove } = useController(route =>
    storedRecord(route, {
      get: () => AdminManageRepository.getBanner({ id }),
      // The parameter `record` is the content to send, not the outer `record` that the form
      // displays.
      send: record => AdminManageRepository.updateBanner({ id, record }),
      stays: true,
      remove: { ask: 'Bạn có chắc muốn xoá banner này', send: () => AdminManageRepository.deleteBanner({ id }) },
    }),
  )
  return (
    <RecordForm
      title="Chỉnh sửa banner"
      actions={<DeleteButton onPressed={remove} />}
      record={record}
      buttons={[{ text: 'Cập nhật banner', press: save }]}
    >
      {banner => <BannerFields banner={banner} />}
    </RecordForm>
  )
}
