import { Section } from '~/components/scaffold/section'
import { useDemoVideo } from './demo_video'
import { VideoPickerSingle } from './video_picker_single'

export default function Gallery() {
  const video = useDemoVideo()
  return (
    <Section title="VideoPickerSingle">
      <VideoPickerSingle onChange={file => console.info('video', file?.name, file?.size)} />
      <br />
      <VideoPickerSingle linkVideo={video} hideRemoveButton onChange={() => {}} />
    </Section>
  )
}
