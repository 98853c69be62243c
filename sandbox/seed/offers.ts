/*
 * Holds the templates for what is let and turns a room's facts into the words of its post. A kind
 * is drawn first and sets the ranges for the room; title then fills one of its name templates,
 * promised reads that title back into flags, and describe writes the text from the flags. The
 * caller has to put the promised flags on the offer before calling describe, or the text may deny
 * what the title says. The draws made here come from the one shared random sequence, so adding or
 * moving one changes the data made after it.
 */
import type { Values } from '../engine/store'
import type { Place } from './places'
import { between, one, some } from './random'

export interface Kind {
  type: number
  /** In thousands of dong a month. */
  money: [number, number]
  /**
   * In square metres, with both ends included, as between draws them.
   */
  area: [number, number]
  capacity: [number, number]
  /** How much of the amenities it has. */
  comfort: number
  /**
   * Templates whose braces may hold area, street, near, lane or floors, the keys that title fills
   * in. Another word would come out as undefined.
   */
  names: string[]
  pictures: string[]
}
const kinds: Kind[] = [
  {
    type: 0,
    money: [1800, 3600],
    area: [14, 25],
    capacity: [1, 3],
    comfort: 0.35,
    names: [
      'Phòng trọ khép kín {area}m² {street}',
      'Phòng trọ sạch sẽ gần {near}',
      'Trọ giờ giấc tự do ngõ {lane} {street}',
      'Phòng trọ thoáng mát, an ninh, gần {near}',
      'Trọ sinh viên giá tốt gần {near}',
    ],
    pictures: ['bed', 'desk', 'window', 'street'],
  },
  {
    type: 4,
    money: [3200, 6200],
    area: [22, 38],
    capacity: [2, 4],
    comfort: 0.75,
    names: [
      'Chung cư mini full đồ {street}',
      'Chung cư mini có thang máy gần {near}',
      'Studio {area}m² ban công thoáng {street}',
      'Phòng full nội thất gần {near}',
      'CCMN mới xây ngõ {lane} {street}',
    ],
    pictures: ['bed', 'kitchen', 'desk', 'window', 'bathroom', 'street'],
  },
  {
    type: 3,
    money: [6500, 13500],
    area: [45, 80],
    capacity: [3, 5],
    comfort: 0.85,
    names: [
      'Căn hộ 2 phòng ngủ {area}m² {street}',
      'Căn hộ chung cư view đẹp gần {near}',
      'Chung cư {area}m² đủ đồ, dọn vào ở ngay',
    ],
    pictures: ['window', 'kitchen', 'bed', 'desk', 'bathroom', 'street'],
  },
  {
    type: 1,
    money: [7500, 17000],
    area: [50, 120],
    capacity: [4, 8],
    comfort: 0.5,
    names: [
      'Nhà nguyên căn {floors} tầng ngõ {lane} {street}',
      'Nhà riêng {area}m² gần {near}',
      'Cho thuê nhà nguyên căn {street}',
    ],
    pictures: ['street', 'kitchen', 'bed', 'window', 'bathroom'],
  },
  {
    type: 2,
    money: [2600, 5200],
    area: [18, 32],
    capacity: [1, 3],
    comfort: 0.8,
    names: ['Homestay xinh gần {near}', 'Homestay {area}m² ban công nhiều nắng', 'Phòng homestay dài hạn {street}'],
    pictures: ['window', 'bed', 'desk', 'kitchen'],
  },
]
/**
 * Taken by position, so these two kinds must stay first and in this order in the list.
 */
export const [plain, mini] = kinds as [Kind, Kind]
/**
 * Of the eleven entries plain and mini have four each, three here and one from kinds. The other
 * three kinds come up once in eleven draws each.
 */
export const anyKind = () => one([plain, plain, plain, mini, mini, mini, ...kinds])

/**
 * The names are listed in a description in this order, and a title with full or đủ đồ in it
 * promises all of these flags.
 */
export const furniture: [flag: string, name: string][] = [
  ['has_air_conditioner', 'điều hoà'],
  ['has_water_heater', 'nóng lạnh'],
  ['has_bed', 'giường'],
  ['has_mattress', 'nệm'],
  ['has_wardrobe', 'tủ quần áo'],
  ['has_kitchen', 'kệ bếp'],
  ['has_fridge', 'tủ lạnh'],
  ['has_washing_machine', 'máy giặt'],
  ['has_table', 'bàn ghế'],
  ['has_curtain', 'rèm'],
]
export const rare = [
  'has_decorative_lights',
  'has_mirror',
  'has_picture',
  'has_pillow',
  'has_shoes_rasks',
  'has_sofa',
  'has_tree',
  'has_kitchen_stuff',
  'has_ceiling_fans',
  'has_tivi',
  'has_pet',
]
export const features = [
  'has_window',
  'has_security',
  'has_free_move',
  'has_own_owner',
  'has_finger_print',
  'has_balcony',
  'has_mezzanine',
]

/** What a title promises, the room has. */
const promises: [words: RegExp, flags: string[]][] = [
  [/full|đủ đồ/, furniture.map(([flag]) => flag)],
  [/khép kín/, ['has_wc']],
  [/ban công/, ['has_balcony']],
  [/tự do/, ['has_free_move']],
  [/an ninh/, ['has_security']],
]
/**
 * Gives true flags and no false ones, so assigning the result takes nothing away that the room
 * already had. A title without a matching word gives an empty object.
 */
export const promised = (text: string) =>
  Object.fromEntries(promises.flatMap(([words, flags]) => (words.test(text) ? flags.map(flag => [flag, true]) : [])))

/**
 * Puts a dot before each group of three digits counted from the end, so 3500 becomes 3.500. The \B
 * keeps a dot from the front of 120000.
 */
const thousands = (amount: number) => String(amount).replace(/\B(?=(\d{3})+$)/g, '.')

export function describe(offer: Values, place: Place, kind: Kind) {
  const what = { 1: 'Nhà', 3: 'Căn hộ' }[kind.type] ?? 'Phòng'
  const has = furniture.filter(([flag]) => offer[flag]).map(([, name]) => name)
  // The first entry is text in either case, so the sentence has something to say even when no
  // other flag is set. Flags that are not set leave falsy entries for the filter to drop.
  const terms = [
    offer.has_free_move ? 'giờ giấc tự do' : `đóng cửa lúc ${offer.hour_close} giờ`,
    offer.has_own_owner && 'không chung chủ',
    offer.has_finger_print && 'ra vào bằng vân tay',
    offer.has_security && 'có camera an ninh',
    offer.has_pet && 'được nuôi thú cưng',
  ].filter(Boolean)
  // Furniture is listed from three pieces up, with và before the last one; two or fewer take the
  // sentence for a bare room.
  return [
    `Nhà ở ngõ ${place.lane} ${place.street}, cách ${place.near} khoảng ${between(3, 15)} phút đi xe, ngõ rộng ô tô đỗ cửa.`,
    has.length > 2
      ? `${what} có sẵn ${has.slice(0, -1).join(', ')} và ${has.at(-1)}${offer.has_bed ? ', bạn chỉ cần mang quần áo đến ở' : ''}.`
      : `${what} để trống, phù hợp bạn nào đã có đồ dùng riêng.`,
    `Nhà ${terms.join(', ')}.`,
    `Điện ${thousands(offer.electric_money)}đ/số, nước ${thousands(offer.water_money)}đ/khối, internet ${thousands(offer.wifi_money)}đ/phòng.`,
    one([
      'Xem phòng buổi tối hoặc cuối tuần, gọi trước giúp mình nhé.',
      'Ưu tiên ở lâu dài, ký hợp đồng từ 6 tháng.',
      'Cọc một tháng, vào ở ngay. Miễn trung gian.',
    ]),
  ].join('\n')
}

export function title(offer: Values, place: Place, kind: Kind) {
  const parts: Values = { area: offer.area, street: place.street, near: place.near, lane: place.lane, floors: between(2, 4) }
  // Asking some for as many names as there are shuffles them, so the first that fits is still a
  // random choice.
  const titles = some(kind.names, kind.names.length).map(name => name.replace(/\{(\w+)\}/g, (_, part) => parts[part]))
  // The length is measured after filling in, because street and landmark names differ. If no title
  // has 50 characters or fewer, the first of the shuffled ones is taken however long it is.
  return titles.find(text => text.length <= 50) ?? titles[0]!
}
