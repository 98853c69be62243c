const form = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(?::(\d\d)(?:[.,](\d+))?)?(?: ?(Z|[+-]\d\d(?::?\d\d)?))?)?$/i
const pad = (value: number, digits = 2) => String(value).padStart(digits, '0')

/** A moment that remembers how it came: with or without a zone, and to the microsecond. */
export class DateTime {
  private constructor(
    private readonly time: number,
    private readonly micros = 0,
    /** Minutes ahead of UTC, where the text carried a zone. */
    private readonly offset?: number,
    /** When it was, in milliseconds: a text without a zone was written by the service's clock, in Vietnam. */
    readonly instant = time,
  ) {}

  static now = () => new DateTime(Date.now())
  static of = (date: Date) => new DateTime(date.getTime())

  /** Reads ISO-8601. Without a zone, and for a day alone, it is local time. */
  static parse(text: string) {
    const [, day, clock = '00:00', seconds = '00', fraction = '', zone] = form.exec(text) ?? []
    const plain = `${day}T${clock}:${seconds}.${fraction.slice(0, 3).padEnd(3, '0')}`
    const utc = Date.parse(`${plain}Z`)
    // Browsers take 30 February for 1 March.
    if (Number.isNaN(utc) || new Date(utc).toISOString() !== `${plain}Z`) throw new TypeError(`expected a date, got "${text}"`)
    const micros = Number(fraction.slice(3, 6).padEnd(3, '0'))
    if (!zone) return new DateTime(Date.parse(plain), micros, undefined, Date.parse(`${plain}+07:00`))
    const [hours = 0, minutes = 0] = zone.match(/\d\d/g)?.map(Number) ?? []
    const offset = (hours * 60 + minutes) * (zone.startsWith('-') ? -1 : 1)
    return new DateTime(utc - offset * 60_000, micros, offset)
  }

  toDate() {
    return new Date(this.time)
  }

  /** A date whose local fields are those of the text that it was read from. */
  asReceived() {
    if (this.offset === undefined) return this.toDate()
    return new Date(new Date(this.time + this.offset * 60_000).toISOString().slice(0, -1))
  }

  /** Moments can be compared with < and >. */
  valueOf() {
    return this.time
  }

  toString() {
    const micros = this.micros ? pad(this.micros, 3) : ''
    const date = this.toDate()
    if (this.offset !== undefined) return `${date.toISOString().slice(0, -1)}${micros}Z`
    const day = `${pad(date.getFullYear(), 4)}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`
    const clock = `${pad(date.getHours())}:${pad(date.getMinutes())}:${pad(date.getSeconds())}`
    return `${day}T${clock}.${pad(date.getMilliseconds(), 3)}${micros}`
  }

  toJSON() {
    return this.toString()
  }
}
