import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { newRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { HelpPostFields } from './help_post_fields'
import { HelpPostForm } from './help_post_form'

export default function AddHelpPostScreen() {
  const { record, save } = useController(route =>
    newRecord(route, new HelpPostForm(), {
      checks: ({ request }) => [!request.imageUrl && 'Chưa chọn ảnh'],
      send: ({ request }) => AdminManageRepository.addHelpPost({ record: request }),
    }),
  )
  return (
    <RecordForm title="Thêm bài đăng hỗ trợ" buttons={[{ text: 'Thêm  bài dăng hỗ trợ', press: save }]}>
      <HelpPostFields form={record} isNew />
    </RecordForm>
  )
}
