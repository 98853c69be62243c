/*
 * Declares the account calls as one table, in which each entry binds a path to the shape of its
 * reply and, where something is to be sent, to a description of the parameters. The calls are
 * built once, when the module loads, and the table keeps no state between them. Two clients are in
 * use: the withdrawal code and kyc go through LumoService2, the others through LumoService, so the
 * client is part of an entry as much as its path is.
 */
import { LumoService, LumoService2 } from '~/data/remote/clients'
import { dataOf, SuccessResponse } from '~/data/remote/reply'
import { LoginResponse } from '~/data/remote/response_request/account'
import { AllNotiUserRes } from '~/data/remote/response_request/notification'
import { fixed, keys, whole } from '~/data/remote/rest_client'
import { Badge } from '~/model/badge'
import { Profile } from '~/model/profile'
import { bool } from '~/model/record'
import { User } from '~/model/user'

/**
 * login adds is_otp by itself, so a caller supplies only phoneNumber and otp. getAllNotiUser turns
 * undefined into null but leaves an empty string as it is, since ?? replaces only null and
 * undefined. updateProfile and kycUser both describe what they send by the User model, so a change
 * to that model bears on both, while updateHost and updatePhoneProfile name their single key and
 * are untouched by it.
 */
export const AccountRepository = {
  login: LumoService.repeatable('user/login', LoginResponse, fixed({ is_otp: true }, keys('phoneNumber otp'))),
  register: LumoService.repeatable('user/register', dataOf(Profile), keys('name phoneNumber otp referralCode?')),
  checkExists: LumoService.repeatable('user/check_username', SuccessResponse, keys('emailOrPhoneNumber referralCode? type')),
  sendOtp: LumoService.repeatable('user/send_otp', SuccessResponse, keys('phoneNumber')),
  sendOtpWithdraw: LumoService2.repeatable('user/community/request_withdrawals/otp', SuccessResponse),
  getBadge: LumoService.get('user/badges', dataOf(Badge)),
  getAllNotiUser: LumoService.get('user/noti_unread', AllNotiUserRes, { userIds: (ids?: string | null) => ids ?? null }),
  getCheckApple: LumoService.get('user/login_apple', dataOf(bool)),
  updateProfile: LumoService.put('user/profile', SuccessResponse, whole(User)),
  kycUser: LumoService2.put('user/kyc', SuccessResponse, whole(User)),
  updateHost: LumoService.put('user/host', SuccessResponse, keys('isHost')),
  updatePhoneProfile: LumoService.put('user/profile/phone_number', SuccessResponse, keys('phoneNumber')),
}
