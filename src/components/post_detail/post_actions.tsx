/*
 * Fills the app bar of a post's page with sharing and, where the page has an editor and the user
 * is an administrator, editing. Sharing hands kind, id and pictures on to the share sheet
 * unchanged.
 */
import { observer } from 'mobx-react-lite'
import { MdOutlineEdit, MdOutlineShare } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import type { SharedLink } from '~/platform/links'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { openShareSheet, type Pictures } from './share_sheet'

interface PostActionsProps {
  kind: SharedLink['kind']
  id: number
  /**
   * Null still offers to share pictures; undefined takes that choice off the sheet.
   */
  pictures?: Pictures | null
  /** Administrators may correct the post. */
  onEdit?: () => void
}

/** What a post's page offers in its app bar. */
export const PostActions = observer(({ kind, id, pictures, onEdit }: PostActionsProps) => (
  <>
    {onEdit && DataAppController.user.isAdmin && <AppBarButton label="Chỉnh sửa" icon={<MdOutlineEdit />} onPressed={onEdit} />}
    <AppBarButton label="Chia sẻ" icon={<MdOutlineShare />} onPressed={() => openShareSheet(kind, id, pictures)} />
  </>
))
