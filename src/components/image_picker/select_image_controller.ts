import { makeAutoObservable, observable, runInAction } from 'mobx'
import { ImageRepository } from '~/data/repository/image_repository'
import { reduceImage } from '~/platform/compression'
import { pickImages } from '~/platform/gallery'

/** One picture of a set: picked on this phone, stored at an address, or both. */
export interface ImageData {
  file?: File
  linkImage?: string
  isErrorUpload?: boolean
  isUploading?: boolean
}

export interface ImageSetOwner {
  /** The folder type that the pictures are stored under. */
  type: string
  /** A pick was taken in: its uploads start. */
  onUpload?: () => void
  /** All uploads are over, or a picture was removed. Those without an address failed, or are still on their way. */
  doneUpload: (images: ImageData[]) => void
}

const LIMIT = 10

/** By their bytes: browsers keep a photo's path to themselves, and iPhones give it another time whenever it is picked. */
async function isSame(one: File, other: File) {
  if (one.size !== other.size) return false
  const read = [one, other].map(async file => new Uint8Array(await file.arrayBuffer()))
  const [here, there] = await Promise.all(read).catch(() => []) // gone from the phone: its upload will say so
  return !!here?.every((byte, at) => byte === there![at])
}

/** Outlives the strip: a form that draws its strip anew must not send a picture a second time. */
const uploads = new WeakMap<ImageData, Promise<void>>()

export class SelectImageController {
  images: ImageData[]
  /** How many picks the owner still waits to hear of. */
  pending = 0
  private known = new Set<string>()

  constructor(
    images: ImageData[],
    public owner: ImageSetOwner,
  ) {
    this.images = images.slice()
    makeAutoObservable<this, 'known'>(this, { owner: false, known: false })
    this.follow(images)
  }
  get isFull() {
    return this.images.length >= LIMIT
  }

  /**
   * Starts again when the owner comes with an address that is new here, such as those of a record that was still
   * loading. Anything else is this set's own news coming back.
   */
  follow(images: ImageData[]) {
    const addresses = images.flatMap(image => image.linkImage ?? [])
    if (addresses.every(address => this.known.has(address))) return
    for (const address of addresses) this.known.add(address)
    this.images = images.slice()
  }

  async loadAssets() {
    await this.updateListImage(await pickImages())
  }
  /** Without new files it sends again what has failed. */
  async updateListImage(files: File[]) {
    this.owner.onUpload?.()
    this.pending++
    for (const file of files) {
      if ((await this.has(file)) || this.isFull) continue
      runInAction(() => this.images.push(observable({ file })))
    }
    await this.uploadListImage()
    runInAction(() => this.pending--)
  }
  private async has(file: File) {
    const others = this.images.flatMap(image => image.file ?? [])
    return (await Promise.all(others.map(other => isSame(file, other)))).includes(true)
  }
  private async uploadListImage() {
    await Promise.all(this.images.filter(image => !image.linkImage).map(image => this.uploadImageData(image)))
    this.tell()
  }
  /** A picture that is on its way already is waited for, not sent twice. */
  private uploadImageData(image: ImageData) {
    let upload = uploads.get(image)
    if (!upload) {
      upload = this.send(image).finally(() => uploads.delete(image))
      uploads.set(image, upload)
    }
    return upload
  }
  private async send(image: ImageData) {
    image.isUploading = true
    const outcome: ImageData = { isUploading: false, isErrorUpload: false }
    try {
      const file = await reduceImage(image.file!, { quality: 0.5 })
      const { data } = await ImageRepository.uploadImage({ image: file, type: this.owner.type })
      if (!data) throw new TypeError('stored without an address')
      this.known.add(data)
      outcome.linkImage = data
    } catch {
      outcome.isErrorUpload = true
    }
    runInAction(() => Object.assign(image, outcome))
  }
  deleteImage(image: ImageData) {
    this.images = this.images.filter(other => other !== image)
    this.tell()
  }
  private tell() {
    this.owner.doneUpload(this.images.slice())
  }
}
