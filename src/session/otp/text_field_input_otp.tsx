import { OTPField } from '@base-ui/react/otp-field'
import { observer } from 'mobx-react-lite'
import { type FormEvent, useEffect, useId, useRef, useState } from 'react'
import { isDevelopment } from '~/data/remote/development'
import { TextButton } from '~/kit/button/lumo_button'
import { useFault } from '~/kit/text_field/form_key'
import { useTold } from '~/kit/text_field/told'
import { OtpController } from './otp_controller'
import styles from './text_field_input_otp.module.css'

interface OtpProps {
  /** Where the code goes. */
  phone: string
  /** Gets all that is typed, on every change. */
  onChanged: (code: string) => void
  /** Asks for no code when it opens. */
  isNotSend?: boolean
  /** 4: the code that confirms a withdrawal. */
  type?: number
}

/** A whole code, pasted or offered by the keyboard, takes the place of what was typed, wherever the cursor stands. */
const wholeIn = (event: Event) => {
  const put = event instanceof ClipboardEvent ? event.clipboardData?.getData('text/plain') : (event as InputEvent).data
  return put?.replace(/\D/g, '').match(/^\d{6}/)?.[0]
}

const whole = (code: string) => (code.length < 6 ? 'Hãy điền đủ 6 mã số' : null)

export const TextFieldInputOtp = observer(({ phone, onChanged, isNotSend, type }: OtpProps) => {
  const id = useId()
  const boxes = useRef<HTMLDivElement>(null)
  /** The place where a key was pressed last. */
  const pressed = useRef(0)
  const [code, setCode] = useState('')
  /** Where the next digit belongs: after a whole code, a new one begins. */
  const focus = () => boxes.current?.querySelectorAll('input')[code.length % 6]?.focus()
  const told = useTold('otp')
  const fault = useFault(code, whole, focus, true) ?? told
  const [otp] = useState(() => {
    const otp = new OtpController(phone, type === 4)
    if (!isNotSend && !isDevelopment()) otp.send()
    return otp
  })
  useEffect(() => {
    otp.run()
    return () => otp.stop()
  }, [otp])

  const take = (typed: string, { event }: { event: Event }) => {
    const code = wholeIn(event) ?? typed
    setCode(code)
    onChanged(code)
  }

  /** Where a keyboard sends no keys, a digit over the same one changes nothing: the cursor goes on all the same. */
  const goOn = ({ target }: FormEvent) => {
    const all = [...boxes.current!.querySelectorAll('input')]
    const at = all.indexOf(target as HTMLInputElement)
    if (all[at]?.value === code[at]) all[at + 1]?.focus()
  }

  return (
    <div className={styles.otp}>
      <OTPField.Root
        ref={boxes}
        length={6}
        value={code}
        id={id}
        className={styles.boxes}
        onInput={goOn}
        onValueChange={take}
        onValueComplete={take} // also where a pasted code would change nothing at the cursor
      >
        {[1, 2, 3, 4, 5, 6].map(place => (
          <OTPField.Input
            key={place}
            className={styles.box}
            autoFocus={place === 1}
            aria-label={place > 1 ? `Số thứ ${place} trong 6` : undefined}
            aria-invalid={!!fault}
            // The digit typed last is deleted where it stands, and the cursor stays there for the right one. Only where the one
            // before was typed last, over an older code, it goes back to that.
            onKeyDown={event => {
              const isNext = pressed.current === place - 1
              pressed.current = place
              if (event.key === 'Backspace' && place === code.length && !isNext) event.preventBaseUIHandler()
            }}
          />
        ))}
      </OTPField.Root>
      <p className={styles.fault} role="alert">
        {fault}
      </p>
      <label htmlFor={id}>
        {!otp.hasFailed && (
          <>
            Mã xác thực (OTP) đã được gửi tới SĐT
            <br />
          </>
        )}
        <b>SĐT: {phone}</b>
      </label>
      <p className={styles.wait}>Bạn có thể yêu cầu mã mới {otp.countdown > 0 && `sau ${otp.countdown}s`}</p>
      <TextButton
        text={<u>Gửi lại mã</u>}
        color={otp.countdown ? 'var(--text-faint)' : undefined}
        onPressed={() => {
          otp.resend()
          focus()
        }}
      />
    </div>
  )
})
