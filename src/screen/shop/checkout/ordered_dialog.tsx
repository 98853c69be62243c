/*
 * Tells the buyer that the order is placed and closes with an answer: true to open the order,
 * false for the list alone. CheckoutController waits for that answer before it moves on.
 */
import { useEffect, useState } from 'react'
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import type { Gives } from '~/kit/navigator/navigator'
import { useBack, useRoute } from '~/kit/navigator/navigator_view'

/** The order is placed. True leads on to it, which happens by itself after a second. */
export default function OrderedDialog(_: Gives<boolean>) {
  const route = useRoute()
  const [left, setLeft] = useState(1)
  // Going back does nothing here; the buttons and the timer give the answer.
  useBack(() => {})
  useEffect(() => {
    // With 1 left it waits 1000 ms and sets 0; the effect then runs again with no delay and closes
    // with true.
    const timer = setTimeout(() => (left ? setLeft(left - 1) : route.close(true)), left * 1000)
    // Stops the pending timer when the dialog goes, so a button's answer is not followed by a
    // second close.
    return () => clearTimeout(timer)
  }, [left, route])
  return (
    <DialogFrame
      title={<span style={{ color: 'var(--brand-deep)' }}>Đặt hàng thành công</span>}
      centred
      actions={
        <>
          <LumoButtonSizeChild
            text="Thoát"
            width={100}
            color="var(--band)"
            textColor="var(--text)"
            onPressed={() => route.close(false)}
          />
          <LumoButtonSizeChild text="Hoá đơn" width={100} onPressed={() => route.close(true)} />
        </>
      }
    >
      <img src="/assets/gif/tick.gif" alt="" width={96} height={96} style={{ margin: '0 auto' }} />
      <p>Chuyển tiếp đến trang hoá đơn {left}</p>
    </DialogFrame>
  )
}
