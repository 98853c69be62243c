import { SecureStore } from './secure_store'

interface Adapter<T> {
  write(record: T): Uint8Array
  read(entry: Uint8Array): T
}
interface Box {
  next: number // keys count up and are never given twice
  entries: [key: number, bytes: number[]][]
}

/** A small list of records, kept in the order in which they were added and encrypted at rest. */
export class BoxStore<T> {
  private change: Promise<unknown> = Promise.resolve()
  constructor(
    private readonly name: string,
    private readonly adapter: Adapter<T>,
  ) {}

  /** Without what can't be read any more: one damaged entry must not hide the others. */
  private async open(): Promise<Box> {
    const stored = await SecureStore.get(this.name)
    try {
      const { next, entries }: Box = JSON.parse(stored!)
      return { next, entries: entries.filter(([, bytes]) => this.unpack(bytes)) }
    } catch {
      return { next: 0, entries: [] }
    }
  }
  /** One after the other, so that none writes over another one's change. */
  private edit(edit: (box: Box) => void) {
    const change = this.change.then(async () => {
      const box = await this.open()
      edit(box)
      await SecureStore.set(this.name, JSON.stringify(box))
    })
    this.change = change.catch(() => {})
    return change
  }
  private pack = (record: T) => [...this.adapter.write(record)]
  private unpack(bytes: number[]) {
    try {
      return this.adapter.read(Uint8Array.from(bytes))
    } catch {
      return null
    }
  }

  async list() {
    await this.change
    const { entries } = await this.open()
    return entries.map(([, bytes]) => this.unpack(bytes)!)
  }
  add(record: T) {
    return this.edit(box => box.entries.push([box.next++, this.pack(record)]))
  }
  /** Positions are those of `list`. */
  replaceAt(position: number, record: T) {
    return this.edit(({ entries }) => {
      const entry = entries[position]
      if (entry) entry[1] = this.pack(record)
    })
  }
  deleteAt(position: number) {
    return this.edit(({ entries }) => entries.splice(position, 1))
  }
}
