/*
 * Draws the page on which an amount is typed, for a deposit or a withdrawal. The caller owns the
 * observable object in `of`; the field and the clear button both write its `amount`, and the
 * observer redraws from it. While the amount is null the button waits and there is nothing to
 * clear. The minimum is not checked here but by the caller's action.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdCancel } from 'react-icons/md'
import { ActionButtons } from '~/kit/record_action/action_buttons'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import { write } from '~/kit/text_field/bound'
import { OutlinedTextField } from '~/kit/text_field/lumo_text_field'
import styles from './amount_page.module.css'

interface AmountPageProps {
  title: string
  label: string
  /** Beside the label. */
  action?: ReactNode
  /** In whole dong. */
  of: { amount: number | null }
  /** Under the field. */
  children: ReactNode
  /**
   * The result is ignored, so a caller may pass an expression that yields false when there is
   * nothing to do.
   */
  next: () => unknown
}

/** Asks how much goes into the wallet, or out of it. */
export const AmountPage = observer(({ title, label, action, of, children, next }: AmountPageProps) => (
  <Scaffold title={title} bottom={<ActionButtons buttons={[{ text: 'Tiếp tục', press: next }]} isWaiting={of.amount === null} />}>
    <Section title={label} action={action}>
      <OutlinedTextField
        hintText="Tối thiểu 50.000"
        textInputType="money"
        autoFocus
        suffix={of.amount !== null && <ClearButton onPressed={() => write(of, 'amount', null)} />}
        of={of}
        at="amount"
      />
      <p className={styles.note}>{children}</p>
    </Section>
  </Scaffold>
))

/** The keyboard stays: another amount follows. */
const ClearButton = ({ onPressed }: { onPressed: () => void }) => (
  <button
    type="button"
    className={styles.clear}
    aria-label="Xoá"
    onMouseDown={event => event.preventDefault()}
    onClick={onPressed}
  >
    <MdCancel />
  </button>
)

/**
 * The lowest amount accepted: 50,000 passes and 49,999 is refused. The hint in the field spells
 * out the same number and must change with it.
 */
export const leastAmount = 50_000
