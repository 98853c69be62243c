/*
 * Puts the home page together: one scroller with the pull mark, the header, and the feed or its
 * skeleton while the controller reports its initial loading. The compact bar and the contact
 * button lie outside the scroller. Its position goes to the home controller at every scroll event.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { HomeController } from '~/components/home_content/home_controller'
import { usePullToRefresh } from '~/kit/list/pull_to_refresh'
import { useRoute } from '~/kit/navigator/navigator_view'
import { CompactBar } from './compact_bar'
import { ContactButton } from './contact_button'
import { Feed } from './feed'
import { askForArea } from './first_area'
import { Header } from './header'
import styles from './home_screen.module.css'
import { Skeleton } from './skeleton'

/** What every account sees first: the way to search, and the rooms of the chosen province. */
export default observer(function HomeScreen() {
  const route = useRoute()
  const scroller = useRef<HTMLDivElement>(null)
  const pullMark = usePullToRefresh(scroller, () => HomeController.getAllHomeApp())
  const follow = () => HomeController.scrolledTo(scroller.current!.scrollTop)
  useEffect(() => {
    // The element exists only after the mount. Calling `follow` right away gives the controller a
    // position before the first scroll event.
    HomeController.scrollController = scroller.current
    follow()
  }, [])
  // An initializer runs when the screen is created; an effect would ask again each time an
  // enclosing `Activity` shows the page after hiding it.
  useState(() => askForArea(route))

  return (
    <div className={styles.home}>
      <div ref={scroller} className={styles.scroller} onScroll={follow}>
        {pullMark}
        <Header />
        {HomeController.isInitialLoading ? <Skeleton /> : <Feed />}
      </div>
      <CompactBar />
      <ContactButton />
    </div>
  )
})
