/*
 * Edits or deletes one district of an area. The parts that editor returns are spread into an
 * object that gains a delete action, so the screen gets record, save and remove together. The
 * title is read from the loaded record and may be missing at first; the observer redraws it.
 */
import { observer } from 'mobx-react-lite'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { DiscoverFields } from './discover_fields'

export default observer(function UpdateDiscoverItemScreen({ id }: { id: number }) {
  // The word "of" keeps this key apart from the one for adding: item 5 uses "DISTRICT_FORM of 5",
  // a new item in area 5 uses "DISTRICT_FORM 5".
  const { record, save, remove } = useController(route => ({
    ...editor(route, {
      key: `DISTRICT_FORM of ${id}`,
      from: () => AdminManageRepository.getDiscoverItem({ id }),
      send: record => AdminManageRepository.updateDiscoverItem({ id, record }),
      stays: true,
    }),
    remove: new RecordAction({
      askToDelete: 'Bạn có chắc muốn xoá chi tiet khám phá này',
      send: () => AdminManageRepository.deleteDiscoverItem({ id }),
      done: 'Thành công',
    }),
  }))
  return (
    <RecordForm
      title={record.value?.districtName}
      actions={<DeleteButton onPressed={remove.run} />}
      record={record}
      buttons={[{ text: 'Cập nhật chi tiết khám phá', press: save }]}
    >
      {item => <DiscoverFields of={item} />}
    </RecordForm>
  )
})
