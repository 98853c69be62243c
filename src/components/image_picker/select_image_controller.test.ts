/*
 * Checks which pictures `SelectImageController` holds, sends and reports. Uploads go to `line`,
 * where each stays open until a test ends or fails it, so the tests choose the order in which they
 * finish. Between the steps `settle()` lets the controller's promises run on.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { type ImageData, SelectImageController } from './select_image_controller'

/**
 * Hoisted because Vitest moves the `vi.mock` calls to the top, and one of their factories refers
 * to it.
 */
const line = vi.hoisted(() => ({ sent: [] as { name: string; end(address?: string): void; fail(): void }[] }))
// Empty is enough: only `loadAssets` needs the gallery, and the tests hand their files to
// `updateListImage`.
vi.mock('~/platform/gallery', () => ({}))
vi.mock('~/platform/compression', () => ({ reduceImage: async (file: File) => file }))
vi.mock('~/data/repository/image_repository', () => ({
  ImageRepository: {
    uploadImage: ({ image }: { image: File }) =>
      new Promise((resolve, reject) =>
        line.sent.push({
          name: image.name,
          // Without an argument the file `a` is stored at `/a`, the same address that
          // `stored('a')` gives.
          end: (address = `/${image.name}`) => resolve({ data: address }),
          fail: () => reject(new Error('line')),
        }),
      ),
  },
}))

let time = 0 // an iPhone gives a photo another one whenever it is picked
/**
 * The name is also the content: two files called `a` have equal bytes and different times, and
 * must count as one photo.
 */
const files = (...names: string[]) => names.map(name => new File([name], name, { lastModified: time++ }))
const stored = (...names: string[]): ImageData[] => names.map(name => ({ linkImage: `/${name}` }))
const settle = () => new Promise(done => setTimeout(done))
const look = (images: ImageData[]) =>
  images.map(image => image.linkImage ?? `${image.file?.name}${image.isErrorUpload ? ' failed' : image.isUploading ? ' …' : ''}`)
const sent = () => line.sent.map(upload => upload.name)

function set(images: ImageData[] = []) {
  const told: string[][] = []
  // Kept as text at the moment of the call, since the image objects go on changing afterwards.
  const controller = new SelectImageController(images, { type: 'T', doneUpload: now => told.push(look(now)) })
  return { controller, told }
}
beforeEach(() => {
  line.sent = []
})

test.each([
  [0, 12, 10],
  [8, 5, 10],
  [10, 1, 10],
  [3, 0, 3],
])('a set of %i takes %i more and holds %i', async (have, picked, holds) => {
  const names = (count: number, letter: string) => Array.from({ length: count }, (_, at) => `${letter}${at}`)
  const { controller } = set(stored(...names(have, 'a')))
  controller.updateListImage(files(...names(picked, 'b')))
  await settle()
  expect(controller.images).toHaveLength(holds)
  // With 8 held and 5 picked there is room for `b0` and `b1`; the other three are neither added
  // nor sent.
  expect(sent()).toEqual(names(holds - have, 'b'))
})

test('a picture on its way is waited for, not sent twice, whoever asks', async () => {
  const { controller, told } = set()
  controller.updateListImage(files('a'))
  await settle()
  controller.updateListImage(files('a', 'b'))
  // Copies the set before `b` has come in, so it waits for `a` only, through the upload map that
  // all controllers share.
  const again = new SelectImageController(controller.images, { type: 'T', doneUpload: () => {} })
  again.updateListImage([])
  await settle()
  expect(sent()).toEqual(['a', 'b'])
  line.sent[1]!.end()
  await settle()
  expect(told).toEqual([])
  line.sent[0]!.end()
  await settle()
  // One report for each `updateListImage` call on this controller: both waited for `a`, and `b`
  // was stored by then.
  expect(told).toEqual([
    ['/a', '/b'],
    ['/a', '/b'],
  ])
})

test('a left gallery sends again what has failed', async () => {
  const { controller, told } = set(stored('x'))
  controller.updateListImage(files('a', 'b'))
  await settle()
  line.sent[0]!.fail()
  line.sent[1]!.end()
  await settle()
  expect(told.at(-1)).toEqual(['/x', 'a failed', '/b'])
  controller.updateListImage([])
  await settle()
  line.sent[2]!.end()
  await settle()
  expect(sent()).toEqual(['a', 'b', 'a'])
  expect(told.at(-1)).toEqual(['/x', '/a', '/b'])
})

test('a picture removed while it is sent stays away', async () => {
  const { controller, told } = set()
  controller.updateListImage(files('a', 'b'))
  await settle()
  controller.deleteImage(controller.images[0]!)
  expect(told).toEqual([['b …']])
  // The upload of `a` is not cancelled; its result lands on an object that the set no longer
  // holds.
  for (const upload of line.sent) upload.end()
  await settle()
  expect(look(controller.images)).toEqual(['/b'])
})

test('the owner’s old list coming back changes nothing, a record that has just loaded does', async () => {
  const { controller } = set(stored('x'))
  controller.updateListImage(files('a'))
  await settle()
  controller.follow(stored('x'))
  expect(controller.images).toHaveLength(2)
  controller.deleteImage(controller.images[0]!)
  // A removed address stays known, so the owner's late list does not bring `/x` back.
  controller.follow(stored('x'))
  expect(look(controller.images)).toEqual(['a …'])
  controller.follow(stored('y', 'z'))
  expect(look(controller.images)).toEqual(['/y', '/z'])
})
