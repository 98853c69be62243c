import { DateTime } from '~/utils/date_time'

/** How one JSON value is read into a field and written back. Reading refuses a value of another kind. */
export interface Field<T> {
  read(json: unknown): T
  write(value: T): unknown
  /** The wire keys, where they are not the field's name in snake case; null where it is not read, or not written. */
  readonly in?: string | null
  readonly out?: string | null
  /** What a missing value reads as, instead of null. */
  readonly absent?: () => T
  /** What null is written as. */
  readonly blank?: unknown
  readonly isRequired?: true
}
export type Of<R> = R extends Field<infer T> ? T : never

export const snake = (name: string) => name.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`)

const kind = <T>(name: string, fits: (json: unknown) => boolean): Field<T> => ({
  read(json) {
    if (!fits(json)) throw new TypeError(`expected ${name}`)
    return json as T
  },
  write: value => value,
})
export const int = kind<number>('an integer', Number.isInteger)
export const real = kind<number>('a number', json => typeof json === 'number')
/** Marks that turn the writing around: by them a link, or a name, could read like another one. */
const turns = /[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]/g
const plain = kind<string>('a text', json => typeof json === 'string')
export const text: Field<string> = { ...plain, read: json => plain.read(json).replace(turns, '') }
export const bool = kind<boolean>('true or false', json => typeof json === 'boolean')
export const any = kind<any>('anything', () => true)
export const date: Field<DateTime> = { read: json => DateTime.parse(text.read(json)), write: String }
/** A text that may come as null inside a list. */
export const textOrEmpty: Field<string> = { read: json => text.read(json ?? ''), write: value => value }
/** Any value, held as its text. */
export const asText: Field<string> = { read: String, write: value => value }

export const list = <T>(item: Field<T>): Field<T[]> => ({
  read(json) {
    if (!Array.isArray(json)) throw new TypeError('expected a list')
    return json.map(item.read)
  },
  write: values => values.map(item.write),
})
/** A record whose module imports the one that names it here. */
export const later = <T>(field: () => Field<T>): Field<T> => ({
  read: json => field().read(json),
  write: value => field().write(value),
})

export const readOnly = <T>(field: Field<T>): Field<T> => ({ ...field, out: null })
export const writeOnly = <T>(field: Field<T>): Field<T> => ({ ...field, in: null })
/** For a wire key that is not the field's name in snake case. */
export const named = <T>(key: string, field: Field<T>): Field<T> => ({ in: key, out: key, ...field })
/** For a field that the back-end takes by another key than it gives. */
export const writtenAs = <T>(key: string, field: Field<T>): Field<T> => ({ ...field, out: key })
/** A list that is empty where the reply has none. */
export const orEmpty = <T>(field: Field<T[]>): Field<T[]> => ({ ...field, absent: () => [] })
/** A list that is never null on the wire either. */
export const full = <T>(field: Field<T[]>): Field<T[]> => ({ ...orEmpty(field), blank: [] })
export const required = <T>(field: Field<T>): Field<T> => ({ ...field, isRequired: true })

type Fields = Record<string, Field<any>>
type Held<F extends Fields> = { [K in keyof F]: Of<F[K]> | null } & {}
export interface RecordType<T> extends Field<T> {
  /** A new record; what is not given is null. */
  (values?: Partial<T>): T
  /** For a place in another record, which is stored anew with each save of that: what the back-end alone writes stays behind. */
  copy(value: T): T
}

const rowOf = ([name, field]: [string, Field<any>]) => {
  const { in: source = snake(name), out = snake(name) } = field
  return { name, field, source, out }
}
type Row = ReturnType<typeof rowOf>

/** Declares a record by its fields, in the order in which they are written. */
export function record<F extends Fields>(fields: F): RecordType<Held<F>> {
  // With the first use: most records are not needed when the app starts.
  let table: Row[] | undefined
  const rows = () => (table ??= Object.entries(fields).map(rowOf))
  const create = (values: Partial<Held<F>> = {}) =>
    Object.fromEntries(rows().map(({ name }) => [name, values[name] ?? null])) as Held<F>

  return Object.assign(create, {
    copy: (value: Held<F>) =>
      Object.fromEntries(rows().map(({ name, out }) => [name, out === null ? null : value[name]])) as Held<F>,
    read(json: unknown) {
      if (typeof json !== 'object' || json === null || Array.isArray(json)) throw new TypeError('expected an object')
      const values = json as Record<string, unknown>
      const held: Record<string, unknown> = {}
      for (const { name, field, source } of rows()) {
        const value = source === null ? null : values[source]
        try {
          if (value == null && field.isRequired) throw new TypeError('missing')
          held[name] = value == null ? (field.absent?.() ?? null) : field.read(value)
        } catch (error) {
          throw new TypeError(`${source}: ${(error as Error).message}`)
        }
      }
      return held as Held<F>
    },
    write: (value: Held<F>) =>
      Object.fromEntries(
        rows()
          .filter(({ out }) => out !== null)
          .map(({ name, field, out }) => [out, value[name] == null ? (field.blank ?? null) : field.write(value[name])]),
      ),
  })
}
