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
  const { browserTracingIntegration, captureException, init } = await import('@sentry/browser')
  init({ dsn, tracesSampleRate: 1, integrations: [browserTracingIntegration()] })
  removeEventListener('error', keep)
  removeEventListener('unhandledrejection', keep)
  for (const error of early) captureException(error)
}
