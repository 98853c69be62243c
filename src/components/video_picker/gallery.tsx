/*
 * Shows the video picker empty and with a demo video that can be watched but not removed. The
 * first stores what is picked and ignores the null of a removal.
 */
import { Section } from '~/kit/scaffold/section'
import { useDemoVideo } from '~/kit/video/demo_video'
import { storeVideo } from './store_video'
import { VideoPickerSingle } from './video_picker_single'

export default function Gallery() {
  const video = useDemoVideo()
  return (
    <Section title="VideoPickerSingle">
      <VideoPickerSingle onChange={file => file && storeVideo(file, 'MOTEL_FILES_FOLDER', 'Đang tạo video')} />
      <br />
      <VideoPickerSingle linkVideo={video} hideRemoveButton onChange={() => {}} />
    </Section>
  )
}
