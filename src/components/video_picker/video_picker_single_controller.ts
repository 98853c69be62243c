import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { compressVideo } from '~/platform/compression'
import { pickVideo } from '~/platform/gallery'

export class VideoPickerSingleController {
  /** The picked video, as it came from the gallery. */
  file?: File = undefined
  /** Of the compression, from 0 to 100; it runs in between. */
  progress = 0

  constructor() {
    makeAutoObservable(this, { file: observableRef })
  }
  get isBusy() {
    return this.progress > 0 && this.progress < 100
  }

  /** A video that cannot be used is named in a toast, and everything stays as it was. */
  async getVideo(onCompressed: (file: File) => void) {
    const file = await pickVideo()
    if (!file || this.isBusy) return
    this.follow(0)
    try {
      const compressed = await compressVideo(file, this.follow)
      runInAction(() => {
        this.file = file
        onCompressed(compressed)
      })
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
    this.rest()
  }
  /** The ends belong to the field at rest. */
  private follow = (percent: number) => {
    this.progress = Math.min(99, Math.max(1, percent))
  }
  private rest() {
    this.progress = 0
  }
  removeVideo() {
    this.file = undefined
  }
}
