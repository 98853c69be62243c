/** Digits only, in threes: 1,000,000. The caret keeps its place among the digits, before a "," so that deleting gets past it. */
export function groupThousands(text: string, caret = text.length): [text: string, caret: number] {
  const digits = text.replace(/\D/g, '').replace(/^0+(?=\d)/, '')
  const grouped = digits.replace(/\B(?=(\d{3})+$)/g, ',')
  let behind = Math.min(text.slice(caret).replace(/\D/g, '').length, digits.length)
  let at = grouped.length
  while (behind) if (grouped[--at] !== ',') behind--
  return [grouped, grouped[at - 1] === ',' ? at - 1 : at]
}

/** The number in a typed text; none while it is empty, or no number. */
export function numberIn(text: string) {
  const number = /\d/.test(text) ? Number(text.replaceAll(',', '')) : Number.NaN
  return Number.isNaN(number) ? undefined : number
}
