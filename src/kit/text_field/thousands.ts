/** A stored amount may have a fraction. What is typed has none: it goes with the first key, and never just its point. */
const withoutFraction = (text: string) => text.replace(/\.\d{0,2}$/, '')

/** A stored amount as its field shows it: 3,500.5. */
export function grouped(value: number) {
  const [whole = '', fraction] = String(value).split('.')
  return groupThousands(whole)[0] + (fraction ? `.${fraction}` : '')
}

/** Digits only, in threes: 1,000,000. The caret keeps its place among the digits, before a "," so that deleting gets past it. */
export function groupThousands(typed: string, caret = typed.length): [text: string, caret: number] {
  const text = withoutFraction(typed)
  const digits = text.replace(/\D/g, '').replace(/^0+(?=\d)/, '')
  const grouped = digits.replace(/\B(?=(\d{3})+$)/g, ',')
  let behind = Math.min(text.slice(caret).replace(/\D/g, '').length, digits.length)
  let at = grouped.length
  while (behind) if (grouped[--at] !== ',') behind--
  return [grouped, grouped[at - 1] === ',' ? at - 1 : at]
}

/** The same for what may cost half a dong: a point at the end stays with up to two digits, a "," typed there is one. */
export function groupPrice(typed: string, caret = typed.length): [text: string, caret: number] {
  const text = typed.replace(/,$/, '.')
  const end = text.search(/\d\.\d{0,2}$/) + 1
  if (!end) return groupThousands(text, caret)
  const [whole, at] = groupThousands(text.slice(0, end), Math.min(caret, end))
  return [whole + text.slice(end), at + Math.max(caret - end, 0)]
}

/** The number in a typed text; none while it is empty, or no number. */
export function numberIn(text: string) {
  const number = /\d/.test(text) ? Number(text.replaceAll(',', '')) : Number.NaN
  return Number.isNaN(number) ? undefined : number
}

/** The same for a whole number, written as people do: 1.234 has a thousand, 87,5 a fraction that does not count. */
export const wholeIn = (text: string) => numberIn(text.replace(/[.,](?=\d{3}(?!\d))/g, '').replace(/[.,].*/, ''))
