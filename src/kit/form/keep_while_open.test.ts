/*
 * Checks how typed changes outlive the app and when leaving a form raises a question. A map stands
 * in for the draft store, and each form is a Lifetime with a draft bound to a key. Changes reach
 * the map only after the reaction's delay, so tests wait before they look. A form still open under
 * a key blocks the next one there, so tests that share a key end their page.
 */
import { observable, runInAction } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { Lifetime } from '~/kit/navigator/lifetime'
import { DateTime } from '~/utils/date_time'
import { draftOf, fillIn, letGo, takeIn } from './draft'
import { keepEdits, keepWhileOpen } from './keep_while_open'

/**
 * vi.mock is moved above the imports, so the map its factory uses must be hoisted as well.
 */
const stored = vi.hoisted(() => new Map<string, unknown>())
vi.mock('~/platform/draft_store', () => ({
  DraftStore: { get: (key: string) => stored.get(key) ?? null, set: (key: string, value: unknown) => stored.set(key, value) },
}))
// The mock still returns a promise, so a question that was asked can be told from undefined
// without a dialog.
vi.mock('~/kit/dialog/questions', () => ({ askToDelete: vi.fn(async () => false) }))
beforeEach(() => stored.clear())

const open = (key: string, name = 'P.1') => {
  const page = new Lifetime()
  const room = draftOf({
    name,
    area: 20 as number | null,
    images: ['/a.jpg'],
    letFrom: null as DateTime | null,
    note: null as string | null,
    hasWifi: null as boolean | null,
  })
  // keepWhileOpen ties itself to Lifetime.current, so it has to run inside the make of this page.
  page.make(() => keepWhileOpen(key, room))
  // Assigns straight to the draft, as a user's typing does; fillIn would also move the baseline,
  // and the change would not count.
  return { page, room, type: (values: object) => runInAction(() => Object.assign(room, values)) }
}
/**
 * Longer than the 300 ms by which the reaction delays its writing.
 */
const later = () => new Promise(done => setTimeout(done, 350))

test('what was changed comes back after the app was ended, on top of the record as it is by then', async () => {
  const before = open('a')
  const letFrom = DateTime.parse('2026-12-01')
  before.type({ area: null, images: ['/a.jpg', '/b.jpg'], letFrom })
  await later()
  // Without this the module would still hold the first page as open under this key, and would
  // return before restoring anything.
  vi.resetModules() // the app anew
  const { keepWhileOpen } = await import('./keep_while_open')
  const room = draftOf({ name: 'P.2', area: 20, images: [], letFrom: null })
  keepWhileOpen('a', room)
  // The name was never changed here, so the newer P.2 stays. For the images, /b.jpg was added here
  // and is put back, while /a.jpg has gone from the record since and does not return.
  expect(room).toEqual({ name: 'P.2', area: null, images: ['/b.jpg'], letFrom })
})

// Ending the page runs forget; the other two leave the draft equal to its baseline, so the
// reaction itself writes null.
test.each<[string, (form: ReturnType<typeof open>) => unknown]>([
  ['left', ({ page }) => page.end()],
  ['saved', ({ room }) => letGo(room)],
  ['changed back', ({ type }) => type({ area: 20 })],
])('a form that was %s leaves nothing behind', async (_, end) => {
  const form = open('b')
  form.type({ area: 21 })
  await later()
  end(form)
  await later()
  expect(stored.get('b')).toBeNull()
  form.page.end()
})

test('what comes back and has arrived meanwhile is kept no longer', async () => {
  // Kept as name, typed text and text before: 19 was changed to 20, and the record now holds 20
  // itself, so nothing differs any more.
  stored.set('b', JSON.stringify([['area', '20', '19']]))
  const form = open('b')
  await later()
  expect(stored.get('b')).toBeNull()
  form.page.end()
})

test('the same form opened over itself begins anew, and takes nothing from the one below', async () => {
  const below = open('c')
  below.type({ name: 'Dưới' })
  await later()
  // Another page holds the key, so this one gets its baseline and question but neither restores
  // nor stores; ending it leaves the lower form's text alone.
  const above = open('c')
  expect(above.room.name).toBe('P.1')
  above.type({ name: 'Trên' })
  await later()
  above.page.end()
  expect(stored.get('c')).toContain('Dưới')
})

// The flag says whether a question is due. Null, an empty text, an empty list and false count as
// the same nothing, so null to false is no change. After fillIn the baseline is /b.jpg, so
// emptying that list is one.
test.each<[string, (form: ReturnType<typeof open>) => unknown, boolean]>([
  ['was only looked at', () => {}, false],
  ['has something typed in it', ({ type }) => type({ area: 21 }), true],
  ['had something typed in it', ({ type }) => [type({ area: 21 }), type({ area: 20 })], false],
  ['had something typed in an empty field', ({ type }) => [type({ note: 'x' }), type({ note: '' })], false],
  ['had something turned on and off', ({ type }) => [type({ hasWifi: true }), type({ hasWifi: false })], false],
  ['has filled in something by itself', ({ room }) => fillIn(room, { images: ['/b.jpg'] }), false],
  ['was corrected after that', ({ room, type }) => [fillIn(room, { images: ['/b.jpg'] }), type({ images: [] })], true],
  ['is saved', ({ room, type }) => [type({ area: 21 }), letGo(room)], false],
])('whoever goes back from a form that %s', async (_, before, isAsked) => {
  const form = open('d')
  before(form)
  expect(form.page.question?.() !== undefined).toBe(isAsked)
  form.page.end()
})

test('what a form has filled in by itself is kept with what was typed', async () => {
  const form = open('e')
  // fillIn moves only the untouched baseline: alone it is no change, but it still differs from
  // what the form began with, so it is stored once area is typed.
  fillIn(form.room, { images: ['/b.jpg'] })
  await later()
  expect(stored.get('e') ?? null).toBeNull()
  form.type({ area: 21 })
  await later()
  expect(stored.get('e')).toContain('/b.jpg')
  form.page.end()
})

test('what a colleague has changed is not kept with what was typed', async () => {
  const form = open('f')
  // takeIn moves both baselines, so the images differ from neither and only area is stored.
  takeIn(form.room, { images: ['/b.jpg'] })
  form.type({ area: 21 })
  await later()
  expect(stored.get('f')).toBe('[["area","21","20"]]')
  form.page.end()
})

test('what was changed in a stored record is there again when that has come, and gone once it is loaded anew', async () => {
  stored.set('e', JSON.stringify([['area', '21', '20']]))
  const page = new Lifetime()
  const record = observable({ value: null as { name: string; area: number } | null })
  page.make(() => keepEdits('e', record))
  const come = () => runInAction(() => (record.value = { name: 'P.1', area: 20 }))
  // The reaction runs as soon as the action ends, so the kept 21 is already laid over the loaded
  // 20 in the next line.
  come()
  expect(record.value).toEqual({ name: 'P.1', area: 21 })
  expect(page.question!()).toBeDefined()
  // A new value first forgets the old keeping, which empties the store, so there is nothing to put
  // back and 20 stays.
  come()
  expect(record.value).toEqual({ name: 'P.1', area: 20 })
  expect(page.question!()).toBeUndefined()
  page.end()
})
