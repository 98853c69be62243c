import { observer } from 'mobx-react-lite'
import { Activity, createContext, type ReactNode, use, useLayoutEffect, useRef, useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { isCalm } from '~/platform/motion'
import { Guard } from './guard'
import { Navigator, type Route } from './navigator'
import styles from './navigator.module.css'

const RouteContext = createContext<Route | null>(null)
export const useRoute = () => use(RouteContext)!
/** Makes what a screen keeps, once. What that loads, searches and waits for ends with the page. */
export function useController<T>(make: (route: Route) => T) {
  const route = useRoute()
  return useState(() => route.life.make(() => make(route)))[0]
}

/** Where a page that is drawn before anyone opens it finds its controller again. */
export const KeptController = createContext<{ made?: unknown } | null>(null)
/**
 * The same for the one controller of such a page: whenever something more urgent comes up, its first drawing is thrown away
 * and begun anew, and must not load everything anew with it.
 */
export function useKeptController<T>(make: (route: Route) => T) {
  const kept = use(KeptController)
  return useController(route => (kept ? ((kept.made ??= make(route)) as T) : make(route)))
}

let places = 0
/** What "back" does while the caller is shown, instead of closing its route; of several callers the innermost is heard. */
export function useBack(onBack: (isBeside: boolean) => void) {
  const route = useRoute()
  const [place] = useState(() => places++)
  const latest = useRef(onBack)
  latest.current = onBack
  useLayoutEffect(() => {
    route.backs.set(place, isBeside => latest.current(isBeside))
    return () => void route.backs.delete(place)
  }, [route, place])
}

/** `failed` stands in place of what can't be drawn. */
export const NavigatorView = observer(({ failed }: { failed: (again: () => void) => ReactNode }) => {
  const shown = String(Navigator.stack.filter(({ view }) => view).map(({ key }) => key))
  useLayoutEffect(() => Navigator.changed(), [shown])
  // A layer never moves: it catches what is tapped beside its page, or while that is loading.
  return Navigator.routes.map(route => (
    <RouteContext value={route} key={route.key}>
      <Activity mode={Navigator.isCovered(route) ? 'hidden' : 'visible'}>
        <div className={styles.layer} data-closed={route.closed || undefined}>
          {route.view &&
            (route.kind === 'page' ? (
              <Page route={route} failed={failed} />
            ) : (
              <Guard instead={() => <Dropped route={route} />}>{route.view}</Guard>
            ))}
        </div>
      </Activity>
    </RouteContext>
  ))
})

/** In place of a dialog that can't be drawn: the page below can be used. */
function Dropped({ route }: { route: Route }) {
  useLayoutEffect(() => {
    LumoAlert.showError('Có lỗi xảy ra')
    route.close()
    Navigator.moved(route)
  }, [route])
  return null
}

const Page = observer(({ route, failed }: { route: Route; failed: (again: () => void) => ReactNode }) => {
  const sled = useRef<HTMLDivElement>(null) // moves; the page inside scrolls
  const page = useRef<HTMLDivElement>(null)
  const leaving = Navigator.isLeaving(route),
    onTop = Navigator.top === route
  const move = (way: Keyframe[] | PropertyIndexedKeyframes, fill: FillMode) => {
    const motion = sled.current!.animate(way, {
      duration: route.still || isCalm() ? 0 : 250,
      easing: 'cubic-bezier(.2, .8, .2, 1)',
      fill,
    })
    motion.onfinish = () => {
      if (route.closed === leaving) Navigator.moved(route)
    } // not when it was left half-way in
  }

  useLayoutEffect(() => {
    route.page = page.current
  }, [route])
  useLayoutEffect(() => {
    if (leaving)
      move({ transform: 'translateX(100%)' }, 'forwards') // from where it is: it may still be on its way in
    else if (!route.arrived) move([{ transform: 'translateX(100%)' }, { transform: 'none' }], 'backwards')
  }, [leaving, route])
  useLayoutEffect(() => {
    if (route.still && !route.focused && document.activeElement === document.body) return // the first page gains nothing by it
    if (onTop && !page.current!.contains(document.activeElement))
      (route.focused instanceof HTMLElement && route.focused !== document.body && route.focused.isConnected
        ? route.focused
        : page.current!
      ).focus({ preventScroll: true })
  }, [onTop, route])

  return (
    <div ref={sled} className={styles.sled}>
      <div ref={page} className={styles.page} tabIndex={-1}>
        <Guard instead={failed}>{route.view}</Guard>
      </div>
    </div>
  )
})
