import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { startOfDay } from '~/utils/lumo_date_utils'
import { Calendar } from './calendar'

/** One day, at its midnight; a tap on it is the answer. */
export default function DateDialog({ value, first, last }: { value?: Date; first?: Date; last?: Date } & Gives<Date>) {
  const route = useRoute()
  return (
    <Calendar
      mode="single"
      selected={value}
      onSelect={day => route.close(day ?? (value && startOfDay(value)))}
      value={value}
      first={first}
      last={last}
    />
  )
}
