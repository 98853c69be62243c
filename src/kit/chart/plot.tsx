import { type CSSProperties, Fragment, type MouseEvent, useEffect, useLayoutEffect, useRef, useState } from 'react'
import styles from './chart.module.css'
import { shortNumber, ticks, wholeNumber } from './scale'

interface ChartPoint {
  label: string
  /** Without one the line goes on to the next. */
  value: number | null
}
export interface PlotProps {
  points: ChartPoint[]
  columns?: boolean
  /** The axis reaches at least so far. */
  top?: number
  isHidden?: boolean
}

/** How wide the ring around a point is. */
const ring = 8

/** Lines and columns are drawn in per cent of their place; all texts lie over them, in the page's own size. */
export function Plot({ points, columns, top, isHidden }: PlotProps) {
  const { ref, width, letter } = useSizes()
  const [chosen, choose] = useChosen(points)

  const values = points.flatMap(({ value }) => value ?? [])
  const lines = ticks(values, top)
  const low = lines[0]!
  const up = (value: number) => (100 * (value - low)) / (lines.at(-1)! - low)
  const across = (at: number) => (100 * (at + 0.5)) / points.length

  // Long names wrap, and the chart can be pushed sideways where they need more room. Of short labels only those show that have it.
  const longest = Math.max(0, ...points.map(({ label }) => label.length))
  const isLong = longest > 10
  const every = isLong ? 1 : Math.ceil((letter * (longest + 1) * points.length) / width)
  const most = Math.max(...values)
  const peak = points.findIndex(({ value }) => value === most)

  const drawn = points.flatMap(({ value }, at) => (value === null ? [] : [{ at, value, x: across(at), y: 100 - up(value) }]))
  // The greatest value is told, and each lesser one that still has room beside those.
  const texts = new Map<number, string>()
  for (const { value, at } of [...drawn].sort((a, b) => b.value - a.value)) {
    const text = shortNumber(value)
    const isFree = ([other, { length }]: [number, string]) =>
      (Math.abs(at - other) * width) / points.length >= letter * ((text.length + length) / 2 + 1)
    if (value && [...texts].every(isFree)) texts.set(at, text)
  }
  // So many rings would hide the line. It shows no point that is alone, though.
  const isDense = width / points.length < 1.5 * ring
  const ringed = drawn.filter(({ at }) => !isDense || (most > 0 && at === peak) || at === chosen || drawn.length === 1)
  const dots = ringed.map(({ x, y }) => `M${x} ${y}h.001`).join('') // Safari stretches the ends of a line without length
  const half = 30 / points.length
  const path = columns
    ? drawn.map(({ x, y }) => `M${x - half} ${100 - up(0)}V${y}h${2 * half}V${100 - up(0)}z`)
    : drawn.map(({ x, y }, at) => `${at ? 'L' : 'M'}${x} ${y}`)

  const tap = ({ clientX, currentTarget }: MouseEvent) => {
    const { left, width } = currentTarget.getBoundingClientRect()
    choose(Math.min(Math.floor(((clientX - left) / width) * points.length), points.length - 1))
  }
  const told = chosen !== undefined && !isHidden ? points[chosen] : undefined
  return (
    <div className={styles.area} data-long={isLong}>
      <div className={styles.axis}>
        {lines.map(line => (
          <span key={line} style={{ bottom: `${up(line)}%` }}>
            {(values.length > 0 || top) && shortNumber(line)}
          </span>
        ))}
      </div>
      <div className={styles.scroller}>
        {/* biome-ignore lint/a11y/useKeyWithClickEvents: whoever has no pointer reads the table */}
        {/* biome-ignore lint/a11y/noStaticElementInteractions: as above */}
        <div
          ref={ref}
          className={styles.plot}
          style={{ minWidth: isLong ? points.length * letter * 14 : undefined }}
          onClick={points.length ? tap : undefined}
        >
          {lines.map(line => (
            <hr key={line} data-zero={line === 0} style={{ bottom: `${up(line)}%` }} />
          ))}
          {!isHidden && (
            // biome-ignore lint/a11y/noSvgWithoutTitle: hidden from screen readers
            <svg key={path.join()} viewBox="0 0 100 100" preserveAspectRatio="none">
              <path className={columns ? styles.columns : styles.line} d={path.join('')} />
              <path className={styles.rings} d={dots} />
              <path className={styles.dots} d={dots} />
            </svg>
          )}
          {points.map(({ label, value }, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and points never change places
            <Fragment key={at}>
              {at % every === 0 && (
                <em style={{ left: `${across(at)}%`, width: isLong ? `${100 / points.length}%` : undefined }}>{label}</em>
              )}
              {!isHidden && texts.has(at) && (
                <b style={{ left: `${across(at)}%`, bottom: `${up(columns ? Math.max(value!, 0) : value!)}%` }}>
                  {texts.get(at)}
                </b>
              )}
            </Fragment>
          ))}
          {told?.value != null && (
            <output
              style={{ left: `${across(chosen!)}%`, bottom: `${up(told.value)}%`, '--at': -across(chosen!) } as CSSProperties}
            >
              {told.label}
              <strong>{wholeNumber(told.value)}</strong>
            </output>
          )}
        </div>
      </div>
    </div>
  )
}

/** The point that was tapped, for three seconds or until there are others. */
function useChosen(points: ChartPoint[]) {
  const [tapped, setTapped] = useState<{ at: number; points: ChartPoint[] }>()
  useEffect(() => {
    if (!tapped) return
    const timer = setTimeout(setTapped, 3000)
    return () => clearTimeout(timer)
  }, [tapped])
  return [tapped?.points === points ? tapped.at : undefined, (at: number) => setTapped({ at, points })] as const
}

/** How wide the plot and a letter of its labels are. */
function useSizes() {
  const ref = useRef<HTMLDivElement>(null)
  const [sizes, setSizes] = useState({ width: 300, letter: 6 })
  useLayoutEffect(() => {
    const plot = ref.current!
    const watch = new ResizeObserver(() =>
      setSizes({ width: plot.clientWidth, letter: Number.parseFloat(getComputedStyle(plot).fontSize) * 0.52 }),
    )
    watch.observe(plot)
    return () => watch.disconnect()
  }, [])
  return { ref, ...sizes }
}
