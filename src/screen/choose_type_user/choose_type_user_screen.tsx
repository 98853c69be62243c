/*
 * Asks whether the user is looking for a room or letting one. Pressing a tile only marks the
 * choice in the controller; the page's action, updateHost, sends it.
 */
import { observer } from 'mobx-react-lite'
import { MdGroups, MdHome } from 'react-icons/md'
import { useController } from '~/kit/navigator/navigator_view'
import { QuestionPage } from '~/session/entry/question_page'
import { ChooseTypeUserController } from './choose_type_user_controller'
import styles from './choose_type_user_screen.module.css'

/**
 * Each isHost value is both what the tile chooses and what it is compared with, so exactly one
 * tile shows as pressed, the guest's at first.
 */
const types = [
  { isHost: false, icon: <MdGroups />, label: 'Khách hàng muốn tìm trọ' },
  { isHost: true, icon: <MdHome />, label: 'Chủ nhà muốn cho thuê' },
]

export default observer(function ChooseTypeUserScreen({ isSecond }: { isSecond?: boolean }) {
  const controller = useController(() => new ChooseTypeUserController())
  return (
    <QuestionPage title="Bạn là ?" isSecond={isSecond} action={controller.updateHost}>
      <div className={styles.tiles}>
        {types.map(({ isHost, icon, label }) => (
          <button
            key={label}
            type="button"
            className={styles.tile}
            aria-pressed={controller.isHost === isHost}
            onClick={() => controller.choose(isHost)}
          >
            {icon}
            {label}
          </button>
        ))}
      </div>
    </QuestionPage>
  )
})
