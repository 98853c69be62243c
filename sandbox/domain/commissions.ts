/*
 * Follows a referral commission from the contract that causes it to the payout. Each row carries
 * two separate states: status tells whether the host has paid the service, and
 * status_commission_collaborator whether the two people have got their share. oweCommission opens
 * the row, the host reports a payment with images, and an administrator confirms it; the payout is
 * a request of its own that credits both e-wallets.
 */
import { commissionStatus, payoutStatus } from '~/const/status'
import { accept, fields } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Call, main, page } from '../engine/router'
import { admin, member, own } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { changeBalance } from './e_wallet'
import { byStatusAndDay, ownList } from './host_lists'
import { person } from './people'
import { showPost } from './posts'
import { accountsOf } from './tenancy'

/** Who brings a renter earns a commission; the host owes it, and both people's e-wallets get their share. */

/** What a rented room costs its host and brings each collaborator, by the post that offers it, alone or with its building. */
function commissionOf(post: Row, motelId: number) {
  // A post for a building covers rooms of different prices, so the rented room's own price counts
  // there. For a price of 4,000,000, 50 percent gives 2,000,000 and 10 percent 400,000; a missing
  // percentage gives 0.
  const price = post.tower_id ? store.motels.recall(motelId)!.money : post.money
  const part = (percent: number | undefined) => Math.round((price * (percent ?? 0)) / 100)
  return {
    money_commission_admin: part(post.percent_commission),
    money_commission_user: part(post.percent_commission_collaborator),
  }
}
/** Administrators may enter the collaborators' share in the post when the contract stands already. */
const shareOf = ({ money_commission_user, mo_post_id, motel_id }: Row): number =>
  money_commission_user || commissionOf(store.posts.recall(mo_post_id)!, motel_id).money_commission_user

const show = (row: Row): Values => {
  const [user, user_referral, host] = [row.user_id, row.user_referral_id, row.host_id].map(person)
  const mo_post = showPost(store.posts.recall(row.mo_post_id)!, null)
  // The share shown is the stored one, or while that is 0, what the post's present percentage
  // would give.
  return { ...row, money_commission_user: shareOf(row), user, user_referral, host, mo_post }
}

/** Called when a contract comes into force. */
export function oweCommission(contract: Row) {
  const { id: contract_id, motel_id, host_id } = contract
  // A post may offer the room directly or in its list of rooms.
  const offers = (post: Row) => post.motel_id === motel_id || post.motel_ids?.includes(motel_id)
  // Only posts with a commission above 0 are considered, and when several offer the room the first
  // one in the list is taken.
  const [post] = store.posts.all(row => row.percent_commission > 0 && offers(row))
  // Only the first renter with a referral code counts, so a contract with several referred renters
  // makes one commission.
  const renter = accountsOf(contract).find(({ referral_code }) => referral_code)
  const referrer = renter && store.users.first(({ self_referral_code }) => self_referral_code === renter.referral_code)
  // Most contracts need no commission row: without a matching post, a referral code or an owner of
  // that code, the contract goes on and nobody is told.
  if (!post || !renter || !referrer) return
  // The amounts are fixed at this moment. Later changes to the post or the price leave them alone,
  // except for a collaborators' share of 0, which shareOf works out again.
  const made = store.commissions.add({
    user_id: referrer.id,
    user_referral_id: renter.id,
    contract_id,
    motel_id,
    host_id,
    mo_post_id: post.id,
    ...commissionOf(post, motel_id),
    images_host_paid: [],
    status: commissionStatus.unpaid,
    status_commission_collaborator: payoutStatus.waiting,
  })
  notify(host_id, {
    type: 'PAYMENT_COLLABORATOR_MANAGE',
    title: 'Hoa hồng cần thanh toán',
    content: post.title,
    value: made.id,
  })
}

/**
 * Narrows by payout state on top of the usual filter. The query gives text, hence the Number;
 * without the parameter all payout states stay in.
 */
const found = (call: Pick<Call, 'query'>, rows: Row[]) => {
  const { status_commission_collaborator: payout } = call.query
  return byStatusAndDay(call, rows).filter(row => payout === undefined || row.status_commission_collaborator === Number(payout))
}
/**
 * Ownership is tested by host_id, because user_id on these rows is the person who referred the
 * renter.
 */
const ofHost = (id: number, user: Row) => own(store.commissions, id, user, 'host_id')
ownList('user/manage/commission_collaborator', store.commissions, found, show)
main.get('user/manage/commission_collaborator/{id}', member, ({ id, user }) => show(ofHost(id, user)))
main.put('user/manage/commission_collaborator/{id}', member, ({ id, user, body }) => {
  const row = ofHost(id, user)
  if (row.status !== commissionStatus.unpaid) refuse('Hoa hồng đã được thanh toán')
  // The state is written after the accepted fields and only reaches unconfirmed; an administrator
  // has to make it paid.
  store.commissions.set(row, { ...accept(body, fields({ texts: 'images_host_paid' })), status: commissionStatus.unconfirmed })
  notify(admins(store.commissions), {
    type: 'CONFIRM_COMMISSION_PAYMENT_HOST_FOR_ADMIN',
    title: 'Chủ nhà đã thanh toán hoa hồng',
    content: user.name,
    value: id,
  })
  return show(row)
})

const collector = admin(...store.commissions.rights)
main.get('admin/commission_collaborator', collector, call => page(call, found(call, store.commissions.all()), show))
main.get('admin/commission_collaborator/{id}', collector, ({ id }) => show(store.commissions.find(id)))
main.put('admin/commission_collaborator/confirm_paid_admin/{id}', collector, ({ id }) => {
  const row = store.commissions.find(id)
  // Tells a repeated confirmation apart from one that comes before the host has reported a
  // payment.
  if (row.status === commissionStatus.paid) refuse('Hoa hồng đã được xác nhận')
  if (row.status !== commissionStatus.unconfirmed) refuse('Chủ nhà chưa thanh toán hoa hồng')
  store.commissions.set(row, { status: commissionStatus.paid, date_refer_success: moment() })
  notify(row.host_id, {
    type: 'CONFIRMED_COMMISSION_COLLABORATOR_FOR_HOST',
    title: 'Đã nhận hoa hồng của bạn',
    content: '',
    value: id,
  })
  notify(admins(store.commissions), {
    type: 'CONFIRM_COMMISSION_COLLABORATOR_FOR_ADMIN',
    title: 'Hoa hồng cần trả cộng tác viên',
    content: '',
    value: id,
  })
  return show(row)
})
main.put('admin/commission_collaborator/confirm_user/{id}', collector, ({ id }) => {
  const row = store.commissions.find(id)
  if (row.status_commission_collaborator !== payoutStatus.waiting) refuse('Hoa hồng đã được trả')
  const share = shareOf(row)
  // The row stays waiting, so the payout can be asked for again once the post has a percentage for
  // collaborators.
  if (share === 0) refuse('Bài đăng chưa có phần trăm hoa hồng cho cộng tác viên')
  const people = { user_referral_id: row.user_id, user_referred_id: row.user_referral_id }
  // Both accounts are looked up before either balance moves, so a lookup that throws leaves
  // neither credited.
  const [referrer, referred] = [row.user_id, row.user_referral_id].map(userId => store.users.find(userId)) as [Row, Row]
  // The share is not split: with 400,000 each of the two gets the full 400,000. type_money_from
  // tells the referrer's entry, 0, from the referred renter's, 1.
  changeBalance(referrer, share, 'Hoa hồng giới thiệu', { ...people, type_money_from: 0 })
  changeBalance(referred, share, 'Hoa hồng giới thiệu', { ...people, type_money_from: 1 })
  // Stores the share that was paid, so a later change of the post's percentage no longer alters
  // what this row shows.
  return show(store.commissions.set(row, { money_commission_user: share, status_commission_collaborator: payoutStatus.paid }))
})
