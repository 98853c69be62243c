/*
 * Lists the help categories with picture, title and description, and leads to one form for both
 * editing and adding.
 */
import { PictureEntry } from '~/components/picture_entry/picture_entry'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddCategoryHelpPostScreen } from '../screens'

export default function CategoryScreen() {
  // The form tells its two uses apart by the id: tapping a card passes one, the add button passes
  // none.
  return (
    <StatusTabList
      title="Danh mục bài đăng hỗ trợ"
      load={AdminManageRepository.getAllAdminCategoryHelpPost}
      shape="pictures"
      empty="Chưa có danh mục nào"
      card={({ imageUrl, title, description }) => (
        <PictureEntry src={imageUrl} title={title}>
          <p>{description}</p>
        </PictureEntry>
      )}
      open={({ id }) => Navigator.push(AddCategoryHelpPostScreen, { id: id! })}
      add={() => Navigator.push(AddCategoryHelpPostScreen)}
    />
  )
}
