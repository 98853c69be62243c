/*
 * Lists the help posts with picture, title, category and summary, and opens one form for editing
 * or adding.
 */
import { PictureEntry } from '~/components/picture_entry/picture_entry'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddHelpPostScreen } from '../screens'

/**
 * An entry wraps a post and its category, either of which may be absent, hence the optional reads.
 * The id passed on is the entry's own.
 */
export default function HelpPostScreen() {
  return (
    <StatusTabList
      title="Bài đăng hỗ trợ"
      load={AdminManageRepository.getAllAdminHelpPost}
      shape="pictures"
      empty="Chưa có bài đăng nào"
      card={({ helpPost, categoryHelpPost }) => (
        <PictureEntry src={helpPost?.imageUrl} title={helpPost?.title}>
          <p>{categoryHelpPost?.title}</p>
          <p>{helpPost?.summary}</p>
        </PictureEntry>
      )}
      open={({ id }) => Navigator.push(AddHelpPostScreen, { id: id! })}
      add={() => Navigator.push(AddHelpPostScreen)}
    />
  )
}
