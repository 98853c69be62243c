/*
 * Edits or deletes a stored help post by id, with the inputs shared with the form for new posts.
 * The deletion is set to close the screen whatever its outcome.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { storedRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { HelpPostFields } from './help_post_fields'
import { HelpPostForm } from './help_post_form'

export default function UpdateHelpPostScreen({ id }: { id: number }) {
  const { record, save, remove } = useController(route =>
    storedRecord(route, {
      get: async () => {
        const { data } = await AdminManageRepository.getHelpPost({ id })
        return { data: data && new HelpPostForm(data) }
      },
      send: ({ request }) => AdminManageRepository.updateHelpPost({ id, record: request }),
      stays: true,
      remove: {
        ask: 'Bạn có chắc muốn xoá bài đăng này',
        send: () => AdminManageRepository.deleteHelpPost({ id }),
        closes: 'always',
      },
    }),
  )
  // Leaving out isNew selects the rules for stored posts: category and summary are required, and
  // content may be empty.
  return (
    <RecordForm
      title="Sửa bài đăng hỗ trợ"
      actions={<DeleteButton onPressed={remove} />}
      record={record}
      buttons={[{ text: 'Update bài dăng hỗ trợ', press: save }]}
    >
      {form => <HelpPostFields form={form} />}
    </RecordForm>
  )
}
