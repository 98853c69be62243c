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
  constructor(
    private readonly name: string,
    private readonly adapter: Adapter<T>,
  ) {}

  /** Without what can't be read any more: one damaged entry must not hide the others. */
  private open(stored: string | null): Box {
    try {
      const { next, entries }: Box = JSON.parse(stored!)
      return { next, entries: entries.filter(([, bytes]) => this.unpack(bytes)) }
    } catch {
      return { next: 0, entries: [] }
    }
  }
  private edit(edit: (box: Box) => void) {
    return SecureStore.change(this.name, stored => {
      const box = this.open(stored)
      edit(box)
      return JSON.stringify(box)
    })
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
    const { entries } = this.open(await SecureStore.get(this.name))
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
