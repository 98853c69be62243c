/*
 * Handles an account from its owner's side: registering and logging in by a code sent to the
 * phone, the profile, the choice to be a host, the identity check and the devices for
 * notifications. Handlers register themselves on the routers when the module loads, each with the
 * rule for who may call it. They stop by `refuse`, which ends the request with a message, so a
 * write is reached only after the checks above it have passed. The user rows in `store` are the
 * shared state.
 */
import { randomBytes } from 'node:crypto'
import { accountStatus, kycStatus } from '~/const/status'
import { checkCode, sendCode } from '../engine/codes'
import { accept, fields, need, phoneOf } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, second } from '../engine/router'
import { everyone, member, tokenOf } from '../engine/session'
import { moment, type Row, store } from '../engine/store'
import { badges } from './badges'
import { account } from './people'
import { giveServices } from './services'

const byPhone = (phone: string) => store.users.first(user => user.phone_number === phone)

main.post('user/check_username', everyone, ({ body, isDevelopment }) => {
  const phone = phoneOf(body.email_or_phone_number)
  // Type 1 asks on behalf of a login, so the number must be known and not locked; type 0 asks on
  // behalf of a registration, so it must be free.
  const user = byPhone(phone)
  if (body.type === 1 && !user) refuse('Số điện thoại chưa được đăng ký')
  if (body.type === 1 && user?.status === accountStatus.locked) refuse('Tài khoản đã bị khoá')
  if (body.type === 0 && user) refuse('Số điện thoại đã được đăng ký')
  if (body.referral_code && !store.users.first(({ self_referral_code }) => self_referral_code === body.referral_code))
    refuse('Mã giới thiệu không tồn tại')
  // In development mode the app asks for no code.
  if (isDevelopment) sendCode(phone)
})

main.post('user/send_otp', everyone, ({ body }) => sendCode(phoneOf(body.phone_number)))

main.post('user/register', everyone, ({ body }) => {
  const phone = phoneOf(body.phone_number)
  need(body, { name: 'Tên không được để trống' })
  if (byPhone(phone)) refuse('Số điện thoại đã được đăng ký')
  // Checked after the name and the number, so a form that fails on those never gets as far as the
  // code. Registering returns no token, so a login has to follow; `keep` is for that second use,
  // and the login checks without it.
  checkCode(phone, body.otp, { keep: true })
  const { name, referral_code } = accept(body, fields({ text: 'name referral_code' }))
  // `newAccount` is declared further down, which works because this runs on a request, when the
  // module has long been loaded. An empty referral code is stored as null.
  const user = store.users.add({
    ...newAccount(phone, name.trim()),
    session_key: randomBytes(12).toString('base64url'),
    referral_code: referral_code || null,
  })
  giveServices(user)
  return { id: user.id, name: user.name, phone_number: phone }
})

/** An account starts without a type; the app asks for it. */
export const newAccount = (phone: string, name: string) => ({
  name,
  phone_number: phone,
  area_code: '+84',
  phone_verified_at: moment(),
  self_referral_code: phone.slice(-9),
  sex: 0,
  status: accountStatus.open,
  is_host: null as boolean | null,
  is_admin: false,
  ranked: 0,
  account_rank: 1,
  host_rank: 0,
  kyc_status: kycStatus.none,
  golden_coin: 0,
  silver_coin: 0,
  e_wallet: 0,
})

/** What a login gives: the token, and whose it is. */
export function loginOf(user: Row) {
  // Both tokens are the same value, and both are reported to last 365 days from now.
  const [now, later] = [moment(), moment(Date.now() + 365 * 86_400_000)]
  return {
    id: user.id,
    user_id: user.id,
    token: tokenOf(user),
    refresh_token: tokenOf(user),
    token_expried: later,
    refresh_token_expried: later,
    created_at: now,
    updated_at: now,
    user: account(user),
  }
}
main.post('user/login', everyone, ({ body }) => {
  const phone = phoneOf(body.phone_number)
  // `refuse` throws, so it can stand after `??`, and `user` is a found row from here on.
  const user = byPhone(phone) ?? refuse('Số điện thoại chưa được đăng ký')
  if (user.status === accountStatus.locked) refuse('Tài khoản đã bị khoá')
  checkCode(phone, body.otp)
  return loginOf(user)
})

main.get('user/badges', member, ({ user }) => badges(user))

main.get('user/noti_unread', everyone, ({ query }) =>
  (query.user_ids ?? '')
    .split(',')
    .map(Number)
    .filter(id => store.users.get(id))
    .map(id => ({ user_id: id, noti_unread: unread(id) })),
)
/**
 * Counts on each call and keeps no number of its own, so a note that is marked as read needs no
 * second update.
 */
const unread = (id: number) => store.notifications.count(note => note.user_id === id && note.unread)

/** Whether the store's reviewers are looking at the app; it then hides what they must not see. */
main.get('user/login_apple', everyone, () => false)

const profile = fields({ text: 'name email avatar_image', date: 'date_of_birth', int: 'sex' })
main.put('user/profile', member, ({ user, body }) => {
  const values = accept(body, profile)
  // A profile may be sent in part: without `name` the old one stays, but a name that is sent can't
  // be empty.
  if (values.name !== undefined) need(values, { name: 'Tên không được để trống' })
  store.users.set(user, values)
})

main.put('user/host', member, ({ user, body }) => {
  // A new account has null here until its owner chooses, and null is refused as an answer; it has
  // to be true or false.
  if (typeof body.is_host !== 'boolean') refuse('Bạn chưa chọn loại tài khoản')
  // A host with rooms stays one; what belongs to them needs an owner.
  if (!body.is_host && store.motels.first(motel => motel.user_id === user.id)) refuse('Tài khoản đang có phòng cho thuê')
  store.users.set(user, { is_host: body.is_host })
})

/** For accounts that came without one. The number tells whose contracts and rooms somebody sees, so nobody changes to another. */
main.put('user/profile/phone_number', member, ({ user, body }) => {
  const phone = phoneOf(body.phone_number)
  // Somebody who sends the number they already have passes both checks, so repeating the request
  // does no harm.
  if (user.phone_number && user.phone_number !== phone) refuse('Tài khoản đã có số điện thoại')
  if (!user.phone_number && byPhone(phone)) refuse('Số điện thoại đã được đăng ký')
  store.users.set(user, { phone_number: phone })
})

/** The form of the identity check holds the profile as well. */
const identity = fields({
  text: 'name email avatar_image user_name permanent_address cmnd_number face_image cmnd_back_image_url cmnd_front_image_url',
  date: 'date_of_birth',
  int: 'sex',
})
second.put('user/kyc', member, ({ user, body }) => {
  // Waiting and verified accounts are stopped here, which leaves those that never sent a form and
  // those that were refused.
  if (user.kyc_status === kycStatus.waiting) refuse('Thông tin của bạn đang chờ duyệt')
  if (user.kyc_status === kycStatus.verified) refuse('Tài khoản đã được xác thực')
  // What the form leaves out is taken from the account, so after a refusal one can send just the
  // new portrait, while the stored card and address still count. `need` looks at the merged
  // values, but what is written below is only what was sent.
  const values = accept(body, identity)
  need(
    { ...user, ...values },
    {
      name: 'Tên không được để trống',
      user_name: 'Họ và tên không được để trống',
      permanent_address: 'Vui lòng chọn địa chỉ',
      cmnd_number: 'Số CMND/CCCD không được để trống',
      face_image: 'Vui lòng chụp ảnh chân dung',
      cmnd_back_image_url: 'Vui lòng chọn ảnh CMND/CCCD',
      cmnd_front_image_url: 'Vui lòng chọn ảnh CMND/CCCD',
    },
  )
  // The state comes after the spread, so it wins over anything in the form. `reason` is cleared
  // because it belonged to the previous refusal.
  store.users.set(user, { ...values, kyc_status: kycStatus.waiting, reason: null })
  notify(admins(store.users), {
    type: 'KYC_MANAGE',
    title: 'Yêu cầu xác thực tài khoản',
    content: `${user.name} đã gửi thông tin xác thực`,
    value: user.id,
  })
})

/** A device belongs to the user who registered it last. */
main.post('device_token_user', member, ({ user, body }) => {
  const device_token = body.device_token
  // A missing or empty token is passed over without an error, so the app can call this even if the
  // phone gave it none.
  if (typeof device_token !== 'string' || !device_token) return
  // Looks for the token alone, whoever owns it, and moves the row to the new user. A second row
  // would send one phone the messages of two accounts.
  const known = store.deviceTokens.first(row => row.device_token === device_token)
  if (known) store.deviceTokens.set(known, { user_id: user.id })
  else store.deviceTokens.add({ user_id: user.id, device_token })
})
// Comes without a login token, after a logout; so it takes away only the pair that it names.
main.delete('device_token_user', everyone, ({ body }) => {
  const known = store.deviceTokens.first((row: Row) => row.device_token === body.device_token && row.user_id === body.user_id)
  if (known) store.deviceTokens.remove(known)
})
