import type { DateTime } from '~/model/date_time'

const whole = (locale: string) => new Intl.NumberFormat(locale, { maximumFractionDigits: 0, signDisplay: 'negative' })
const dotted = whole('id-ID')
const commaed = whole('en-US')

const toNumber = (value: number | string) => {
  const number = typeof value === 'string' && !value.trim() ? Number.NaN : Number(value)
  if (!Number.isFinite(number)) throw new TypeError(`expected a number, got "${value}"`)
  return number
}

const banks: Record<string, string> = {
  BIDV: 'Ngân hàng TMCP Đầu tư và Phát triển Việt Nam(BIDV)',
  VCB: 'Ngân hàng TMCP Ngoại thương Việt Nam(Vietcombank)',
  TCB: 'Ngân hàng TMCP Kỹ thương Việt Nam(Techcombank)',
  MB: 'Ngân hàng TMCP Quân Đội(MBBank)',
  AGRIBANK: 'Ngân hàng Nông nghiệp và Phát triển Nông thôn Việt Nam(Agribank)',
}

/** From so many hours on, an age is counted in units of so many hours. */
const ages = [
  { from: 8760, unit: 8760, name: 'năm' },
  { from: 720, unit: 720, name: 'tháng' },
  { from: 168, unit: 168, name: 'tuần' },
  { from: 24, unit: 24, name: 'ngày' },
  { from: 1, unit: 1, name: 'giờ' },
  { from: 0, unit: 1 / 60, name: 'phút' },
]

export const LumoStringUtils = {
  /** 1.500.000; the caller adds the unit. */
  convertToMoney: (value: number | string) => dotted.format(toNumber(value)),
  /** 1,500,000, as amounts stand inside input fields. */
  convertToUnit: (value: number | string) => commaed.format(toNumber(value)),
  /** Turns an amount typed in a field back into plain digits. */
  convertFormatText: (value: string) => value.replaceAll(',', ''),
  removeDecimalZeroFormat: (x: number) => x.toFixed(Number.isInteger(x) ? 0 : 1),

  displayTimeAgoFromTime(date: Date | DateTime) {
    const hours = (Date.now() - date.valueOf()) / 3_600_000
    const age = ages.find(({ from }) => hours >= from)
    // A phone's clock may run behind the server's: what was just sent is then in the future.
    const count = age ? Math.floor(hours / age.unit) : 0
    return count ? `${count} ${age?.name} trước` : 'Đang hoạt động'
  },

  convertAddress: (text: string) => text.replace(/Thành [Pp]hố|Tỉnh|Quận|Huyện/g, ''),
  convertBankName: (code: string) => (Object.hasOwn(banks, code) ? banks[code]! : ''),
  isNotEmpty: (value: unknown): value is string => typeof value === 'string' && value !== '',
}
