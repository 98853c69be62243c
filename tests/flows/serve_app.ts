import { afterAll, beforeAll } from 'vitest'
import { type App, closeBrowser, startApp } from '../driver.ts'

/** The running app for the tests of one file, with a sandbox of its own. Its address is known once the tests run. */
export function serveApp(options?: Parameters<typeof startApp>[0]): App {
  const app = {} as App
  beforeAll(async () => {
    Object.assign(app, await startApp(options))
  })
  afterAll(async () => {
    await closeBrowser()
    app.stop?.()
  })
  return app
}
