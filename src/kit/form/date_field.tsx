import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { DateDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { useCode } from '~/kit/navigator/use_code'
import { type Bound, write } from '~/kit/text_field/bound'
import type { FieldProps } from '~/kit/text_field/field'
import { InfoInputTextField } from '~/kit/text_field/lumo_text_field'
import { DateTime } from '~/utils/date_time'
import { LumoDateUtils, startOfDay } from '~/utils/lumo_date_utils'

interface DateFieldProps<T>
  extends Bound<T, DateTime | null>,
    Pick<FieldProps, 'labelText' | 'isRequired' | 'hintText' | 'validator' | 'readOnly'> {
  /** The bounds of the calendar. */
  first?: Date
  last?: Date
  format?: (date: DateTime | null) => string
  /** Told of another day, not of the same one once more. */
  onChanged?: () => void
}

/** A day of a record: a tap opens the calendar. */
export const DateField = observer(<T extends object>(props: DateFieldProps<T>) => {
  const { of, at, first, last, format = LumoDateUtils.getDDMMYY4, onChanged, ...field } = props
  const value = of[at] as DateTime | null
  useCode(DateDialog) // a calendar is heavy
  const choose = async () => {
    const day = await Navigator.push(DateDialog, { value: value?.toDate(), first, last })
    if (!day) return
    write(of, at, DateTime.of(day))
    if (!value || +startOfDay(value.toDate()) !== +day) onChanged?.()
  }
  return <InfoInputTextField {...field} at={String(at)} value={format(value)} onTap={choose} />
}) as <T extends object>(props: DateFieldProps<T>) => ReactNode
