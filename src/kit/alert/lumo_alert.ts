import styles from './lumo_alert.module.css'

let host: HTMLElement | undefined

/** Plain DOM beside the app: needs no view, lies above every dialog, and lets taps through. */
function toast(text: string, look: string | undefined, seconds: number) {
  if (text == null) throw new TypeError('A toast needs a text')
  if (!host) {
    host = document.createElement('div')
    host.className = styles.host!
    host.ariaLive = 'off' // an open dialog hides what lies beside it from screen readers, unless it bears this
    document.body.append(host)
    addEventListener('pointerdown', () => markOld(host!), true)
  }
  host.toggleAttribute('data-low', !!document.querySelector('[data-middle]'))
  const entry = document.createElement('p')
  entry.className = `${styles.toast} ${look}`
  entry.setAttribute('role', 'alert')
  entry.textContent = text
  for (const other of host.children) if (other.textContent === text) other.remove()
  host.append(entry)
  setTimeout(() => entry.animate({ opacity: 0 }, 150).finished.then(() => entry.remove()), seconds * 1000)
}

/** Whoever taps again has been told: a success that follows is about another try. */
const markOld = ({ children }: HTMLElement) => {
  for (const entry of children) entry.toggleAttribute('data-old', true)
}

/** A dialog opens in the middle: what is told already no longer covers it. */
export const clearMiddle = () => void host?.toggleAttribute('data-low', true)

export const LumoAlert = {
  showError: (text: string) => toast(text, styles.error, 3),
  showSuccess(text: string) {
    // What failed on the way to this very success stays: a film that was left out, say.
    for (const failure of host?.querySelectorAll(`.${styles.error}[data-old]`) ?? []) failure.remove()
    toast(text, styles.success, 2)
  },
  showToastMiddle: (text: string) => toast(text, styles.error, 1),
}
