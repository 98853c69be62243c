import { makeAutoObservable, observableRef, observableShallow, runInAction, when } from 'mobx'
import { type ComponentType, createElement, type ReactNode } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { keyOf } from '~/kit/list/key_of'
import { followInHistory } from './history'
import { Lifetime } from './lifetime'
import { lookOf } from './look'
import { followSecondTaps } from './second_tap'

type Kind = 'page' | 'dialog' | 'sheet'
/** A screen of the app; its code is loaded when it is first opened. */
export interface Screen<P> {
  kind: Kind
  load(): Promise<ComponentType<P>>
  /** There once it is loaded. */
  view?: ComponentType<P>
}

/** Loaded before React sees it: after a `lazy` fallback, React holds the content back until 300 ms have passed. */
const define =
  (kind: Kind, loadFrame?: () => Promise<ComponentType<{ children?: ReactNode }>>) =>
  <P extends object>(load: () => Promise<{ default: ComponentType<P> }>): Screen<P> => {
    const loadInFrame = async () => {
      const [{ default: View }, Frame] = await Promise.all([load(), loadFrame?.()])
      return Frame ? (props: P) => createElement(Frame, null, createElement(View, props)) : View
    }
    let code: Promise<ComponentType<P>> | undefined
    const target: Screen<P> = {
      kind,
      load: () =>
        (code ??= loadInFrame().then(
          view => (target.view = view),
          error => {
            code = undefined
            throw error
          },
        )),
    }
    return target
  }
export const screen = define('page')
export const dialog = define('dialog', async () => (await import('./dialog_overlay')).DialogOverlay)
export const sheet = define('sheet', async () => (await import('./sheet_overlay')).SheetOverlay)

/** Among a screen's props, names what its route gives back: `props: { title: string } & Gives<boolean>`. */
export interface Gives<R> {
  readonly gives?: R
}
type Result<P> = P extends Gives<infer R> ? R | undefined : undefined
type Props<P> = {} extends P ? [props?: NoInfer<P>] : [props: NoInfer<P>]

/** What a page is about, as far as it can be asked for anew. */
interface Shown {
  /** Shows what stands there now; `row`: on a page that lists several. */
  renew(row?: unknown): Promise<unknown>
  /** There is something to see by now. */
  isHere?: boolean
  /** Something was typed there that is not sent yet. */
  hasTyped?: boolean
}

export class Route {
  view: ReactNode = null // null while its code loads
  arrived = false // its way in is over: pages below may sleep
  closed = false // out of the stack, but seen until its way out is over
  readonly life = new Lifetime()
  /** What back, Escape, a tap outside or a swipe do instead of closing, by who asked for it: the innermost comes last. */
  readonly backs = new Map<number, (isBeside: boolean) => void>()
  focused: Element | null = null // what had the focus when something was put on top
  page: Element | null = null
  record?: Shown
  /** What a refused press has found wrong with one field of what is typed here, as long as it is. */
  faultAt: (at: string) => string | undefined = () => undefined
  /** `key` grows from bottom to top; `still`: no motion. */
  constructor(
    readonly key: number,
    readonly target: Screen<any>,
    readonly props: object | undefined,
    public still: boolean,
    readonly settle: (result?: any) => void,
  ) {
    makeAutoObservable(this, {
      view: observableRef,
      target: false,
      props: false,
      life: false,
      backs: false,
      focused: false,
      page: false,
      record: false,
      faultAt: observableRef,
      settle: false,
    })
  }
  get kind() {
    return this.target.kind
  }
  close(result?: unknown) {
    Navigator.close(this, result)
  }
  /** `isBeside`: by a tap beside a dialog. */
  async back(isBeside = false) {
    const back = this.backs.get(Math.max(...this.backs.keys()))
    if (back) return back(isBeside)
    const question = this.life.question?.()
    if (!question || (await question) === true) this.close()
  }
  /**
   * Loads again what the page shows, and says whether it looks different now. The text on the screen is compared, not the record:
   * a counter that nobody sees must not stop a decision. If the record is gone, the page closes, unless something was typed there
   * (`isUnwanted`: that does not matter any more). `row`: compares only this row of a list.
   */
  async renew(row?: unknown, isUnwanted = false) {
    if (!this.record || !this.page) return false
    const look = () => lookOf(this.page!.querySelector(`[data-row="${keyOf(row)}"]`) ?? this.page!)
    const before = look()
    try {
      await this.record.renew(row)
    } catch (error) {
      if ((error as Error).name !== 'NotFoundError' || (this.record.hasTyped && !isUnwanted)) throw error
      this.close('deleted')
      return true
    }
    return look() !== before
  }
  /** Out of the stack: what was begun for it ends. */
  leave() {
    this.closed = true
    this.life.end()
  }
}

class NavigatorStore {
  /** From bottom to top, with those that are still on their way out. */
  routes: Route[] = []
  private next = 0
  private follow = () => {}
  /** What can be tapped has changed, and is drawn. */
  changed = (_rest?: number) => {}
  /** Tried when the code of a screen does not load; says whether the whole app starts anew. */
  startAnew = async () => false

  constructor() {
    makeAutoObservable(this, { routes: observableShallow, changed: false, startAnew: false })
  }

  get stack() {
    return this.routes.filter(route => !route.closed)
  }
  get top() {
    return this.stack.at(-1)
  }
  /** The page on top, whatever dialog lies over it. */
  get page() {
    return this.stack.findLast(({ kind }) => kind === 'page')
  }
  /**
   * For a dialog that opens by itself: waits until nothing lies on this route, and so for others of its kind too. Its code
   * comes first, since the page below takes no taps while a route is loading; without it nothing opens.
   */
  whenOnTop(route: Route, target: Screen<any>, open: () => void) {
    const wait = () =>
      when(
        () => route.closed || this.top === route,
        () => route.closed || open(),
      )
    target.load().then(wait, () => {})
  }
  /** There is nowhere to go back to. */
  isFirst(route: Route) {
    return this.stack[0] === route
  }
  private pagesAbove(key: number) {
    return this.routes.filter(route => route.kind === 'page' && route.key > key)
  }
  /** Seen on its way out, not replaced by a page that comes over it. */
  isLeaving(route: Route) {
    return route.closed && this.pagesAbove(route.key).every(page => page.closed)
  }
  /** Sleeps under a page that has fully arrived, until that one leaves. A dialog or a sheet covers nothing. */
  isCovered(route: Route) {
    return this.pagesAbove(route.key).some(page => page.arrived && !this.isLeaving(page))
  }

  push<P extends object>(target: Screen<P>, ...[props]: Props<P>): Promise<Result<P>> {
    return new Promise(settle => this.open(target, props, false, settle))
  }
  /** The routes that go never settle: nobody is there any more to hear it. */
  replaceAll<P extends object>(target: Screen<P>, ...[props]: Props<P>) {
    for (const route of this.stack) {
      route.life.isReplaced = true
      route.leave()
    }
    this.open(target, props, true, () => {})
  }
  close(route: Route, result?: unknown) {
    if (route.closed || (route.kind === 'page' && this.stack.filter(({ kind }) => kind === 'page').length === 1)) return
    route.leave()
    if (!route.view || this.isCovered(route)) this.drop(route)
    this.follow()
    route.settle(result)
  }
  /** The browser's or the phone's "back": says whether the top route went. */
  back(still = false) {
    const top = this.top!
    top.still = still
    top.back()
    return top.closed
  }
  /** The same where the browser's history knows of no way back. Says whether there was one. */
  goBack() {
    const hasWay = this.stack.length > 1
    if (hasWay) this.back()
    return hasWay
  }
  /** A way in or out is over. */
  moved(route: Route) {
    if (route.closed) return this.drop(route)
    route.arrived = true
    if (route.kind === 'page') this.routes = this.routes.filter(other => !other.closed || other.key > route.key)
  }
  start() {
    this.follow = followInHistory(
      () => this.stack.length - 1,
      still => this.back(still),
    )
    this.changed = followSecondTaps(() =>
      this.routes.some(page => page.kind === 'page' && page.view && (page.closed || !page.arrived)),
    )
  }

  private drop(route: Route) {
    this.routes = this.routes.filter(other => other !== route)
  }
  private open<P extends object>(target: Screen<P>, props: P | undefined, still: boolean, settle: (result?: any) => void) {
    if (this.top) this.top.focused = document.activeElement
    const route = new Route(this.next++, target, props, still, settle)
    this.routes.push(route)
    this.follow()
    const show = () =>
      target.load().then(
        View =>
          runInAction(() => {
            route.view = createElement(View, props as P)
          }),
        async error => {
          reportError(error)
          if (await this.startAnew()) return
          LumoAlert.showError('Lỗi mạng vui lòng thử lại sau')
          route.close()
          if (!route.closed) setTimeout(show, 2000) // the last page never goes: its code must come
        },
      )
    show()
  }
}
export const Navigator = new NavigatorStore()
