/*
 * Lists buildings for two audiences: hosts see their own, administrators those of an account
 * picked in the filter. The isAdmin flag decides the repository method, the filter button and the
 * room screen that a card opens. Each card also carries its own delete and edit actions, and
 * adding or editing goes to the same building form.
 */
import { MdApartment, MdDelete, MdEdit } from 'react-icons/md'
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { TowerSummary } from '~/components/tower/tower'
import { ManageRepository } from '~/data/repository/manage_repository'
import { RowIcon } from '~/kit/list/row_button'
import type { StatusList } from '~/kit/list/status_list'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { CardActions, SmallButton } from '~/kit/scaffold/card_parts'
import type { Tower } from '~/model/tower'
import { AddTowerScreen, AdminMotelRoomScreen, ListMotelRoomScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import styles from './tower_screen.module.css'

interface TowerScreenProps {
  /** For administrators: the buildings of any account that they choose. */
  isAdmin?: boolean
  /**
   * Handed on to the list unchanged; nothing else here depends on it.
   */
  isNext?: boolean
}

/**
 * Shared by all cards, so it holds no building of its own: each card passes its tower as the
 * subject, and send takes the id from that.
 */
const deleteTower = new RecordAction({
  askToDelete: 'Bạn chắc chắn muốn xoá không',
  send: ({ id }: Tower) => ManageRepository.deleteTower({ id: id! }),
  done: 'Thành công',
})

/**
 * Buildings with isSupportManageTower get no delete button, but can still be edited and opened.
 */
export default function TowerScreen({ isAdmin, isNext }: TowerScreenProps) {
  // The hook is called on every render, as React requires, and gets null instead of a user when
  // the screen is not for an administrator. Its userId goes into the list query in both cases.
  const filter = useAccountFilter(isAdmin ? DataAppController.user : null, { isOne: true })
  // Editing passes the tower along to refreshAfter, so the list knows which entry the visit to the
  // form was about.
  const card = (tower: Tower, list: StatusList<Tower>) => (
    <TowerSummary
      tower={tower}
      showsPost
      end={!tower.isSupportManageTower && <RowIcon icon={<MdDelete />} label="Xoá" action={deleteTower} about={tower} leaves />}
    >
      <CardActions>
        <span className={styles.plan}>
          <MdApartment /> Sơ đồ toà nhà
        </span>
        <SmallButton
          text="Chỉnh sửa"
          icon={<MdEdit />}
          tone="red"
          onPressed={() => list.pages.refreshAfter(Navigator.push(AddTowerScreen, { towerId: tower.id! }), tower)}
        />
      </CardActions>
    </TowerSummary>
  )
  // Opens the rooms of a building, with the building itself sent along beside its id.
  const openRooms = (tower: Tower) => {
    // False and null both become undefined here, so isSupportTower is either true or not set.
    const rooms = { towerId: tower.id, tower, isSupportTower: tower.isSupportManageTower || undefined }
    return isAdmin
      ? Navigator.push(AdminMotelRoomScreen, { ...rooms, isHaveTower: true, isFromTower: true })
      : Navigator.push(ListMotelRoomScreen, { ...rooms, isTower: true })
  }
  // The load method and the query change with the audience, while card, open and add are common to
  // both.
  return (
    <StatusTabList
      title={filter.title('Tòa nhà')}
      actions={isAdmin && filter.button}
      load={isAdmin ? ManageRepository.getAllAdminTowers : ManageRepository.getAllTower}
      query={{ userId: filter.userId }}
      empty="Không có toà nhà nào"
      card={card}
      open={openRooms}
      isKept
      add={() => Navigator.push(AddTowerScreen)}
      isNext={isNext}
    />
  )
}
