/*
 * Maps contact and bank details; apart from the integer id, each field is a text or null.
 */
import { int, type Of, record, text } from './record'

export const AdminContact = record({
  id: int,
  facebook: text,
  zalo: text,
  email: text,
  phoneNumber: text,
  content: text,
  address: text,
  bankAccountName: text,
  bankAccountNumber: text,
  bankName: text,
})
export interface AdminContact extends Of<typeof AdminContact> {}
