import { type CSSProperties, useState } from 'react'
import styles from './network_image.module.css'

export interface NetworkImageProps {
  src?: string | null
  alt?: string
  /** Width by height, such as 16 / 9: holds the place before the picture is there. */
  ratio?: number
  width?: CSSProperties['width']
  height?: CSSProperties['height']
  fit?: 'cover' | 'contain'
  radius?: CSSProperties['borderRadius']
  /** Asks the server for the small copy: for tiles and lists, never for a full view. */
  reduce?: boolean
  /** What is shown without a picture. */
  empty?: string
  className?: string
}

/** A picture that keeps its place: it fills the box it is given, sweeps while it loads, and never leaves a broken frame. */
export function NetworkImage(props: NetworkImageProps) {
  const {
    alt = '',
    ratio,
    width,
    height,
    fit = 'cover',
    radius,
    reduce,
    empty = '/assets/icon/photo.svg',
    className = '',
  } = props
  const address = props.src && (reduce ? `${props.src}?reduce_file=true` : props.src)
  const [last, setLast] = useState<{ address: string; loaded: boolean }>()
  const loaded = last && last.address === address ? last.loaded : undefined
  const state = !address || loaded === false ? 'empty' : loaded ? 'loaded' : 'loading'
  return (
    <span
      className={`${styles.frame} ${className}`}
      style={{ aspectRatio: ratio, width, height, borderRadius: radius }}
      data-state={state}
    >
      {state === 'empty' ? (
        <img key="empty" src={empty} alt={alt} />
      ) : (
        <img
          src={address!}
          alt={alt}
          style={{ objectFit: fit }}
          loading="lazy"
          decoding="async"
          draggable={false}
          onLoad={() => setLast({ address: address!, loaded: true })}
          onError={() => setLast({ address: address!, loaded: false })}
        />
      )}
    </span>
  )
}
