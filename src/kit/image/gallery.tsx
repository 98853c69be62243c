/*
 * Lays out the picture components with sample input, so that their states can be compared: reduced
 * copies, no address at all, and a room with pictures and video beside one with neither.
 */
import { Section } from '~/kit/scaffold/section'
import { useDemoVideo } from '~/kit/video/demo_video'
import { Avatar } from './avatar'
import { NetworkImage } from './network_image'
import { ProductImage, RoomImage } from './room_image'

/**
 * The addresses differ only in the kind of room; the tiles use the first two, the carousels take
 * all five.
 */
const rooms = ['bed', 'window', 'desk', 'kitchen', 'street'].map(kind => `/sandbox/files/drawn/room/${kind}/306.jpg`)

export default function Gallery() {
  const video = useDemoVideo()
  return (
    <>
      <Section title="NetworkImage, Avatar">
        <div style={{ display: 'flex', gap: 8, alignItems: 'center', flexWrap: 'wrap' }}>
          <NetworkImage src={rooms[0]} width={96} ratio={1} radius={10} reduce />
          <NetworkImage src="/assets/none.jpg" width={96} ratio={1} radius={10} />
          <NetworkImage width={64} ratio={3 / 4} />
          <Avatar />
          <Avatar src={rooms[1]} size={56} />
        </div>
      </Section>
      <ProductImage images={rooms} />
      <RoomImage images={rooms} linkVideo={video} />
      <RoomImage />
    </>
  )
}
