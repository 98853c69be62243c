import { withPlaceNames } from '../domain/listing'
import { wards } from '../domain/places'
import { drawn } from '../engine/files'
import { type Row, store, type Values } from '../engine/store'
import { districtCentres } from './addresses'
import { user } from './people'
import { ago, between, chance, one, some } from './random'

/** Where hosts have their houses: the districts of a city, and how dear it is. */
const cities = [
  { districts: districtCentres.slice(0, 9), dearness: 1 },
  { districts: districtCentres.slice(9, 17), dearness: 1.1 },
  { districts: districtCentres.slice(17, 20), dearness: 0.75 },
  { districts: districtCentres.slice(20), dearness: 0.6 },
]
const [hanoi, saigon, danang, cantho] = cities as [City, City, City, City]
type City = (typeof cities)[number]

interface Kind {
  type: number
  /** In thousands of dong a month. */
  money: [number, number]
  area: [number, number]
  capacity: [number, number]
  /** How much of the amenities it has. */
  comfort: number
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
    pictures: ['bed', 'kitchen', 'desk', 'window', 'street'],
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
    pictures: ['bed', 'kitchen', 'window', 'desk', 'street'],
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
    pictures: ['street', 'kitchen', 'bed', 'window'],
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
const [plain, mini] = kinds as [Kind, Kind]
const anyKind = () => one([plain, plain, plain, mini, mini, mini, ...kinds])

const furniture: [flag: string, name: string][] = [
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
const rare = [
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
const features = [
  'has_window',
  'has_security',
  'has_free_move',
  'has_own_owner',
  'has_finger_print',
  'has_balcony',
  'has_mezzanine',
]

export const thousands = (amount: number) => String(amount).replace(/\B(?=(\d{3})+$)/g, '.')
const round = (amount: number, step: number) => Math.round(amount / step) * step

type Place = ReturnType<typeof placeIn>
export function placeIn(city: City) {
  const [district, , , streets, near] = one(city.districts)
  const [street, ward] = one(streets)
  const { id, parent } = [...wards.values()].find(unit => unit.parent === district && unit.name === ward)!
  const province = city === hanoi ? 1 : city === saigon ? 79 : city === danang ? 48 : 92
  const lane = between(2, 380)
  const address = { province, district: parent, wards: id, address_detail: `Số ${between(1, 88)}, ngõ ${lane} ${street}` }
  return { street, lane, near: one(near), dearness: city.dearness, address: withPlaceNames(address) }
}
export const anyCity = () => one([hanoi, hanoi, hanoi, hanoi, saigon, saigon, saigon, danang, cantho])

const services = (prices: Values) => [
  {
    service_name: 'Điện',
    service_icon: 'assets/icon_images/dien.png',
    service_unit: 'kWh',
    type_unit: 0,
    service_charge: prices.electric_money,
  },
  {
    service_name: 'Nước',
    service_icon: 'assets/icon_images/nuoc.png',
    service_unit: 'm³',
    type_unit: 0,
    service_charge: prices.water_money,
  },
  {
    service_name: 'Internet',
    service_icon: 'assets/icon_images/icon-mang.png',
    service_unit: 'Phòng',
    type_unit: 2,
    service_charge: prices.wifi_money,
  },
  {
    service_name: 'Gửi xe',
    service_icon: 'assets/icon_images/gui-xe.png',
    service_unit: 'Xe',
    type_unit: 1,
    service_charge: prices.park_money,
  },
  {
    service_name: 'Vệ sinh',
    service_icon: 'assets/icon_images/ve-sinh.png',
    service_unit: 'Người',
    type_unit: 1,
    service_charge: 30_000,
  },
]

let picture = 0
export function pictures(kind: string[]) {
  const seed = ++picture
  return kind.map(what => drawn('room', seed, what))
}

/** What is the same for all rooms of a house. */
function house(host: Row, place: Place, kind: Kind) {
  const prices = {
    electric_money: between(34, 40) * 100,
    water_money: between(20, 35) * 1000,
    wifi_money: between(8, 12) * 10_000,
    park_money: chance(0.4) ? 0 : between(5, 15) * 10_000,
  }
  const flags = Object.fromEntries([
    ...furniture.map(([flag]) => [flag, chance(kind.comfort)]),
    ...rare.map(flag => [flag, chance(kind.comfort * 0.4)]),
    ...features.map(flag => [flag, chance(0.3 + kind.comfort / 2)]),
  ])
  const isOpen = flags.has_free_move
  return {
    user_id: host.id,
    phone_number: host.phone_number,
    type: kind.type,
    sex: chance(0.75) ? 0 : between(1, 2),
    ...place.address,
    ...prices,
    ...flags,
    has_wc: kind !== plain || chance(0.8),
    has_wifi: true,
    has_park: true,
    quantity_vehicle_parked: between(1, 3),
    hour_open: isOpen ? 0 : 5,
    minute_open: 0,
    hour_close: isOpen ? 23 : 22,
    minute_close: isOpen ? 59 : 30,
    mo_services: services(prices).map((service, at) => ({ ...service, id: at + 1, images: [], old_quantity: 0, quantity: 0 })),
  }
}

function room(shared: ReturnType<typeof house>, place: Place, kind: Kind, name: string, floor: number) {
  const money = round(between(...kind.money) * 1000 * place.dearness, 100_000)
  return store.motels.add({
    ...shared,
    motel_name: name,
    money,
    deposit: money,
    area: between(...kind.area),
    capacity: between(...kind.capacity),
    number_floor: floor,
    images: pictures(kind.pictures),
    video_link: null,
    furniture: [],
    accuracy: 0,
    status: 0,
    has_post: false,
    is_room_hidden: false,
    has_collaborator: false,
    tower_id: null,
    created_at: ago(between(90, 500)),
  })
}

function describe(offer: Values, place: Place) {
  const has = furniture.filter(([flag]) => offer[flag]).map(([, name]) => name)
  const terms = [
    offer.has_free_move ? 'giờ giấc tự do' : `đóng cửa lúc ${offer.hour_close} giờ`,
    offer.has_own_owner && 'không chung chủ',
    offer.has_finger_print && 'ra vào bằng vân tay',
    offer.has_security && 'có camera an ninh',
    offer.has_pet && 'được nuôi thú cưng',
  ].filter(Boolean)
  return [
    `Nhà ở ngõ ${place.lane} ${place.street}, cách ${place.near} khoảng ${between(3, 15)} phút đi xe, ngõ rộng ô tô đỗ cửa.`,
    has.length > 2
      ? `Phòng có sẵn ${has.slice(0, -1).join(', ')} và ${has.at(-1)}, bạn chỉ cần mang quần áo đến ở.`
      : 'Phòng trống, phù hợp bạn nào đã có đồ dùng riêng.',
    `Khu vực ${terms.join(', ')}.`,
    `Điện ${thousands(offer.electric_money)}đ/số, nước ${thousands(offer.water_money)}đ/khối, internet ${thousands(offer.wifi_money)}đ/phòng.`,
    one([
      'Xem phòng buổi tối hoặc cuối tuần, gọi trước giúp mình nhé.',
      'Ưu tiên ở lâu dài, ký hợp đồng từ 6 tháng.',
      'Cọc một tháng, vào ở ngay. Miễn trung gian.',
    ]),
  ].join('\n')
}

function title(offer: Values, place: Place, kind: Kind) {
  const parts: Values = { area: offer.area, street: place.street, near: place.near, lane: place.lane, floors: between(2, 4) }
  const titles = some(kind.names, kind.names.length).map(name => name.replace(/\{(\w+)\}/g, (_, part) => parts[part]))
  return titles.find(text => text.length <= 50) ?? titles[0]!
}

/** A post copies the facts of what it offers. */
function post(offer: Row, place: Place, kind: Kind, more: Values): Values {
  const { id, created_at, accuracy, has_post, is_room_hidden, furniture: _, video_link, motel_name, ...facts } = offer
  const percent = chance(0.15) ? 10 : 0
  const age = between(1, 600) / 10
  return {
    ...facts,
    motel_id: id,
    motel_name,
    title: title(offer, place, kind),
    description: describe(offer, place),
    link_video: video_link,
    unit: 'phòng',
    status: chance(0.9) ? 2 : between(0, 1),
    admin_verified: chance(0.35),
    available_motel: true,
    has_collaborator: percent > 0,
    percent_commission: percent,
    percent_commission_collaborator: percent,
    money_commission_admin: (offer.money * percent) / 100,
    money_commission_user: (offer.money * percent) / 100,
    total_views: between(3, 900),
    number_calls: between(0, 40),
    created_at: ago(age),
    updated_at: ago(age * between(20, 100) * 0.01),
    ...more,
  }
}

function tower(host: Row, city: City, count: number, posts: Values[]) {
  const place = placeIn(city)
  const shared = house(host, place, mini)
  const { mo_services, ...facts } = shared
  const made = store.towers.add({
    ...facts,
    tower_name: `${one(['Nhà', 'Toà'])} ${one(['An Bình', 'Hoa Sữa', 'Bằng Lăng', 'Sao Mai', 'Hướng Dương', 'Mây', 'Phúc Lộc', 'Cây Xanh'])} ${place.lane}`,
    description: `Toà nhà ${count} phòng tại ${place.street}`,
    number_floor: Math.ceil(count / 3) + 1,
    images: pictures(['street', 'window', 'kitchen']),
    tower_service: mo_services,
    furniture: [],
    video_link: null,
    status: 0,
    has_post: true,
    created_at: ago(between(200, 700)),
  })
  const rooms = Array.from({ length: count }, (_, at) => {
    const floor = Math.floor(at / 3) + 2
    return store.motels.set(room(shared, place, mini, `P${floor}0${(at % 3) + 1}`, floor), { tower_id: made.id })
  })
  const cheapest = rooms.reduce((low, next) => (next.money < low.money ? next : low))
  posts.push(
    post(cheapest, place, mini, {
      motel_id: null,
      motel_name: null,
      tower_id: made.id,
      tower_name: made.tower_name,
      motel_ids: rooms.map(({ id }) => id),
      images: made.images,
    }),
  )
  for (const single of some(rooms, 2)) posts.push(post(single, place, mini, { tower_id: null }))
  for (const posted of rooms) posted.has_post = true
}

export function seedRooms() {
  const posts: Values[] = []
  const offer = (host: Row, city: City, towers: number[], rooms: number) => {
    for (const count of towers) tower(host, city, count, posts)
    for (let at = 0; at < rooms; at++) {
      const [place, kind] = [placeIn(city), anyKind()]
      const single = room(
        house(host, place, kind),
        place,
        kind,
        kind.type === 1 ? `Nhà số ${at + 1}` : `Phòng ${between(1, 4)}0${between(1, 6)}`,
        between(1, 5),
      )
      single.has_post = true
      posts.push(post(single, place, kind, {}))
    }
  }
  const [first, other] = [user('0902000001'), user('0902000002')]
  offer(first, hanoi, [9, 6], 12)
  offer(other, saigon, [8], 10)
  const hosts = store.users.all(({ id, is_host }) => is_host && id !== first.id && id !== other.id)
  hosts.forEach((host, at) => {
    offer(host, [hanoi, saigon, hanoi, saigon, danang, hanoi, saigon, cantho][at % 8]!, at % 2 ? [between(5, 8)] : [], 13)
  })
  // Lists show the newest first, which are those added last.
  for (const values of posts.sort((one, other) => one.created_at.localeCompare(other.created_at))) store.posts.add(values)
  const own = store.posts.all(({ user_id }) => user_id === first.id)
  // The host to try the app with has a post in every state.
  for (const status of [0, 1, 2]) Object.assign(own[status]!, { status, admin_verified: status === 2 })
}
