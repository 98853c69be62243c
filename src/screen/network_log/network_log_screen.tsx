/*
 * Lists the logged requests, each as a fold-out entry: a summary with verb, link, state and time,
 * and inside it the full link and whatever texts there are. The badge is worked out from the error
 * and the duration at each render. The action in the bar clears the log, and an empty log shows a
 * hint instead.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { MdDeleteOutline } from 'react-icons/md'
import { type LoggedRequest, NetworkLog } from '~/data/remote/request_log'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { EmptyView } from '~/kit/empty/empty_view'
import { StatusBadge, type Tone } from '~/kit/scaffold/chip'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './network_log_screen.module.css'

/**
 * Indents JSON for reading; text that does not parse comes back as it is. Numbers pass through
 * JavaScript on the way, so an integer above 2^53 may show other digits than were sent.
 */
const spread = (text: string) => {
  try {
    return JSON.stringify(JSON.parse(text), null, 2)
  } catch {
    return text
  }
}

/**
 * An error wins over a duration. The duration is compared with undefined, so 0 counts as done and
 * reads '0 ms'.
 */
const state = ({ error, duration }: LoggedRequest): [Tone, string] =>
  error ? ['danger', 'Lỗi'] : duration === undefined ? ['waiting', 'Đang chờ'] : ['done', `${duration} ms`]

/**
 * The summary drops all up to the first '/api/', so a link ending in '/api/rooms/5' reads
 * 'rooms/5'; one without it stays whole.
 */
const Entry = observer(({ entry }: { entry: LoggedRequest }) => {
  // Follows the element's own toggle, so that the texts of a closed entry are neither parsed nor
  // drawn.
  const [isOpen, setOpen] = useState(false)
  const [tone, label] = state(entry)
  // The keys are the captions on screen, in this order; a part that is missing or empty is left
  // out.
  const parts = { Header: entry.header, Request: entry.request, Response: entry.response, Error: entry.error }
  return (
    <details className={styles.entry} onToggle={event => setOpen(event.currentTarget.open)}>
      <summary>
        <span className={styles.link}>
          <b>{entry.verb}</b> {entry.link.replace(/^.*?\/api\//, '')}
        </span>
        <span className={styles.facts}>
          <StatusBadge tone={tone}>{label}</StatusBadge>
          {LumoDateUtils.getHHMMSS(new Date(entry.sentAt))}
        </span>
      </summary>
      {isOpen && (
        <dl>
          <dt>Link</dt>
          <dd>{entry.link}</dd>
          {Object.entries(parts).map(
            ([name, text]) =>
              text && (
                <div key={name}>
                  <dt>{name}</dt>
                  <dd>{spread(text)}</dd>
                </div>
              ),
          )}
        </dl>
      )}
    </details>
  )
})

/** What this run asked the back-ends, and what they said; a help in development mode. */
export default observer(() => (
  <Scaffold
    title="Nhật ký mạng"
    actions={<AppBarButton label="Xoá nhật ký" icon={<MdDeleteOutline />} onPressed={() => NetworkLog.clear()} />}
  >
    {NetworkLog.map(entry => (
      <Entry key={entry.id} entry={entry} />
    ))}
    {!NetworkLog.length && <EmptyView text="Chưa có yêu cầu nào" />}
  </Scaffold>
))
