import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { useBack } from '~/kit/navigator/navigator_view'
import type { RecordAction } from './record_action'

export interface ActionButton {
  text: string
  /** An action, or anything else that a press does; while it runs, no other button of the row takes a press. */
  press: (Pick<RecordAction, 'run' | 'isRunning'> & Partial<Pick<RecordAction, 'mark'>>) | (() => unknown)
  /** What it means, where that is not the brand's: the ground of one that leads, the frame of the others. */
  color?: string
  /** In place of the first; two that answer the same question may both lead. */
  leads?: boolean
  /** Works also while a field has a fault: it does not send the record. */
  isFree?: boolean
}
/** As conditions leave them. */
export type ActionButtonList = readonly (ActionButton | false | null | undefined)[]

interface ActionButtonsProps {
  buttons: ActionButtonList
  /** Asked before a press that is not free. */
  isValid?: () => boolean
  /** The record is not whole yet: only free buttons work. */
  isWaiting?: boolean
  /** Their page may be left while one of them is at it: nothing was typed there, and no money goes. */
  canLeave?: boolean
}

/** What can be done with a record, at the foot of its page. One of them leads: the first, where no other one does. */
export const ActionButtons = observer(({ buttons, isValid, isWaiting, canLeave }: ActionButtonsProps) => {
  const [pressed, setPressed] = useState<string>()
  const shown = buttons.filter(button => !!button)
  const leaders = shown.some(({ leads }) => leads) ? shown.filter(({ leads }) => leads) : shown.slice(0, 1)
  const isSending = ({ press }: ActionButton) => typeof press !== 'function' && press.isRunning
  const isRunning = (button: ActionButton) => pressed === button.text || isSending(button)
  const isBusy = shown.some(isRunning)
  const press = async ({ text, press, isFree }: ActionButton) => {
    const isRight = isFree || !isValid || isValid()
    if (typeof press !== 'function') return isRight ? press.run() : press.mark?.()
    if (!isRight) return
    setPressed(text)
    try {
      await press()
    } finally {
      setPressed(undefined)
    }
  }
  return (
    <>
      {isBusy && !canLeave && <Stay />}
      {shown.some(isSending) && <span hidden ref={hold} />}
      {shown.map(button => (
        <LumoButtonFullParent
          key={button.text}
          text={button.text}
          isLoading={isBusy || (isWaiting && !button.isFree)}
          isBusy={isRunning(button)}
          onPressed={() => press(button)}
          {...(leaders.includes(button) ? { color: button.color } : quiet(button.color))}
        />
      ))}
    </>
  )
})
const quiet = (color = 'var(--brand-deep)') => ({ color: 'var(--surface)', textColor: color, borderColor: color })

/**
 * Whoever left a form on its way would lose what he typed if it fails, and see an old list if it does not; whoever left a payment
 * could pay again, or change what he has just ordered.
 */
function Stay() {
  useBack(() => {})
  return null
}

/** What is typed while the record is on its way would not go with it, and would be gone with its form. The page still scrolls. */
function hold(place: HTMLElement | null) {
  const fields = [...(place?.closest('footer')?.parentElement?.querySelectorAll('main > *') ?? [])]
  for (const field of fields) field.toggleAttribute('inert', true) // older phones have no such property, but a rule for it
  return () => {
    for (const field of fields) field.toggleAttribute('inert', false)
  }
}
