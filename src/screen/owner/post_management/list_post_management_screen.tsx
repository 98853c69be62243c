/*
 * Lists the host's posts under the status tabs that `postsByStatus` supplies. A tap opens a post's
 * details, from where editing leads to the same form that the add button opens without an id.
 */
import { ManagedPost, postsByStatus } from '~/components/post_item/managed_post'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddUpdatePostManagementScreen, PostDetailsScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** A host's own room posts. */
export default function ListPostManagementScreen({ initTab, isNext }: { initTab?: number; isNext?: boolean }) {
  return (
    <StatusTabList
      {...postsByStatus}
      title="Bài đăng cho thuê phòng"
      load={ManageRepository.getAllPostManagement}
      initTab={initTab}
      card={post => <ManagedPost post={post} />}
      open={({ id }) =>
        Navigator.push(PostDetailsScreen, {
          id: id!,
          isVisibleShareIcon: true,
          onTapEdit: () => Navigator.push(AddUpdatePostManagementScreen, { id: id! }),
        })
      }
      add={() => Navigator.push(AddUpdatePostManagementScreen)}
      canAdd={({ pages }) => {
        // `isHost` is compared with both values because an unknown one must not allow adding.
        // Someone who is not a host may add while the list has no rows: with one row,
        // `!pages.rows.length` is false.
        const { isHost } = DataAppController.user
        return isHost === true || (isHost === false && !pages.rows.length)
      }}
      isNext={isNext}
    />
  )
}
