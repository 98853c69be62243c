/*
 * Checks the accent-blind search, the area filter and the address chooser without drawing a
 * dialog. `Navigator.push` is mocked, so each test queues through `taps` what the user would pick,
 * in the order the choosers ask: province, district, ward. `undefined` stands for a dialog that
 * was left.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { Navigator } from '~/kit/navigator/navigator'
import { LocationAddress } from '~/model/location_address'
import { isFound } from '~/utils/plain_text'
import { AreaChoice } from './area_choice'
import { chooseAddress } from './choose_address'

vi.mock('~/components/dialog/lumo_dialog_app', () => ({ LumoDialogApp: { showDialogInputNote: vi.fn() } }))
// `choose_address` calls `dialog` while it is being imported, so the mock has to offer it beside
// `push`.
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() }, dialog: () => 'dialog' }))

// Accents and case are dropped on both sides, also where an accent is a separate character (NFD).
// A missing name matches only the empty search.
test.each([
  ['ha noi', 'Thành phố Hà Nội', true],
  ['Hà Nội', 'Thành phố Hà Nội', true],
  ['NOI', 'Thành phố Hà Nội', true],
  ['dong da', 'Quận Đống Đa', true],
  ['Đống', 'quan dong da', true],
  ['Hà Nội'.normalize('NFD'), 'Thành phố Hà Nội', true],
  ['hue', 'Thành phố Hà Nội', false],
  ['', null, true],
  ['a', null, false],
])('"%s" in "%s": %s', (search, text, found) => expect(isFound(search, text)).toBe(found))

const [hanoi, dongDa, catLinh] = ['Hà Nội', 'Đống Đa', 'Cát Linh'].map((name, at) => LocationAddress({ id: at + 1, name }))
/**
 * Without an id this is the "Tất cả" row, which ends a choice.
 */
const all = LocationAddress({ name: 'Tất cả' })
const taps = (...places: (LocationAddress | undefined)[]) => {
  // Clearing alone would keep answers that an earlier test queued and did not use.
  vi.mocked(Navigator.push).mockReset()
  for (const place of places) vi.mocked(Navigator.push).mockResolvedValueOnce(place as never)
}
beforeEach(() => vi.clearAllMocks())

test.each([
  ['all three', [hanoi, dongDa, catLinh], 3, 'Khu vực: Cát Linh, Đống Đa, Hà Nội'],
  ['left after the province', [hanoi, undefined], 1, 'Khu vực: Hà Nội'],
  ['every district', [hanoi, all], 1, 'Khu vực: Hà Nội'],
  ['the whole country', [all], 1, 'Khu vực: Toàn quốc'],
  ['left at once', [undefined], 0, 'Khu vực: Cũ, Cũ'],
])('an area filter: %s', async (_, places, reloads, label) => {
  taps(...places)
  const area = new AreaChoice()
  // Old values show two things: leaving at once changes nothing, and a new province drops the old
  // district.
  area.set(LocationAddress({ id: 8, name: 'Cũ' }), LocationAddress({ id: 9, name: 'Cũ' }))
  const reload = vi.fn()
  await area.choose(reload)
  expect(area.label).toBe(label)
  expect(reload).toHaveBeenCalledTimes(reloads)
})

test.each([
  ['Số 1', { province: 1, district: 2, wards: 3, addressDetail: 'Số 1' }],
  [undefined, undefined],
])('an address whose last line is "%s"', async (detail, address) => {
  taps(hanoi, dongDa, catLinh)
  vi.mocked(LumoDialogApp.showDialogInputNote).mockResolvedValue(detail)
  const onArea = vi.fn()
  const chosen = await chooseAddress('cũ', onArea)
  if (address) expect(chosen).toMatchObject(address)
  else expect(chosen).toBeUndefined()
  // The area is reported even where the detail is then left and the whole address comes to
  // nothing.
  expect(onArea).toHaveBeenCalledWith(expect.objectContaining({ province: 1, district: 2, wards: 3 }))
  expect(LumoDialogApp.showDialogInputNote).toHaveBeenCalledWith('cũ', 'Vui lòng nhập địa chỉ chi tiết')
})
