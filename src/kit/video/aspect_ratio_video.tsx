import { type CSSProperties, useEffect, useRef, useState } from 'react'
import { ControlsOverlay } from './controls_overlay'
import styles from './video.module.css'

interface AspectRatioVideoProps {
  src?: string
  /** Plays as soon as it can. */
  autoPlay?: boolean
  /** Where to start, in seconds. */
  startAt?: number
  /** Off: a playing video pauses, such as when it is swiped away. */
  active?: boolean
  /** A tap plays and pauses; without it the video is only looked at. */
  controls?: boolean
  /** Lets the user drag along the video. */
  seekBar?: boolean
  /** A tap that leads elsewhere, with the second that was shown. */
  onTap?: (at: number) => void
  /** Its first picture is here. */
  onShown?: () => void
  /** As high as its place, cut at the sides; else all of it is seen. */
  fillsHeight?: boolean
}

/** A video in a loop, at its own proportions. It falls silent when another page covers it, and waits there. */
export function AspectRatioVideo({ src, autoPlay = false, startAt = 0, active = true, ...props }: AspectRatioVideoProps) {
  const view = useRef<HTMLVideoElement>(null)
  const [playing, setPlaying] = useState(autoPlay)
  const [time, setTime] = useState({ at: startAt, of: 0 })
  const started = useRef<string>(undefined)

  const play = (video: HTMLVideoElement) =>
    video.play().catch(error => {
      if (error.name !== 'NotAllowedError' || video.muted) return setPlaying(false)
      video.muted = true // browsers refuse sound before the first tap
      play(video)
    })
  const toggle = () => {
    const video = view.current!
    if (!video.paused) return video.pause()
    video.muted = false
    play(video)
  }

  useEffect(() => {
    const video = view.current!
    if (autoPlay && active && src && started.current !== src) {
      started.current = src // once: coming back to a page starts nothing
      play(video)
    }
    if (!active) video.pause()
    return () => video.pause()
  }, [src, active])

  return (
    <div className={styles.frame} data-high={props.fillsHeight}>
      {/* biome-ignore lint/a11y/useMediaCaption: people film their rooms without captions */}
      <video
        ref={view}
        src={src}
        loop
        playsInline
        preload="metadata"
        onLoadedData={props.onShown}
        onPlay={() => setPlaying(true)}
        onPause={() => setPlaying(false)}
        onLoadedMetadata={event => {
          event.currentTarget.currentTime = startAt
        }}
        onDurationChange={event => setTime({ at: event.currentTarget.currentTime, of: event.currentTarget.duration })}
        onTimeUpdate={event => setTime({ at: event.currentTarget.currentTime, of: event.currentTarget.duration })}
      />
      {props.onTap && (
        <button
          type="button"
          className={styles.cover}
          aria-label="Xem video"
          onClick={() => {
            view.current!.pause()
            props.onTap!(view.current!.currentTime)
          }}
        />
      )}
      {props.controls && time.of > 0 && <ControlsOverlay playing={playing} onTap={toggle} />}
      {props.seekBar && time.of > 0 && time.of < Number.POSITIVE_INFINITY && (
        <input
          type="range"
          data-beside
          className={styles.seek}
          aria-label="Vị trí trong video"
          max={time.of}
          step="any"
          value={time.at}
          style={{ '--done': `${(time.at / time.of) * 100}%` } as CSSProperties}
          onChange={event => {
            view.current!.currentTime = event.currentTarget.valueAsNumber
          }}
        />
      )}
    </div>
  )
}
