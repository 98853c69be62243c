/*
 * A count between a minus and a plus button, shown as plain output or, with `onTyped`, as a text
 * box. It holds no state and knows no limits: the parent decides what a press or a typed text
 * leads to and passes the new value back.
 */
import { MdAdd, MdRemove } from 'react-icons/md'
import styles from './cart.module.css'

interface QuantityProps {
  value: number
  onDecrease: () => void
  onIncrease: () => void
  /** Lets one type the number too. */
  onTyped?: (text: string) => void
}

export const Quantity = ({ value, onDecrease, onIncrease, onTyped }: QuantityProps) => (
  <div className={styles.quantity}>
    <span>Số lượng</span>
    <button type="button" aria-label="Bớt" onClick={onDecrease}>
      <MdRemove />
    </button>
    {onTyped ? (
      <input
        value={value}
        inputMode="numeric"
        aria-label="Số lượng"
        onChange={({ currentTarget: box }) => {
          // An empty box, 0 and text that is no number all count as emptied.
          const isEmptied = !Number(box.value)
          onTyped(box.value)
          // Waits for the next frame, when the parent's new value is in the box and can be
          // selected.
          if (isEmptied) requestAnimationFrame(() => box.select()) // the next digit takes the place of the 1 that comes
        }}
        onFocus={event => event.target.select()}
        onKeyDown={event => event.key === 'Enter' && event.currentTarget.blur()}
      />
    ) : (
      <output>{value}</output>
    )}
    <button type="button" aria-label="Thêm" onClick={onIncrease}>
      <MdAdd />
    </button>
  </div>
)
