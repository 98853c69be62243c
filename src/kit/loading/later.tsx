import { type ReactNode, startTransition, useEffect, useState } from 'react'
import { whenIdle } from '~/platform/idle'

/** What lies below the fold: it comes once the rest stands on the screen, and lets taps go first. */
export function Later({ children }: { children: ReactNode }) {
  const [isTime, begin] = useState(false)
  useEffect(() => whenIdle(() => startTransition(() => begin(true)), 300), [])
  return isTime ? children : null
}
