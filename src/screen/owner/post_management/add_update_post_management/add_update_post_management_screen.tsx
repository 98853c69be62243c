/*
 * Shows one form for both a new post and a stored one, told apart by whether an id was given. The
 * controller holds the record and the actions; RecordForm takes the record and passes the post to
 * the fields and its status to the buttons. A new post can just be added, while a stored one can
 * be saved, hidden or shown again, and deleted.
 */
import { observer } from 'mobx-react-lite'
import { postStatus } from '~/const/status'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { RecordForm } from '~/kit/form/record_form'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import type { MotelRoom } from '~/model/motel_room'
import { AddUpdatePostManagementController } from './add_update_post_management_controller'
import { PostFields } from './post_fields'

interface PostFormProps {
  /** The post to change; a new one without it. */
  id?: number
  /** What a new post is about, where that is settled already. */
  motelRoomInput?: MotelRoom
}

/** A host's post for a room or a building. */
export default observer(({ id, motelRoomInput }: PostFormProps & Gives<'saved' | 'deleted' | 'done'>) => {
  const form = useController(route => new AddUpdatePostManagementController(route, id, motelRoomInput))
  // Compares with undefined, as the controller's constructor does, so both agree on what is new.
  const isNew = id === undefined
  // The save button takes isSaving instead of the action's own isRunning, so it also counts as
  // running while renewFacts sends a changed room's facts.
  return (
    <RecordForm
      title={isNew ? 'Thêm bài đăng' : 'Sửa thông tin'}
      actions={!isNew && <DeleteButton onPressed={form.deletePostManagement.run} />}
      record={form.record}
      buttons={({ status }) =>
        isNew
          ? [{ text: 'Thêm bài đăng', press: form.addPostManagement }]
          : [
              {
                text: 'Chỉnh sửa bài đăng',
                press: { run: form.updatePostManagement.run, isRunning: form.isSaving },
                leads: true,
              },
              {
                text: status === postStatus.hidden ? 'Hiển thị bài đăng' : 'Ẩn bài đăng',
                press: form.changePostStatus,
                color: 'var(--danger)',
                leads: true,
                isFree: true,
              },
            ]
      }
    >
      {post => <PostFields form={form} post={post} isNew={isNew} />}
    </RecordForm>
  )
})
