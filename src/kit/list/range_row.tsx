import { observer } from 'mobx-react-lite'
import { MdCalendarMonth, MdClose } from 'react-icons/md'
import { IconButton } from '~/kit/button/icon_button'
import { DateRangeDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import type { StatusList } from './status_list'
import styles from './status_tab_list.module.css'

export async function askForRange(list: StatusList<any>) {
  const chosen = await Navigator.push(DateRangeDialog, { range: list.range })
  if (chosen) list.chooseRange(chosen)
}

/** The days that a list is narrowed to, and the way back to all of them; `text` stands there as long as there are none. */
export const RangeRow = observer(({ list, text }: { list: StatusList<any>; text?: string | boolean }) => (
  <div className={styles.range}>
    <button type="button" onClick={() => askForRange(list)}>
      <MdCalendarMonth />
      {list.range ? `Từ: ${LumoDateUtils.getDDMMYY4(list.range.from)} đến ${LumoDateUtils.getDDMMYY4(list.range.to)}` : text}
    </button>
    {list.range && <IconButton icon={<MdClose />} label="Xem mọi ngày" tone="past" onPressed={() => list.chooseRange()} />}
  </div>
))
