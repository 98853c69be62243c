/*
 * Reads what a new bill is based on, and pages of potential users, their history and tower
 * support, which are empty lists when no rows come.
 */
import { Bill } from '~/model/bill'
import { Contract } from '~/model/contract'
import { HistoryUserPotential } from '~/model/history_user_potential'
import { PotentialUser } from '~/model/potential_user'
import { type Of, orEmpty, record } from '~/model/record'
import { SupportManageTower } from '~/model/support_manage_tower'
import { dataOf, pageOf } from '../reply'

/** What a room's next bill starts from. */
export const OldBill = record({ billClosest: Bill, contract: Contract })
export interface OldBill extends Of<typeof OldBill> {}

/**
 * Not marked as required: a reply without data gives null instead of throwing.
 */
export const OldBillRes = dataOf(OldBill)
export const AllPotentialUserRes = pageOf(PotentialUser, orEmpty)
export const AllHistoryPotentialRes = pageOf(HistoryUserPotential, orEmpty)
export const AllSupportManageTowerRes = pageOf(SupportManageTower, orEmpty)
