/*
 * Adds, edits or deletes a help post. A stored post is fetched and reshaped into the flat form
 * that the inputs and the save request use; a new one starts from a blank form.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { HelpPostFields } from './help_post_fields'
import { helpPostForm } from './help_post_form'

/**
 * Keeps the reply's { data } shape while converting its content. Missing data is passed on as it
 * is, since converting it would yield a blank form that looks like a real post.
 */
const getForm = async (id: number) => {
  const { data } = await AdminManageRepository.getHelpPost({ id })
  return { data: data && helpPostForm(data) }
}

/** A new help post, or the one of this id. */
export default function AddHelpPostScreen({ id }: { id?: number }) {
  const { record, save, remove } = useController(route => ({
    ...editor(route, {
      key: `HELP_POST_FORM ${id}`,
      from: id ? () => getForm(id) : helpPostForm(),
      // A picture is demanded of new posts alone; a stored post without one can still be saved.
      checks: ({ imageUrl }) => [!id && !imageUrl && ['Chưa chọn ảnh', 'imageUrl']],
      send: record => (id ? AdminManageRepository.updateHelpPost({ id, record }) : AdminManageRepository.addHelpPost({ record })),
      stays: !!id,
    }),
    remove: new RecordAction({
      askToDelete: 'Bạn có chắc muốn xoá bài đăng này',
      send: () => AdminManageRepository.deleteHelpPost({ id: id! }),
      done: 'Thành công',
      after: () => route.close(),
      // The screen closes after a failed deletion too, just as after a successful one.
      failed: () => route.close(),
    }),
  }))
  return (
    <RecordForm
      title={id ? 'Sửa bài đăng hỗ trợ' : 'Thêm bài đăng hỗ trợ'}
      actions={id && <DeleteButton onPressed={remove.run} />}
      record={record}
      buttons={[{ text: id ? 'Update bài dăng hỗ trợ' : 'Thêm  bài dăng hỗ trợ', press: save }]}
    >
      {form => <HelpPostFields form={form} isNew={!id} />}
    </RecordForm>
  )
}
