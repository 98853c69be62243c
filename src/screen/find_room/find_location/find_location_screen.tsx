/*
 * Shows the rooms around the phone, with the address found in the bar. The controller starts
 * searching when it is created, and Found follows its state through searching, failure and result.
 */
import { observer } from 'mobx-react-lite'
import { MdLocationOff, MdPlace } from 'react-icons/md'
import { PostItem } from '~/components/post_item/post_item'
import { LumoAppBar } from '~/kit/appbar/lumo_appbar'
import { EmptyView } from '~/kit/empty/empty_view'
import { FailedView } from '~/kit/empty/failed_view'
import { PagedListView } from '~/kit/list/paged_list_view'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { useController } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { FindLocationController } from './find_location_controller'
import styles from './find_location_screen.module.css'

export default observer(function FindLocationScreen() {
  const controller = useController(() => new FindLocationController())
  return (
    <Scaffold
      bar={
        <LumoAppBar
          color="var(--brand-deep)"
          titleChild={
            <span className={styles.address}>
              <MdPlace />
              <span>{controller.addressLine || 'Tìm phòng quanh đây'}</span>
            </span>
          }
        />
      }
    >
      <Found controller={controller} />
    </Scaffold>
  )
})

/**
 * The order of the checks matters. A retry clears the fault and sets isSearching, so the spinner
 * replaces the failure. Before the search is over, a missing place means nothing yet, so it is
 * looked at last.
 */
const Found = observer(({ controller }: { controller: FindLocationController }) => {
  if (controller.isSearching)
    return (
      <div className={styles.searching}>
        <LumoLoadingWidget size={50} />
        Đang tìm vị trí của bạn
      </div>
    )
  if (controller.fault)
    return <FailedView text={controller.fault} icon={<MdLocationOff />} onRetry={() => controller.initFind()} />
  // Serves two cases: a place with no rooms, and a position for which no place was found.
  const nothing = <EmptyView text="Không có phòng nào gần bạn" icon={<i className={styles.booked} />} />
  return controller.place ? (
    <PagedListView list={controller.posts} shape="tiles" empty={nothing} row={post => <PostItem post={post} isBrief />} />
  ) : (
    nothing
  )
})
