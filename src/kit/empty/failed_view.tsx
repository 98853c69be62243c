import { type ReactNode, useEffect } from 'react'
import { MdWifiOff } from 'react-icons/md'
import { clearMiddle } from '~/kit/alert/lumo_alert'
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { EmptyView } from './empty_view'

/** Stands in place of what did not arrive, and asks for it again. */
export function FailedView({ text, icon = <MdWifiOff />, onRetry }: { text: string; icon?: ReactNode; onRetry: () => void }) {
  useEffect(clearMiddle, []) // the toast that says the same moves down
  return (
    <EmptyView text={text} icon={icon}>
      <LumoButtonSizeChild text="Thử lại" onPressed={onRetry} />
    </EmptyView>
  )
}
