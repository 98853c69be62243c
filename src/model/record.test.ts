/*
 * Pins how the record types convert back-end JSON, using the app's real models. The first group
 * reads small replies, or creates new records, and checks what is held or written; the second
 * gives each type one faulty reply and expects the read to throw. Replies can be this small
 * because a missing key reads as null or an empty list unless its field is required.
 */
import { describe, expect, it } from 'vitest'
import { Badge } from './badge'
import { BoxChat } from './box_chat'
import { CartItem } from './cart_item'
import { Contract } from './contract'
import { Deposit } from './deposit'
import { FindFastMotel } from './find_fast_motel'
import { Furniture } from './furniture'
import { HelpPostData } from './help_post'
import { HomeApp } from './home_app'
import { Mess } from './mess'
import { MotelPost } from './motel_post'
import { MotelRoom } from './motel_room'
import { PostFindRoom } from './post_find_room'
import { PostRoommate } from './post_roommate'
import type { Field } from './record'
import { Renter } from './renter'
import { Tower } from './tower'
import { User } from './user'

/**
 * Shared by several tests, which works because reading builds new records and leaves this object
 * untouched.
 */
const service = { service_name: 'Điện', type_unit: 0 }

/** `undefined` stands for a key that may not be there. */
describe('what the back-end takes and gives by different rules', () => {
  // Each case gives a reply and the keys expected after reading and writing it. For the contract,
  // mo_services fills only the read-only moServices; moServicesReq stays null, so null goes out.
  it.each<[string, Field<any>, read: object, written: object]>([
    ['a building always has lists', Tower, {}, { images: [], furniture: [], tower_service: [], motel: [] }],
    ['a room may have none', MotelRoom, {}, { images: null, furniture: null, mo_services: null }],
    ['counters of a building stay here', Tower, { total_motel: 4 }, { total_motel: undefined }],
    ['a post may miss a picture', MotelPost, { images: ['a', null] }, { images: ['a', ''] }],
    ['a contract sends only chosen services', Contract, { id: 3, mo_services: [service] }, { id: undefined, mo_services: null }],
    ['a rank changes its name', User, { ranked: 3 }, { rank: 3, ranked: undefined }],
    ['so does a cart line', CartItem, { id: 9, quantity: 2 }, { cart_item_id: 9, id: undefined, quantity: 2 }],
    ['and a deposit', Deposit, { bank_code: 'MB' }, { bank_name: 'MB', bank_code: undefined }],
    ['and the bills of a host', Badge, { total_quantity_bills_manage: 4 }, { total_quantity_bills_need_collect_manage: 4 }],
    ['furniture without pictures', Furniture, { images: null }, { images: [] }],
    ['a search for a room holds what it was given', PostFindRoom, { floor: '3', has_sofa: 1 }, { floor: '3', has_sofa: 1 }],
    [
      'help names its halves in capitals',
      HelpPostData,
      { HelpPost: { id: 1 } },
      { HelpPost: expect.objectContaining({ id: 1 }) },
    ],
    ['a whole amount is a whole number', MotelRoom, JSON.parse('{"money": 3.0, "area": 20.0}'), { money: 3, area: 20 }],
    ['no name turns the writing around', User, { name: 'Lan \u202Emoc.b' }, { name: 'Lan moc.b' }],
    ['a birthday has no zone', User, { date_of_birth: '1990-05-01' }, { date_of_birth: '1990-05-01T00:00:00.000' }],
  ])('%s', (_, type, read, written) => {
    // Going both ways in one step exposes keys that change name, such as ranked 3 leaving as rank
    // 3.
    const body = type.write(type.read(read)) as Record<string, unknown>
    // Only the listed keys are compared, so a case need not spell out the whole body. A key that
    // was not written gives undefined, which is how a case asserts that a field stays behind.
    // Passing the key to expect names it in the failure.
    for (const [key, value] of Object.entries(written)) expect(body[key], key).toEqual(value)
  })

  it('shows the services of a post and sends those of its editor', () => {
    // The one list in the reply is read twice, once for each of the two fields.
    const post = MotelPost.read({ mo_services: [service, service] })
    // Shortens only the list that is shown; the body below must still hold two services.
    post.moServices!.pop()
    post.moServicesReq![0]!.serviceName = 'Nước'
    // This would be 'Nước' if both fields held the same Service objects.
    expect(post.moServices![0]!.serviceName).toBe('Điện')
    // toMatchObject also compares the length of arrays, so two entries here prove that the pop did
    // not reach the list that is sent.
    expect(MotelPost.write(post)).toMatchObject({ mo_services: [{ service_name: 'Nước' }, { service_name: 'Điện' }] })
  })

  it('sends every key of a new record, in the order that the back-end knows', () => {
    // The twelve keys run from name through the spread area ids to has_finger_print, the first of
    // moreAmenities, so reordering fields or spreads fails here.
    expect(Object.keys(FindFastMotel.write(FindFastMotel()) as object).slice(0, 12)).toEqual(
      'name id note province district wards status address_detail phone_number price capacity has_finger_print'.split(' '),
    )
    // Everything not given is written as null, so only the 2 survives the filter; a field with a
    // blank other than null would show up as an extra entry.
    expect(Object.values(User.write(User({ status: 2 })) as object).filter(value => value !== null)).toEqual([2])
    // All four lists read as empty when missing, but a created record holds null, and only images
    // and furniture turn that null into [] on the wire.
    expect(Tower.write(Tower())).toMatchObject({ images: [], furniture: [], tower_service: null, motel: null })
  })

  it('reads contracts inside renters inside contracts', () => {
    // Goes through later from Contract to Renter and from Renter back to Contract, both resolved
    // while reading.
    const contract = Contract.read({ list_renter: [{ contract_active: { list_renter: [{ name: 'An' }] } }] })
    expect(contract.listRenter![0]!.contractActive!.listRenter![0]!.name).toBe('An')
    // Here contract is the renter's list of contracts, empty when missing, not the single
    // contractActive.
    expect(Renter.read({}).contract).toEqual([])
  })

  it('turns any message id into a text', () => {
    expect(Mess.read({ id: 57 }).id).toBe('57')
    // BoxChat declares its id as int, so the same 57 stays a number.
    expect(BoxChat.read({ id: 57 }).id).toBe(57)
  })
})

describe('a value of the wrong kind fails the whole record', () => {
  // Each record on the way up puts its key before the message, so a bad name two levels down ends
  // as "motel: host: name: expected a text". Lists add no index, so the message does not tell
  // which entry failed.
  it.each<[Field<any>, object, message: string]>([
    [Tower, { has_wifi: 1 }, 'has_wifi: expected true or false'],
    [Tower, { electric_money: 3.5 }, 'electric_money: expected an integer'],
    [Tower, { motel: [{ host: { name: 5 } }] }, 'motel: host: name: expected a text'],
    [MotelRoom, { money: '3000000' }, 'money: expected a number'],
    [Contract, { images: [null] }, 'images: expected a text'],
    [PostRoommate, { floor: '3' }, 'floor: expected an integer'],
    [User, { date_of_birth: '01/05/1990' }, 'date_of_birth: expected a date'],
    [User, { list_motel_rented: [{ province: 'Hà Nội' }] }, 'province: expected an integer'],
    [HomeApp, { layouts: [{ title: 'Phòng mới' }] }, 'layouts: list: missing'],
    [HomeApp, { admin_contacts: [] }, 'admin_contacts: expected an object'],
  ])('%#: %j', (type, json, message) => {
    // toThrow with a string looks for a part of the message, so the province case need not repeat
    // the outer list_motel_rented.
    expect(() => type.read(json)).toThrow(message)
  })
})
