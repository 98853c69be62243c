/*
 * Maps a banner; both dates are parsed on reading and written as strings.
 */
import { date, int, type Of, record, text } from './record'

export const Banners = record({ id: int, imageUrl: text, title: text, actionLink: text, createdAt: date, updatedAt: date })
export interface Banners extends Of<typeof Banners> {}
