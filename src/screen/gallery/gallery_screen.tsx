/*
 * Collects the gallery components of the kit, components and session folders and shows them one
 * below the other, or just the one named in the address.
 */
import { type ComponentType, lazy, Suspense } from 'react'
import { Scaffold } from '~/kit/scaffold/scaffold'
import styles from './gallery_screen.module.css'

/**
 * '/src/kit/button/gallery.tsx' gets the name "button". `lazy` is called once per module, since
 * calling it while rendering would remount the parts each time.
 */
const parts = Object.entries(import.meta.glob<{ default: ComponentType }>('/src/{kit,components,session}/*/gallery.tsx')).map(
  ([path, load]) => ({
    name: path.split('/').at(-2)!,
    View: lazy(load),
  }),
)

/** Every component in its states, for the eye; `?gallery=button` shows one folder. */
export default function GalleryScreen() {
  // Null without the parameter, which shows everything; otherwise the folder name must match
  // exactly.
  const wanted = new URLSearchParams(location.search).get('gallery')
  return (
    <Scaffold title="Thư viện">
      {parts
        .filter(part => !wanted || part.name === wanted)
        .map(({ name, View }) => (
          <section key={name}>
            <h2 className={styles.name}>{name}</h2>
            <Suspense>
              <View />
            </Suspense>
          </section>
        ))}
    </Scaffold>
  )
}
