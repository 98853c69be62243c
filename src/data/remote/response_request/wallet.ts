/*
 * Reads the points of a graph by month, and loose pages of withdrawal requests and wallet history,
 * whose next page may come as a number.
 */
import { int, type Of, real, record } from '~/model/record'
import { RequestWithdrawals } from '~/model/request_withdrawals'
import { WalletHistory } from '~/model/wallet_history'
import { listOf, loosePageOf } from '../reply'

export const Graph = record({ month: int, value: real })
export interface Graph extends Of<typeof Graph> {}

export const GraphRes = listOf(Graph)
export const AllRequestWithdrawalsRes = loosePageOf(RequestWithdrawals)
export const AllWalletHistoryRes = loosePageOf(WalletHistory)
