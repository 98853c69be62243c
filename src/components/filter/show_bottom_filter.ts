import { runInAction } from 'mobx'
import type { MotelPostReq } from '~/data/remote/response_request/search'
import { Navigator, sheet } from '~/kit/navigator/navigator'

const PostFilterSheet = sheet(() => import('./post_filter_sheet'))

/**
 * Narrows a search for rooms, for people who look for one, or for roommates. What is ticked goes into `filter` itself at
 * once and so out with the next request; the prices only with "Áp dụng", which gives back the filter to use from then on.
 */
export function showBottomFilter(filter: MotelPostReq) {
  runInAction(() => {
    filter.listType ??= []
  })
  return Navigator.push(PostFilterSheet, { filter })
}
