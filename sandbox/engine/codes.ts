import { randomInt } from 'node:crypto'
import { refuse } from './refusal'

const LIFE = 5 * 60_000
const TRIES = 5
const codes = new Map<string, { code: string; until: number; tries: number }>()

const line = (what: string, phone: string) => `Mã ${what} của ${phone}: `

/** Makes a one-time code. It is told in the terminal only. */
export function sendCode(phone: string, what = 'đăng nhập') {
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  codes.set(what + phone, { code, until: Date.now() + LIFE, tries: TRIES })
  console.log(line(what, phone) + code)
}

/** A registration leaves the code for the login that follows it. */
export function checkCode(phone: string, given: unknown, { what = 'đăng nhập', keep = false } = {}) {
  const sent = codes.get(what + phone)
  if (!sent || sent.until < Date.now() || sent.tries === 0) refuse('Mã xác thực đã hết hạn, vui lòng lấy mã mới')
  if (sent.code !== given) {
    sent.tries--
    refuse('Mã xác thực không đúng')
  }
  if (!keep) codes.delete(what + phone)
}

/** The last code for a number in the output of the server's process; for browser tests, which see only that. */
export function readCode(output: string, phone: string, what = 'đăng nhập') {
  const start = output.lastIndexOf(line(what, phone))
  return start < 0 ? null : (/: (\d{6})/.exec(output.slice(start))?.[1] ?? null)
}
