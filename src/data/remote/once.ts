import { Failure, LostReply } from './failure'

/** Does what must not be done twice. Where its reply is lost, `find` looks whether it was done: then that counts. */
export async function once<T>(send: () => Promise<T>, find: () => Promise<T | undefined>) {
  try {
    return await send()
  } catch (error) {
    const found = error instanceof LostReply ? await find().catch(() => undefined) : undefined
    if (found === undefined) throw error
    return found
  }
}

/** For `once`: looks in the record itself whether it was done. */
export const seenIn =
  <R extends { data: unknown }>(load: () => Promise<R>, isDone: (record: NonNullable<R['data']>) => boolean) =>
  async () => {
    const reply = await load()
    return reply.data && isDone(reply.data) ? reply : undefined
  }

interface Row {
  id: number | null
}

/** Adds one record, however often it is tried: once a reply was lost, a record newer than before is that one. */
export class Added<T extends Row> {
  private before?: number

  /** `newest`: the last one that the back-end has. */
  constructor(private readonly newest: () => Promise<T | undefined>) {}

  /** `update`: of a record whose user may have changed it between two tries, brings what had arrived up to date. */
  async once(add: () => Promise<T>, update?: (arrived: T) => Promise<unknown>): Promise<T> {
    const find = async () => {
      const last = await this.newest()
      return last && last.id! > this.before! ? last : undefined
    }
    // Lost before, and nothing could be found out then.
    let lost = this.before === undefined ? undefined : await find()
    if (lost && update) {
      await update(lost)
      lost = await find()
    }
    this.before ??= (await this.newest())?.id ?? 0
    try {
      const added = lost || (await once(add, find))
      this.before = undefined
      return added
    } catch (error) {
      if (!(error instanceof LostReply)) this.before = undefined
      throw error
    }
  }
}

/** What was added last, as far as the first page of its list tells. */
export function newestOf<T extends Row>({ data }: { data: { items: T[] | null } | null }): T | undefined {
  if (!data?.items) throw new Failure('Có lỗi xảy ra')
  return data.items.toSorted((a, b) => b.id! - a.id!)[0]
}
/** What the reply to an addition holds; without it nobody knows whether anything was added. */
export function addedBy<T>({ data }: { data: T | null }) {
  if (!data) throw new LostReply('Có lỗi xảy ra')
  return data
}
