import { useState } from 'react'
import { Chart } from '~/kit/chart/chart'
import type { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import type { Load } from './report_controller'
import type { ReportView } from './report_page'
import { Tiles } from './tiles'

interface Point {
  time: DateTime | null
}
interface Data {
  charts: Point[] | null
  typeChart: string | null
}
type Figure<T> = { [K in keyof T]: T[K] extends number | null ? K : never }[keyof T] & string

/** Months are named by their place, hours as the server wrote them, days as they fall here. */
export function pointLabel(type: string | null, time: DateTime | null, at: number) {
  if (type === 'month') return `Tháng ${(at % 12) + 1}`
  if (type === 'hour') return time ? `${time.asReceived().getHours()}h` : ''
  return LumoDateUtils.getDDMM(time)
}

type Labels<T> = Partial<Record<Figure<T>, string>>
interface Look<T> {
  /** Behind the totals; of all, or of some. */
  units?: string | Labels<T>
  /** There is but one figure, and its tile would say nothing more than its chart. */
  isBare?: boolean
}

/** Totals on tiles, and the chosen one over time. Each figure stands under the same key in the record and in its points. */
export const figures = <T extends Data>(load: Load<T>, labels: Labels<T>, look: Look<T> = {}): ReportView<T> => ({
  load,
  draw: (data, series) => <Figures data={data} labels={labels} series={series} {...look} />,
})

interface FiguresProps<T> extends Look<T> {
  data: T
  labels: Labels<T>
  series: string
}
function Figures<T extends Data>({ data, labels, units, isBare, series }: FiguresProps<T>) {
  const keys = Object.keys(labels) as Figure<T>[]
  const [at, choose] = useState(0)
  const key = keys[at]!
  return (
    <>
      {!isBare && (
        <Tiles
          tiles={keys.map(key => ({
            label: labels[key]!,
            total: data[key] as number | null,
            unit: typeof units === 'string' ? units : units?.[key],
          }))}
          at={at}
          onChosen={choose}
        />
      )}
      <Chart
        title={labels[key]}
        name={series}
        height={360}
        points={(data.charts ?? []).map((point, at) => ({
          label: pointLabel(data.typeChart, point.time, at),
          value: (point as Record<string, any>)[key] ?? 0,
        }))}
      />
    </>
  )
}
