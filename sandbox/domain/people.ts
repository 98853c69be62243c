/*
 * Turns user rows into the two views that other code sends out: person gives the public part, and
 * account lays the private columns over it. Columns are copied by name from the lists below, so a
 * new column of a user stays out of both views until it is listed. Ranks, post counts and the
 * average solving time are worked out from the store at each call.
 */
import { contractStatus, postStatus } from '~/const/status'
import { type Row, store, type Values } from '../engine/store'
import { contractsOf } from './tenancy'

const rankNames = ['Thường', 'Thân thiết', 'Vip']
const hostRankNames = ['Thường', 'Uy tín', 'Vip']

/**
 * A column that the row lacks becomes null, so its key is still there. Names are parted by exactly
 * one space; a second one would add an empty key.
 */
const pick = (row: Row, keys: string) => Object.fromEntries(keys.split(' ').map(key => [key, row[key] ?? null]))
const shown = 'id name phone_number avatar_image sex is_host is_admin host_rank account_rank kyc_status created_at updated_at'
const kept = `${shown} area_code email email_verified_at phone_verified_at date_of_birth status permission ranked rank_name referral_code self_referral_code cmnd_number cmnd_front_image_url cmnd_back_image_url bank_account_number bank_account_name bank_name golden_coin silver_coin permanent_address user_name face_image reason`

const countsOf = ({ id }: Row) => {
  // Only active posts count here, while has_post in account counts a post of whatever status.
  const isTheirs = (post: Row) => post.user_id === id && post.status === postStatus.active
  return {
    total_post: store.posts.count(isTheirs),
    total_post_find_motel: store.findRoomPosts.count(isTheirs),
    total_post_roommate: store.roommatePosts.count(isTheirs),
  }
}

/** A person as others see them. */
export function person(id: number | null | undefined): Values | null {
  const user = store.users.recall(id)
  if (!user) return null
  const solved = store.problems.all(problem => problem.host_id === user.id && problem.solved_at)
  // Sums milliseconds as minutes: problems solved in 30 and 45 minutes give 75, and 75 / 2 is
  // rounded to 38. Without solved problems the average is null, not 0 / 0.
  const minutes = solved.reduce(
    (sum, problem) => sum + (Date.parse(problem.solved_at) - Date.parse(problem.created_at)) / 60_000,
    0,
  )
  return {
    ...pick(user, shown),
    ...countsOf(user),
    host_rank_name: hostRankNames[user.host_rank] ?? null,
    account_rank_name: rankNames[user.account_rank] ?? null,
    avg_minutes_resolved_problem: solved.length ? Math.round(minutes / solved.length) : null,
  }
}

/** A record together with the person whom it belongs to. */
export const withUser = (row: Row): Values => ({ ...row, user: person(row.user_id) })

/** Everything about an account, for its owner and for administrators. */
export function account(user: Row): Values {
  const rented = contractsOf(user).filter(({ status }) => status === contractStatus.inForce)
  return {
    ...person(user.id),
    ...pick(user, kept),
    has_post: store.posts.count(post => post.user_id === user.id) > 0,
    has_referral_code: Boolean(user.referral_code),
    list_motel_rented: rented.map(({ motel_id }) => {
      // A room that is gone leaves an empty object, so the list keeps one entry for each contract
      // in force.
      const motel = store.motels.get(motel_id)
      return motel ? pick(motel, 'motel_name province_name district_name wards_name address_detail province district wards') : {}
    }),
    system_permission: store.roles.get(user.system_permission_id) ?? null,
    balance_account: user.e_wallet,
    e_wallet_collaborator: { account_balance: user.e_wallet },
  }
}
