import { useLayoutEffect, useRef, useState } from 'react'
import { NetworkImage } from '~/kit/image/network_image'
import type { Banners as Banner } from '~/model/banners'
import styles from './banners.module.css'

/** Swiped only, round and round: a copy of the last banner stands before the first, and one of the first behind the last. */
export function Banners({ banners }: { banners: Banner[] }) {
  const strip = useRef<HTMLDivElement>(null)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [at, setAt] = useState(0)
  const { length } = banners
  const isRound = length > 1
  const pages = isRound ? [banners.at(-1)!, ...banners, banners[0]!] : banners
  const isCopy = (page: number) => isRound && (page === 0 || page > length)

  const stand = (banner: number) => {
    const box = strip.current!
    box.scrollTo({ left: (banner + Number(isRound)) * box.clientWidth, behavior: 'instant' })
  }
  useLayoutEffect(() => stand(Math.min(at, length - 1)), [length])

  const follow = () => {
    const { scrollLeft, clientWidth } = strip.current!
    if (!clientWidth || !isRound) return
    const page = scrollLeft / clientWidth - 1
    const banner = (Math.round(page) + length) % length
    setAt(banner)
    clearTimeout(resting.current)
    // Only at rest: a jump would stop the finger's swing.
    resting.current = setTimeout(() => {
      if (strip.current && (page < 0 || page > length - 1)) stand(banner)
    }, 100)
  }

  return (
    <div className={styles.banners}>
      <div ref={strip} className={styles.strip} onScroll={follow}>
        {pages.map(({ imageUrl, title }, page) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the first and the last stand there twice
          <NetworkImage key={page} src={imageUrl} alt={(isCopy(page) ? null : title) ?? ''} />
        ))}
      </div>
      {isRound && (
        <div className={styles.dots} aria-hidden>
          {banners.map(({ id }, banner) => (
            <i key={id} data-current={banner === at || undefined} />
          ))}
        </div>
      )}
    </div>
  )
}
