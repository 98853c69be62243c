/*
 * Pins down how replies are read where the back-end leaves something out, and what a search sends.
 * The first table holds gaps that must be read as null or as an empty list, the second those that
 * must throw a TypeError. The last part runs a partial filter through `MotelPostReq` and
 * `filterQuery`.
 */
import { describe, expect, it } from 'vitest'
import { Bill } from '~/model/bill'
import type { Field } from '~/model/record'
import { dataOf, pageOf, SuccessResponse } from '../reply'
import { AllUsersKycRes, LoginResponse } from './account'
import { AddressResponse } from './address'
import { AllBoxChatRes, AllMessRes } from './chat'
import { AllTowerRes } from './listing'
import { AllNotificationResponse, AllNotiUserRes } from './notification'
import { ReportOrderRes, ReportStaticBillRes } from './report'
import { filterQuery, MotelPostReq } from './search'

/**
 * Of the required dates only updated_at is left out, so the refusal below hangs on that one.
 */
const session = { token: 't', token_expried: '2024-01-01', refresh_token_expried: '2024-01-01', created_at: '2024-01-01' }

describe('replies', () => {
  it.each<[string, Field<any>, json: object, data: unknown]>([
    ['no record', dataOf(Bill), { code: 200 }, null],
    ['a page without rows', pageOf(Bill), { data: { current_page: 1 } }, { items: null, nextPageUrl: null }],
    ['the same of buildings', AllTowerRes, { data: { current_page: 1 } }, { items: [] }],
    ['a next page by number', AllUsersKycRes, { data: { next_page_url: 2 } }, { nextPageUrl: '2' }],
    ['no unread counts', AllNotiUserRes, {}, []],
    [
      'a page one level deeper',
      AllNotificationResponse,
      { data: { list_notification: {} } },
      { listNotification: { items: null } },
    ],
    ['a report without points', ReportStaticBillRes, { data: { total_bill: 3 } }, { charts: [], totalBill: 3 }],
    ['the same of orders', ReportOrderRes, { data: { total_final: 3.5 } }, { charts: null, totalFinal: 3.5 }],
  ])('%s', (_, reply, json, data) => {
    // `toMatchObject` takes no null, hence the branch. It compares the named keys only, so a row
    // lists just what it is about.
    const read = reply.read(json).data
    if (data === null) expect(read).toBeNull()
    else expect(read).toMatchObject(data as object)
  })

  // The number 2 as next page stands in both tables: the loose page above turns it into text, the
  // strict one here refuses it.
  it.each<[string, Field<any>, json: object]>([
    ['a code with a fraction', SuccessResponse, { code: 200.5 }],
    ['a number among the rows', pageOf(Bill), { data: { data: [{}, 5] } }],
    ['a next page by number where a text is due', pageOf(Bill), { data: { next_page_url: 2 } }],
    ['areas without a list', AddressResponse, {}],
    ['conversations without a page', AllBoxChatRes, {}],
    ['messages without a list', AllMessRes, { data: {} }],
    ['a session without an end', LoginResponse, { data: session }],
  ])('refuses %s', (_, reply, json) => {
    expect(() => reply.read(json)).toThrow(TypeError)
  })
})

describe('the filter of a search', () => {
  // Drops null alone, so that false and an empty text still show up as sent.
  const sent = (values: Partial<MotelPostReq>) =>
    Object.fromEntries(Object.entries(filterQuery(MotelPostReq(values))).filter(([, value]) => value !== null))

  // `hasPet: false` vanishes because only flags that are set are copied, while `descending: false`
  // is passed on as it is. An empty `listType` is truthy and becomes '[]'; a missing one stays
  // null.
  it.each<[string, Partial<MotelPostReq>, object]>([
    ['asks for nothing at first', {}, {}],
    ['leaves out what does not matter', { hasWc: true, hasPet: false }, { hasWc: true }],
    ['writes prices with a fraction', { moneyFrom: 0, moneyTo: 20_000_000 }, { moneyFrom: '0.0', moneyTo: '20000000.0' }],
    ['lists types without blanks', { listType: [1, 3] }, { listType: '[1,3]' }],
    [
      'sends a cleared choice',
      { listType: [], sortBy: '', descending: false },
      { listType: '[]', sortBy: '', descending: false },
    ],
  ])('%s', (_, values, query) => {
    expect(sent(values)).toEqual(query)
  })
})
