/*
 * Maps a configuration record whose six fields are both read and written.
 */
import { date, int, type Of, record, text } from './record'

export const AdminConfig = record({ id: int, currentVersion: text, introApp: text, createdAt: date, updatedAt: date, type: int })
export interface AdminConfig extends Of<typeof AdminConfig> {}
