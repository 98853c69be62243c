import { type CSSProperties, useId, useState } from 'react'
import styles from './chart.module.css'
import { Plot, type PlotProps } from './plot'
import { wholeNumber } from './scale'

interface ChartProps extends PlotProps {
  title?: string
  /** Of the series; a tap on it hides and shows what is drawn. */
  name?: string
  height?: number
  color?: string
}

/** One series as a line, or as `columns`. A tap on a point tells its value; screen readers get all of them as a table. */
export function Chart({ title, name, height = 500, color, ...plot }: ChartProps) {
  const id = useId()
  const [isHidden, hide] = useState(false)
  return (
    <figure className={styles.chart} aria-labelledby={title && id} style={{ '--color': color, '--ring': color } as CSSProperties}>
      {title && <figcaption id={id}>{title}</figcaption>}
      <table>
        <tbody>
          {plot.points.map(({ label, value }, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and points never change places
            <tr key={at}>
              <th scope="row">{label}</th>
              <td>{value !== null && wholeNumber(value)}</td>
            </tr>
          ))}
        </tbody>
      </table>
      <div className={styles.frame} style={{ height }} aria-hidden>
        <Plot {...plot} isHidden={isHidden} />
      </div>
      {plot.points.every(({ value }) => !value) && (
        <p className={styles.none}>{plot.points.some(({ value }) => value === 0) ? 'Tất cả đều là 0' : 'Chưa có dữ liệu'}</p>
      )}
      {name && plot.points.length > 0 && (
        <button type="button" className={styles.name} aria-pressed={!isHidden} onClick={() => hide(!isHidden)}>
          {name}
        </button>
      )}
    </figure>
  )
}
