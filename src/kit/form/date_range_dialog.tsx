import { useState } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Calendar } from './calendar'

export interface DateRange {
  from: Date
  to: Date
}

/** Days up to today; a single marked day is a range of its own. */
export default function DateRangeDialog({ range }: { range?: DateRange } & Gives<DateRange>) {
  const route = useRoute()
  const [marked, setMarked] = useState<{ from?: Date; to?: Date } | undefined>(range)
  const confirm = () => {
    if (marked?.from) route.close({ from: marked.from, to: marked.to ?? marked.from })
  }
  return (
    <DialogFrame
      actions={
        <>
          <TextButton text="CANCEL" color="var(--text-soft)" onPressed={() => route.close()} />
          <TextButton text="OK" onPressed={confirm} />
        </>
      }
    >
      <Calendar
        mode="range"
        required
        resetOnSelect // a tap on a day begins anew once both ends are marked
        selected={marked as DateRange}
        onSelect={setMarked}
        last={new Date()}
        value={marked?.to}
      />
    </DialogFrame>
  )
}
