/*
 * Holds the form of a manager: the record, saving, deleting and the choice of rooms. Whether there
 * is an id decides the way throughout: with one the record is loaded and updated, without one it
 * starts empty and is added. Both actions close the route once they are through.
 */
import { ManageRepository } from '~/data/repository/manage_repository'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { write } from '~/kit/text_field/bound'
import { SupportManageTower } from '~/model/support_manage_tower'
import { ChooseTowerManagerScreen } from '../screens'

export class AddMotelManagerController {
  /**
   * The id is read when the record is loaded, not while this field is being set up.
   */
  readonly manager = new RemoteRecord<SupportManageTower>(() => ManageRepository.getSupportManageTower({ id: this.id! }))
  readonly save = new RecordAction({
    checks: () => {
      // Needs a record that is already there, as does sending: on an existing manager neither may
      // run before loading is done.
      const { name, phoneNumber, towers } = this.manager.value!
      return [
        !name && ['Chưa nhập tên', 'name'],
        !phoneNumber && ['Chưa nhập số điện thoại', 'phoneNumber'],
        !towers?.length && ['Chưa chọn toà nhà nào', 'towers'],
      ]
    },
    send: () => {
      const { id } = this
      const record = this.manager.value!
      return id ? ManageRepository.updateSupportManageTower({ id, record }) : ManageRepository.addSupportManageTower({ record })
    },
    done: 'Thành công',
    after: () => this.route.close(),
  })
  readonly deleteSupportManageTower = new RecordAction({
    ask: 'Bạn có chắc chắn muốn xoá',
    send: () => ManageRepository.deleteSupportManageTower({ id: this.id! }),
    done: 'Thành công',
    // The result tells the opener of a deletion apart from a save, which closes without one.
    after: () => this.route.close('deleted'),
  })

  constructor(
    private readonly route: Route,
    readonly id?: number,
  ) {
    // A new record gets an empty list of towers at once, so rooms can be chosen without waiting
    // for anything.
    if (id) this.manager.load()
    else this.manager.value = SupportManageTower({ towers: [] })
  }

  /** Takes over the rooms that were chosen in one building; a building without any goes. */
  async chooseRooms() {
    const manager = this.manager.value!
    const towers = manager.towers ?? []
    const chosen = await Navigator.push(ChooseTowerManagerScreen, { id: this.id, towers })
    // Closed without a choice: the towers stay as they were.
    if (!chosen) return
    const isKnown = towers.some(({ id }) => id === chosen.id)
    // A building already in the list is replaced in its place, so the order stays; an unknown one
    // goes to the end. With buildings 1 and 3, choosing 1 again gives 1 and 3, not 3 and 1.
    const all = isKnown ? towers.map(tower => (tower.id === chosen.id ? chosen : tower)) : [...towers, chosen]
    write(
      manager,
      'towers',
      all.filter(({ motel }) => motel?.length),
    )
  }
}
