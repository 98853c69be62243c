/*
 * Runs the repositories against a sandbox server started for these tests, over real HTTP. The
 * first test follows a host from login through uploading a picture to adding, renaming and
 * deleting a building; the second shows what a rejected token does to the session. Both work on
 * the one `UserInfo.token`, which `login` fills and later calls depend on.
 */
import sharp from 'sharp'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { onSessionEnd } from '~/data/remote/pipeline'
import { Tower } from '~/model/tower'
import { UserInfo } from '~/utils/user_info'
import { readCode } from '../../../sandbox/engine/codes'
import { startSandbox } from '../../../sandbox/engine/test_server'
import { AccountRepository } from './account_repository'
import { AddressRepository } from './address_repository'
import { ImageRepository } from './image_repository'
import { ManageRepository } from './manage_repository'

// What the app sends and reads, against back-ends that check it.

let sandbox: Awaited<ReturnType<typeof startSandbox>>
/**
 * All that was logged since the start. The one-time codes are read from here, as no message
 * reaches a phone.
 */
let printed = ''
// The log is caught before the sandbox starts, so that nothing it prints is missed. The address is
// known only after the start, so the environment is set last.
beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation((...words) => {
    printed += `${words.join(' ')}\n`
  })
  sandbox = await startSandbox()
  vi.stubEnv('VITE_API_MAIN', `${sandbox.address}/sandbox/main/api/`)
})
afterAll(() => sandbox.close())

/**
 * The order counts: `sendOtp` has the code printed, and only then can `readCode` find the one for
 * this number. The token is stored by hand here, and what follows runs as this user.
 */
async function login(phoneNumber: string) {
  await AccountRepository.checkExists({ emailOrPhoneNumber: phoneNumber, type: 1 })
  await AccountRepository.sendOtp({ phoneNumber })
  const { data } = await AccountRepository.login({ phoneNumber, otp: readCode(printed, phoneNumber)! })
  UserInfo.token = data!.token
}

test('a host logs in, and keeps a building with a picture', async () => {
  await login('0902000001')
  expect((await AccountRepository.getBadge()).data?.currentUser?.isHost).toBe(true)

  // A real, if tiny, JPEG, so that the upload carries image data and not just a name that ends in
  // `.jpg`.
  const picture = await sharp({ create: { width: 8, height: 8, channels: 3, background: 'tan' } })
    .jpeg()
    .toBuffer()
  const image = new File([new Uint8Array(picture)], 'house.jpg', { type: 'image/jpeg' })
  const { data: address } = await ImageRepository.uploadImage({ image, type: 'MOTEL_FILES_FOLDER' })
  expect(address).toMatch(/^http.*\.jpg$/)

  // Each level is asked for with the id of the one above, so the three belong together and form an
  // address that exists.
  const province = (await AddressRepository.getProvince()).data![0]!
  const district = (await AddressRepository.getDistrict({ province: province.id })).data![0]!
  const wards = (await AddressRepository.getWard({ district: district.id })).data![0]!
  const record = Tower({
    towerName: 'Nhà Đỏ & Xanh',
    phoneNumber: '0902000001',
    addressDetail: '12 ngõ 5',
    type: 4,
    quantityVehicleParked: 2,
    images: [address!],
    province: province.id,
    district: district.id,
    wards: wards.id,
  })
  const { data: added } = await ManageRepository.addTower({ record })
  // The record held only the province's id, so its name here shows that the reply was filled in by
  // the back-end.
  expect(added).toMatchObject({ towerName: 'Nhà Đỏ & Xanh', provinceName: province.name, images: [address] })

  // Spreads the stored record, so that the update sends back its other fields along with the new
  // name.
  await ManageRepository.updateTower({ id: added!.id, record: { ...added!, towerName: 'Nhà Vàng' } })
  const find = async (search: string) => (await ManageRepository.getAllTower({ page: 1, search })).data?.items
  // An array pattern also fixes the length: exactly one building may bear the new name. The same
  // search after the deletion must then find nothing.
  expect(await find('Nhà Vàng')).toMatchObject([{ id: added!.id }])
  await ManageRepository.deleteTower({ id: added!.id })
  expect(await find('Nhà Vàng')).toEqual([])
})

test('a token that the back-end does not know ends the session', async () => {
  const ended = vi.fn()
  // Registered before the call, since the session ends while that call is being handled.
  onSessionEnd(ended)
  UserInfo.token = 'forged'
  await expect(ManageRepository.getAllTower({ page: 1 })).rejects.toThrow()
  // The caller does not clear the token: a refused request does so by itself, and tells the
  // listener once.
  expect(UserInfo.token).toBeNull()
  expect(ended).toHaveBeenCalledOnce()
})
