import { memo, type RefObject, useLayoutEffect, useRef, useState } from 'react'
import { MdKeyboardArrowDown } from 'react-icons/md'
import { useGroups } from '~/kit/list/groups'
import { ListEnd } from '~/kit/list/list_end'
import { isCalm } from '~/platform/motion'
import type { MessagePages } from './chat'
import type { ChatEntry } from './chat_layout'
import styles from './chat_list.module.css'
import { Message, type MessageActions } from './message'

interface ChatListProps {
  list: MessagePages
  /** Newest first. */
  entries: readonly ChatEntry[]
  actions: MessageActions
}

/** Nearer to the newest message than this, a reader is taken to follow the conversation. */
const NEAR = 80

/**
 * The messages, the newest at the foot. The browser measures a reversed list from its foot: what is added above moves
 * nothing, and the last message stays in view when the keyboard comes.
 */
export function ChatList({ list, entries, actions }: ChatListProps) {
  const scroller = useRef<HTMLDivElement>(null)
  const content = useRef<HTMLDivElement>(null)
  const { groups, newest } = useGrowing(entries)
  const [isAway, setAway] = useState(false)
  const reader = useReader(scroller, content)
  const toNewest = () => {
    reader.leave()
    scroller.current!.scrollTo({ top: 0 })
  }

  // Uncovered again, a reversed list would stand at its other end.
  const place = useRef(0)
  useLayoutEffect(() => {
    scroller.current!.scrollTop = place.current
  }, [])

  const seen = useRef(newest)
  useLayoutEffect(() => {
    const last = seen.current?.message.id
    seen.current = newest
    // How many have come; where the last one itself has gone, none has.
    const count = entries.findIndex(({ message }) => message.id === last)
    if (count < 1) return
    const isAtEnd = place.current > -NEAR
    if (newest!.isOwn || isAtEnd) toNewest()
    // One's own stand there at once.
    if (isAtEnd && !newest!.isOwn && count === 1 && !isCalm()) slideIn(content.current!)
  }, [newest])

  return (
    <div className={styles.place}>
      <div
        ref={scroller}
        className={styles.scroller}
        onScroll={({ currentTarget: { scrollTop, clientHeight } }) => {
          place.current = scrollTop
          setAway(scrollTop < -clientHeight)
          if (scrollTop > -NEAR) reader.leave()
          else reader.look()
        }}
      >
        <div ref={content} className={styles.content} role="log">
          <ListEnd list={list} scroller={scroller} />
          {groups.map(({ at, items }) => (
            <Group key={at} items={items} actions={actions} />
          ))}
        </div>
      </div>
      {isAway && (
        <button type="button" className={styles.down} aria-label="Tin mới nhất" onClick={toNewest}>
          <MdKeyboardArrowDown />
        </button>
      )}
    </div>
  )
}

/** The groups from the oldest on. They are counted from the message that was the newest at first, so that none shifts. */
function useGrowing(entries: readonly ChatEntry[]) {
  const [newest] = entries
  const origin = useRef(newest?.message.id)
  let fresh = entries.findIndex(({ message }) => message.id === origin.current)
  if (fresh < 0) {
    origin.current = newest?.message.id
    fresh = 0
  }
  return { groups: useGroups(entries, fresh).reverse(), newest }
}

const Group = memo(({ items, actions }: { items: ChatEntry[]; actions: MessageActions }) => (
  <div className={styles.group}>
    {[...items].reverse().map(entry => (
      <Message key={entry.message.id} entry={entry} actions={actions} />
    ))}
  </div>
))

/**
 * Holds the message that is read in its place, whatever changes below it: Safari does not, and Chromium's own way follows the
 * sign at the upper end, page after page.
 */
function useReader(scroller: RefObject<HTMLElement | null>, content: RefObject<HTMLElement | null>) {
  const read = useRef<{ message: Element; height: number }>(undefined)
  /** Above the foot of the view, which rises with the keyboard. */
  const heightOf = (message: Element) => scroller.current!.getBoundingClientRect().bottom - message.getBoundingClientRect().top

  useLayoutEffect(() => {
    const watch = new ResizeObserver(() => {
      const { message, height } = read.current ?? {}
      const moved = message?.isConnected ? heightOf(message) - height! : 0
      if (Math.abs(moved) >= 1) scroller.current!.scrollTop -= moved // needlessly, it would end a swing
    })
    watch.observe(content.current!)
    return () => watch.disconnect()
  }, [])

  return {
    look() {
      const { top } = scroller.current!.getBoundingClientRect()
      const message = uppermost(uppermost(content.current!, top, 1), top)
      read.current = { message, height: heightOf(message) }
    },
    leave() {
      read.current = undefined
    },
  }
}

/** The first child that reaches below the top of the view. It is asked for with each step of scrolling, among hundreds. */
function uppermost({ children }: Element, top: number, from = 0) {
  let to = children.length - 1
  while (from < to) {
    const middle = (from + to) >> 1
    if (children[middle]!.getBoundingClientRect().bottom > top) to = middle
    else from = middle + 1
  }
  return children[from]!
}

/** The last message comes in from below, and pushes the others up. */
function slideIn(content: HTMLElement) {
  const { offsetHeight } = content.lastElementChild!.lastElementChild as HTMLElement
  const frames = { transform: [`translateY(${offsetHeight}px)`, 'none'] }
  content.animate(frames, { duration: 200, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' })
}
