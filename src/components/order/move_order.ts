import type { Order } from '~/model/order'

/** Brings an order into another state. Where it stands there already, it is done: the reply of an earlier try was lost. */
export async function moveOrder(status: number, move: () => Promise<unknown>, read: () => Promise<{ data: Order | null }>) {
  try {
    await move()
  } catch (error) {
    const { data } = await read().catch(() => ({ data: null }))
    if (data?.orderStatus !== status) throw error
  }
}
