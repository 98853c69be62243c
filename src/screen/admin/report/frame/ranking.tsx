import { useRef, useState } from 'react'
import { Chart } from '~/kit/chart/chart'
import type { Load } from './report_controller'
import type { ReportView } from './report_page'
import { Tiles } from './tiles'

interface Place {
  name: string | null | undefined
  value: number | null
}
interface Top<T> {
  label: string
  /** Nothing where the reply tells none: those that were known before stay. */
  places: (data: T) => Place[] | undefined
}

/** What stands first by each of two measures, and all that follow it as columns. `none` is the title as long as nothing does. */
export const ranking = <T extends object>(load: Load<T>, none: string, ...tops: Top<T>[]): ReportView<T> => ({
  load,
  draw: data => <Ranking none={none} tops={tops.map(({ label, places }) => ({ label, places: places(data) }))} />,
})

function Ranking({ none, tops: told }: { none: string; tops: { label: string; places?: Place[] }[] }) {
  const [at, choose] = useState(0)
  const known = useRef<Place[][]>([])
  known.current = told.map(({ places }, at) => places ?? known.current[at] ?? [])
  const tops = told.map(({ label }, at) => ({ label, places: known.current[at]! }))
  return (
    <>
      <Tiles
        tiles={tops.map(({ label, places }) => ({ label, name: places[0]?.name ?? '', total: places[0]?.value }))}
        at={at}
        onChosen={choose}
      />
      <Chart
        title={tops[0]!.places.length ? undefined : none}
        columns
        height={400}
        points={tops[at]!.places.map(({ name, value }) => ({ label: name ?? '', value: value ?? 0 }))}
      />
    </>
  )
}
