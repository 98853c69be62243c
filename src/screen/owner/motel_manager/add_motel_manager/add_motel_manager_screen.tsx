/*
 * Shows the form for a manager, new or stored: name, phone number and email, and below them the
 * buildings and rooms he is to look after. The editor supplies the record and its saving, and a
 * separate action deletes. Choosing rooms writes straight into the same record, so the towers are
 * checked and sent together with the typed fields.
 */
import { observer } from 'mobx-react-lite'
import { ManageRepository } from '~/data/repository/manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { TextButton } from '~/kit/button/lumo_button'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import type { Gives } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { SupportManageTower } from '~/model/support_manage_tower'
import type { Tower } from '~/model/tower'
import styles from './add_motel_manager_screen.module.css'
import { chooseRooms } from './choose_rooms'

/** Who looks after which rooms; without an id it is somebody new. */
export default function AddMotelManagerScreen({ id }: { id?: number } & Gives<true | 'deleted'>) {
  // Built together in one controller because both need the route: the editor is given it, and the
  // deletion closes it.
  const { record, save, remove } = useController(route => ({
    ...editor(route, {
      key: `MANAGER_FORM ${id}`,
      from: id ? () => ManageRepository.getSupportManageTower({ id }) : SupportManageTower({ towers: [] }),
      // The second part of each fault repeats the `at` of the field or section it concerns, so the
      // two must be renamed together. Only the first two fields and the towers are required; a
      // missing email is no fault.
      checks: ({ name, phoneNumber, towers }) => [
        !name && ['Chưa nhập tên', 'name'],
        !phoneNumber && ['Chưa nhập số điện thoại', 'phoneNumber'],
        !towers?.length && ['Chưa chọn toà nhà nào', 'towers'],
      ],
      // The same id that chose between loading and starting empty chooses here between updating
      // and adding.
      send: record =>
        id ? ManageRepository.updateSupportManageTower({ id, record }) : ManageRepository.addSupportManageTower({ record }),
    }),
    remove: new RecordAction({
      askToDelete: 'Bạn có chắc chắn muốn xoá',
      // The id is there for certain: the button that runs this is drawn only when there is one.
      send: () => ManageRepository.deleteSupportManageTower({ id: id! }),
      done: 'Thành công',
      // Gives the opener a result of its own, by which a deletion can be told from a save.
      after: () => route.close('deleted'),
    }),
  }))
  // Title, button text and delete button all follow from the id, so a new manager cannot be
  // deleted before he is stored.
  return (
    <RecordForm
      title={id ? 'Cập nhật quản lý' : 'Thêm quản lý'}
      actions={id && <DeleteButton onPressed={remove.run} />}
      record={record}
      buttons={[{ text: id ? 'Cập nhật' : 'Thêm quản lý', press: save }]}
    >
      {manager => (
        <>
          <Section flush>
            <LumoTextFieldNoBorder
              labelText="Họ và tên quản lý"
              isRequired
              hintText="Nhập họ và tên"
              textInputType="text"
              of={manager}
              at="name"
            />
            <LumoTextFieldNoBorder
              labelText="Số điện thoại"
              isRequired
              hintText="Nhập số điện thoại"
              textInputType="phone"
              of={manager}
              at="phoneNumber"
            />
            <LumoTextFieldNoBorder labelText="Email" hintText="Nhập email" textInputType="email" of={manager} at="email" />
          </Section>
          <Towers manager={manager} />
          <p className={styles.note}>
            Quản lý được thêm sẽ có quyền sử dụng các tính năng quản lý của chủ nhà đối với các phòng được phân công như gán phòng
            khi thêm người thuê, tạo hợp đồng, tạo hoá đơn, tiếp nhận và xử lý các sự cố, chỉnh sửa thông tin phòng/toà nhà
          </p>
        </>
      )}
    </RecordForm>
  )
}

/**
 * An observer of its own, so that a change of the towers can redraw this section without the whole
 * form.
 */
const Towers = observer(({ manager }: { manager: SupportManageTower }) => {
  const { towers } = manager
  // The result is not needed here: chooseRooms writes the new list into the manager, and the
  // section draws from there.
  const choose = () => chooseRooms(manager)
  // The same choice is reached in two ways: by a hint in a row while there is no building, and by
  // a button below the list afterwards. Missing and empty towers look alike.
  return (
    <Section title="Toà nhà quản lý" at="towers">
      {towers?.length ? (
        <>
          {towers.map(tower => (
            <Rooms key={tower.id} tower={tower} />
          ))}
          <TextButton text="+ Thêm ..." color="var(--text-soft)" onPressed={choose} />
        </>
      ) : (
        <Row title={<span className={styles.hint}>Lựa chọn toà nhà quản lý</span>} onPressed={choose} />
      )}
    </Section>
  )
})

/**
 * Only shows the names; the rooms are changed by choosing in the building again, which replaces
 * them as a whole.
 */
const Rooms = ({ tower }: { tower: Tower }) => (
  <div className={styles.tower}>
    <b>{tower.towerName}</b>
    <ul>
      {tower.motel?.map(({ id, motelName }) => (
        <li key={id}>{motelName}</li>
      ))}
    </ul>
  </div>
)
