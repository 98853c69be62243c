import type { Field } from '~/model/record'

/** Passes on what a live event carries; one that can't be read is dropped. */
export const hear =
  <T>(type: Field<T>, handle: (value: T) => void) =>
  (payload: unknown) => {
    let value: T
    try {
      value = type.read(payload)
    } catch (error) {
      return console.error('ERROR:', error)
    }
    handle(value)
  }
