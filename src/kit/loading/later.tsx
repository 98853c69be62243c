import { type ReactNode, startTransition, useEffect, useState } from 'react'

/** What lies below the fold: it comes once the rest stands on the screen, and lets taps go first. */
export function Later({ children }: { children: ReactNode }) {
  const [isTime, begin] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() => startTransition(() => begin(true)))
    return () => cancelAnimationFrame(frame)
  }, [])
  return isTime ? children : null
}
