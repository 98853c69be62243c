import { FCMMess } from '~/data/firebase/fcm_mess'
import type { PushMessage } from '~/platform/push_messages'
import styles from './lumo_notification_alert.module.css'

const bell =
  '<svg viewBox="0 0 24 24" aria-hidden="true"><path d="M7.58 4.08 6.15 2.65C3.75 4.48 2.17 7.3 2.03 10.5h2a8.45 8.45 0 0 1 3.55-6.42m12.39 6.42h2c-.15-3.2-1.73-6.02-4.12-7.85l-1.42 1.43a8.5 8.5 0 0 1 3.54 6.42M18 11c0-3.07-1.64-5.64-4.5-6.32V4c0-.83-.67-1.5-1.5-1.5s-1.5.67-1.5 1.5v.68C7.63 5.36 6 7.92 6 11v5l-2 2v1h16v-1l-2-2zm-6 11c.14 0 .27-.01.4-.04.65-.14 1.18-.58 1.44-1.18q.15-.36.15-.78h-4c.01 1.1.9 2 2.01 2"/></svg>'

const line = (className: string | undefined, text: string) => {
  const element = document.createElement('div')
  element.className = className!
  element.textContent = text
  return element
}

let shown: HTMLElement | undefined

/** Over whatever is open, for two seconds; a newer one takes its place. */
function banner(title: string, text: string, look: string | undefined, onTap?: () => void) {
  shown?.remove()
  const element = document.createElement('button')
  element.type = 'button'
  element.className = `${styles.banner} ${look ?? ''}`
  element.ariaLive = 'polite' // also keeps it in reach of screen readers while a dialog is open
  element.innerHTML = bell
  const texts = document.createElement('div')
  texts.className = styles.texts!
  texts.append(line(styles.title, title), line(styles.text, text))
  element.append(texts)
  element.onclick = () => {
    element.remove()
    onTap?.()
  }
  document.body.append(element)
  shown = element
  setTimeout(() => element.remove(), 2000)
}

/** The banner of a pushed message, which opens what the message is about, or that of a new chat message. */
function alertNotification(message: PushMessage): void
function alertNotification(name: string, lastMess: string): void
function alertNotification(about: PushMessage | string, lastMess = '') {
  if (typeof about === 'string') banner(about, lastMess, styles.chat)
  else if (about.data.type) banner(about.title, about.body, undefined, () => FCMMess.open(about.data))
}

export const LumoNotificationAlert = { alertNotification }
