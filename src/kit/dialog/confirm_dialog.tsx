import type { ReactNode } from 'react'
import { LumoButtonSizeChild, TextButton } from '~/kit/button/lumo_button'
import type { Gives } from '~/kit/navigator/navigator'
import { useBack, useRoute } from '~/kit/navigator/navigator_view'
import { DialogFrame } from './dialog_frame'

interface ConfirmProps {
  title?: ReactNode
  text: ReactNode
  yes: string
  no?: string
  /** One filled button, and the title in the brand's colour: an offer, not a question. */
  offer?: boolean
  /** It asks before something is lost for good. */
  danger?: boolean
  /** Only an answer closes it. */
  stays?: boolean
}

/** Gives true for `yes`, false for `no`, and nothing when it was left without an answer. */
export default function ConfirmDialog({ title, text, yes, no, offer, danger, stays }: ConfirmProps & Gives<boolean>) {
  const route = useRoute()
  useBack(() => {
    if (!stays) route.close()
  })
  const color = offer ? 'var(--brand-deep)' : danger ? 'var(--danger)' : undefined
  return (
    <DialogFrame
      title={title && <span style={{ color }}>{title}</span>}
      centred={offer}
      actions={
        offer ? (
          <LumoButtonSizeChild text={yes} width={120} onPressed={() => route.close(true)} />
        ) : (
          <>
            {no && <TextButton text={no} color="var(--text-soft)" onPressed={() => route.close(false)} />}
            <TextButton text={yes} color={color ?? (no && 'var(--text-soft)')} onPressed={() => route.close(true)} />
          </>
        )
      }
    >
      <p>{text}</p>
    </DialogFrame>
  )
}
