import { NetworkImage } from '~/kit/image/network_image'
import { ShowImage } from '~/kit/image/show_image'
import { Section } from '~/kit/scaffold/section'
import styles from './person.module.css'

interface CardPicturesProps {
  front: string | null
  back: string | null
  /** What the card is called. */
  card?: string
}

/** Both sides of an identity card; a tap shows one of them large. */
export const CardPictures = ({ front, back, card = 'CMND' }: CardPicturesProps) => (
  <Section>
    <div className={styles.sides}>
      <Side label={`${card} mặt trước`} src={front} />
      <Side label={`${card} mặt sau`} src={back} />
    </div>
  </Section>
)

const Side = ({ label, src }: { label: string; src: string | null }) => (
  <button type="button" disabled={!src} onClick={() => ShowImage.seeImage(0, [src!])}>
    <span>{label}</span>
    <NetworkImage src={src} ratio={1.58} radius="var(--radius-small)" />
  </button>
)
