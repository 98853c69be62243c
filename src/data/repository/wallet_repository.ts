/*
 * Declares the calls of the wallet: deposits, transactions, the user's bank accounts and
 * withdrawals. All of them go through `LumoService2`, also where `UserManageRepository` uses the
 * same path through the other client.
 */
import { LumoService2 } from '~/data/remote/clients'
import { dataOf, pageOf, SuccessResponse } from '~/data/remote/reply'
import { keys, whole } from '~/data/remote/rest_client'
import { BankDataInfo } from '~/model/bank_data_info'
import { BankInfo } from '~/model/bank_info'
import { Deposit } from '~/model/deposit'
import { required } from '~/model/record'
import { Transactions } from '~/model/transactions'

/**
 * `createWithdrawRequest` and `requestWithdrawal` in `UserManageRepository` share a path but not a
 * contract: this one also names a bank account and a one-time code. Editing an account sends the
 * whole `BankInfo`, with the id for the path beside it.
 */
export const WalletRepository = {
  createDepositRequest: LumoService2.repeatable('user/deposits', dataOf(Deposit), keys('requestAmount')),
  getListTransactions: LumoService2.get('user/community/wallet/transactions', pageOf(Transactions), 'page type'),
  getUserBankList: LumoService2.get('user/community/banks', pageOf(BankInfo), 'page'),
  getBankDetail: LumoService2.get('user/community/banks/{id}', dataOf(BankInfo)),
  createBankUser: LumoService2.post('user/community/banks', dataOf(BankInfo), whole(BankInfo)),
  editBankUser: LumoService2.put('user/community/banks/{id}', dataOf(BankInfo), whole(BankInfo)),
  deleteBankUser: LumoService2.delete('user/community/banks/{id}', SuccessResponse),
  getListBankData: LumoService2.get('user/community/banks-data', pageOf(BankDataInfo), 'page'),
  createWithdrawRequest: LumoService2.post(
    'user/community/request_withdrawals',
    dataOf(required(Transactions)),
    keys('amountMoney bankId otp'),
  ),
}
