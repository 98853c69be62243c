import { observer } from 'mobx-react-lite'
import { type Bound, write } from '~/kit/text_field/bound'
import { storeVideo } from './store_video'
import { VideoPickerSingle } from './video_picker_single'

/** The video of a record that is edited. It may be large: it is sent only when the record is saved, by `store`. */
export class RecordVideo<T extends object> {
  private file: File | null = null

  constructor(
    private readonly link: Bound<T, string | null>,
    /** The folder type that it is stored under. */
    private readonly type: string,
  ) {}

  get address() {
    return this.link.of[this.link.at] as string | null
  }
  change = (file: File | null) => {
    this.file = file
    if (!file) write(this.link.of, this.link.at, null)
  }
  /** A failure is told; the record is then saved with the video that it had. */
  async store(text: string) {
    const address = this.file && (await storeVideo(this.file, this.type, text))
    if (!address) return
    write(this.link.of, this.link.at, address)
    this.file = null // a second try at saving the record does not send it again
  }
}

export const VideoField = observer(({ video }: { video: RecordVideo<any> }) => (
  <VideoPickerSingle linkVideo={video.address} onChange={video.change} />
))
