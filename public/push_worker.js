// Shows pushed messages while nobody looks at the app, and tells the app when one is tapped.
const openWindows = () => clients.matchAll({ type: 'window', includeUncontrolled: true })

addEventListener('push', event => {
  // A push may carry no payload, and `event.data` is null then; the fallbacks turn that into a
  // message with an empty title and body.
  const { notification = {}, data = {} } = event.data?.json() ?? {}
  const message = { title: notification.title ?? '', body: notification.body ?? '', data }
  event.waitUntil(
    openWindows().then(windows => {
      // A window that is open but hidden doesn't count as seen, so the system's notification is
      // still shown; visible pages get the message posted to them instead.
      const seen = windows.filter(window => window.visibilityState === 'visible')
      if (!seen.length) return registration.showNotification(message.title, message)
      for (const window of seen) window.postMessage({ received: message })
    }),
  )
})

addEventListener('notificationclick', event => {
  event.notification.close()
  event.waitUntil(
    openWindows().then(([window]) => {
      if (!window) return clients.openWindow('/')
      window.postMessage({ opened: event.notification.data })
      return window.focus()
    }),
  )
})
