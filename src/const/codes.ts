/** The colours that the theme knows for states. */
export type Tone = 'done' | 'red' | 'danger' | 'waiting' | 'past' | 'minor' | 'brand'
type Row = [code: number, label?: string, tone?: Tone]
type Code = number | null | undefined

/** What the codes of one field mean, in the order in which they are offered. */
export const codes = (...rows: Row[]) => codesOr(undefined, ...rows)

/** The same where every other value, a missing one included, means what `rest` means. */
export function codesOr(rest: Code, ...rows: Row[]) {
  const all = rows.map(([code, label = '', tone]) => ({ code, label, tone }))
  const find = (code: Code) => all.find(row => row.code === code) ?? all.find(row => row.code === rest)
  return {
    all,
    label: (code: Code) => find(code)?.label ?? '',
    tone: (code: Code) => find(code)?.tone,
    /** The tabs of a list that is asked for one code at a time, under this name. */
    tabs: <K extends string = 'status'>(name = 'status' as K) =>
      all.filter(({ label }) => label).map(({ code, ...tab }) => ({ ...tab, send: { [name]: code } as Record<K, number> })),
  }
}

/** The states of a record, which have names, too: `bill.status === billStatus.paid`. One without a label has no tab. */
export function states<N extends string>(rows: Record<N, Row>, rest?: Code) {
  const names = Object.entries<Row>(rows).map(([name, [code]]) => [name, code])
  return { ...(Object.fromEntries(names) as Record<N, number>), ...codesOr(rest, ...Object.values<Row>(rows)) }
}
