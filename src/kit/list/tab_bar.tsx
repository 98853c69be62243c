import { Tabs } from '@base-ui/react/tabs'
import { useEffect, useRef } from 'react'
import type { Tone } from '~/kit/scaffold/chip'
import styles from './tab_bar.module.css'

interface TabBarProps {
  tabs: { label: string; tone?: Tone }[]
  at: number
  /** Also for a tap on the tab that is already chosen. */
  onTap: (at: number) => void
}

/** Share the width where they fit, else they can be pushed sideways. */
export function TabBar({ tabs, at, onTap }: TabBarProps) {
  const bar = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const tab = bar.current!.children[at] as HTMLElement
    bar.current!.scrollTo({ left: tab.offsetLeft - (bar.current!.clientWidth - tab.offsetWidth) / 2, behavior: 'smooth' })
  }, [at])
  return (
    <Tabs.Root value={at}>
      <Tabs.List ref={bar} className={styles.bar}>
        {tabs.map(({ label, tone = 'brand' }, index) => (
          <Tabs.Tab key={label} value={index} className={styles.tab} data-tone={tone} onClick={() => onTap(index)}>
            {label}
          </Tabs.Tab>
        ))}
      </Tabs.List>
    </Tabs.Root>
  )
}
