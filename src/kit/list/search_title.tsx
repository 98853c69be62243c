import { type ReactNode, useEffect, useRef } from 'react'
import { LumoTextFieldSearch } from '~/kit/text_field/lumo_text_field_search'
import type { StatusList } from './status_list'
import styles from './status_tab_list.module.css'

interface SearchTitleProps {
  title: ReactNode
  hint?: string
  isOpen: boolean
  list: StatusList<any>
  onLeave: (isOpen: false) => void
}

/** A title that gives its place to a search box. The box keeps its text, and the list its filter, while the title is back. */
export function SearchTitle({ title, hint = 'Tìm kiếm', isOpen, list, onLeave }: SearchTitleProps) {
  const box = useRef<HTMLSpanElement>(null)
  useEffect(() => {
    if (isOpen) box.current!.querySelector('input')!.focus()
  }, [isOpen])
  const clear = () => {
    list.searchFor('')
    onLeave(false)
  }
  return (
    <>
      {!isOpen && title}
      <span
        ref={box}
        hidden={!isOpen}
        role="search"
        className={styles.inBar}
        onKeyDown={event => event.key === 'Enter' && list.searchFor((event.target as HTMLInputElement).value)}
      >
        <LumoTextFieldSearch hintText={hint} onChanged={text => list.typed(text, 500)} onClose={clear} />
      </span>
    </>
  )
}
