/*
 * Opens the filter sheet from a row whose subtitle shows the query of the current filter.
 */
import { useState } from 'react'
import { filterQuery, MotelPostReq } from '~/data/remote/response_request/search'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import { showBottomFilter } from './show_bottom_filter'

export default function Gallery() {
  // The sheet changes this object in place, so the row copies the outcome into a new one to make
  // React redraw.
  const [filter, setFilter] = useState(() => MotelPostReq({ listType: [3], hasWc: true, sortBy: 'money', descending: false }))
  return (
    <Section flush>
      <Row
        title="showBottomFilter"
        subtitle={JSON.stringify(filterQuery(filter))}
        onPressed={async () => setFilter({ ...((await showBottomFilter(filter)) ?? filter) })}
      />
    </Section>
  )
}
