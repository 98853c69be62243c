import type { ReactNode } from 'react'
import { MdWifiOff } from 'react-icons/md'
import { LumoButtonSizeChild } from '~/kit/button/lumo_button'
import { EmptyView } from './empty_view'

/** Stands in place of what did not arrive, and asks for it again. */
export const FailedView = ({ text, icon = <MdWifiOff />, onRetry }: { text: string; icon?: ReactNode; onRetry: () => void }) => (
  <EmptyView text={text} icon={icon}>
    <LumoButtonSizeChild text="Thử lại" onPressed={onRetry} />
  </EmptyView>
)
