/*
 * Maps four totals, each a number that may have a fraction.
 */
import { type Of, real, record } from './record'

export const Dashboard = record({ totalDeposit: real, totalGoldenCoin: real, totalSilverCoin: real, totalWithdraw: real })
export interface Dashboard extends Of<typeof Dashboard> {}
