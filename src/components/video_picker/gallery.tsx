import { Section } from '~/components/scaffold/section'
import { VideoPickerSingle } from './video_picker_single'

export default () => (
  <Section title="VideoPickerSingle">
    <VideoPickerSingle onChange={file => console.info('video', file?.name, file?.size)} />
    <br />
    <VideoPickerSingle linkVideo="/files/room.mp4" hideRemoveButton onChange={() => {}} />
  </Section>
)
