const dsn = import.meta.env.VITE_SENTRY_DSN
const early: unknown[] = []
const keep = (event: ErrorEvent | PromiseRejectionEvent) => early.push('reason' in event ? event.reason : event.error)

/** Keeps what fails before the reporter is loaded. */
export function watchForCrashes() {
  if (!dsn) return
  addEventListener('error', keep)
  addEventListener('unhandledrejection', keep)
}

export async function startCrashReports() {
  if (!dsn) return
  const { breadcrumbsIntegration, browserTracingIntegration, captureException, init } = await import('@sentry/browser')
  const telling = ['Console', 'Breadcrumbs']
  init({
    dsn,
    tracesSampleRate: 1,
    // What people write, own and look for is nobody's business: the console prints it, queries and labels bear it.
    dataCollection: { userInfo: false, cookies: false, httpHeaders: false, httpBodies: [], urlQueryParams: false },
    integrations: defaults => [
      ...defaults.filter(({ name }) => !telling.includes(name)),
      breadcrumbsIntegration({ dom: false }),
      browserTracingIntegration({ enableInp: false }),
    ],
  })
  removeEventListener('error', keep)
  removeEventListener('unhandledrejection', keep)
  for (const error of early) captureException(error)
}
