/*
 * Shows a price span both as a sentence and as a slider with two thumbs, and reports each move to
 * its owner. It holds no state: words and thumbs are drawn from `from` and `to`, so a drag stays
 * visible only if `onChanged` leads to new props.
 */
import { Slider } from '@base-ui/react/slider'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './price_range.module.css'

export const highestPrice = 20_000_000
/** Stored prices may lie outside of what can be chosen. */
export const withinPrices = (price: number) => Math.min(Math.max(price, 0), highestPrice)
/**
 * Clamped before it is written, so that the words agree with the thumbs: 25,000,000 reads as
 * 20,000,000, and -1 as 0.
 */
const money = (price: number) => LumoStringUtils.convertToMoney(Math.round(withinPrices(price)))

interface PriceRangeProps {
  from: number
  to: number
  onChanged: (from: number, to: number) => void
}

/** Two thumbs from 0 to 20 million dong, in steps of half a million. */
export const PriceRange = ({ from, to, onChanged }: PriceRangeProps) => (
  <div className={styles.range}>
    <p>
      Giá từ <b>{money(from)}đ</b> đến <b>{money(to)}đ</b>
    </p>
    <Slider.Root
      value={[withinPrices(from), withinPrices(to)]}
      max={highestPrice}
      step={500_000}
      onValueChange={([from, to]) => onChanged(from!, to!)}
    >
      <Slider.Control className={styles.control}>
        <Slider.Track className={styles.track}>
          <Slider.Indicator className={styles.chosen} />
          <Slider.Thumb index={0} aria-label="Giá từ" className={styles.thumb} />
          <Slider.Thumb index={1} aria-label="Giá đến" className={styles.thumb} />
        </Slider.Track>
      </Slider.Control>
    </Slider.Root>
  </div>
)
