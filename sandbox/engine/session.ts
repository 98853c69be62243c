import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { accountStatus } from '~/const/status'
import { refuse } from './refusal'
import type { Access, Call } from './router'
import { type Row, store, type Table } from './store'

/** Kept between runs, so that a restart of the development server logs nobody out. */
const secret = (() => {
  const folder = join('node_modules', '.cache')
  const file = join(folder, 'stavira_sandbox_key')
  try {
    return readFileSync(file)
  } catch {
    const made = randomBytes(32)
    try {
      mkdirSync(folder, { recursive: true })
      writeFileSync(file, made, { mode: 0o600 })
    } catch {
      // A folder that can't be written only means new logins after the next start.
    }
    return made
  }
})()

const sign = (user: Row, salt: string) =>
  createHmac('sha256', secret).update(`${user.id} ${user.session_key} ${salt}`).digest('base64url')

/** A login token. All tokens of a user stay valid, also after a logout: saved accounts sign in again with them. */
export function tokenOf(user: Row) {
  const salt = randomBytes(12).toString('base64url')
  return `${user.id}.${salt}.${sign(user, salt)}`
}

export function userOf(token: unknown): Row | null {
  if (typeof token !== 'string') return null
  const [id, salt, signature] = token.split('.')
  const user = store.users.get(Number(id))
  if (!user || !salt || !signature || user.status === accountStatus.locked) return null
  const [given, right] = [Buffer.from(signature), Buffer.from(sign(user, salt))]
  return given.length === right.length && timingSafeEqual(given, right) ? user : null
}

type Member = Omit<Call, 'user'> & { user: Row }

export const everyone: Access<Call> = call => call

export const member: Access<Member> = call => {
  if (!call.user) refuse('Phiên đăng nhập không hợp lệ, mời đăng nhập lại', 401)
  return call as Member
}

/** Somebody without a role may do everything, somebody with one what its flags say. */
export const hasRight = (user: Row, ...rights: string[]) => {
  const role = store.roles.get(user.system_permission_id)
  return !role || rights.length === 0 || rights.some(right => role[right] === true)
}
/** Whether an administrator holds one of these rights. */
export const isAllowed = (user: Row, ...rights: string[]) => user.is_admin && hasRight(user, ...rights)

export const admin =
  (...rights: string[]): Access<Member> =>
  call => {
    const known = member(call)
    if (!isAllowed(known.user, ...rights)) refuse('Bạn không có quyền truy cập chức năng này')
    return known
  }

/** Whether an administrator handles everybody's records of a kind. */
export const mayHandle = (user: Row, { rights }: Table) => rights.length > 0 && isAllowed(user, ...rights)

/** The record that a request names, for its owner and for administrators who handle its kind. */
export function own(table: Table, id: number, user: Row, owner = 'user_id'): Row {
  const row = table.find(id)
  return row[owner] === user.id || mayHandle(user, table) ? row : refuse('Bạn không có quyền thực hiện thao tác này')
}
