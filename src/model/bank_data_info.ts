/*
 * Maps a bank's names, icon and code; missing values read as null.
 */
import { int, type Of, record, text } from './record'

export const BankDataInfo = record({ id: int, bankShortName: text, bankFullName: text, bankIcon: text, bankCode: text })
export interface BankDataInfo extends Of<typeof BankDataInfo> {}
