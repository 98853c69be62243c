/*
 * Lets an administrator pick the days of a report and hands them back when saving. The ready-made
 * ranges and the days of one's own all write to the same `range`, so the latest choice replaces
 * the one before, whichever tab it came from. The open tab is tracked beside it, so that the
 * screen can start there next time. Nothing reaches the caller until the save button closes the
 * route with both.
 */
import { useState } from 'react'
import { MdCheck } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { DateRangeDialog } from '~/kit/dialogs'
import type { DateRange } from '~/kit/form/date_range_dialog'
import { TabPages } from '~/kit/list/tab_pages'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import { LumoDateUtils, startOfDay } from '~/utils/lumo_date_utils'
import { isSame, ranges } from './ranges'

/** A range of days, with the tab that it was chosen on. */
export interface ReportTime extends DateRange {
  tab: number
}

const { getDDMM, getDDMMYY } = LumoDateUtils
const save = <b style={{ fontSize: 'var(--font-15)' }}>Lưu</b>
const mark = <MdCheck size={24} color="var(--brand-deep)" role="img" aria-label="Đang chọn" />

/** The time that a report covers: ready-made ranges, or days of one's own. */
export default function ChooseTimeScreen({ time }: { time: ReportTime } & Gives<ReportTime>) {
  const route = useRoute()
  // The function itself is passed, so the ranges are worked out on the first render and stay as
  // they are while the screen is open.
  const [tabs] = useState(ranges)
  // `isSame` compares to the millisecond. A time of day left in the given range would keep it from
  // matching an option such as today, which starts at midnight.
  const [range, choose] = useState<DateRange>({ from: startOfDay(time.from), to: startOfDay(time.to) })
  const [tab, setTab] = useState(time.tab)

  const chooseDays = async () => {
    const days = await Navigator.push(DateRangeDialog, { range })
    if (days) choose(days)
  }
  return (
    <Scaffold
      title="Thời gian"
      actions={<AppBarButton label="Lưu" icon={save} onPressed={() => route.close({ ...range, tab })} />}
    >
      <TabPages
        initTab={time.tab}
        onShown={setTab}
        tabs={[
          ...tabs.map(({ tab, options }) => ({
            label: tab,
            // Opening the week tab thus chooses this week at once. The last tab has no such step,
            // so going there keeps the range chosen so far.
            onTap: () => choose(options[0]!),
            view: (
              <Section flush>
                {options.map(option => (
                  <Row
                    key={option.label}
                    title={option.label}
                    subtitle={
                      +option.from === +option.to
                        ? getDDMMYY(option.from)
                        : `${getDDMMYY(option.from)} đến ${getDDMMYY(option.to)}`
                    }
                    end={isSame(option, range) ? mark : null}
                    onPressed={() => choose(option)}
                  />
                ))}
              </Section>
            ),
          })),
          {
            label: 'Tuỳ chỉnh',
            view: (
              <Section flush>
                <Row
                  title={`Ngày bắt đầu và kết thúc: ${getDDMM(range.from)} đến ${getDDMM(range.to)}`}
                  end={mark}
                  onPressed={chooseDays}
                />
              </Section>
            ),
          },
        ]}
      />
    </Scaffold>
  )
}
