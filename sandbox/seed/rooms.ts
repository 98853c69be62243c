/*
 * Builds houses, rooms, towers and the posts that offer them. A place and a kind are drawn first,
 * house fixes what the rooms of one building share, room adds what differs, and post turns a room
 * into an advert. Posts are collected in a list while hosts are worked through, then sorted by
 * date and stored, since the order of adding decides what lists show first. The accounts have to
 * be seeded before, as the demo hosts are looked up by phone.
 */
import { postStatus, roomStatus } from '~/const/status'
import { charges } from '../domain/services'
import { drawn, film } from '../engine/files'
import { type Row, store, type Values } from '../engine/store'
import { demo } from './demo'
import { anyKind, describe, features, furniture, type Kind, mini, plain, promised, rare, title } from './offers'
import { user } from './people'
import { type City, cantho, danang, hanoi, type Place, placeIn, saigon } from './places'
import { ago, between, chance, one, random, some } from './random'

/**
 * Rounds to the nearest step, so 2,360,000 with a step of 100,000 becomes 2,400,000.
 */
const round = (amount: number, step: number) => Math.round(amount / step) * step

/**
 * Counts sets of pictures. One set shares a number, so its views belong together, and the next
 * room gets another.
 */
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
  // Comfort drives all three groups. At 0.35 a piece of furniture has a chance of 0.35, a rare
  // thing 0.14 and a feature 0.475; at 0.85 these are 0.85, 0.34 and 0.725.
  const flags = Object.fromEntries([
    ...furniture.map(([flag]) => [flag, chance(kind.comfort)]),
    ...rare.map(flag => [flag, chance(kind.comfort * 0.4)]),
    ...features.map(flag => [flag, chance(0.3 + kind.comfort / 2)]),
  ])
  // Free movement means open from 0:00 to 23:59; otherwise the house is open from 5:00 to 22:30.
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
    mo_services: charges(prices).map((service, at) => ({ ...service, id: at + 1 })),
  }
}

function room(shared: ReturnType<typeof house>, place: Place, kind: Kind, name: string, floor: number) {
  // The kind gives thousands of dong and the city scales them: 2500 at a dearness of 0.75 is
  // 1,875,000, rounded to 1,900,000. The deposit is one month of this rent.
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
    status: roomStatus.ready,
    is_room_hidden: false,
    has_collaborator: false,
    tower_id: null,
    created_at: ago(between(90, 500)),
  })
}

/** When a post was opened, by days: a third at once, a third of the rest on the next day. */
function viewed(total: number, age: number) {
  // Ten views on a post several days old spread as 4, 2, 2, 1 and 1. Rounding up takes at least
  // one view a day, so the loop ends.
  const views: Record<string, number> = {}
  for (let [left, after] = [total, 0]; left > 0; after++) {
    const day = ago(Math.max(0, age - after)).slice(0, 10)
    // Once the steps reach today, everything left is counted there, so the days still add up to
    // the total.
    const count = after < age ? Math.ceil(left / 3) : left
    // Adds instead of setting, because the last step is held at today and can fall on the same
    // date as the one before.
    views[day] = (views[day] ?? 0) + count
    left -= count
  }
  return views
}

/** A post copies the facts of what it offers. */
function post(offer: Row, place: Place, kind: Kind, more: Values): Values {
  const text = title(offer, place, kind)
  // Has to come before the facts are copied and the description is written, so that room, post and
  // text all keep what the title promises.
  Object.assign(offer, promised(text))
  // Takes out what a post does not copy as it stands. The id, name and video come back below under
  // the post's own fields, and the date is drawn anew.
  const { id, created_at, accuracy, is_room_hidden, furniture: _, video_link, motel_name, ...facts } = offer
  const percent = chance(0.15) ? 10 : 0
  // The cube pulls ages towards today: a draw of 0.5 gives about 44 days, not 175.
  const age = random() ** 3 * 350
  // The values in more are spread last, so a tower can replace the room's id, name and pictures.
  const made = {
    ...facts,
    motel_id: id,
    motel_name,
    title: text,
    description: describe(offer, place, kind),
    link_video: id % 5 === 0 ? film : video_link,
    unit: 'phòng',
    status: chance(0.9) ? postStatus.active : one([postStatus.waiting, postStatus.hidden]),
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
  // Uses the stored total and the same age, so the views by day add up to total_views and start on
  // the day of posting.
  return { ...made, views: viewed(made.total_views, age) }
}

function tower(host: Row, city: City, count: number, posts: Values[]) {
  const place = placeIn(city)
  const shared = house(host, place, mini)
  // A tower keeps the services under tower_service, so they are taken out of the shared facts
  // here, while its rooms still get them as mo_services.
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
    created_at: ago(between(200, 700)),
  })
  const rooms = Array.from({ length: count }, (_, at) => {
    // Three rooms to a floor, starting on the second: index 4 is on floor 3 and is named P302.
    // This agrees with number_floor above, which is 4 for nine rooms.
    const floor = Math.floor(at / 3) + 2
    return store.motels.set(room(shared, place, mini, `P${floor}0${(at % 3) + 1}`, floor), { tower_id: made.id })
  })
  // The post for the whole tower shows the price and facts of its cheapest room; on a tie the
  // earlier room stays.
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
  // Two rooms are also offered on their own, and the null keeps these posts from counting as posts
  // of the tower.
  for (const single of some(rooms, 2)) posts.push(post(single, place, mini, { tower_id: null }))
}

export function seedRooms() {
  const posts: Values[] = []
  // Each number in towers is the room count of one tower, while rooms says how many single lets to
  // make, each with its own place and kind.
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
      posts.push(post(single, place, kind, {}))
    }
  }
  const [first, other] = [user('0902000001'), user('0902000002')]
  offer(first, hanoi, [9, 6], 12)
  offer(other, saigon, [8], 10)
  // Leaves out the demo hosts, whose ids are the lowest because seedPeople stores them first.
  const hosts = store.users.all(({ id, is_host }) => is_host && id > Object.keys(demo).length)
  hosts.forEach((host, at) => {
    offer(host, [hanoi, saigon, hanoi, saigon, danang, hanoi, saigon, cantho][at % 8]!, at % 2 ? [between(5, 8)] : [], 13)
  })
  // Lists show the newest first, which are those added last.
  for (const values of posts.sort((one, other) => one.created_at.localeCompare(other.created_at))) store.posts.add(values)
  const own = store.posts.all(({ user_id }) => user_id === first.id)
  // The host to try the app with has a post in every state, and rooms that are not written down to the end.
  const { waiting, hidden, active } = postStatus
  for (const [at, status] of [waiting, hidden, active].entries())
    Object.assign(own[at]!, { status, admin_verified: status === active })
  for (const [motel_name, area, money] of [['Phòng gác mái', 18, 2_400_000] as const, ['Phòng 501', 25, 3_200_000] as const]) {
    // The draft status keeps these two out of the leases, since seedTenancy takes ready rooms.
    const draft = {
      user_id: first.id,
      phone_number: first.phone_number,
      status: roomStatus.draft,
      tower_id: null,
      is_room_hidden: false,
    }
    const known = { motel_name, area, money, capacity: 2, type: 0, sex: 0, images: pictures(['bed']) }
    store.motels.add({ ...draft, ...known, mo_services: [], furniture: [] })
  }
}
