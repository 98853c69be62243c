/*
 * Draws the shell: the pages side by side, and a bar with four tabs and a round button. The
 * controller knows which page is current and which are built; the component renders from that,
 * marks the shown page as seen and has the others built in the background. Taps in the bar go back
 * to the controller, whose new index redraws the shell. Built pages stay mounted, so a change of
 * tab does not lose their state.
 */
import { when } from 'mobx'
import { observer } from 'mobx-react-lite'
import { Activity, type ReactNode, useEffect, useRef, useState } from 'react'
import { HomeController } from '~/components/home_content/home_controller'
import { LumoLoadingFullScreen } from '~/kit/loading/loading_full_screen'
import { KeptController, useRoute } from '~/kit/navigator/navigator_view'
import { CountBadge } from '~/kit/scaffold/chip'
import { whenIdle } from '~/platform/idle'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { startServices } from '~/start_up'
import { checkVersion } from './check_version'
import chat from './icons/chat.svg?raw'
import home from './icons/home.svg?raw'
import post from './icons/post.svg?raw'
import services from './icons/services.svg?raw'
import user from './icons/user.svg?raw'
import styles from './navigator_app.module.css'
import { NavigatorController, POSTS } from './navigator_controller'

const tabs = [
  { icon: home, label: 'Trang chủ' },
  { icon: services, label: 'Dịch vụ' },
  { icon: chat, label: 'Tin nhắn' },
  { icon: user, label: 'Cá nhân' },
]
/**
 * Position of the chat in `tabs`. A tab's index goes straight to the controller, so the order here
 * must match its first four pages; moving the chat means changing all three.
 */
const CHAT = 2

/** The app's home for every role: five pages side by side, of which one is shown. */
export default observer(function NavigatorApp({ selectedIndex }: { selectedIndex?: number }) {
  const route = useRoute()
  // Made once, so `selectedIndex` counts only at the first render.
  const [shell] = useState(() => new NavigatorController(selectedIndex))
  const { page: shown } = shell

  // Depends on the page and not on the index: when the account's role swaps the page behind the
  // round button, the new one is marked and built too.
  useEffect(() => {
    shown.show()
  }, [shown])
  useEffect(() => {
    let building: ReturnType<typeof setTimeout> | undefined
    // Builds one page for each idle call, until `buildNext` finds none left. The test of
    // `building` stops a callback that is already queued at the cleanup, which `clearTimeout`
    // cannot reach.
    const buildRest = () => {
      if (building && shell.buildNext()) whenIdle(buildRest)
    }
    // If the initial loading is already over, `when` runs its effect at once; otherwise the
    // cleanup must dispose of it.
    const stopWaiting = when(
      () => !HomeController.isInitialLoading,
      () => {
        whenIdle(startServices)
        building = setTimeout(buildRest, 3000) // the first taps go to the feed
      },
    )
    return () => {
      clearTimeout(building)
      building = undefined
      stopWaiting()
    }
  }, [shell])
  useState(() => checkVersion(route))
  // The first run of the effect finds false and does nothing. Its cleanup sets the mark, so a
  // further run in the same component, as after an enclosing `Activity` hid and showed it, counts
  // as coming back.
  const isLeft = useRef(false)
  useEffect(() => {
    if (isLeft.current) shell.comeBack()
    return () => {
      isLeft.current = true
    }
  }, [shell])

  // A built page is in one of three states: shown; seen but away, where `Activity` stays visible,
  // its effects live on and `data-away` marks it; or never shown, where it is hidden and its
  // effects wait.
  return (
    <div className={styles.shell}>
      <div className={styles.pages}>
        {shell.pages.map(
          page =>
            (page.isBuilt || page === shown) && (
              <Activity key={page.key} mode={page === shown || page.isSeen ? 'visible' : 'hidden'}>
                <div className={styles.place} data-away={page !== shown || undefined}>
                  <div className={styles.page}>
                    <KeptController value={page.kept}>{page.view ? <page.view /> : <LumoLoadingFullScreen />}</KeptController>
                  </div>
                </div>
              </Activity>
            ),
        )}
      </div>
      <nav className={styles.bar}>
        {tabs.map(({ icon, label }, index) => (
          <button
            type="button"
            key={label}
            className={styles.tab}
            aria-current={shell.currentIndex === index ? 'page' : undefined}
            onClick={() => shell.tapTab(index)}
          >
            <Icon svg={icon}>{index === CHAT && <Unread />}</Icon>
            {label}
          </button>
        ))}
        <button
          type="button"
          className={styles.round}
          title="Increment"
          aria-label="Bài đăng"
          aria-current={shell.currentIndex === POSTS ? 'page' : undefined}
          onClick={() => shell.show(POSTS)}
        >
          <Icon svg={post} />
        </button>
      </nav>
    </div>
  )
})

const Icon = ({ svg, children }: { svg: string; children?: ReactNode }) => (
  <span className={styles.icon}>
    {/* biome-ignore lint/security/noDangerouslySetInnerHtml: our own pictures, which stand there with the first frame */}
    <i dangerouslySetInnerHTML={{ __html: svg }} />
    {children}
  </span>
)

/**
 * An observer of its own, so a new count redraws the badge and not the whole shell. Logged out, it
 * counts 0.
 */
const Unread = observer(() => (
  <span className={styles.badge} aria-hidden>
    <CountBadge count={DataAppController.isLogin ? DataAppController.badge.chatUnread : 0} />
  </span>
))
