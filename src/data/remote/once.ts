import { Failure, LostReply } from './failure'

interface Row {
  id: number | null
}
interface Reply<T> {
  data: T | null
}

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

/**
 * A change that the back-end refuses to make twice, for the `send` of an action. Once a reply was lost, a record that `isDone`
 * was changed by that try: then neither its failure counts nor the refusal of the next one.
 */
export function change<A extends unknown[], T>(
  send: (...about: A) => Promise<unknown>,
  load: (...about: A) => Promise<Reply<T>>,
  isDone: (record: T, ...about: A) => boolean,
) {
  let isLost = false
  return async (...about: A) => {
    try {
      await send(...about)
    } catch (error) {
      isLost ||= error instanceof LostReply
      const { data } = isLost ? await load(...about).catch(() => ({ data: null })) : { data: null }
      if (!data || !isDone(data, ...about)) throw error
    }
    isLost = false
  }
}

/** Adds one record, however often it is tried: once a reply was lost, a record newer than before is that one. */
export class Added<T extends Row> {
  /** The last record, and how it was looked for, when the one to add was sent; nothing while no reply is missing. */
  private before?: { id: number; search: string }

  /**
   * `list`: page 1 of where the new record will stand. `search` narrows it to those of the same name: a whole page takes long on
   * a slow line.
   */
  constructor(
    private readonly list: (search: string) => Promise<Reply<{ items: T[] | null }>>,
    private readonly search = () => '',
  ) {}

  /** `update`: of a record whose user may have changed it between two tries, brings what had arrived up to date. */
  async once(add: () => Promise<Reply<T>>, update?: (id: number) => Promise<Reply<T>>): Promise<T> {
    let added = this.before && (await this.find()) // lost before, and nothing could be found out then
    if (added) added = (await update?.(added.id!))?.data ?? added
    else {
      const search = this.search()
      this.before = { id: (await this.newest(search))?.id ?? 0, search }
      try {
        added = await once(
          async () => recordOf(await add()),
          () => this.find(),
        )
      } catch (error) {
        if (!(error instanceof LostReply)) this.before = undefined
        throw error
      }
    }
    this.before = undefined
    return added
  }

  /** Under the name that it was sent with: another may have been typed since. */
  private async find() {
    const { id, search } = this.before!
    const last = await this.newest(search)
    return last && last.id! > id ? last : undefined
  }
  private async newest(search: string): Promise<T | undefined> {
    const { data } = await this.list(search)
    if (!data?.items) throw new Failure('Có lỗi xảy ra')
    return data.items.toSorted((a, b) => b.id! - a.id!)[0]
  }
}

/** Without the record nobody knows whether anything was added. */
function recordOf<T>({ data }: Reply<T>) {
  if (!data) throw new LostReply('Có lỗi xảy ra')
  return data
}
