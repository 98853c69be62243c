import type { Page, Reply } from '~/data/remote/reply'
import type { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { isFound } from '~/utils/plain_text'

interface Sought<T> {
  /** Where the search text may stand. */
  texts: (row: T) => (string | null | undefined)[]
  day?: (row: T) => DateTime | null
}

/** For lists whose back-end knows nothing of a search text or of days: both are looked for in the pages that arrive. */
export const lookThrough =
  <C, T>(load: (call: C) => Promise<Reply<Page<T>>>, { texts, day }: Sought<T>) =>
  async (call: C): Promise<Reply<Page<T>>> => {
    const { search, dateFrom, dateTo } = call as { search?: string; dateFrom?: string; dateTo?: string }
    const isWithin = (date: string) => !(dateFrom && date < dateFrom) && !(dateTo && date > dateTo)
    const isWanted = (row: T) =>
      isFound((search ?? '').trim(), texts(row).join(' ')) && (!day || isWithin(LumoDateUtils.getYYMMDD(day(row), 'as received')))
    const { data, ...reply } = await load(call)
    return { ...reply, data: data && { ...data, items: data.items?.filter(isWanted) ?? null } }
  }
