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
    if (!fits(json)) throw new TypeError(`expected ${name}, got ${JSON.stringify(json)?.slice(0, 80)}`)
    return json as T
  },
  write: value => value,
})
export const int = kind<number>('an integer', Number.isInteger)
export const real = kind<number>('a number', json => typeof json === 'number')
export const text = kind<string>('a text', json => typeof json === 'string')
export const bool = kind<boolean>('true or false', json => typeof json === 'boolean')
export const any = kind<unknown>('anything', () => true)

export const list = <T>(item: Field<T>): Field<T[]> => ({
  read(json) {
    if (!Array.isArray(json)) throw new TypeError('expected a list')
    return json.map(item.read)
  },
  write: values => values.map(item.write),
})
/** A record that is declared in a module which imports this one. */
export const later = <T>(field: () => Field<T>): Field<T> => ({
  read: json => field().read(json),
  write: value => field().write(value),
})

export const readOnly = <T>(field: Field<T>): Field<T> => ({ ...field, out: null })
export const writeOnly = <T>(field: Field<T>): Field<T> => ({ ...field, in: null })
/** Known by `key` on the wire, and written under `out` where the back-end takes it by another name. */
export const named = <T>(key: string, field: Field<T>, out: string | null = key): Field<T> => ({ ...field, in: key, out })
export const orEmpty = <T>(field: Field<T[]>): Field<T[]> => ({ ...field, absent: () => [] })
export const full = <T>(field: Field<T[]>): Field<T[]> => ({ ...orEmpty(field), blank: [] })
export const required = <T>(field: Field<T>): Field<T> => ({ ...field, isRequired: true })

type Fields = Record<string, Field<any>>
export type Held<F extends Fields> = { [K in keyof F]: Of<F[K]> | null }
export interface RecordType<T> extends Field<T> {
  /** A new record; what is not given is null. */
  (values?: Partial<T>): T
}

/** Declares a record by its fields, in the order in which they are written. */
export function record<F extends Fields>(fields: F): RecordType<Held<F>> {
  const rows = Object.entries(fields).map(([name, field]) => {
    const { in: source = snake(name), out = snake(name) } = field
    return { name, field, source, out }
  })
  const written = rows.filter(row => row.out !== null)
  const create = (values: Partial<Held<F>> = {}) =>
    Object.fromEntries(rows.map(({ name }) => [name, values[name] ?? null])) as Held<F>

  return Object.assign(create, {
    read(json: unknown) {
      if (typeof json !== 'object' || json === null || Array.isArray(json)) throw new TypeError('expected an object')
      const values = json as Record<string, unknown>
      const held: Record<string, unknown> = {}
      for (const { name, field, source } of rows) {
        const value = source === null ? null : values[source]
        if (value == null && field.isRequired) throw new TypeError(`${source} is missing`)
        held[name] = value == null ? (field.absent?.() ?? null) : field.read(value)
      }
      return held as Held<F>
    },
    write: (value: Held<F>) =>
      Object.fromEntries(
        written.map(({ name, field, out }) => [out, value[name] == null ? (field.blank ?? null) : field.write(value[name])]),
      ),
  })
}
