import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { ImageRepository } from '~/data/repository/image_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { reduceImage } from '~/platform/compression'
import { pickImage } from '~/platform/gallery'

/** Where one picture comes from; nothing when the user goes back. */
type ImageSource = () => Promise<File | undefined>

/** One picture field: what is picked is reduced and stored at once. */
export class ImagePickerSingleController {
  /** The picture shown instead of the owner's: on its way, or stored. */
  file?: File = undefined
  isUploading = false

  constructor(
    readonly type: string,
    private readonly obtain: ImageSource = pickImage,
  ) {
    makeAutoObservable(this, { file: observableRef })
  }

  /** `onDone` hears of a stored picture only: after a failure the field and its owner keep what they had. */
  async getImage(onDone: (address: string) => void) {
    const file = await this.obtain()
    if (!file || this.isUploading) return
    const before = this.file
    this.show(file, true)
    try {
      const address = await this.upLogo(file)
      runInAction(() => {
        this.show(file, false)
        onDone(address)
      })
    } catch (error) {
      this.show(before, false)
      LumoAlert.showError((error as Error).message)
    }
  }
  private show(file: File | undefined, isUploading: boolean) {
    this.file = file
    this.isUploading = isUploading
  }
  private async upLogo(file: File) {
    const image = await reduceImage(file, { quality: 0.6, shortSide: 512 })
    const { data } = await ImageRepository.uploadImage({ image, type: this.type })
    if (!data) throw new Error('Có lỗi xảy ra')
    return data
  }
  removeImage() {
    this.file = undefined
  }
}
