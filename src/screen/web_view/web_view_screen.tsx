/*
 * Draws a toolbar above a sandboxed iframe and lets the buttons steer the page within. The frame
 * element is wrapped once in a WebFrame kept in a ref; each load reports to it, and its directions
 * are then copied into state, which switches the back and forward buttons. When the route ends,
 * the steps counted by the WebFrame are handed to leaveFrame.
 */
import { type ReactNode, useRef, useState } from 'react'
import { MdArrowBack, MdArrowForward, MdClose, MdRefresh } from 'react-icons/md'
import { leaveFrame } from '~/kit/navigator/history'
import { useRoute } from '~/kit/navigator/navigator_view'
import { frameRights, isWebAddress, WebFrame } from '~/platform/web_page'
import styles from './web_view_screen.module.css'

/** A web page inside the app, under a toolbar. What is no web address leaves it blank. */
export default function WebViewScreen({ address }: { address: string }) {
  const route = useRoute()
  const webViewController = useRef<WebFrame>(undefined)
  const [{ canGoBack, canGoForward }, setDirections] = useState({ canGoBack: false, canGoForward: false })
  const checkDirect = (page: WebFrame) => setDirections({ canGoBack: page.canGoBack, canGoForward: page.canGoForward })

  return (
    <div className={styles.view}>
      <nav className={styles.bar}>
        <Tool label="Trang trước" icon={<MdArrowBack />} isOff={!canGoBack} onPressed={() => webViewController.current?.go(-1)} />
        <Tool
          label="Trang sau"
          icon={<MdArrowForward />}
          isOff={!canGoForward}
          onPressed={() => webViewController.current?.go(1)}
        />
        <Tool label="Tải lại" icon={<MdRefresh />} onPressed={() => webViewController.current?.reload()} />
        <Tool label="Đóng" icon={<MdClose />} onPressed={() => route.close()} />
      </nav>
      {isWebAddress(address) && (
        <iframe
          className={styles.page}
          title={address}
          src={address}
          sandbox={frameRights(address)}
          ref={frame => {
            // This inline ref is a new function on each render, so React calls the old one with
            // null and the new one with the frame again. The guard keeps the first WebFrame and
            // its steps, and registers the onEnd handler just once.
            if (!frame || webViewController.current) return
            const page = new WebFrame(frame)
            webViewController.current = page
            route.life.onEnd(() => leaveFrame(page.steps))
          }}
          onLoad={() => {
            // React attaches refs before a load event can arrive, so the WebFrame exists here. It
            // must hear of the load before its directions are read.
            const page = webViewController.current!
            page.loaded()
            checkDirect(page)
          }}
        />
      )}
    </div>
  )
}

const Tool = (props: { label: string; icon: ReactNode; isOff?: boolean; onPressed: () => void }) => (
  <button type="button" className={styles.tool} aria-label={props.label} disabled={props.isOff} onClick={props.onPressed}>
    {props.icon}
  </button>
)
