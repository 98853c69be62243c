import { makeObservable, observable } from 'mobx'
import { observer } from 'mobx-react-lite'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { type KeyOf, write } from '~/kit/text_field/bound'
import { storeVideo } from './store_video'
import { VideoPickerSingle } from './video_picker_single'

/** The video of a record that is edited. It may be large: it is sent only when the record is saved, by `send` or `store`. */
export class RecordVideo<T extends object> {
  private file: File | null = null
  /** Its field begins anew with each. */
  turn = 0

  constructor(
    /** It may still be on its way when the form opens. */
    private readonly record: () => T,
    private readonly at: KeyOf<T, string | null>,
    /** The folder type that it is stored under. */
    private readonly type: string,
    /** What a record holds whose video was taken away. */
    private readonly none: '' | null = null,
  ) {
    makeObservable(this, { turn: observable })
  }

  get address() {
    return this.record()[this.at] as string | null
  }
  change = (file: File | null) => {
    this.file = file
    if (!file) write(this.record(), this.at, this.none)
  }
  /** The record is about another room now: what was picked for the one before is dropped. */
  beginAnew() {
    this.file = null
    write(this, 'turn', this.turn + 1)
  }
  /** Where this fails, the record need not be saved without what its form shows. */
  async send(text: string) {
    if (!this.file) return
    write(this.record(), this.at, await storeVideo(this.file, this.type, text))
    this.file = null // a second try at saving the record does not send it again
  }
  /** A failure is told; the record is then saved with the video that it had. */
  store(text: string) {
    return this.send(text).catch((error: Error) => LumoAlert.showError(error.message))
  }
}

export const VideoField = observer(({ video }: { video: RecordVideo<any> }) => {
  const { turn } = video
  const change = (file: File | null) => turn === video.turn && video.change(file) // it may have been made ready until now
  return <VideoPickerSingle key={turn} linkVideo={video.address} onChange={change} />
})
