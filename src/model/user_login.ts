/*
 * Turns a signed-in account into a compact run of bytes and back. An entry is a tag, a field
 * count, then index, kind and value for each field; numbers are little-endian. Reading goes by
 * index, so it tolerates absent and unknown fields, but throws on a wrong tag, an unknown kind or
 * missing bytes.
 */
import { bool, int, type Of, record, snake, text } from './record'

// The stored form numbers the fields by their place here.
const fields = {
  name: text,
  phoneNumber: text,
  email: text,
  token: text,
  avatarImage: text,
  id: int,
  isHost: bool,
  isAdmin: bool,
}

/** An account that has signed in on this phone. */
export const UserLogin = record(fields)
export interface UserLogin extends Of<typeof UserLogin> {}

/**
 * `Object.keys` keeps the order of `fields`, so a place in this list is the stored index. Add new
 * fields at the end: one put before `id` would make old entries deliver their 5 to the wrong
 * field.
 */
const names = Object.keys(fields) as (keyof UserLogin)[]
const accountTag = 33
const [absentTag, integerTag, booleanTag, textTag] = [0, 1, 3, 4]

function pack(value: string | number | boolean | null) {
  if (value === null) return [absentTag]
  if (typeof value === 'boolean') return [booleanTag, Number(value)]
  if (typeof value === 'number') {
    const double = new DataView(new ArrayBuffer(8))
    double.setFloat64(0, value, true)
    return [integerTag, ...new Uint8Array(double.buffer)]
  }
  // The length counts UTF-8 bytes, not characters: "Á" counts as 2.
  const letters = new TextEncoder().encode(value)
  const length = new DataView(new ArrayBuffer(4))
  length.setUint32(0, letters.length, true)
  return [textTag, ...new Uint8Array(length.buffer), ...letters]
}

/** A saved account as the bytes of its entry in the box, and back. */
export const UserLoginAdapter = {
  write: (account: UserLogin) =>
    Uint8Array.from([accountTag, names.length, ...names.flatMap((name, index) => [index, ...pack(account[name])])]),

  read(entry: Uint8Array): UserLogin {
    // The entry may be a window into a larger buffer, hence its offset.
    const view = new DataView(entry.buffer, entry.byteOffset, entry.length)
    let end = 0
    // Claims the next bytes and returns where they start, leaving `end` just behind them. The
    // check matters most for texts, since `subarray` would shorten them silently.
    const take = (length: number) => {
      end += length
      if (end > entry.length) throw new RangeError('Not enough bytes available.')
      return end - length
    }
    const byte = () => view.getUint8(take(1))
    const unpack = () => {
      const tag = byte()
      if (tag === absentTag) return null
      if (tag === integerTag) return Math.trunc(view.getFloat64(take(8), true))
      if (tag === booleanTag) return byte() !== 0
      if (tag !== textTag) throw new TypeError(`a saved account holds no value of kind ${tag}`)
      // The inner `take` steps over the length, the outer one over the letters: with the length at
      // 4 and a value of 2, `start` is 8 and `end` 10.
      const start = take(view.getUint32(take(4), true))
      return new TextDecoder('utf-8', { fatal: true }).decode(entry.subarray(start, end))
    }
    if (byte() !== accountTag) throw new TypeError('not a saved account')
    // Order matters: the count is read first, then each index before its value.
    const values = new Map(Array.from({ length: byte() }, () => [byte(), unpack()]))
    return UserLogin.read(Object.fromEntries(names.map((name, index) => [snake(name), values.get(index)])))
  },
}
