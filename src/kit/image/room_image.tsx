import { useEffect, useRef, useState } from 'react'
import { Later } from '~/kit/loading/later'
import { AspectRatioVideo } from '~/kit/video/aspect_ratio_video'
import { NetworkImage } from './network_image'
import { Pager } from './pager'
import styles from './room_image.module.css'
import { ShowImage } from './show_image'

interface Media {
  images?: string[] | null
  linkVideo?: string | null
}

/** The pictures at the head of a post: with thumbnails below them, or behind the post's video, with dots. */
export function RoomImage({ images, linkVideo }: Media) {
  const pictures = images ?? []
  // Other pictures begin anew; the same ones in a fresh list stay where they are.
  return <Carousel key={[linkVideo, ...pictures].join()} images={pictures} linkVideo={linkVideo} />
}
export const ProductImage = ({ images }: Pick<Media, 'images'>) => <RoomImage images={images} />

function Carousel({ images, linkVideo }: { images: string[]; linkVideo?: string | null }) {
  const [at, setAt] = useState(0)
  const [reached, setReached] = useState(0)
  const [isFilmHere, showFilm] = useState(false)
  const turn = (page: number) => {
    setAt(page)
    setReached(Math.max(reached, page))
  }
  const first = linkVideo ? 1 : 0
  const open = (durationInitVideo?: number) =>
    linkVideo ? ShowImage.seeImageWithVideo(at, linkVideo, images, { durationInitVideo }) : ShowImage.seeImage(at, images)
  /** An address listed twice stands for its first place. */
  const placeOf = (address: string) => images.indexOf(address) + first

  return (
    // How many of the pictures are there depends on how far somebody has swiped.
    <div className={linkVideo ? styles.film : styles.album} data-beside data-look={[linkVideo, ...images].join()}>
      <div className={styles.pages}>
        <Pager at={at} onTurn={turn}>
          {linkVideo && (
            <div className={styles.opening} data-plays={isFilmHere}>
              {/* The tile that led here has loaded it. */}
              {images[0] && <NetworkImage src={images[0]} reduce className={styles.photo} />}
              <Later>
                <AspectRatioVideo
                  src={linkVideo}
                  autoPlay
                  active={at === 0}
                  fillsHeight
                  seekBar
                  onShown={() => showFilm(true)}
                  onTap={open}
                />
              </Later>
            </div>
          )}
          {images.map((address, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pictures never change places
            <button key={index} type="button" aria-label={`Ảnh ${index + 1}`} onClick={() => open()}>
              {index + first <= reached + 1 && <NetworkImage src={address} />}
            </button>
          ))}
          {!images.length && !linkVideo && <NetworkImage />}
        </Pager>
      </div>
      {linkVideo ? (
        <div className={styles.dots}>
          {[0, ...images.map(placeOf)].map((place, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pictures never change places
            <i key={index} data-current={place === at} />
          ))}
        </div>
      ) : (
        <Thumbnails images={images} current={images[at]} onTap={address => turn(placeOf(address))} />
      )}
    </div>
  )
}

function Thumbnails(props: { images: string[]; current?: string; onTap: (address: string) => void }) {
  const strip = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const thumb = strip.current!.querySelector<HTMLElement>('[aria-current=true]')
    if (thumb)
      strip.current!.scrollTo({
        left: thumb.offsetLeft - (strip.current!.clientWidth - thumb.clientWidth) / 2,
        behavior: 'smooth',
      })
  }, [props.current])
  return (
    <div ref={strip} className={styles.thumbnails}>
      {props.images.map((address, index) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: the pictures never change places
          key={index}
          type="button"
          aria-label={`Ảnh ${index + 1}`}
          aria-current={address === props.current}
          onClick={() => props.onTap(address)}
        >
          <NetworkImage src={address} reduce radius={6} />
        </button>
      ))}
    </div>
  )
}
