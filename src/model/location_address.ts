/*
 * Maps a place by its integer id, a name and a type held as text.
 */
import { int, type Of, record, text } from './record'

export const LocationAddress = record({ id: int, name: text, type: text })
export interface LocationAddress extends Of<typeof LocationAddress> {}
