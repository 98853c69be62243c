/*
 * Maps a piece of furniture; missing images read as [] and null is written as [].
 */
import { any, full, int, list, type Of, record, text } from './record'

export const Furniture = record({ name: text, quantity: int, images: full(list(any)) })
export interface Furniture extends Of<typeof Furniture> {}
