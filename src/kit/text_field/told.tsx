import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useMemo } from 'react'
import { useRoute } from '~/kit/navigator/navigator_view'
import styles from './field.module.css'

/** What a refused press has found wrong with one field of the record; it stands there until it is right. */
export function useTold(at: string | undefined) {
  const route = useRoute()
  return useMemo(() => computed(() => (at ? route.faultAt(at) : undefined)), [route, at]).get()
}

/** The same, where the field is chosen and not typed. `fault` is one that it has found by itself. */
export const Told = observer(({ at, fault }: { at: string; fault?: string | false }) => {
  const told = useTold(at)
  return (fault || told) && <p className={styles.told}>{fault || told}</p>
})

/** What is chosen for one field of the record, and under it what is wrong with that. */
export const Part = ({ children, ...about }: { at: string; fault?: string | false; children: ReactNode }) => (
  <div data-at={about.at}>
    {children}
    <Told {...about} />
  </div>
)
