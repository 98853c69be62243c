import type { InputHTMLAttributes } from 'react'
import { groupPrice, groupThousands } from './thousands'

export interface Kind {
  inputMode?: InputHTMLAttributes<HTMLInputElement>['inputMode']
  autoComplete?: string
  format?: (text: string, caret: number) => [string, number]
}

const without =
  (unwanted: RegExp) =>
  (text: string, caret: number): [string, number] => [
    text.replace(unwanted, ''),
    text.slice(0, caret).replace(unwanted, '').length,
  ]
/** Some phones paste "ề" as a letter and two marks: they become one, so that a title of 50 letters has no more. */
export const joined = (text: string, caret: number): [string, number] => [
  text.normalize(),
  text.slice(0, caret).normalize().length,
]

/** What is typed decides the keyboard and what it lets through; without one the text may have several lines. */
export const kinds = {
  text: {},
  /** The user's own. */
  name: { autoComplete: 'name' },
  phone: { inputMode: 'tel', autoComplete: 'tel-national' }, // numbers are taken without +84
  email: { inputMode: 'email', autoComplete: 'email' },
  url: { inputMode: 'url' },
  /** A text of digits, such as the number of an identity card. */
  digits: { inputMode: 'numeric', format: without(/\D/g) },
  /** How many, in any words: 12, 6-12, 1,5. */
  many: { inputMode: 'numeric' },
  /** A whole number. A point stays until the field is left: without it, 87.5 would turn into 875. */
  number: { inputMode: 'numeric', format: without(/[^\d.,]/g) },
  money: { inputMode: 'numeric', format: groupThousands },
  /** Of one unit, such as a kWh. */
  price: { inputMode: 'decimal', format: groupPrice },
} satisfies Record<string, Kind>
export type TextInputType = keyof typeof kinds
