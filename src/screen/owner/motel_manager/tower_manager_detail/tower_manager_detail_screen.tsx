/*
 * Shows the buildings that are given to one manager, with their counts of rooms, and lets the host
 * edit the manager or take a building from him. The controller holds the loaded record; the page
 * draws from it and reports presses back. After a building is taken away the record is loaded
 * again, so the cards follow what the server holds and are not cut locally.
 */
import { observer } from 'mobx-react-lite'
import { MdDelete, MdEdit } from 'react-icons/md'
import { TowerSummary } from '~/components/tower/tower'
import { ManageRepository } from '~/data/repository/manage_repository'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { IconButton } from '~/kit/button/icon_button'
import { EmptyView } from '~/kit/empty/empty_view'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { LabelValue } from '~/kit/scaffold/row'
import { Card } from '~/kit/scaffold/section'
import type { Tower } from '~/model/tower'
import { AddMotelManagerScreen, MotelManageScreen } from '../screens'

class TowerManagerDetailController {
  /**
   * The id is read when the request is made, not when this field is set up, so it doesn't matter
   * that the constructor gets its arguments separately.
   */
  readonly manager = new RemoteRecord(() => ManageRepository.getSupportManageTower({ id: this.id }))
  readonly deleteTower = new RecordAction({
    askToDelete: 'Bạn có muốn xoá toà này khỏi quản lý của người này không',
    // The call takes a list, so building 8 goes out as [8], together with the manager it is taken
    // from.
    send: ({ id }: Tower) => ManageRepository.deleteTowerSupportManage({ towerIds: [id!], supporterManageTowerId: this.id }),
    done: 'Thành công',
    // Loading anew also brings the other figures of the manager up to date.
    after: () => this.manager.load(),
  })
  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    this.manager.load()
  }
  edit() {
    // The push is not awaited here: the record gets its promise, along with the route of this
    // page, and deals with the outcome itself.
    this.manager.followEditor(this.route, Navigator.push(AddMotelManagerScreen, { id: this.id }))
  }
}

/** The buildings of which one manager looks after rooms. */
export default observer(({ id }: { id: number }) => {
  const controller = useController(route => new TowerManagerDetailController(route, id))
  const { manager, deleteTower } = controller
  return (
    <RecordPage
      title="Toà nhà quản lý"
      actions={<AppBarButton label="Chỉnh sửa" icon={<MdEdit />} onPressed={() => controller.edit()} />}
      record={manager}
    >
      {({ towers }) =>
        towers?.length ? (
          towers.map(tower => (
            <Card key={tower.id} onPressed={() => Navigator.push(MotelManageScreen, { supporterId: id, tower })}>
              <TowerSummary
                tower={tower}
                hideAddress
                end={<IconButton icon={<MdDelete />} label="Xoá" tone="danger" onPressed={() => deleteTower.run(tower)} />}
              >
                <LabelValue label="Tổng số phòng" value={tower.totalMotel ?? 0} />
                <LabelValue label="Tổng số phòng trống" value={<b>{tower.totalEmptyMotel ?? 0}</b>} />
              </TowerSummary>
            </Card>
          ))
        ) : (
          <EmptyView text="Không có toà nhà nào" />
        )
      }
    </RecordPage>
  )
})
