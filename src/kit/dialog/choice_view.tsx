import type { ReactNode } from 'react'
import { MdCheck } from 'react-icons/md'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import styles from './dialog.module.css'
import { DialogFrame } from './dialog_frame'

export interface Choice {
  code: number
  label: ReactNode
  hint?: ReactNode
  icon?: ReactNode
}
interface ChoiceProps {
  title?: ReactNode
  choices: readonly Choice[]
  /** Bears a check mark. */
  current?: number | null
  /** A column of cards in place of rows. */
  cards?: boolean
}

/** Rows of which one is picked; gives its code. Opened as a sheet or as a dialog. */
export default function ChoiceView({ title, choices, current, cards }: ChoiceProps & Gives<number>) {
  const route = useRoute()
  return (
    <DialogFrame title={title} centred>
      <div className={cards ? styles.cards : undefined}>
        {choices.map(({ code, label, hint, icon }) => (
          <Row
            key={code}
            icon={icon}
            title={label}
            subtitle={hint}
            end={code === current ? <MdCheck size={24} color="var(--brand)" aria-label="Đang chọn" /> : null}
            onPressed={() => route.close(code)}
          />
        ))}
      </div>
    </DialogFrame>
  )
}
