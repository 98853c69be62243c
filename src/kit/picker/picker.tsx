import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { MdCheckBox, MdCheckBoxOutlineBlank, MdChevronRight, MdRadioButtonChecked, MdRadioButtonUnchecked } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import type { StatusList } from '~/kit/list/status_list'
import { StatusTabList, type StatusTabListProps } from '~/kit/list/status_tab_list'
import { useRoute } from '~/kit/navigator/navigator_view'
import { CheckRow } from '~/kit/scaffold/row'
import { Choice, type ChoiceRules } from './choice'
import styles from './picker.module.css'

interface PickerProps<T extends object, C> extends Omit<StatusTabListProps<T, C>, 'header' | 'bottom'>, ChoiceRules<T> {
  /** What is chosen at first. */
  chosen?: readonly (T | null | undefined)[]
  /** Of a controller that changes it too; then only its own rules count. */
  choice?: Choice<T>
  /** What the button says when nothing is chosen; without it an empty choice is handed on. */
  none?: string
  button?: string
  /** Offers "Chọn tất cả": the rows that have arrived so far. */
  hasAll?: boolean
  /** Takes the choice, and closes what has to be closed. Without it the picker closes and gives the choice back. */
  onChosen?: (chosen: T[]) => void
}

/** A list to choose from. A tap on a row ticks it; where rows open something, only a tap on the tick does, which stands apart. */
export const Picker = observer(<T extends object, C>(props: PickerProps<T, C>) => {
  const { card, open, isMany, none, button = 'Xác nhận', hasAll, onChosen } = props
  const route = useRoute()
  const [choice] = useState(() => props.choice ?? new Choice<T>(props.chosen ?? [], props))

  const confirm = ({ pages }: StatusList<T>) => {
    const chosen = choice.among(pages.rows)
    if (none && !chosen.length) LumoAlert.showError(none)
    else if (onChosen) onChosen(chosen)
    else route.close(chosen)
  }
  return (
    <StatusTabList<T, C>
      {...props}
      open={open ?? (item => choice.toggle(item))}
      isTicked={open ? undefined : item => choice.has(item)}
      card={(item, list) => (
        <div className={styles.row}>
          <div>{card(item, list)}</div>
          {open && <MdChevronRight className={styles.opens} />}
          <Tick isOn={choice.has(item)} isMany={isMany} onPressed={open && (() => choice.toggle(item))} />
        </div>
      )}
      header={list => hasAll && <All choice={choice} list={list} />}
      bottom={list => <LumoButtonFullParent text={button} onPressed={() => confirm(list)} />}
    />
  )
}) as <T extends object, C>(props: PickerProps<T, C>) => ReactNode

/** A button of its own only where a tap on the row does something else. */
const Tick = ({ isOn, isMany, onPressed }: { isOn: boolean; isMany?: boolean; onPressed?: () => void }) => {
  const [On, Off] = isMany ? [MdCheckBox, MdCheckBoxOutlineBlank] : [MdRadioButtonChecked, MdRadioButtonUnchecked]
  const sign = isOn ? <On /> : <Off />
  if (!onPressed)
    return (
      <span className={styles.tick} data-on={isOn} aria-hidden>
        {sign}
      </span>
    )
  return (
    <button type="button" className={styles.tick} data-on={isOn} aria-pressed={isOn} aria-label="Chọn" onClick={onPressed}>
      {sign}
    </button>
  )
}

const All = observer(({ choice, list: { pages } }: { choice: Choice<any>; list: StatusList<any> }) => (
  <div className={styles.all}>
    <CheckRow title="Chọn tất cả" isOn={choice.hasAll(pages.rows)} onPressed={() => choice.toggleAll(pages.rows)} />
  </div>
))
