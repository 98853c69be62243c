import type { DateTime } from './date_time'
import { now } from './now'

const toNumber = (value: number | string) => {
  const number = typeof value === 'string' && !value.trim() ? Number.NaN : Number(value)
  if (!Number.isFinite(number)) throw new TypeError(`expected a number, got "${value}"`)
  return number
}
/** Whole, in groups of three. To load the browser's own formats takes a cheap phone as long as drawing a screen of rooms. */
const grouped = (mark: string) => (value: number | string) => {
  const number = toNumber(value)
  const digits = Math.abs(number).toFixed(0)
  return (number < 0 && digits !== '0' ? '-' : '') + digits.replace(/\B(?=(\d{3})+$)/g, mark)
}

const banks: Record<string, string> = {
  BIDV: 'Ngân hàng TMCP Đầu tư và Phát triển Việt Nam(BIDV)',
  VCB: 'Ngân hàng TMCP Ngoại thương Việt Nam(Vietcombank)',
  TCB: 'Ngân hàng TMCP Kỹ thương Việt Nam(Techcombank)',
  MB: 'Ngân hàng TMCP Quân Đội(MBBank)',
  AGRIBANK: 'Ngân hàng Nông nghiệp và Phát triển Nông thôn Việt Nam(Agribank)',
}

const HOUR = 3_600_000
/** What an age is counted in, from the largest unit that fits. */
const ages = [
  { unit: 8760 * HOUR, name: 'năm' },
  { unit: 720 * HOUR, name: 'tháng' },
  { unit: 168 * HOUR, name: 'tuần' },
  { unit: 24 * HOUR, name: 'ngày' },
  { unit: HOUR, name: 'giờ' },
  { unit: HOUR / 60, name: 'phút' },
]

export const LumoStringUtils = {
  /** 1.500.000; the caller adds the unit. */
  convertToMoney: grouped('.'),
  /** 1,500,000, as amounts stand inside input fields. */
  convertToUnit: grouped(','),
  /** Turns an amount typed in a field back into plain digits. */
  convertFormatText: (value: string) => value.replaceAll(',', ''),
  removeDecimalZeroFormat: (x: number) => x.toFixed(Number.isInteger(x) ? 0 : 1),

  displayTimeAgoFromTime(date: Date | DateTime) {
    const age = now() - (date instanceof Date ? date.getTime() : date.instant)
    // A phone's clock may run behind the server's: what was just sent then lies in the future.
    const fit = ages.find(({ unit }) => age >= unit)
    return fit ? `${Math.floor(age / fit.unit)} ${fit.name} trước` : 'Đang hoạt động'
  },

  convertAddress: (text: string) => text.replace(/Thành [Pp]hố|Tỉnh|Quận|Huyện/g, ''),
  convertBankName: (code: string) => (Object.hasOwn(banks, code) ? banks[code]! : ''),
  isNotEmpty: (value: unknown): value is string => typeof value === 'string' && value !== '',
}
