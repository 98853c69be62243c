/*
 * Checks which screen and props a notification's type and reference lead to, without opening
 * anything.
 */
import { expect, test } from 'vitest'
import { User } from '~/model/user'
import * as screens from '~/screen/screens'
import { targetOf } from './notification_navigator'

/**
 * Turns a target into the screen's export name and its props, so that a failed row names the
 * screen; undefined passes through.
 */
const nameOf = (target: ReturnType<typeof targetOf>) =>
  target && [Object.entries(screens).find(([, screen]) => screen === target[0])?.[0], target[1]]

// 'toString' exists on every plain object, so it proves that inherited keys are not taken for
// events. '12abc' and '-3' are not made of digits alone, while 'anything' does no harm where the
// reference is ignored.
test.each([
  ['POST_APPROVED', null, ['ListPostManagementScreen', { initTab: 1 }]],
  ['POST_CANCEL', null, ['ListPostManagementScreen', { initTab: 2 }]],
  ['POST_APPROVED_AND_VERIFIED', '57', ['RoomInformationScreen', { id: 57, hideBottomBar: true }]],
  ['CONFIRM_CONTRACT', '12', ['UpdateContractScreen', { id: 12 }]],
  ['CONTRACT_EXPIRED_MANAGE', '12', ['AddContractScreen', { contractId: 12 }]],
  ['REPORT_PROBLEM_DONE', '3', ['AddProblemScreen', { problemId: 3 }]],
  ['NEW_MESSAGE', '57', ['ChatDetailScreen', { user: User({ id: 57 }) }]],
  ['ORDER_SHIPPING', 'DH-2031', ['OrderHistoryDetailScreen', { orderCode: 'DH-2031' }]],
  ['WALLET_MANAGE', null, ['WalletAdminManagerReviewHistory', { initialIndex: 1 }]],
  ['EXTEND_BILL', 'anything', ['BillScreen', undefined]],
  // Nothing to see, an unknown event, or a reference of the wrong kind: nothing opens.
  ['RENTER_CONFIRMED', '5', undefined],
  ['toString', '5', undefined],
  [null, '5', undefined],
  ['NEW_BILL', null, undefined],
  ['NEW_BILL', '12abc', undefined],
  ['NEW_BILL', '-3', undefined],
  ['ORDER_SUCCESS', '', undefined],
])('%s about %s', (type, referencesValue, opens) => {
  expect(nameOf(targetOf({ type, referencesValue }))).toEqual(opens)
})
