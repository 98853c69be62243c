/*
 * Lists room posts in status tabs, narrowed by the account filter, which supplies the title, the
 * toolbar button and the `userId` of the query together. `tabs` stands after the spread of
 * `postsByStatus`, so it wins over any tabs in there. A card opens PostDetailsScreen with nothing
 * but the id, which gives that page its chat button, delete button and decisions.
 */
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { ManagedPost, postsByStatus } from '~/components/post_item/managed_post'
import { adminPostStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddUpdatePostManagementScreen, PostDetailsScreen } from '~/screen/screens'

/** The room posts of all hosts, or of one. */
export default function PostScreen() {
  const filter = useAccountFilter()
  return (
    <StatusTabList
      {...postsByStatus}
      title={filter.title('Bài đăng cho thuê phòng')}
      actions={filter.button}
      load={AdminManageRepository.getAllMotelPost}
      query={{ userId: filter.userId }}
      tabs={adminPostStatus.tabs()}
      search="Tìm kiếm "
      shape="pictures"
      card={post => <ManagedPost post={post} hasHost />}
      open={({ id }) => Navigator.push(PostDetailsScreen, { id: id! })}
      add={() => Navigator.push(AddUpdatePostManagementScreen)}
    />
  )
}
