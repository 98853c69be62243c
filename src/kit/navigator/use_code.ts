import { useState } from 'react'
import { whenIdle } from '~/platform/idle'
import type { Screen } from './navigator'

/** The code of a screen that may be opened from here comes in idle time: its first opening then need not wait for it. */
export function useCode(screen: Screen<any>) {
  useState(() => whenIdle(() => screen.load().catch(() => {})))
}
