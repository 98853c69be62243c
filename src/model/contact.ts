/*
 * Maps contact and bank details; zalo, content and address accept a value of any kind, the others
 * are checked.
 */
import { any, date, int, type Of, record, text } from './record'

export const Contact = record({
  id: int,
  facebook: text,
  zalo: any,
  email: text,
  phoneNumber: text,
  content: any,
  address: any,
  createdAt: date,
  updatedAt: date,
  bankAccountNumber: text,
  bankAccountName: text,
  bankName: text,
})
export interface Contact extends Of<typeof Contact> {}
