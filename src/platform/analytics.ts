import { getAnalytics, isSupported, logEvent } from 'firebase/analytics'
import { reaction } from 'mobx'
import { firebaseApp } from './firebase'

/** `screen`: the name of the page that is open; what it shows is nobody's business. */
export async function startAnalytics(screen: () => string | undefined) {
  if (!(await isSupported())) return
  const analytics = getAnalytics(firebaseApp())
  const tell = (name?: string) =>
    name && logEvent(analytics, 'screen_view', { firebase_screen: name, firebase_screen_class: name })
  reaction(screen, tell, { fireImmediately: true })
}
