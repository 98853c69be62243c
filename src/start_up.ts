import { ChoiceDialog, ChoiceSheet, ConfirmDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { watchForCrashes } from '~/platform/crash_reports'
import { DraftStore } from '~/platform/draft_store'
import { untilDone } from '~/platform/online'
import { FindRoomScreen, RoomInformationScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UserInfo } from '~/utils/user_info'

type Steps = Record<string, () => unknown>

/** In this order, before the first screen. */
const first: Steps = {
  'crash watch': watchForCrashes,
  'development flag': () => UserInfo.getInitIsRelease(),
  'saved session': () => UserInfo.loadDataUserSaved(),
}

/** Once something is on the screen; none waits for another one. */
const later: Steps = {
  'next screens': async () => {
    // What asks and tells, too: it must open when there is no connection any more.
    for (const next of [RoomInformationScreen, ConfirmDialog, ChoiceDialog, ChoiceSheet, FindRoomScreen]) await next.load()
    await import('~/session/ask_to_send_again')
  },
  'saved accounts': () => DataAppController.getUserLogin(),
  'version of the app': () => DataAppController.initPackageInfo(),
  'back button': async () => (await import('~/platform/back_button')).followBackButton(() => Navigator.goBack()),
  'chat socket': async () => (await import('~/data/socket/socket_user')).SocketUser.connect(),
  'push messages': async () => (await import('~/session/notifications/push_messages')).followPushMessages(),
  connection: () => DataAppController.checkConnected(),
  pictures: async () => (await import('~/platform/connection')).retryPictures(),
  attribution: async () => (await import('~/platform/attribution')).startAttribution(),
  analytics: async () => {
    if (!import.meta.env.VITE_FIREBASE_MEASUREMENT_ID) return // the build then leaves out the names, too
    const [{ startAnalytics }, screens] = await Promise.all([import('~/platform/analytics'), import('~/screen/screens')])
    const names = new Map(Object.entries(screens).map(([name, screen]) => [screen, name]))
    await startAnalytics(() => Navigator.page && names.get(Navigator.page.target))
  },
  'posts behind their rooms': async () =>
    DraftStore.get('POSTS_BEHIND') && (await import('~/screen/owner/post_management/renew_posts')).renewWaiting(),
  'crash reports': async () => (await import('~/platform/crash_reports')).startCrashReports(),
}

/** A step that fails is taken again later; the app opens all the same. */
export async function startUp() {
  for (const [name, step] of Object.entries(first)) await untilDone(name, step)
  untilDone('drafts', () => DraftStore.load()) // long before a form can open
  // The feed may fail, or the app open elsewhere.
  setTimeout(startServices, 8000)
}

let started = false
/** The first feed calls this as soon as it shows. */
export function startServices() {
  if (started) return
  started = true
  for (const [name, step] of Object.entries(later)) untilDone(name, step)
}
