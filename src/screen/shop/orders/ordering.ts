import { LostReply } from '~/data/remote/failure'
import { Added } from '~/data/remote/once'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import type { Order } from '~/model/order'

/** In whatever state: it may have been confirmed by now. */
async function newestOrder() {
  const { data } = await ServiceSellRepository.getAllOrder({ page: 1, search: '' })
  if (!data?.items) throw new Error('Có lỗi xảy ra')
  return data.items.toSorted((a, b) => b.id! - a.id!)[0]
}

/** One order, however often it is tried. */
export class Ordering {
  private readonly added = new Added(newestOrder)

  place(send: () => Promise<{ data: Order | null }>) {
    return this.added.once(async () => {
      const { data } = await send()
      if (!data) throw new LostReply('Có lỗi xảy ra')
      return data
    })
  }
}
