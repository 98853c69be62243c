import { type CSSProperties, type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { LumoEmptyImage } from '~/kit/empty/lumo_empty_image'
import { LumoLoadingContainer } from '~/kit/loading/loading_container'
import styles from './network_image.module.css'

interface NetworkImageProps {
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
  /** Stands where there is no picture. */
  empty?: ReactNode
  className?: string
  /** The picture is here, and with it its own size. */
  onLoaded?: (picture: HTMLImageElement) => void
}

/** A picture that keeps its place: it fills the box it is given, sweeps while it loads, and never leaves a broken frame. */
export function NetworkImage(props: NetworkImageProps) {
  const { alt = '', ratio, width, height = ratio ? undefined : '100%', fit = 'cover', radius, className = '' } = props
  const address = props.src && (props.reduce ? `${props.src}?reduce_file=true` : props.src)
  const [last, setLast] = useState<{ address: string; loaded: boolean }>()
  const loaded = last && last.address === address ? last.loaded : undefined
  const picture = useRef<HTMLImageElement>(null)
  const arrive = (picture: HTMLImageElement) => {
    const loaded = () => setLast({ address: address!, loaded: true })
    picture.decode().then(loaded, loaded) // what lies under it stays until it can be drawn
    props.onLoaded?.(picture)
  }
  // React hears no "load" of a picture that came from the cache while its page was built out of sight.
  useLayoutEffect(() => {
    if (address && picture.current?.complete && picture.current.naturalWidth) arrive(picture.current)
  }, [address])
  const isEmpty = !address || loaded === false
  return (
    <span
      className={`${styles.frame} ${className}`}
      data-empty={isEmpty}
      style={{ aspectRatio: ratio, width, height, borderRadius: radius }}
    >
      {isEmpty && (props.empty ?? <LumoEmptyImage width="100%" height="100%" />)}
      {address && (
        <>
          {loaded === undefined && <LumoLoadingContainer />}
          <img
            ref={picture}
            className={styles.picture}
            src={address}
            alt={alt}
            style={{ objectFit: fit }}
            loading="lazy"
            decoding="async"
            draggable={false}
            onLoad={event => arrive(event.currentTarget)}
            onError={() => setLast({ address, loaded: false })}
          />
        </>
      )}
    </span>
  )
}
